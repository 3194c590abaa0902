using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>Paints a soft, round light that fades towards its edge.</summary>
static class Spotlight
{
    public static void Paint(SKCanvas canvas, Vector2 middle, Vector2 radii, Color light)
    {
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Scale(radii.X, radii.Y);
        SKColorF[] colors = [light.ToSkia(), light.WithAlpha(0).ToSkia()];
        using var shader = SKShader.CreateRadialGradient(default, 1, colors, SKColorSpace.CreateSrgb(), SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(-1, -1, 2, 2, paint);
        canvas.Restore();
    }
}
