namespace Velkora.Game.Analytics;

/// <summary>A parameter of a classic event.</summary>
public sealed class WQParameter : SentParameter
{
    public WQParameter(string name, string? value) : base(new(name, value)) { }
    public WQParameter(string name, long value) : base(new(name, value)) { }
    public WQParameter(string name, double value) : base(new(name, value)) { }
    WQParameter((string Name, object? Value) detail) : base(detail.Name, detail.Value) { }

    public string value => $"{Sent.Value}";

    internal static WQParameter[] Of(params (string Name, object? Value)[] details) =>
        Array.ConvertAll(details, detail => new WQParameter(detail));
}
