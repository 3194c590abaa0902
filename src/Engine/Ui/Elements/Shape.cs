using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>Shows a look that is painted by code.</summary>
public sealed class Shape : Graphic
{
    public required ILook Look { get; set { if (!Equals(field, value)) { field = value; Repaint(); } } }

    public override Edges Overflow => Look.Overflow;

    public override void SetLook(ILook? look) => Look = look ?? new Plate(Color.Clear, 0);

    protected internal override void Paint(SKCanvas canvas, Vector2 size)
    {
        if (Tint != Color.White || IsGray)
        {
            using var filter = SKColorFilter.CreateBlendMode((SKColor)Tint.ToSkia(), SKBlendMode.Modulate);
            using var gray = IsGray ? SKColorFilter.CreateCompose(filter, Picture.Colorless) : null;
            using var layer = new SKPaint { ColorFilter = gray ?? filter };
            var around = Overflow;
            canvas.SaveLayer(new(-around.Left, -around.Top, size.X + around.Right, size.Y + around.Bottom), layer);
        }
        Look.Paint(canvas, size);
    }
}
