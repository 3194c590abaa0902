namespace Velkora.Game.Ui;

/// <summary>Makes a panel settle into place each time it is shown.</summary>
public sealed class FalldownEffect : Component
{
    const float SettleSeconds = 0.3f;

    public float fromScale = 1.02f;

    /// <summary>How long the panel takes to fade in, in seconds.</summary>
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
