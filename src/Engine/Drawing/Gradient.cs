using SkiaSharp;

namespace Velkora.Engine.Drawing;

/// <summary>Creates vertical gradients from a strip of pixels, because Skia's own gradients take ten times as long to paint.</summary>
public static class Gradient
{
    const int Steps = 256;

    /// <param name="stops">The colour stops in ascending order, from 0 at the top to 1 at the bottom.</param>
    public static SKShader Down(float from, float to, params ReadOnlySpan<(float At, Color Color)> stops)
    {
        Span<uint> pixels = stackalloc uint[Steps];
        for (int i = 0, next = 0; i < Steps; i++)
        {
            float at = i / (Steps - 1f);
            while (next < stops.Length && stops[next].At < at) next++;
            var color = next == 0 ? stops[0].Color : next == stops.Length ? stops[^1].Color
                : stops[next - 1].Color.Mix(stops[next].Color, (at - stops[next - 1].At) / (stops[next].At - stops[next - 1].At));
            pixels[i] = Pixel(color.A, 24) | Pixel(color.R * color.A, 16) | Pixel(color.G * color.A, 8) | Pixel(color.B * color.A, 0);
        }
        using var strip = SKImage.FromPixelCopy(new SKImageInfo(1, Steps, SKColorType.Bgra8888, SKAlphaType.Premul),
            System.Runtime.InteropServices.MemoryMarshal.AsBytes(pixels), sizeof(uint));
        var matrix = SKMatrix.CreateScaleTranslation(1, (to - from) / Steps, 0, from);
        return strip.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Nearest), matrix);
    }

    static uint Pixel(float part, int shift) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f) << shift;
}
