namespace Velkora.Game.Ui;

/// <summary>
/// The game's text styles. White letters have an outline with a solid edge below; on light backgrounds, letters are plain and dark.
/// </summary>
public static class Lettering
{
    public static readonly TextStyle Display = Outlined(120, 11, 9, 3) with { FillLow = Color.Hex("#FFE9A8") };
    public static readonly TextStyle Title = Outlined(68, 8, 6, 2);
    public static readonly TextStyle Heading = Outlined(50, 6, 5, 1.5f);
    public static readonly TextStyle Label = Outlined(40, 5, 4, 1.5f);
    public static readonly TextStyle Tiny = Outlined(30, 4, 3, 1);

    /// <summary>For coins that the player has won, or can win.</summary>
    public static readonly TextStyle Golden = Display.On(Color.Hex("#7A3F0A")) with { FillLow = Color.Hex("#FFD84A") };

    public static readonly TextStyle Body = Plain(46);

    public static readonly TextStyle Tab = Plain(40) with { Fill = Color.Hex("#C9BEF5") };
    public static readonly TextStyle ChosenTab = Plain(40) with { Fill = Color.Hex("#6B3608") };

    /// <summary>For the name of a value that is shown beside it.</summary>
    public static readonly TextStyle FactName = Plain(40) with { Fill = Color.Hex("#6A58A6") };

    public static TextStyle Plain(float size) => new(size) { Fill = Palette.Ink, Soften = 0.6f };
    public static TextStyle Faint(float size) => new(size) { Fill = Palette.InkSoft, Soften = 0.3f };

    /// <summary>Returns the same style for a coloured background, whose edge colour becomes the outline.</summary>
    public static TextStyle On(this TextStyle style, Color edge) => style with { OutlineColor = edge };

    /// <summary>White letters without an outline, for small backgrounds that are dark or brightly coloured.</summary>
    public static TextStyle White(float size) => new(size) { Soften = 0.5f };

    public static TextStyle Outlined(float size, float outline, float drop, float soften) =>
        new(size) { Outline = outline, Drop = drop, Soften = soften, OutlineColor = Palette.VioletEdge };
}
