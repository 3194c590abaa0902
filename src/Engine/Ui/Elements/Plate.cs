using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>A colour, or two that run into each other from above to below.</summary>
/// <param name="Within">The length of the run; 0: the whole height.</param>
public readonly record struct Shade(Color Top, Color Bottom, float Within = 0)
{
    public static implicit operator Shade(Color color) => new(color, color);
}

/// <summary>A strip in one colour; a width of 0 is none.</summary>
public readonly record struct Band(float Width, Color Color);

/// <summary>A soft shadow or light: how far down, how soft, how much wider than the shape.</summary>
public readonly record struct Shadow(float Down, float Blur, Color Color, float Grown = 0);

/// <summary>
/// A thick plate: a face with round corners that stands on a lip in a darker tone, both in one dark edge. Lip, edge and
/// shadow lie outside the rectangle.
/// </summary>
public sealed record Plate(Shade Face, float Radius) : ILook
{
    /// <summary>How far the side of the plate shows below the face.</summary>
    public Band Lip { get; init; }
    public Band Edge { get; init; }
    public Shadow Shadow { get; init; }

    /// <summary>A line of light, or of shadow on a hollow, inside the upper border.</summary>
    public Band Upper { get; init; }

    /// <summary>The same inside the lower border.</summary>
    public Band Lower { get; init; }

    public Glint? Glint { get; init; }

    public Edges Overflow
    {
        get
        {
            float around = Math.Max(Edge.Width, Shadow.Color.A > 0 ? Shadow.Grown + Shadow.Blur * 1.5f : 0);
            return new(around, Math.Max(Edge.Width, around - Shadow.Down), around, Math.Max(Edge.Width + Lip.Width, around + Shadow.Down));
        }
    }

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint { IsAntialias = true };
        var face = SKRect.Create(size.X, size.Y);
        float radius = Math.Min(Radius, Math.Min(size.X, size.Y) / 2);

        if (Shadow.Color.A > 0)
        {
            using var blur = Shadow.Blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Shadow.Blur / 2) : null;
            paint.MaskFilter = blur;
            Fill(Shadow.Color, Shadow.Down, Shadow.Grown);
            paint.MaskFilter = null;
        }
        if (Edge.Width > 0)
        {
            // Face and lip lie in one edge, which has straight sides between them.
            paint.ColorF = Edge.Color.ToSkia();
            canvas.DrawRoundRect(Grown(face with { Bottom = face.Bottom + Lip.Width }, Edge.Width), radius + Edge.Width, radius + Edge.Width, paint);
        }
        if (Lip.Width > 0)
        {
            paint.ColorF = Lip.Color.ToSkia();
            canvas.DrawRoundRect(face with { Bottom = face.Bottom + Lip.Width }, radius, radius, paint);
        }

        if (Face.Top != Face.Bottom)
            paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, Face.Within > 0 ? Face.Within : size.Y),
                [Face.Top.ToSkia(), Face.Bottom.ToSkia()], null, SKShaderTileMode.Clamp);
        Fill(Face.Top, 0, 0);
        paint.Shader?.Dispose();
        paint.Shader = null;

        Inner(Upper, Upper.Width);
        Inner(Lower, -Lower.Width);
        Glint?.Paint(canvas, paint);

        void Fill(Color color, float down, float grown)
        {
            paint.ColorF = color.ToSkia();
            var area = Grown(face, grown);
            area.Offset(0, down);
            canvas.DrawRoundRect(area, radius + grown, radius + grown, paint);
        }

        // What the face covers and its copy, moved by the band's width, does not.
        void Inner(Band band, float down)
        {
            if (band.Width <= 0) return;
            paint.ColorF = band.Color.ToSkia();
            var moved = face;
            moved.Offset(0, down);
            canvas.Save();
            canvas.ClipRoundRect(new(moved, radius), SKClipOperation.Difference, antialias: true);
            canvas.DrawRoundRect(face, radius, radius, paint);
            canvas.Restore();
        }
    }

    static SKRect Grown(SKRect area, float by) => SKRect.Inflate(area, by, by);
}

/// <summary>The one reflection on a plate: a dash and a dot of light near its upper left corner.</summary>
public sealed record Glint(float Left, float Top, float Height, float Dash, float DotLeft, Color Color)
{
    internal void Paint(SKCanvas canvas, SKPaint paint)
    {
        paint.ColorF = Color.ToSkia();
        canvas.DrawRoundRect(Left, Top, Dash, Height, Height / 2, Height / 2, paint);
        canvas.DrawRoundRect(DotLeft, Top, Height, Height, Height / 2, Height / 2, paint);
    }
}
