using SkiaSharp;

namespace Velkora.Game.Board;

/// <summary>Draws the rounded shapes that boxes and free spots are made of.</summary>
readonly struct Pen(SKCanvas canvas) : IDisposable
{
    readonly SKPaint paint = new() { IsAntialias = true };

    /// <param name="outset">How far the rectangle extends beyond the given bounds on every side.</param>
    public void FillRoundRect(float x, float y, float width, float height, float radius, Color color, float outset = 0)
    {
        paint.ColorF = color.ToSkia();
        canvas.DrawRoundRect(x - outset, y - outset, width + 2 * outset, height + 2 * outset, radius + outset, radius + outset, paint);
    }

    /// <summary>Fills the rectangle with a vertical gradient, which ends at the given distance below the top edge.</summary>
    public void FillRoundRect(float x, float y, float width, float height, float radius, Color top, Color bottom, float gradientHeight)
    {
        using var shader = Gradient.Down(y, y + gradientHeight, (0, top), (1, bottom));
        paint.Shader = shader;
        FillRoundRect(x, y, width, height, radius, Color.White);
        paint.Shader = null;
    }

    public void Dot(Vector2 at, float radius, Color color)
    {
        paint.ColorF = color.ToSkia();
        canvas.DrawCircle(at.X, at.Y, radius, paint);
    }

    /// <summary>Draws a hole with light on its lower rim and a shadow under its upper one.</summary>
    public void Hole(Vector2 at, float radius, Color ground, Color light)
    {
        Dot(at with { Y = at.Y + radius * 0.1f }, radius * 1.07f, light);
        Dot(at, radius, ground.Mix(Palette.Night, 0.42f));
        Dot(at with { Y = at.Y + radius * 0.11f }, radius * 0.88f, ground);
    }

    /// <summary>Draws a highlight: a dash and a dot.</summary>
    public void Glint(float x, float y)
    {
        var light = Color.White.WithAlpha(0.85f);
        FillRoundRect(x - 4.5f, y - 4.5f, 55, 9, 4.5f, light);
        FillRoundRect(x + 55.5f, y - 4.5f, 10, 9, 4.5f, light);
    }

    public void Dispose() => paint.Dispose();
}
