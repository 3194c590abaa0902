using SkiaSharp;

namespace Velkora.Engine.Drawing;

/// <summary>Flat art that can be painted at any size.</summary>
public abstract class Picture
{
    /// <summary>Its own size, in units of the layout. Painted larger or smaller, it stays as sharp.</summary>
    public abstract Vector2 Size { get; }

    public float Aspect => Size.X / Size.Y;

    /// <summary>Fills this rectangle with it.</summary>
    public abstract void Paint(SKCanvas canvas, SKRect place, PictureLook look = default);

    /// <summary>A picture drawn by code, which paints from (0, 0) to the size given here.</summary>
    public static Picture Drawn(float width, float height, Action<SKCanvas> paint) => new DrawnPicture(new(width, height), paint);

    sealed class DrawnPicture(Vector2 size, Action<SKCanvas> paint) : Picture
    {
        public override Vector2 Size => size;

        public override void Paint(SKCanvas canvas, SKRect place, PictureLook look)
        {
            canvas.Save();
            canvas.Translate(place.Left, place.Top);
            canvas.Scale(place.Width / size.X, place.Height / size.Y);
            paint(canvas);
            canvas.Restore();
        }
    }
}

/// <summary>How a picture is changed on its way to the canvas.</summary>
public readonly record struct PictureLook
{
    /// <summary>Multiplies the colours; white changes nothing.</summary>
    public Color? Tint { get; init; }

    /// <summary>Shows it without colours, as for things that can't be had yet.</summary>
    public bool Gray { get; init; }

    public float? Opacity { get; init; }
}
