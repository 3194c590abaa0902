using Velkora.Services.Analytics;

namespace Velkora.Game.Analytics;

/// <summary>A named detail of an event. It is sent as the kind of value that it was made with.</summary>
public abstract class SentParameter
{
    private protected SentParameter(AnalyticsParameter sent) => Sent = sent;

    /// <summary>
    /// Whole numbers and doubles stay numbers, a switch is 1 or 0, and all else goes as text: a member of an enumeration by its name.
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
