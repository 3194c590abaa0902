using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>A light that is strongest in the middle of its rectangle, and gone at the borders.</summary>
public sealed record Halo(Color Light) : ILook
{
    public void Paint(SKCanvas canvas, Vector2 size)
    {
        SKColor[] colors = [(SKColor)Light.ToSkia(), (SKColor)Light.WithAlpha(0).ToSkia()];
        using var shader = SKShader.CreateRadialGradient(new(size.X / 2, size.Y / 2), size.X / 2, colors, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
    }
}
