using Velkora.Services.Analytics;

namespace Velkora.Game.Analytics;

/// <summary>A named parameter of an event. It is sent with the type that it was created with.</summary>
public abstract class SentParameter
{
    private protected SentParameter(AnalyticsParameter sent) => Sent = sent;

    /// <summary>
    /// Integers and doubles stay numbers, a bool becomes 1 or 0, and everything else is sent as text, with enum values by name.
    /// </summary>
    private protected SentParameter(string name, object? value) => Sent = value switch
    {
        int whole => new(name, whole),
        long whole => new(name, whole),
        double real => new(name, real),
        bool isOn => new(name, isOn ? 1 : 0),
        var other => new(name, other?.ToString()),
    };

    public string name => Sent.Name;
    internal AnalyticsParameter Sent { get; }
}
