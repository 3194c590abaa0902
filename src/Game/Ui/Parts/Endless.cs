namespace Velkora.Game.Ui;

/// <summary>Moves something for as long as it can be seen: from 0 to 1 within so many seconds, and over again.</summary>
public sealed class Endless(float seconds, Action<float> show) : Component
{
    Tween? running;

    public Ease Ease { get; init; } = Ease.Linear;
    public float Delay { get; init; }

    /// <summary>Goes back the same way instead of starting over.</summary>
    public bool TurnsBack { get; init; }

    protected override void OnEnable()
    {
        running = Runtime.Tweens.Start(this, seconds, () => show).Ease(Ease).Delay(Delay).InRealTime();
        if (TurnsBack) running.YoYo();
        else running.Loop();
    }

    protected override void OnDisable() => running?.Kill();
}
