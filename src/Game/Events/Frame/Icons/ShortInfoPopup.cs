namespace Velkora.Game.Events;

/// <summary>A bubble that opens with a tap, and closes with the next tap anywhere.</summary>
public sealed class ShortInfoPopup : Component, ISelect
{
    const float FadeTime = 0.2f;

    /// <summary>The nearest animator on this object or above it, which is paused while the bubble is open.</summary>
    Animator? affectingAnimator;

    public required SceneObject content;

    /// <summary>The button that opens the bubble. Defaults to the one on the same object.</summary>
    public Button? button;

    /// <summary>Whether the bubble opens at this object's position.</summary>
    public bool reposition = true;

    public SizeFitter? contentSizeFitter;

    /// <summary>Opens or closes the bubble. Ignores the second click of a double click, which would close it again.</summary>
    public void OnClick()
    {
        if (Runtime.Pointers.IsSecondClick) return;
        if (content.Active) HideContent();
        else ShowContent();
    }

    public void ShowContent()
    {
        contentSizeFitter?.Enabled = false;
        affectingAnimator?.Speed = 0;
        Runtime.Tweens.Kill(content);
        if (content.Get<CanvasGroup>() is { } group) Runtime.Tweens.Kill(group);
        content.Active = true;
        if (reposition) content.Transform.Position = Transform.Position;
        EffectManager.Instance!.PlayFadeInEffect(content, 1, FadeTime, Ease.OutBack);
        contentSizeFitter?.Enabled = true;
    }

    public void HideContent()
    {
        affectingAnimator?.Speed = 1;
        EffectManager.Instance!.PlayFadeOutEffect(content, FadeTime, Ease.InSine, () => content.Active = false);
    }

    public void OnDeselect() => HideContent();

    protected override void OnCreate()
    {
        affectingAnimator = Object.GetAbove<Animator>();
        (button ??= Get<Button>())?.Clicked.AddOnce(OnClick);
    }
}
