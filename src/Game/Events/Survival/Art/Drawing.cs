using SkiaSharp;

namespace Velkora.Game.Events;

/// <summary>A look that is drawn around the middle of its rectangle, and grows with that rectangle's width.</summary>
/// <param name="Width">That at which it has the size in which it is drawn.</param>
abstract record Drawing(float Width, float Height) : ILook
{
    /// <summary>Around a point, at so many times its own size.</summary>
    public Place At(float scale, float x = 0, float y = 0) => Place.Middle(Width * scale, Height * scale, x, y);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Translate(size.X / 2, size.Y / 2);
        canvas.Scale(size.X / Width);
        using var brush = new Brush(canvas);
        Draw(brush);
    }

    protected abstract void Draw(Brush brush);
}
