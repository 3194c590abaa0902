using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>Shows a look that code paints.</summary>
public sealed class Shape : Element
{
    public required ILook Look { get; set { if (!Equals(field, value)) { field = value; Repaint(); } } }

    public override Edges Overflow => Look.Overflow;

    protected internal override void Paint(SKCanvas canvas, Vector2 size)
    {
        if (Tint != Color.White)
        {
            using var filter = SKColorFilter.CreateBlendMode((SKColor)Tint.ToSkia(), SKBlendMode.Modulate);
            using var layer = new SKPaint { ColorFilter = filter };
            var around = Overflow;
            canvas.SaveLayer(new(-around.Left, -around.Top, size.X + around.Right, size.Y + around.Bottom), layer);
        }
        Look.Paint(canvas, size);
    }
}
