using SkiaSharp;

namespace Velkora.Game.Board;

/// <summary>The look of a free spot: its hole, and the ring that glows around it as a warning.</summary>
public sealed class SpotLook : Component
{
    const float Radius = 44, AppearTime = 0.4f, GlowTime = 0.45f, FadeTime = 0.25f;

    public required CanvasGroup Glow { get; init; }

    public bool Glows
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Runtime.Tweens.Kill(Glow);
            if (value) Glow.FadeTo(1, GlowTime).Ease(Ease.InOutSine).YoYo();
            else Glow.FadeTo(0, FadeTime);
        }
    }

    /// <summary>Shows the spot, which pops up to its full size.</summary>
    public void Appear()
    {
        Object.Active = true;
        Transform.LocalScale = new(0.3f);
        Transform.ScaleTo(1, AppearTime).Ease(Ease.OutBack);
    }

    public static SpotLook Build(RectTransform spot)
    {
        var hole = spot.AddShape(BoxColorHelper.GetEmptyScrewHoleSprite(), Place.Middle(2 * Radius, 2 * Radius));
        var ring = hole.Rect.AddShape(new Ring(), Place.Fill());
        ring.Object.Add(new Canvas());
        return hole.Object.Add(new SpotLook { Glow = ring.Object.Add(new CanvasGroup { Alpha = 0 }) });
    }

    internal sealed record Hole : ILook
    {
        static readonly Color ground = Color.Hex("#B3A8D8");

        public Edges Overflow => new(10);

        public void Paint(SKCanvas canvas, Vector2 size)
        {
            using var pen = new Pen(canvas);
            pen.Hole(size / 2, Radius, ground, Color.White);
        }
    }

    sealed record Ring : ILook
    {
        static readonly SKMaskFilter soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);

        public Edges Overflow => new(24);

        public void Paint(SKCanvas canvas, Vector2 size)
        {
            using var paint = new SKPaint
            {
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = 12,
                ColorF = Color.Hex("#FF5A4E").ToSkia(),
                MaskFilter = soft,
            };
            canvas.DrawCircle(size.X / 2, size.Y / 2, Radius + 2, paint);
            (paint.MaskFilter, paint.StrokeWidth, paint.ColorF) = (null, 6, Color.Hex("#FFE3A0").ToSkia());
            canvas.DrawCircle(size.X / 2, size.Y / 2, Radius + 2, paint);
        }
    }
}
