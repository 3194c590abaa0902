namespace Velkora.Game.Ui;

/// <summary>Lets a panel settle down each time it is shown.</summary>
public sealed class FalldownEffect : Component
{
    const float SettleSeconds = 0.3f;

    public float fromScale = 1.02f;

    /// <summary>The seconds until it is fully there.</summary>
    public float duration = 0.1f;

    protected override void OnEnable()
    {
        Transform.LocalScale = new(fromScale);
        Transform.ScaleTo(1, SettleSeconds).Ease(Ease.OutBack);
        if (Get<CanvasGroup>() is not { } group) return;
        group.Alpha = 0;
        group.FadeTo(1, duration);
    }
}
