using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>The layer behind everything: the stage's background colours across the whole window, with the glows on top.</summary>
sealed class BackgroundLayer : ILayer
{
    (float At, Color Color)[] colors = [];
    Glow[] glows = [];
    SKRect window;
    Matrix3x2 view;

    public int Order => int.MinValue;
    public int Version { get; private set; }
    public SKRect Bounds => window;
    public Matrix3x2 Placement => Matrix3x2.Identity;
    public float Opacity => 1;
    public SKRect? Clip => null;

    public void Show(Stage stage, Screen screen)
    {
        if (colors == stage.Background && glows == stage.Glows && window.Width == screen.Width && window.Height == screen.Height) return;
        (colors, glows, window) = (stage.Background, stage.Glows, new(0, 0, screen.Width, screen.Height));
        view = Matrix3x2.CreateTranslation(-Screen.UnitsWide / 2, -Screen.ReferenceHeight / 2) * Matrix3x2.CreateScale(screen.PointsPerUnit)
            * Matrix3x2.CreateTranslation(window.MidX, window.MidY);
        Version++;
    }

    public SKRect ChangedSince(int version) => window;

    public void Paint(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsDither = true };
        using var gradient = SKShader.CreateLinearGradient(
            default, new(0, window.Height), Colors(colors), Stops(colors), SKShaderTileMode.Clamp);
        paint.Shader = gradient;
        canvas.DrawPaint(paint);
        foreach (var glow in glows)
        {
            var matrix = Matrix3x2.CreateScale(glow.Radii) * Matrix3x2.CreateTranslation(glow.Middle) * view;
            using var spot = SKShader.CreateRadialGradient(default, 1, Colors(glow.Colors), Stops(glow.Colors), SKShaderTileMode.Clamp,
                new SKMatrix(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1));
            paint.Shader = spot;
            canvas.DrawPaint(paint);
        }
    }

    static SKColor[] Colors((float At, Color Color)[] stops) =>
        Array.ConvertAll(stops, stop => (SKColor)new SKColorF(stop.Color.R, stop.Color.G, stop.Color.B, stop.Color.A));

    static float[] Stops((float At, Color Color)[] stops) => Array.ConvertAll(stops, stop => stop.At);
}
