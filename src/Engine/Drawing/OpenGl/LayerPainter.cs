using System.Runtime.InteropServices;
using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>
/// Paints parts of layers in main memory, large ones on several processor cores. That's faster than software OpenGL,
/// causes no hitch when something is painted for the first time, and looks the same on every machine.
/// </summary>
sealed unsafe class LayerPainter : IDisposable
{
    const int MinPixelsPerCore = 1 << 16;

    uint* memory;
    int room;

    /// <summary>Limits Skia's cache of decoded and blurred images to 4 MB, instead of its usual 100 MB.</summary>
    static LayerPainter() => SKGraphics.SetResourceCacheTotalByteLimit(4 << 20);

    /// <summary>Paints a part of a layer and returns its pixels, row by row, as BGRA bytes. They are valid until the next call.</summary>
    public uint* Paint(ILayer layer, SKRectI part, float density)
    {
        int needed = part.Width * part.Height * 4;
        if (needed > room) memory = (uint*)NativeMemory.Realloc(memory, (nuint)(room = needed));
        int bands = Math.Clamp(part.Width * part.Height / MinPixelsPerCore, 1, Environment.ProcessorCount);
        if (bands == 1) PaintBand(part, 0, part.Height, canvas => PaintLayer(canvas, layer, part, density));
        else
        {
            using var recorder = new SKPictureRecorder();
            PaintLayer(recorder.BeginRecording(part), layer, part, density);
            using var recorded = recorder.EndRecording();
            Parallel.For(0, bands, band =>
                PaintBand(part, part.Height * band / bands, part.Height * (band + 1) / bands, canvas => canvas.DrawPicture(recorded)));
        }
        return memory;
    }

    public void Dispose() => NativeMemory.Free(memory);

    void PaintBand(SKRectI part, int from, int to, Action<SKCanvas> paint)
    {
        var info = new SKImageInfo(part.Width, to - from, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info, (nint)memory + from * info.RowBytes, info.RowBytes);
        surface.Canvas.Clear();
        surface.Canvas.Translate(-part.Left, -part.Top - from);
        paint(surface.Canvas);
    }

    static void PaintLayer(SKCanvas canvas, ILayer layer, SKRectI part, float density)
    {
        canvas.ClipRect(part);
        canvas.Scale(density);
        layer.Paint(canvas);
    }
}
