using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>What is behind everything: the stage's colours over the whole window.</summary>
sealed class BackgroundLayer : ILayer
{
    (float At, Color Color)[] colors = [];
    SKRect window;

    public int Order => int.MinValue;
    public int Version { get; private set; }
    public SKRect Bounds => window;
    public Matrix3x2 Placement => Matrix3x2.Identity;
    public float Opacity => 1;
    public SKRect? Clip => null;

    public void Show(Stage stage, Screen screen)
    {
        if (colors == stage.Background && window.Width == screen.Width && window.Height == screen.Height) return;
        (colors, window) = (stage.Background, new(0, 0, screen.Width, screen.Height));
        Version++;
    }

    public SKRect ChangedSince(int version) => window;

    public void Paint(SKCanvas canvas)
    {
        using var shader = SKShader.CreateLinearGradient(default, new(0, window.Height),
            Array.ConvertAll(colors, stop => (SKColor)new SKColorF(stop.Color.R, stop.Color.G, stop.Color.B)),
            Array.ConvertAll(colors, stop => stop.At), SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        canvas.DrawPaint(paint);
    }
}
