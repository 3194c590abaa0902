namespace Velkora.Game.Ui;

/// <summary>Moves its object, on a canvas of its own, while it can be seen: from 0 to 1 within so many seconds, over and over.</summary>
public sealed class LoopingAnimation(float seconds, Action<float> show) : Component
{
    Tween? running;

    public Ease Ease { get; init; } = Ease.Linear;
    public float Delay { get; init; }

    /// <summary>Goes back the same way instead of starting over.</summary>
    public bool IsYoYo { get; init; }

    /// <summary>Moving a canvas paints nothing. It lies over all that the canvas around it shows.</summary>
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
