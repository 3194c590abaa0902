using SkiaSharp;

namespace Velkora.Game.Ui;

public static class Bubbles
{
    /// <summary>The tip is a square turned by 45°. These are its size, and how far inside the bubble its centre is.</summary>
    const float TipSize = 54, TipInset = 5;

    /// <summary>
    /// Adds a bubble that explains the thing below, with a tip that points at it. Its contents are laid out side by side.
    /// </summary>
    /// <param name="tipX">The distance of the tip from the bubble's left edge.</param>
    public static RectTransform AddBubble(this RectTransform parent, Place place, float tipX)
    {
        var bubble = parent.AddShape(Plates.Bubble, place).Rect;
        bubble.Object.Add(new Row { Spacing = 20, Padding = new(30, 26) });
        bubble.AddTip(Plates.Bubble, tipX, pointsUp: false);
        return bubble;
    }

    /// <summary>Adds a bubble with a line of text about the thing to its left.</summary>
    public static RectTransform AddSideBubble(this RectTransform parent, Place place)
    {
        var bubble = parent.AddShape(Plates.Bubble, place).Rect;
        bubble.Object.Add(new Row { Padding = new(30, 10) });
        var at = Place.On(Spot.Left, TipSize, TipSize, TipInset - TipSize / 2);
        var tip = bubble.AddShape(new Tip(Plates.Bubble, PointsUp: true), at).Rect;
        tip.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI / 2);
        return bubble;
    }

    /// <summary>Adds only the tip, for a plate with a layout of its own.</summary>
    public static void AddTip(this RectTransform bubble, Plate look, float tipX, bool pointsUp)
    {
        var at = Place.On(pointsUp ? Spot.TopLeft : Spot.BottomLeft, TipSize, TipSize, tipX - TipSize / 2, TipInset - TipSize / 2);
        bubble.AddShape(new Tip(look, pointsUp), at);
    }

    /// <summary>The part of the tip that sticks out of the bubble, with its edge. It hides the bubble's own edge behind it.</summary>
    sealed record Tip(Plate Bubble, bool PointsUp) : ILook
    {
        float Lip => PointsUp ? 0 : Bubble.Lip.Width;

        public Edges Overflow => new(20, 30, 20, 30);

        public void Paint(SKCanvas canvas, Vector2 size)
        {
            if (!PointsUp) canvas.Scale(1, -1, 0, size.Y / 2);
            canvas.Translate(size.X / 2, size.Y / 2);
            using var paint = new SKPaint { IsAntialias = true };
            Square(Bubble.Edge.Color, Bubble.Edge.Width, -Lip, -TipInset);
            Square(PointsUp ? Bubble.Face.Top : Bubble.Face.Bottom, 0, 0, TipInset);

            void Square(Color color, float outset, float shift, float end)
            {
                canvas.Save();
                canvas.ClipRect(new(-size.X, -size.Y - Lip, size.X, end));
                canvas.Translate(0, shift);
                canvas.RotateDegrees(45);
                paint.ColorF = color.ToSkia();
                float half = size.X / 2 + outset;
                canvas.DrawRoundRect(-half, -half, 2 * half, 2 * half, 12, 12, paint);
                canvas.Restore();
            }
        }
    }
}
