using Velkora.Services.Analytics;

namespace Velkora.Game.Analytics;

/// <summary>A detail of a classic event. Its value is known as a text, whatever kind it is sent as.</summary>
public sealed class WQParameter
{
    public WQParameter(string name, string? value) => Sent = new(name, value);
    public WQParameter(string name, long value) => Sent = new(name, value);
    public WQParameter(string name, double value) => Sent = new(name, value);

    public string name => Sent.Name;
    public string value => $"{Sent.Value}";

    internal AnalyticsParameter Sent { get; }
}
