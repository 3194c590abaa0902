using SkiaSharp;

namespace Velkora.Engine.Text;

/// <summary>Paints a text that has been laid out, in one pass for each layer of its style.</summary>
static class TextPainter
{
    [ThreadStatic] static SKPaint? brush;

    public static void Paint(SKCanvas canvas, TextBlock block, TextLayout layout, Vector2 corner, float opacity)
    {
        if (opacity <= 0) return;
        var style = block.Style;
        int saved = canvas.Save();
        canvas.Translate(corner.X, corner.Y);
        if (opacity < 1)
        {
            using var veil = new SKPaint { ColorF = new(0, 0, 0, opacity) };
            canvas.SaveLayer(block.PaintedBounds, veil);
        }
        if (layout.Letters is { } letters)
        {
            float line = 2 * style.Outline + style.Soften;
            if (style.Glow > 0)
            {
                float blur = style.Glow / 2 * layout.Scale;
                using var soft = SKImageFilter.CreateBlur(blur, blur);
                Pass(letters, style.GlowColor, line + style.Glow, 0, filter: soft);
            }
            if (style.Drop > 0) Pass(letters, style.DropColor ?? style.OutlineColor, line, style.Drop);
            if (style.Outline > 0) Pass(letters, style.OutlineColor, line, 0);
            Pass(letters, style.Fill, style.Soften, 0, shader: layout.Gradient);
        }
        if (layout.Emoji is { } emoji) Pass(emoji, Color.White, 0, 0);
        canvas.RestoreToCount(saved);

        // When a text shrinks, its outline, drop and glow shrink with it.
        void Pass(SKTextBlob letters, Color color, float stroke, float down, SKShader? shader = null, SKImageFilter? filter = null)
        {
            var paint = brush ??= new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
            paint.ColorF = new(color.R, color.G, color.B, color.A);
            paint.Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
            paint.StrokeWidth = stroke * layout.Scale;
            paint.Shader = shader;
            paint.ImageFilter = filter;
            canvas.DrawText(letters, 0, down * layout.Scale, paint);
        }
    }
}
