namespace Velkora.Game.Ui;

/// <summary>
/// Decorations that move all the time. Each has a canvas of its own, so that nothing needs repainting. It is therefore drawn
/// above whatever is on the canvas around it, and anything that should be above it needs a canvas, too.
/// </summary>
public static class Scenery
{
    /// <summary>Adds beams of light that slowly turn about their centre.</summary>
    public static RectTransform AddRays(this RectTransform parent, float reach = 900, float strength = 0.3f, Place? place = null)
    {
        var room = place ?? Place.Middle(2 * reach, 2 * reach);
        var rays = parent.AddShape(new Rays(strength), room with { Size = room.Size / 2 }).Rect;
        rays.LocalScale = new(2); // soft enough to be painted at half the size, which is a quarter of the work
        rays.Object.Add(new LoopingAnimation(60, Turn));
        return rays;

        void Turn(float share) => rays.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -2 * MathF.PI * share);
    }

    public static RectTransform AddRain(this RectTransform parent)
    {
        var window = parent.Add(Place.Fill(), "Rain");
        window.Object.Add(new ClipArea());
        var rain = window.AddShape(new Rain(), Place.Fill(0, -Rain.Period, 0, 0)).Rect;
        rain.Object.Add(new LoopingAnimation(Rain.Period / Rain.Speed, share => rain.Shift = new(0, -Rain.Period * share)));
        return window;
    }

    /// <summary>Adds three screws that turn one after the other, to show that something is loading.</summary>
    public static RectTransform AddTurningScrews(this RectTransform parent, float size = 112, Place? place = null)
    {
        var row = parent.AddRow(36, place: place);
        MyColor[] colors = [MyColor.JADE, MyColor.YELLOW, MyColor.PINK];
        for (int i = 0; i < colors.Length; i++)
        {
            var screw = row.AddShape(new ScrewHead(ScrewColors.Of(colors[i])), Place.Middle(size, size)).Rect;
            screw.Object.Add(new LoopingAnimation(1.1f, Turn) { Delay = 0.18f * i, Ease = Ease.InOutBack });

            void Turn(float share) => screw.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.PI * share);
        }
        return row;
    }

    /// <summary>Adds confetti that drops in from above, and then sways around the text.</summary>
    public static RectTransform AddConfetti(this RectTransform parent)
    {
        var paper = parent.Add(Place.Fill(), "Confetti");
        paper.Object.Add(new Canvas { TakesTouches = false });
        paper.Object.Add(new Falling());
        paper.AddSwaying(isRight: false);
        paper.AddSwaying(isRight: true);
        return paper;
    }

    static void AddSwaying(this RectTransform parent, bool isRight)
    {
        float left = isRight ? 0.5f : 0;
        var half = Place.Top(Confetti.Height) with { AnchorMin = new(left, 1), AnchorMax = new(left + 0.5f, 1) };
        var bits = parent.AddShape(new Confetti(isRight), half).Rect;
        int side = isRight ? -1 : 1;
        bits.Object.Add(new LoopingAnimation(isRight ? 2.5f : 1.9f, Sway) { Ease = Motions.Sine, IsYoYo = true });

        void Sway(float share)
        {
            float swing = side * (2 * share - 1);
            bits.Shift = new(26 * swing, 12 * swing * swing);
        }
    }

    /// <summary>Adds glints that take turns twinkling.</summary>
    public static RectTransform AddSparkles(this RectTransform parent)
    {
        var window = parent.Add(Place.Fill(), "Sparkles");
        window.AddTwinkling(Sparkles.Some, 0);
        window.AddTwinkling(Sparkles.Others, 0.7f);
        return window;
    }

    static void AddTwinkling(this RectTransform parent, Sparkles look, float delay)
    {
        var stars = parent.AddShape(look, Place.Fill()).Rect;
        var group = stars.Object.Add(new CanvasGroup());
        stars.Object.Add(new LoopingAnimation(1.4f, share => group.Alpha = 1 - 0.7f * share)
        {
            Delay = delay,
            Ease = Motions.Sine,
            IsYoYo = true,
        });
    }
}

/// <summary>Drops its rectangle into place whenever it is enabled.</summary>
sealed class Falling : Component
{
    const float Height = 1300, Seconds = 1.6f;

    Tween? fall;

    protected override void OnEnable() => fall = Runtime.Tweens
        .Start(this, Seconds, () => share => ((RectTransform)Transform).Shift = new(0, Height * (1 - share)))
        .InRealTime()
        .Ease(Ease.OutCubic);

    protected override void OnDisable() => fall?.Kill();
}
