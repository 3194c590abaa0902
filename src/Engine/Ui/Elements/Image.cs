using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

public enum ImageFit
{
    /// <summary>As large as fits, keeping its aspect ratio.</summary>
    Whole,
    /// <summary>Stretched to fill the whole rectangle.</summary>
    Stretched,
    /// <summary>Stretched, except for the borders given by <see cref="Image.Borders"/> (nine-slice scaling).</summary>
    Sliced,
}

/// <summary>Shows a picture.</summary>
public sealed class Image : Graphic
{
    /// <summary>The picture to show. If null, nothing is shown, but the image can still be touched.</summary>
    public Picture? Picture { get; set { if (field != value) { field = value; Repaint(); } } }

    public ImageFit Fit { get; set { field = value; Repaint(); } }

    /// <summary>How much of the picture on each side keeps its size when the rest is stretched.</summary>
    public Edges Borders { get; set { field = value; Repaint(); } }

    /// <summary>
    /// The fraction of the image that shows, starting from the side given by <see cref="FilledFrom"/>. Used for progress bars.
    /// </summary>
    public float Filled { get; set { if (field != value) { field = value; Repaint(); } } } = 1;

    /// <summary>The side from which <see cref="Filled"/> is measured: left, right, top or bottom.</summary>
    public Spot FilledFrom { get; set { field = value; Repaint(); } } = Spot.Left;

    public override void SetLook(ILook? look) => Picture = (Picture?)look;

    /// <summary>Resizes its rectangle to the picture's own size.</summary>
    public void TakeNativeSize()
    {
        if (Picture != null) Rect.Size = Picture.Size;
    }

    protected internal override void Paint(SKCanvas canvas, Vector2 size)
    {
        if (Picture == null || Filled <= 0 || size.X <= 0 || size.Y <= 0) return;
        if (Filled < 1) canvas.ClipRect(Part(size));
        if (Fit == ImageFit.Sliced) PaintSlices(canvas, Picture, size);
        else Picture.Paint(canvas, Fit == ImageFit.Stretched ? SKRect.Create(size.X, size.Y) : WholeIn(size, Picture.Aspect), Tint, IsGray);
    }

    SKRect Part(Vector2 size) => FilledFrom switch
    {
        Spot.Right => new(size.X * (1 - Filled), 0, size.X, size.Y),
        Spot.Top => new(0, 0, size.X, size.Y * Filled),
        Spot.Bottom => new(0, size.Y * (1 - Filled), size.X, size.Y),
        _ => new(0, 0, size.X * Filled, size.Y),
    };

    static SKRect WholeIn(Vector2 size, float aspect)
    {
        var shown = size.X > size.Y * aspect ? size with { X = size.Y * aspect } : size with { Y = size.X / aspect };
        return SKRect.Create((size.X - shown.X) / 2, (size.Y - shown.Y) / 2, shown.X, shown.Y);
    }

    /// <summary>Paints the whole picture nine times, each time clipped to one slice and stretched as that slice requires.</summary>
    void PaintSlices(SKCanvas canvas, Picture picture, Vector2 size)
    {
        var own = picture.Size;
        float fitX = size.X / Math.Max(1, Borders.Left + Borders.Right);
        float fitY = size.Y / Math.Max(1, Borders.Top + Borders.Bottom);
        float shrink = Math.Min(1, Math.Min(fitX, fitY));
        float[] fromX = [0, Borders.Left, own.X - Borders.Right, own.X];
        float[] fromY = [0, Borders.Top, own.Y - Borders.Bottom, own.Y];
        float[] toX = [0, Borders.Left * shrink, size.X - Borders.Right * shrink, size.X];
        float[] toY = [0, Borders.Top * shrink, size.Y - Borders.Bottom * shrink, size.Y];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
            {
                float sourceWidth = fromX[column + 1] - fromX[column], sourceHeight = fromY[row + 1] - fromY[row];
                float width = toX[column + 1] - toX[column], height = toY[row + 1] - toY[row];
                if (sourceWidth <= 0 || sourceHeight <= 0 || width <= 0 || height <= 0) continue;
                float x = width / sourceWidth, y = height / sourceHeight;
                canvas.Save();
                canvas.ClipRect(SKRect.Create(toX[column], toY[row], width, height));
                var whole = SKRect.Create(toX[column] - fromX[column] * x, toY[row] - fromY[row] * y, own.X * x, own.Y * y);
                picture.Paint(canvas, whole, Tint, IsGray);
                canvas.Restore();
            }
    }
}
