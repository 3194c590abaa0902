using SkiaSharp;

namespace Velkora.Game.Events;

/// <summary>A look that is drawn around the centre of its rectangle, and scales with the rectangle's width.</summary>
/// <param name="Width">The width at which the drawing isn't scaled.</param>
abstract record Drawing(float Width, float Height) : ILook
{
    /// <summary>Returns a place centred on a point, at a multiple of the drawing's own size.</summary>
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
