using Velkora.Services.Analytics;

namespace Velkora.Game.Analytics;

/// <summary>A detail of a data-bucket event.</summary>
public sealed class DBParameter
{
    public DBParameter(string name, string? value) => Sent = new(name, value);
    public DBParameter(string name, long value) => Sent = new(name, value);
    public DBParameter(string name, double value) => Sent = new(name, value);

    public string name => Sent.Name;
    public object? value => Sent.Value;

    internal AnalyticsParameter Sent { get; }
}
