namespace Velkora.Content.Levels;

/// <summary>A section of the difficulty curve, with the ranges for its normal levels.</summary>
public sealed record CurveSection(int First, int Last, ValueRange Screws, ValueRange Colors, ValueRange Shells, ValueRange Covered)
{
    static readonly CurveSection[] curve =
    [
        new(1, 1, Screws: new(24, 24), Colors: new(3, 3), Shells: new(1, 1), Covered: new(0, 0.2f)),
        new(2, 4, Screws: new(30, 42), Colors: new(3, 4), Shells: new(1, 1), Covered: new(0.05f, 0.25f)),
        new(5, 10, Screws: new(48, 72), Colors: new(4, 5), Shells: new(2, 2), Covered: new(0.25f, 0.45f)),
        new(11, 50, Screws: new(60, 110), Colors: new(4, 6), Shells: new(2, 2), Covered: new(0.35f, 0.55f)),
        new(51, 150, Screws: new(90, 150), Colors: new(6, 7), Shells: new(2, 3), Covered: new(0.45f, 0.65f)),
        new(151, 300, Screws: new(111, 180), Colors: new(7, 8), Shells: new(3, 3), Covered: new(0.5f, 0.7f)),
    ];

    public static CurveSection Of(int number) => curve.Last(section => section.First <= number);
}

public readonly record struct ValueRange(float Min, float Max)
{
    public float At(float share) => float.Lerp(Min, Max, share);
    public bool Contains(float value, float slack) => value >= Min - slack && value <= Max + slack;
}
