namespace Velkora.Engine.Text;

/// <summary>
/// How letters look. They are painted from the back: the glow, the drop (the outline once more, further down), the
/// outline, the fill. All lengths are units of the layout.
/// </summary>
public sealed record TextStyle(float Size)
{
    /// <summary>How high a capital stands, in sizes.</summary>
    public const float CapitalHeight = 0.71f;

    public Color Fill { get; init; } = Color.White;

    /// <summary>When given, the fill runs to this colour, from the capitals' upper third down to the baseline.</summary>
    public Color? FillLow { get; init; }

    /// <summary>The width of the outline that shows around the letters.</summary>
    public float Outline { get; init; }
    public Color OutlineColor { get; init; } = Color.Black;

    /// <summary>How far the outline is shifted down to stand as a solid edge under the letters.</summary>
    public float Drop { get; init; }
    public Color? DropColor { get; init; }

    /// <summary>The width of a thin round stroke in the fill's colour, which takes the sharpness from the corners.</summary>
    public float Soften { get; init; }

    /// <summary>How far a soft light reaches around the letters.</summary>
    public float Glow { get; init; }
    public Color GlowColor { get; init; } = Color.White;

    /// <summary>From one baseline to the next, in sizes.</summary>
    public float LineHeight { get; init; } = 1.2f;
}
