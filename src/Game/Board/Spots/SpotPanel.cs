using SkiaSharp;

namespace Velkora.Game.Board;

/// <summary>The panel behind the free spots. It grows with their number, and the whole row shrinks before it gets too wide.</summary>
sealed record SpotPanel : ILook
{
    public Edges Overflow => new(6, 6, 6, 16);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        using var pen = new Pen(canvas);
        pen.FillRoundRect(0, 10, size.X, size.Y, size.Y / 2, Palette.FrostLip, outset: 4);
        pen.FillRoundRect(0, 0, size.X, size.Y, size.Y / 2, Palette.Frost, outset: 4);
    }
}
