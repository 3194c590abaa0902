using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>Beams of light from the centre to the edges of the rectangle.</summary>
public sealed record Rays(float Strength = 0.3f) : ILook
{
    const int Beams = 14;
    const float Width = 0.2f;

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        float reach = Math.Min(size.X, size.Y) / 2;
        var light = Color.White;
        SKColorF[] colors = [light.WithAlpha(0).ToSkia(), light.WithAlpha(Strength).ToSkia(), light.WithAlpha(0).ToSkia()];
        using var shader = SKShader.CreateRadialGradient(
            new(size.X / 2, size.Y / 2), reach, colors, SKColorSpace.CreateSrgb(), [0.05f, 0.24f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        using var builder = new SKPathBuilder();
        for (int i = 0; i < Beams; i++)
        {
            float turn = (i + 0.5f) * 2 * MathF.PI / Beams - Width / 2; // one points straight up
            builder.MoveTo(size.X / 2, size.Y / 2);
            builder.LineTo(Rim(turn));
            builder.LineTo(Rim(turn + Width));
            builder.Close();
        }
        using var path = builder.Detach();
        canvas.DrawPath(path, paint);

        SKPoint Rim(float turn) => new(size.X / 2 + reach * 1.05f * MathF.Cos(turn), size.Y / 2 + reach * 1.05f * MathF.Sin(turn));
    }
}
