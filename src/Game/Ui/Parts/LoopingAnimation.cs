namespace Velkora.Game.Ui;

/// <summary>
/// Repeats an animation while its object is visible: from 0 to 1 in the given number of seconds, over and
/// over. The object gets a canvas of its own.
/// </summary>
public sealed class LoopingAnimation(float seconds, Action<float> show) : Component
{
    Tween? running;

    public Ease Ease { get; init; } = Ease.Linear;
    public float Delay { get; init; }

    /// <summary>Whether the animation runs back the same way instead of starting over.</summary>
    public bool IsYoYo { get; init; }

    /// <summary>
    /// Gives an object a canvas of its own, because moving a canvas needs no repainting. It is drawn
    /// above everything on the canvas around it.
    /// </summary>
    public static void EnsureCanvas(SceneObject mover)
    {
        if (mover.Transform is RectTransform && mover.Get<Canvas>() == null) mover.Add<Canvas>();
    }

    protected override void OnCreate() => EnsureCanvas(Object);

    protected override void OnEnable()
    {
        running = Runtime.Tweens.Start(this, seconds, () => show).Ease(Ease).Delay(Delay).InRealTime();
        if (IsYoYo) running.YoYo();
        else running.Loop();
    }

    protected override void OnDisable() => running?.Kill();
}
