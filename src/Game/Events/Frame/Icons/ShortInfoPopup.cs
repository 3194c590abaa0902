namespace Velkora.Game.Events;

/// <summary>A bubble that a tap opens, and the next tap, wherever it lands, closes.</summary>
public sealed class ShortInfoPopup : Component, ISelect
{
    const float FadeTime = 0.2f;

    /// <summary>Stands still while the bubble is read.</summary>
    Animator? affectingAnimator;

    public required SceneObject content;

    /// <summary>Without one, that on its own object.</summary>
    public Button? button;

    /// <summary>The bubble opens where this stands.</summary>
    public bool reposition = true;

    public SizeFitter? contentSizeFitter;

    /// <summary>A double click opens it, too.</summary>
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
