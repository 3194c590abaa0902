namespace Velkora.Game.Ui;

// A popup can have the screen to itself: the others fade out, and come back when it lets them.
partial class BasePopup
{
    const float FadeTime = 0.2f;

    /// <summary>Whether the popup has faded out to make way for another.</summary>
    bool isFadedOut;

    /// <summary>The animator that was running when the popup faded out. It continues when the popup is back.</summary>
    Animator? stoppedAnimator;

    /// <summary>The popups that this one has faded out to have the screen to itself.</summary>
    public List<BasePopup>? hideByThis;

    /// <summary>Fades out all other popups until <see cref="ShowOthers"/>. If this is called twice, both calls' popups come back.</summary>
    public void HideOthers() => hideByThis = [.. Manager.HideOthers(this).Union(hideByThis ?? [])];

    public void ShowOthers()
    {
        Manager.ShowOthers(this);
        hideByThis = null;
    }

    /// <summary>Called when the popup fades out to make way for another.</summary>
    public virtual void OnHideByOthers() { }

    /// <summary>Called when the popup is back after it has made way for another.</summary>
    public virtual void OnShowByOthers() { }

    /// <summary>Fades the popup out to make way for another. Returns false if that has already happened.</summary>
    internal bool StepAside()
    {
        if (isFadedOut) return false;
        isFadedOut = true;
        if (animator is { Enabled: true })
        {
            stoppedAnimator = animator;
            animator.Enabled = false;
        }
        Fade(to: 0);
        ShowFxs(false);
        OnHideByOthers();
        return true;
    }

    internal void ComeBack()
    {
        if (!isFadedOut) return;
        ClearFadedOut();
        Fade(to: 1)?.Then(OnShowByOthers);
        ShowFxs(true);
    }

    void ClearFadedOut()
    {
        isFadedOut = false;
        stoppedAnimator?.Enabled = true;
        stoppedAnimator = null;
    }

    Tween? Fade(float to)
    {
        foreach (var sprite in spriteRenderers) sprite.FadeTo(to, FadeTime).InRealTime();
        return Get<CanvasGroup>()?.FadeTo(to, FadeTime).InRealTime();
    }
}
