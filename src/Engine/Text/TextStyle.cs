namespace Velkora.Engine.Text;

/// <summary>
/// How a text looks. It is painted from back to front: the glow, the drop (a copy of the outline, moved down), the outline and
/// the fill. All lengths are in layout units.
/// </summary>
public sealed record TextStyle(float Size)
{
    /// <summary>The height of a capital letter, as a fraction of the font size.</summary>
    public const float CapitalHeight = 0.71f;

    public Color Fill { get; init; } = Color.White;

    /// <summary>
    /// If set, the fill is a gradient that starts a third of the way down the capitals, and reaches this colour at the baseline.
    /// </summary>
    public Color? FillLow { get; init; }

    /// <summary>The visible width of the outline around the letters.</summary>
    public float Outline { get; init; }
    public Color OutlineColor { get; init; } = Color.Black;

    /// <summary>How far a copy of the outline is moved down, to look like a solid edge below the letters.</summary>
    public float Drop { get; init; }
    public Color? DropColor { get; init; }

    /// <summary>The width of a thin, round stroke in the fill's colour, which softens the corners.</summary>
    public float Soften { get; init; }

    /// <summary>How far a soft glow reaches around the letters.</summary>
    public float Glow { get; init; }
    public Color GlowColor { get; init; } = Color.White;

    /// <summary>The distance between two baselines, as a multiple of the font size.</summary>
    public float LineHeight { get; init; } = 1.2f;
}
