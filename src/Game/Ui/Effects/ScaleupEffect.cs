namespace Velkora.Game.Ui;

/// <summary>
/// Makes a panel grow when it is shown and shrink when it is hidden. It is inactive at once; what shrinks is a snapshot of it.
/// </summary>
public sealed class ScaleupEffect : Component
{
    const float SmallScale = 0.3f, ScaleSeconds = 0.3f, FadeSeconds = 0.1f;

    Ghost? clone;

    /// <summary>Whether the panel also shrinks when it is hidden.</summary>
    public bool animateDisable = true;

    /// <summary>Whether the panel was hidden along with a parent. It then reappears without an animation.</summary>
    public bool disableByOther;

    public void ScaleUp(float targetScale = 1, Action? onCompleteCallback = null) => Scale(Transform, 1, targetScale, onCompleteCallback);

    public void ScaleDown(Action? onCompleteCallback = null) => Scale(Transform, 0, SmallScale, onCompleteCallback);

    protected override void OnEnable()
    {
        if (disableByOther) return;
        EndClone();
        if (Get<CanvasGroup>() is { } group) group.Alpha = 0;
        Transform.LocalScale = new(SmallScale);
        ScaleUp();
    }

    protected override void OnDisable()
    {
        if (!animateDisable) return;
        disableByOther = Object.Active;
        if (disableByOther) return;
        EndClone();
        clone = Ghost.Of((RectTransform)Transform);
        if (clone != null) Scale(clone.Transform, 0, SmallScale, EndClone);
    }

    void EndClone()
    {
        clone?.Object.Destroy();
        clone = null;
    }

    static void Scale(Transform panel, float alpha, float scale, Action? then)
    {
        panel.Object.Get<CanvasGroup>()?.FadeTo(alpha, FadeSeconds);
        panel.ScaleTo(scale, ScaleSeconds).Ease(Ease.OutBack).Then(then.SafeInvoke);
    }
}
