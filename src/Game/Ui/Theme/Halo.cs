using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>A light that is strongest in the centre of its rectangle, and fades out towards the edges.</summary>
/// <param name="Core">The fraction of the way to the edges where the light hasn't started to fade yet.</param>
public sealed record Halo(Color Light, float Core = 0) : ILook
{
    public void Paint(SKCanvas canvas, Vector2 size)
    {
        SKColor[] colors = [(SKColor)Light.ToSkia(), (SKColor)Light.WithAlpha(0).ToSkia()];
        var middle = new SKPoint(size.X / 2, size.Y / 2);
        using var shader = SKShader.CreateRadialGradient(middle, size.X / 2, colors, [Core, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
    }
}
