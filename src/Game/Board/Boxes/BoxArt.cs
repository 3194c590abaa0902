using SkiaSharp;

namespace Velkora.Game.Board;

/// <summary>The body of a box with its three holes, and the open lid showing behind it.</summary>
public sealed record BoxFace(MyColor Color) : ILook
{
    public Edges Overflow => new(6, 28, 6, 20);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        var tones = BoxTones.Of(Color);
        using var pen = new Pen(canvas);
        pen.FillRoundRect(10, -22, 208, 60, 28, tones.Edge, outset: 5);
        pen.FillRoundRect(10, -22, 208, 60, 28, tones.Lid);
        pen.FillRoundRect(40.5f, -13.5f, 147, 7, 3.5f, Engine.Drawing.Color.White.WithAlpha(0.35f));

        pen.FillRoundRect(0, 0, 228, 158, 40, tones.Edge, outset: 5);
        pen.FillRoundRect(0, 14, 228, 144, 40, tones.Lip);
        pen.FillRoundRect(0, 0, 228, 144, 40, tones.Light, tones.Face, gradientHeight: 79);
        pen.FillRoundRect(7, 36, 214, 84, 42, tones.Groove);
        for (int i = 0; i < Box.Capacity; i++) pen.Hole(BoxLook.HoleAt(i), BoxLook.HoleRadius, tones.Hole, tones.HoleLight);
        pen.Glint(38, 17);
    }
}

/// <summary>The closed lid over the screws.</summary>
public sealed record BoxLid(MyColor Color) : ILook
{
    public Edges Overflow => new(6, 20, 6, 6);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        var tones = BoxTones.Of(Color);
        using var pen = new Pen(canvas);
        pen.FillRoundRect(0, -14, 228, 156, 40, tones.Edge, outset: 5);
        pen.FillRoundRect(0, -2, 228, 144, 40, tones.Lip);
        pen.FillRoundRect(0, -14, 228, 144, 40, tones.Light, tones.Face, gradientHeight: 79);
        for (int i = 0; i < Box.Capacity; i++)
        {
            var at = BoxLook.HoleAt(i);
            pen.Dot(at with { Y = 66 }, 28, tones.Lip.WithAlpha(0.55f));
            pen.Dot(at with { Y = 61 }, 27, tones.Light);
        }
        pen.Glint(38, 4);
    }
}

/// <summary>The look of a place without a box: either still locked, or no longer needed.</summary>
sealed record MissingBox(bool IsLocked) : ILook
{
    /// <summary>Looks like a shadow on the sky but is opaque, because a zoomed-in model must not show through the lock.</summary>
    static readonly Color locked = BackgroundGradients.Play[0].Color.Mix(BackgroundGradients.Play[1].Color, 0.33f).Mix(Palette.Well, 0.34f);

    static readonly SKPathEffect dashes = SKPathEffect.CreateDash([22, 17], 0);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        using var pen = new Pen(canvas);
        pen.FillRoundRect(0, 0, 228, 158, 40, IsLocked ? locked : Palette.Well.WithAlpha(0.17f));
        if (!IsLocked) return;
        using var line = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 6,
            StrokeCap = SKStrokeCap.Round,
            ColorF = Color.White.WithAlpha(0.75f).ToSkia(),
            PathEffect = dashes,
        };
        canvas.DrawRoundRect(3, 3, 222, 152, 38, 38, line);
    }
}

/// <summary>A green badge with a plus sign.</summary>
sealed record PlusMark : ILook
{
    static readonly Color edge = Color.Hex("#1C5E2A"), face = Color.Hex("#5FCB37");

    public Edges Overflow => new(1, 1, 1, 5);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        using var pen = new Pen(canvas);
        pen.FillRoundRect(0, 0, 50, 54, 25, edge);
        pen.Dot(new(25), 21, face);
        pen.FillRoundRect(11, 21, 28, 8, 4, Color.White);
        pen.FillRoundRect(21, 11, 8, 28, 4, Color.White);
    }
}
