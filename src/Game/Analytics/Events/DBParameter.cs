namespace Velkora.Game.Analytics;

/// <summary>A parameter of a data-bucket event.</summary>
public sealed class DBParameter : SentParameter
{
    public DBParameter(string name, string? value) : base(new(name, value)) { }
    public DBParameter(string name, long value) : base(new(name, value)) { }
    public DBParameter(string name, double value) : base(new(name, value)) { }
    DBParameter((string Name, object? Value) detail) : base(detail.Name, detail.Value) { }

    public object? value => Sent.Value;

    internal static DBParameter[] Of(params (string Name, object? Value)[] details) =>
        Array.ConvertAll(details, detail => new DBParameter(detail));
}
