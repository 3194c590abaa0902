using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>A band across the whole screen for messages and warnings. Warnings have stripes along the edges of the band.</summary>
public sealed record BandLook(PanelLook Panel, Color? Stripe = null) : ILook
{
    public static readonly BandLook Calm = new(PanelLook.Violet);

    public static readonly BandLook Hard = new(
        Panel: new(Color.Hex("#FF9274"), Color.Hex("#F03E48"), Color.Hex("#BE2142"), PanelLook.Red.Edge),
        Stripe: Color.Hex("#FFD23E"));

    public static readonly BandLook SuperHard = new(
        Panel: new(Color.Hex("#A06BFF"), Color.Hex("#5B2CC4"), Color.Hex("#3E1C92"), Color.Hex("#2A1668")),
        Stripe: Color.Hex("#FF7DB8"));

    /// <summary>
    /// The height of the striped borders. Each stripe is <see cref="StripeWidth"/> wide, and the borders
    /// are <see cref="Inset"/> away from the edges.
    /// </summary>
    public float StripeHeight { get; init; } = 26;
    public float StripeWidth { get; init; } = 44;
    public float Inset { get; init; } = 22;

    /// <summary>Whether the band has no lip, edge or shadow, for a strip on a sheet.</summary>
    public bool IsFlat { get; init; }

    Plate Plate => IsFlat ? new(new Shade(Panel.Top, Panel.Bottom), 0) : new(new Shade(Panel.Top, Panel.Bottom), 0)
    {
        Lip = new(18, Panel.Lip),
        Edge = new(7, Panel.Edge),
        Upper = new(8, Color.White.WithAlpha(0.4f)),
        Shadow = new(50, 80, Palette.Night.WithAlpha(0.5f)),
    };

    public Edges Overflow => Plate.Overflow;

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        Plate.Paint(canvas, size);
        if (Stripe is not { } light) return;
        canvas.ClipRect(new(0, 0, size.X, size.Y));
        using var paint = new SKPaint { IsAntialias = true };
        foreach (float top in (ReadOnlySpan<float>)[Inset, size.Y - Inset - StripeHeight])
        {
            paint.ColorF = light.ToSkia();
            canvas.DrawRect(0, top, size.X, StripeHeight, paint);
            paint.ColorF = Panel.Edge.Mix(Palette.Night, 0.3f).ToSkia();
            float lean = StripeHeight * MathF.Tan(25 * MathF.PI / 180);
            for (float x = -StripeWidth; x < size.X + lean; x += 2 * StripeWidth)
            {
                using var builder = new SKPathBuilder();
                float right = x + StripeWidth, bottom = top + StripeHeight;
                builder.AddPoly([new(x, top), new(right, top), new(right - lean, bottom), new(x - lean, bottom)], true);
                using var stripe = builder.Detach();
                canvas.DrawPath(stripe, paint);
            }
        }
    }
}
