using SkiaSharp;

namespace Velkora.Engine.Drawing;

/// <summary>
/// Flat art, usually made of vector shapes that look sharp at any size. It is loaded when it is first measured or painted.
/// </summary>
public sealed class Picture(Func<SKPicture> read) : ILook
{
    /// <summary>
    /// The largest width, in pixels, at which shapes are cached as an image. Larger images would take too much memory, so
    /// the shapes are painted each time.
    /// </summary>
    const int MaxCachedWidth = 256;

    const int MaxCachedImages = 4;

    internal static readonly SKColorFilter Colorless = SKColorFilter.CreateColorMatrix(
        [0.30f, 0.59f, 0.11f, 0, 0, 0.30f, 0.59f, 0.11f, 0, 0, 0.30f, 0.59f, 0.11f, 0, 0, 0, 0, 0, 1, 0]);

    // Painting the shapes takes a thousand times as long as copying an image of them.
    readonly List<SKImage> cachedImages = [];
    readonly List<int> paintedWidths = [];

    SKPicture Art => field ??= read();

    /// <summary>Whether this is a bitmap, with many more pixels than are shown, which take long to decode and to scale.</summary>
    public bool IsPhoto { get; init; }

    /// <summary>The original size, in layout units.</summary>
    public Vector2 Size => new(Art.CullRect.Width, Art.CullRect.Height);
    public float Aspect => Size.X / Size.Y;

    /// <summary>Creates a picture that is drawn by code, from (0, 0) to this size.</summary>
    public static Picture Drawn(float width, float height, Action<SKCanvas> paint) => new(() =>
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(SKRect.Create(width, height)));
        return recorder.EndRecording();
    });

    void ILook.Paint(SKCanvas canvas, Vector2 size) => Paint(canvas, SKRect.Create(size.X, size.Y));

    /// <summary>Paints the picture so that it fills a rectangle.</summary>
    /// <param name="tint">Multiplies the colours. Its alpha is the picture's opacity.</param>
    /// <param name="gray">Removes the colours, as for things that the player can't have yet.</param>
    public void Paint(SKCanvas canvas, SKRect area, Color? tint = null, bool gray = false)
    {
        if (area.IsEmpty) return;
        var color = tint ?? Color.White;
        using var paint = new SKPaint { ColorF = new(1, 1, 1, color.A) };
        if (gray) paint.ColorFilter = Colorless;
        if (color.WithAlpha(1) != Color.White)
        {
            var opaque = new SKColor((byte)(color.R * 255), (byte)(color.G * 255), (byte)(color.B * 255));
            using var tinting = SKColorFilter.CreateBlendMode(opaque, SKBlendMode.Modulate);
            paint.ColorFilter = gray ? SKColorFilter.CreateCompose(tinting, Colorless) : tinting;
        }
        var scale = canvas.TotalMatrix;
        float pixels = Math.Min(area.Width, area.Height * Aspect) * MathF.Sqrt(scale.ScaleX * scale.ScaleX + scale.SkewY * scale.SkewY);
        if (FindCached(pixels) is { } image) canvas.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear), paint);
        else
        {
            var own = Art.CullRect;
            float left = area.Left - own.Left * area.Width / own.Width;
            float top = area.Top - own.Top * area.Height / own.Height;
            var matrix = SKMatrix.CreateScaleTranslation(area.Width / own.Width, area.Height / own.Height, left, top);
            canvas.Save();
            canvas.ClipRect(area);
            canvas.DrawPicture(Art, matrix, color == Color.White && !gray ? null : paint);
            canvas.Restore();
        }
    }

    /// <summary>
    /// Returns the picture as an image, usually with more pixels than asked for, so that it stays sharp when it
    /// is scaled down into place.
    /// </summary>
    public SKImage Image(float pixelsWide) => ImageOf(WidthFor(pixelsWide));

    SKImage ImageOf(int width)
    {
        foreach (var image in cachedImages)
            if (image.Width == width) return image;

        if (cachedImages.Count == MaxCachedImages) cachedImages.RemoveAt(0);
        float scale = width / Art.CullRect.Width;
        using var surface = SKSurface.Create(new SKImageInfo(width, Math.Max(1, (int)MathF.Round(Art.CullRect.Height * scale))));
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-Art.CullRect.Left, -Art.CullRect.Top);
        surface.Canvas.DrawPicture(Art);
        cachedImages.Add(surface.Snapshot());
        return cachedImages[^1];
    }

    /// <summary>
    /// Returns a cached image, or null if the shapes should be painted. Most art is painted only once, into a layer that
    /// is cached itself, so an image is only worth its cost when the same size is needed again.
    /// </summary>
    SKImage? FindCached(float pixelsWide)
    {
        if (pixelsWide > MaxCachedWidth && !IsPhoto) return null;
        int width = WidthFor(pixelsWide);
        if (IsPhoto || paintedWidths.Contains(width)) return ImageOf(width);
        if (paintedWidths.Count == MaxCachedImages) paintedWidths.RemoveAt(0);
        paintedWidths.Add(width);
        return null;
    }

    /// <summary>
    /// Returns 1.4 to 2 times the width, in few steps so that images can be reused. Photos are soft anyway: they need
    /// less, and never more pixels than they have.
    /// </summary>
    int WidthFor(float pixelsWide)
    {
        float steps = 2 * MathF.Log2(Math.Max(8, pixelsWide));
        return IsPhoto ? Math.Min((int)Size.X, StepAt(steps)) : StepAt(steps + 1);

        static int StepAt(float steps) => (int)MathF.Pow(2, MathF.Ceiling(steps) / 2);
    }
}
