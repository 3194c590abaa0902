namespace Velkora.Game.Analytics;

/// <summary>A detail of a data-bucket event.</summary>
public sealed class DBParameter : SentParameter
{
    public DBParameter(string name, string? value) : base(new(name, value)) { }
    public DBParameter(string name, long value) : base(new(name, value)) { }
    public DBParameter(string name, double value) : base(new(name, value)) { }

    public object? value => Sent.Value;
}
