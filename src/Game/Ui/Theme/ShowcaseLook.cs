using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>The background of the large picture in a popup, with a soft light in the centre.</summary>
public sealed record ShowcaseLook(Color Top, Color Bottom, Color Light) : ILook
{
    public static readonly ShowcaseLook Calm = new(Color.Hex("#A9CBFF"), Color.Hex("#DCD3FB"), Color.White);

    /// <summary>For something that is lost, or might be.</summary>
    public static readonly ShowcaseLook Loss = new(Color.Hex("#FFC2B4"), Color.Hex("#FFDDE6"), Color.White);

    public static readonly ShowcaseLook Offer = new(Color.Hex("#FFD97A"), Color.Hex("#FFEFC4"), Color.Hex("#FFFDEB"));

    public static readonly ShowcaseLook Royal = new(Color.Hex("#A48BFF"), Color.Hex("#C9B8FF"), Color.Hex("#F1EAFF"));

    /// <summary>Has a hill, for something that stands on the ground.</summary>
    public static readonly ShowcaseLook Meadow = Calm with { HasHill = true };

    const float Radius = 40;

    public bool HasHill { get; init; }

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        new Plate(new Shade(Top, Bottom), Radius) { Upper = new(6, Palette.Violet.WithAlpha(0.16f)) }.Paint(canvas, size);
        canvas.ClipRoundRect(new(new(0, 0, size.X, size.Y), Radius), antialias: true);
        Spotlight.Paint(canvas, new(size.X / 2, size.Y * 0.52f), new(340, 300), Light);
        if (HasHill) PaintHill(canvas, size);
    }

    static void PaintHill(SKCanvas canvas, Vector2 size)
    {
        const float Crest = 0.77f, Line = 8;
        var (grass, sunny, shady) = (Color.Hex("#7ED25A"), Color.Hex("#B5EE7C"), Color.Hex("#61B254"));
        Oval(size.Y * Crest, new(size.X * 0.72f, 130), sunny);
        Oval(size.Y * Crest + Line, new(size.X * 0.72f, 130), grass);
        Oval(size.Y * 0.85f, new(size.X * 0.3f, 22), shady);

        void Oval(float top, Vector2 radii, Color color)
        {
            using var paint = new SKPaint { IsAntialias = true, ColorF = color.ToSkia() };
            canvas.DrawOval(size.X / 2, top + radii.Y, radii.X, radii.Y, paint);
        }
    }
}
