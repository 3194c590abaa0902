using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>A single colour, or a vertical gradient between two.</summary>
/// <param name="Length">The length of the gradient from the top, or 0 for the whole height.</param>
public readonly record struct Shade(Color Top, Color Bottom, float Length = 0)
{
    public static implicit operator Shade(Color color) => new(color, color);
}

/// <summary>A strip of one colour. A width of 0 means that there is none.</summary>
public readonly record struct Band(float Width, Color Color);

/// <summary>A soft shadow or glow: how far it is moved down, how soft it is, and how far it extends beyond the shape.</summary>
public readonly record struct Shadow(float Down, float Blur, Color Color, float Spread = 0);

/// <summary>
/// A raised panel: a face with round corners above a darker lip, with a dark
/// edge around both. The lip, edge and shadow extend beyond the rectangle.
/// </summary>
public sealed record Plate(Shade Face, float Radius) : ILook
{
    /// <summary>The side of the plate that shows below its face.</summary>
    public Band Lip { get; init; }
    public Band Edge { get; init; }
    public Shadow Shadow { get; init; }

    /// <summary>A highlight just inside the upper border, or a shadow to make the plate look sunken.</summary>
    public Band Upper { get; init; }

    /// <summary>The counterpart of <see cref="Upper"/> inside the lower border.</summary>
    public Band Lower { get; init; }

    public Glint? Glint { get; init; }

    public Edges Overflow
    {
        get
        {
            float around = Math.Max(Edge.Width, Shadow.Color.A > 0 ? Shadow.Spread + Shadow.Blur * 1.5f : 0);
            return new(around, Math.Max(Edge.Width, around - Shadow.Down), around, Math.Max(Edge.Width + Lip.Width, around + Shadow.Down));
        }
    }

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint { IsAntialias = true };
        float radius = Math.Min(Radius, Math.Min(size.X, size.Y) / 2);
        using var face = Round(0, 0);

        if (Shadow.Color.A > 0) PaintShadow();
        // The edge and lip are painted only where they show, because the cost of a large plate depends on its area.
        if (Edge.Width > 0) Ring(Edge.Color, Round(Edge.Width, Lip.Width), Round(-1, Lip.Width));
        if (Lip.Width > 0) Ring(Lip.Color, Round(0, Lip.Width), Round(-1, 0));
        PaintFace();
        Inner(Upper, Upper.Width);
        Inner(Lower, -Lower.Width);
        Glint?.Paint(canvas, paint);

        // Returns the face's shape, enlarged on all sides and extended downwards.
        SKRoundRect Round(float grown, float longer) =>
            new(new(-grown, -grown, size.X + grown, size.Y + grown + longer), Math.Max(0, radius + grown));

        void Ring(Color color, SKRoundRect outer, SKRoundRect inner)
        {
            paint.ColorF = color.ToSkia();
            using (outer)
            using (inner)
                canvas.DrawRoundRectDifference(outer, inner, paint);
        }

        void PaintShadow()
        {
            using var blur = Shadow.Blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Shadow.Blur / 2) : null;
            (paint.MaskFilter, paint.ColorF) = (blur, Shadow.Color.ToSkia());
            canvas.Save();
            canvas.ClipRect(new(radius, 2, size.X - radius, size.Y - 2), SKClipOperation.Difference);
            canvas.Translate(0, Shadow.Down);
            using var shape = Round(Shadow.Spread, 0);
            canvas.DrawRoundRect(shape, paint);
            canvas.Restore();
            paint.MaskFilter = null;
        }

        void PaintFace()
        {
            using var shader = Face.Top == Face.Bottom
                ? null
                : Gradient.Down(0, Face.Length > 0 ? Face.Length : size.Y, (0, Face.Top), (1, Face.Bottom));
            (paint.Shader, paint.ColorF) = (shader, (shader == null ? Face.Top : Color.Black).ToSkia());
            canvas.DrawRoundRect(face, paint);
            paint.Shader = null;
        }

        // Fills what the face covers but a copy of it, shifted by the band's width, doesn't: a crescent along one border.
        void Inner(Band band, float down)
        {
            if (band.Width <= 0) return;
            float reach = radius + band.Width;
            canvas.Save();
            canvas.ClipRect(down > 0 ? new(0, 0, size.X, reach) : new(0, size.Y - reach, size.X, size.Y));
            canvas.ClipRoundRect(face, antialias: true);
            Ring(band.Color, new(SKRect.Inflate(face.Rect, band.Width, band.Width)), new(new(0, down, size.X, size.Y + down), radius));
            canvas.Restore();
        }
    }
}

/// <summary>The reflection on a plate: a dash and a dot of light near its upper left corner.</summary>
public sealed record Glint(float Left, float Top, float Height, float Dash, float DotLeft, Color Color)
{
    internal void Paint(SKCanvas canvas, SKPaint paint)
    {
        paint.ColorF = Color.ToSkia();
        canvas.DrawRoundRect(Left, Top, Dash, Height, Height / 2, Height / 2, paint);
        canvas.DrawRoundRect(DotLeft, Top, Height, Height, Height / 2, Height / 2, paint);
    }
}
