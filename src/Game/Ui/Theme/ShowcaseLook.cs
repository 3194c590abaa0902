using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>The ground behind the large picture of a popup, with a soft light in its middle.</summary>
public sealed record ShowcaseLook(Color Top, Color Bottom, Color Light) : ILook
{
    public static readonly ShowcaseLook Calm = new(Color.Hex("#A9CBFF"), Color.Hex("#DCD3FB"), Color.White);

    /// <summary>Something is lost, or may be.</summary>
    public static readonly ShowcaseLook Loss = new(Color.Hex("#FFC2B4"), Color.Hex("#FFDDE6"), Color.White);

    public static readonly ShowcaseLook Offer = new(Color.Hex("#FFD97A"), Color.Hex("#FFEFC4"), Color.Hex("#FFFDEB"));

    public static readonly ShowcaseLook Royal = new(Color.Hex("#A48BFF"), Color.Hex("#C9B8FF"), Color.Hex("#F1EAFF"));

    const float Radius = 40;

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        new Plate(new Shade(Top, Bottom), Radius) { Upper = new(6, Palette.Violet.WithAlpha(0.16f)) }.Paint(canvas, size);
        canvas.ClipRoundRect(new(new(0, 0, size.X, size.Y), Radius), antialias: true);
        Spotlight.Paint(canvas, new(size.X / 2, size.Y * 0.52f), new(340, 300), Light);
    }
}
