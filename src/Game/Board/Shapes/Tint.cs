namespace Velkora.Game.Board;

/// <summary>The colours of plates. They are paler than those of the screws, so that the screws stand out.</summary>
public enum Tint
{
    Wood, Cream, Vanilla, White, Butter, Peach, Coral, Salmon, Rose, Lilac, Sky,
    Azure, Navy, Teal, Mint, Leaf, Sand, Stone, Slate, Coal, Cocoa, Glass,
    Ink, Honey, Tomato, Pine, Plum, Toffee,
}

public static class Tints
{
    static readonly Color[] colors =
    [
        Color.Hex("#DDA86C"),
        Color.Hex("#FFF1D6"), Color.Hex("#FFE6BD"), Color.Hex("#FAFBFF"), Color.Hex("#FFE08A"), Color.Hex("#FFC49B"),
        Color.Hex("#FF8F7E"), Color.Hex("#FFA796"), Color.Hex("#FFB3C1"), Color.Hex("#CDB8F5"), Color.Hex("#A9DCFB"),
        Color.Hex("#5FB2EE"), Color.Hex("#4663A8"), Color.Hex("#4DBFB9"), Color.Hex("#B4EBCB"), Color.Hex("#8FD36E"),
        Color.Hex("#EBCB9A"), Color.Hex("#C7CEDB"), Color.Hex("#77839B"), Color.Hex("#454C60"), Color.Hex("#A9714B"),
        Color.Hex("#BDEBFF"),
        Color.Hex("#352A4D"), Color.Hex("#FFBB5C"), Color.Hex("#FA6A5E"), Color.Hex("#5CC08A"), Color.Hex("#9F8BE6"), Color.Hex("#CE8F5E"),
    ];

    public static Color Of(Tint tint) => colors[(int)tint];

    /// <summary>Whether a screw is easy to see against this backdrop.</summary>
    public static bool StandsOut(MyColor screw, Tint backdrop)
    {
        const float Clear = 0.55f;
        var (a, b) = (Of(backdrop), ScrewColors.Of(screw));
        return 0.8f * MathF.Abs(a.R - b.R) + MathF.Abs(a.G - b.G) + 0.7f * MathF.Abs(a.B - b.B) > Clear;
    }
}
