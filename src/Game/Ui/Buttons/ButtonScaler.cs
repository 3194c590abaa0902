namespace Velkora.Game.Ui;

/// <summary>
/// Shrinks a button while it is pressed and lets it spring back. Its touch area grows meanwhile, so that
/// a finger that slips a little still clicks.
/// </summary>
public sealed class ButtonScaler : Component, IPointerDown, IPointerUp
{
    const float PressedTouchMargin = 100, FadeOutTime = 0.3f;

    Element? image;
    Edges originalPadding;
    bool pressing;

    /// <summary>The scale while pressed, relative to the scale at rest.</summary>
    public float scaleFactor = 0.9f;

    public float time = 0.2f;

    /// <summary>
    /// Whether disabling only this component fades out a copy of the button on top of it. The component then enables itself again.
    /// </summary>
    public bool canBeDisable;

    /// <summary>The transform that is scaled. Defaults to the component's own.</summary>
    public Transform TargetTrans { get => field ?? Transform; set; } = null!;

    /// <summary>The target's scale at rest.</summary>
    public Vector3 OriginalScale { get; set; }

    /// <summary>Takes the target's current scale as its scale at rest.</summary>
    public void UpdateOriginScale() => OriginalScale = TargetTrans.LocalScale;

    public void OnPointerDown(Pointer pointer)
    {
        if (pressing) return;
        pressing = true;
        Runtime.Tweens.Finish(TargetTrans.Object);
        UpdateOriginScale();
        (image, originalPadding) = (pointer.Hit, pointer.Hit?.TouchMargin ?? default);
        if (Get<Button>() is { IsInteractable: false }) return;
        if (image != null) image.TouchMargin = new(PressedTouchMargin);
        if (Get<CanvasGroup>() is { } group) group.Alpha = 1;
        ScaleTo(OriginalScale * scaleFactor, time);
    }

    public void OnPointerUp(Pointer pointer)
    {
        Runtime.Tweens.Finish(TargetTrans.Object);
        LetGo();
        ScaleTo(OriginalScale, time);
    }

    /// <summary>Plays the click animation without a click.</summary>
    public void AnimateClickOn() => Runtime.Tweens.Sequence()
        .Add(ScaleTo(new(scaleFactor), 0.1f))
        .Add(ScaleTo(Vector3.One, 0.1f))
        .InRealTime();

    protected override void OnCreate() => UpdateOriginScale();

    protected override void OnEnable() => TargetTrans.LocalScale = OriginalScale;

    protected override void OnDisable()
    {
        LetGo();
        Runtime.Tweens.Kill(TargetTrans.Object);
        TargetTrans.LocalScale = OriginalScale;
        if (canBeDisable && Object.IsLive) FadeAway();
    }

    void LetGo()
    {
        pressing = false;
        if (image != null) image.TouchMargin = originalPadding;
        image = null;
    }

    void FadeAway()
    {
        if (Get<Animator>() is { } animator) animator.Enabled = false;
        if (Ghost.Of((RectTransform)Transform) is not { } ghost) return;
        ghost.Get<CanvasGroup>()!.FadeTo(0, FadeOutTime).InRealTime().Ease(Ease.OutBack).Then(() =>
        {
            ghost.Object.Destroy();
            Enabled = true;
        });
    }

    Tween ScaleTo(Vector3 scale, float seconds) => TargetTrans.ScaleTo(scale, seconds).InRealTime().Ease(Ease.OutBack);
}
