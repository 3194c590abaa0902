namespace Velkora.Game.Ui;

/// <summary>The gradients of the backgrounds, from top (0) to bottom (1).</summary>
public static class BackgroundGradients
{
    public static readonly (float At, Color Color)[] Play =
        [(0, Color.Hex("#86B2F7")), (0.45f, Color.Hex("#BCD2FC")), (0.8f, Color.Hex("#EBDCFA")), (1, Color.Hex("#F6D9E8"))];

    /// <summary>Belongs to <see cref="Play"/>: the light around the model, and its shadow below.</summary>
    public static readonly Glow[] PlayGlows =
    [
        new(new(540, 1037), new(900, 800), (0, Color.White.WithAlpha(0.75f)), (1, Color.White.WithAlpha(0))),
        new(new(540, 1488), new(480, 120),
            (0, Palette.Well.WithAlpha(0.4f)), (0.55f, Palette.Well.WithAlpha(0.16f)), (1, Palette.Well.WithAlpha(0))),
    ];

    public static readonly (float At, Color Color)[] Page =
        [(0, Color.Hex("#7FA6FB")), (0.4f, Color.Hex("#B9D0FF")), (0.78f, Color.Hex("#E6DCFB")), (1, Color.Hex("#F7DCE6"))];

    public static readonly (float At, Color Color)[] Dusk =
        [(0, Color.Hex("#2B1A78")), (0.45f, Color.Hex("#5B3FC8")), (0.76f, Color.Hex("#B469D8")), (1, Color.Hex("#FFB08A"))];

    /// <summary>For wins and events.</summary>
    public static readonly (float At, Color Color)[] Win =
        [(0, Color.Hex("#5B46C8")), (0.45f, Color.Hex("#6F57DE")), (1, Color.Hex("#4A37AE"))];
}
