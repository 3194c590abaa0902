using SkiaSharp;

namespace Velkora.Game.Events;

/// <summary>Paints flat shapes, each with an optional outline. Paths use SVG syntax.</summary>
sealed class Brush(SKCanvas canvas) : IDisposable
{
    readonly SKPaint paint = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };

    public void Oval(float x, float y, float radiusX, float radiusY, Color fill, Band line = default) =>
        Paint(() => canvas.DrawOval(x, y, radiusX, radiusY, paint), fill, line);

    public void Disc(float x, float y, float radius, Color fill, Band line = default) => Oval(x, y, radius, radius, fill, line);

    public void Path(string data, Color fill, Band line = default)
    {
        using var path = SKPath.ParseSvgPathData(data);
        Paint(() => canvas.DrawPath(path, paint), fill, line);
    }

    public void Line(string data, float width, Color color) => Path(data, Color.Clear, new(width, color));

    /// <summary>Paints the side of a round plate whose top is centred on (0, y).</summary>
    public void Side(float y, float radiusX, float radiusY, float thick, Color fill, Band line = default) =>
        Path($"M{-radiusX} {y}v{thick}a{radiusX} {radiusY} 0 0 0 {2 * radiusX} 0V{y}Z", fill, line);

    /// <summary>Fills a path with a vertical gradient between two heights.</summary>
    public void Shaded(string data, float from, float to, params ReadOnlySpan<(float At, Color Color)> stops)
    {
        using var shader = Gradient.Down(from, to, stops);
        paint.Shader = shader;
        Path(data, Color.Black);
        paint.Shader = null;
    }

    public void Dispose() => paint.Dispose();

    void Paint(Action draw, Color fill, Band line)
    {
        (paint.Style, paint.ColorF) = (SKPaintStyle.Fill, fill.ToSkia());
        if (fill.A > 0) draw();
        (paint.Style, paint.ColorF, paint.StrokeWidth) = (SKPaintStyle.Stroke, line.Color.ToSkia(), line.Width);
        if (line.Width > 0) draw();
    }
}
