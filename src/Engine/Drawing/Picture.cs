using SkiaSharp;

namespace Velkora.Engine.Drawing;

/// <summary>Flat art that looks sharp at any size. It is read when it is first measured or painted.</summary>
public sealed class Picture(Func<SKPicture> read) : ILook
{
    /// <summary>Larger ones would fill the memory. They are painted from their shapes each time.</summary>
    const int MaxCachedWidth = 256;

    const int MaxCachedImages = 4;

    internal static readonly SKColorFilter Colorless = SKColorFilter.CreateColorMatrix(
        [0.30f, 0.59f, 0.11f, 0, 0, 0.30f, 0.59f, 0.11f, 0, 0, 0.30f, 0.59f, 0.11f, 0, 0, 0, 0, 0, 1, 0]);

    // Painting its shapes anew takes a thousand times as long as copying what they came to.
    readonly List<SKImage> kept = [];
    readonly List<int> painted = [];

    SKPicture Art => field ??= read();

    /// <summary>It comes in pixels, many more than show, which take long to read and to scale.</summary>
    public bool IsPhoto { get; init; }

    /// <summary>Its own size, in units of the layout.</summary>
    public Vector2 Size => new(Art.CullRect.Width, Art.CullRect.Height);
    public float Aspect => Size.X / Size.Y;

    /// <summary>A picture that code draws, from (0, 0) to this size.</summary>
    public static Picture Drawn(float width, float height, Action<SKCanvas> paint) => new(() =>
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(SKRect.Create(width, height)));
        return recorder.EndRecording();
    });

    void ILook.Paint(SKCanvas canvas, Vector2 size) => Paint(canvas, SKRect.Create(size.X, size.Y));

    /// <summary>Fills a rectangle with it.</summary>
    /// <param name="tint">Multiplies the colours; its alpha is how clearly the picture shows.</param>
    /// <param name="gray">Takes the colours away, as from things that can't be had yet.</param>
    public void Paint(SKCanvas canvas, SKRect place, Color? tint = null, bool gray = false)
    {
        if (place.IsEmpty) return;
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
        float pixels = Math.Min(place.Width, place.Height * Aspect) * MathF.Sqrt(scale.ScaleX * scale.ScaleX + scale.SkewY * scale.SkewY);
        if (FindCached(pixels) is { } image) canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear), paint);
        else
        {
            var own = Art.CullRect;
            float left = place.Left - own.Left * place.Width / own.Width;
            float top = place.Top - own.Top * place.Height / own.Height;
            var matrix = SKMatrix.CreateScaleTranslation(place.Width / own.Width, place.Height / own.Height, left, top);
            canvas.Save();
            canvas.ClipRect(place);
            canvas.DrawPicture(Art, matrix, color == Color.White && !gray ? null : paint);
            canvas.Restore();
        }
    }

    /// <summary>It in pixels, more than asked for: so it stays sharp when it is scaled down into its place.</summary>
    public SKImage Image(float pixelsWide) => ImageOf(WidthFor(pixelsWide));

    SKImage ImageOf(int width)
    {
        foreach (var image in kept)
            if (image.Width == width) return image;

        if (kept.Count == MaxCachedImages) kept.RemoveAt(0);
        float scale = width / Art.CullRect.Width;
        using var surface = SKSurface.Create(new SKImageInfo(width, Math.Max(1, (int)MathF.Round(Art.CullRect.Height * scale))));
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-Art.CullRect.Left, -Art.CullRect.Top);
        surface.Canvas.DrawPicture(Art);
        kept.Add(surface.Snapshot());
        return kept[^1];
    }

    /// <summary>
    /// Most art is painted once, into a layer that is kept itself. Only when a size comes again is an image worth what it costs.
    /// </summary>
    SKImage? FindCached(float pixelsWide)
    {
        if (pixelsWide > MaxCachedWidth && !IsPhoto) return null;
        int width = WidthFor(pixelsWide);
        if (IsPhoto || painted.Contains(width)) return ImageOf(width);
        if (painted.Count == MaxCachedImages) painted.RemoveAt(0);
        painted.Add(width);
        return null;
    }

    /// <summary>Once and a half to twice as many, in few steps. Photos are soft by themselves, and need no more than they have.</summary>
    int WidthFor(float pixelsWide)
    {
        float steps = 2 * MathF.Log2(Math.Max(8, pixelsWide));
        return IsPhoto ? Math.Min((int)Size.X, StepAt(steps)) : StepAt(steps + 1);

        static int StepAt(float steps) => (int)MathF.Pow(2, MathF.Ceiling(steps) / 2);
    }
}
