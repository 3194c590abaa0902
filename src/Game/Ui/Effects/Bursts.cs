namespace Velkora.Game.Ui;

/// <summary>Short, one-off particle effects. Their lengths are in layout units.</summary>
public static class Bursts
{
    /// <summary>Stars that fly off in all directions when something lands or is pressed.</summary>
    public static SceneObject Stars() => Make(new()
    {
        Burst = 8,
        Tints = [Color.White, Palette.Gold],
        Life = (0.3f, 0.5f),
        Speed = (160, 300),
        Size = (24, 44),
        Spin = (0, 120),
        Drag = 2,
    });

    /// <summary>Glitter that trails behind whatever it is attached to.</summary>
    public static SceneObject Trail() => Make(new()
    {
        Rate = 180,
        Duration = 0.5f,
        Tints = [Color.White, Palette.Gold, Palette.GoldLow],
        Life = (0.25f, 0.45f),
        Speed = (0, 90),
        Size = (18, 52),
        Spin = (0, 200),
        Radius = 20,
    });

    /// <summary>Confetti in the colours of the screws, which shoots out and flutters down.</summary>
    public static SceneObject Confetti() => Make(new()
    {
        Shape = ParticleShapes.Square,
        Burst = 90,
        Duration = 2,
        Tints = [.. new[] { MyColor.YELLOW, MyColor.GREEN, MyColor.BLUE, MyColor.ORANGE, MyColor.PINK }.Select(ScrewColors.Of)],
        Life = (1.1f, 1.9f),
        Speed = (500, 2600),
        Size = (18, 34),
        Spin = (120, 520),
        Drag = 3,
        Gravity = 900,
    });

    /// <summary>Scraps of wrapping paper that is torn off.</summary>
    public static SceneObject Paper() => Make(new()
    {
        Shape = ParticleShapes.Square,
        Burst = 22,
        Tints = [Palette.Frost, Palette.FrostLip, Palette.VioletHi],
        Life = (0.5f, 0.9f),
        Speed = (250, 700),
        Size = (20, 40),
        Spin = (120, 520),
        Radius = 70,
        Drag = 3,
        Gravity = 1200,
    });

    /// <summary>
    /// Plays an effect as a child of the parent. Destroys it after the given number of seconds or, without one, after its own duration.
    /// </summary>
    /// <param name="at">The position in the world. Defaults to the centre of the parent.</param>
    internal static SceneObject Play(
        Func<SceneObject> template, Transform parent, float? seconds = null, Vector3? at = null, float scale = 0)
    {
        var burst = template();
        var particles = burst.Get<ParticleEmitter>()!;
        burst.Active = false; // no particle may start before everything is in place
        burst.Transform.SetParent(parent, keepWorld: false);
        if (at is { } place) burst.Transform.Position = place;
        if (scale > 0) burst.Transform.LocalScale = new(scale);
        burst.Active = true;
        burst.Add<DestroyWhenHidden>();
        if (!particles.IsPlaying) particles.Play();
        burst.Runtime.Tweens.After(seconds ?? particles.Duration, burst.Destroy, burst);
        return burst;
    }

    static SceneObject Make(ParticleEmitter particles)
    {
        var burst = new SceneObject("Burst", transform: new RectTransform());
        (particles.IsFlat, particles.Order) = (true, ScreenOrder.Rewards + 1); // above the dim layer of a prize presentation
        burst.Add(particles);
        return burst;
    }

    /// <summary>Destroys the effect when its row or popup is hidden, so that it doesn't reappear with it.</summary>
    sealed class DestroyWhenHidden : Component
    {
        protected override void OnDisable() => Object.Destroy();
    }
}
