namespace Velkora.Game.Ui;

// A popup can have the screen to itself: the others fade out, and are back when it goes.
partial class BasePopup
{
    const float FadeTime = 0.2f;

    /// <summary>It has faded out for another popup.</summary>
    bool isFadedOut;

    /// <summary>Was still at work when the popup faded out, and goes on when it is back.</summary>
    Animator? stoppedAnimator;

    /// <summary>The popups that this one has faded out to have the screen to itself.</summary>
    public List<BasePopup>? hideByThis;

    /// <summary>Fades out all other popups, until <see cref="ShowOthers"/>. A second call doesn't forget those of the first.</summary>
    public void HideOthers() => hideByThis = [.. Manager.HideOthers(this).Union(hideByThis ?? [])];

    public void ShowOthers()
    {
        Manager.ShowOthers(this);
        hideByThis = null;
    }

    /// <summary>Another popup wants the screen to itself.</summary>
    public virtual void OnHideByOthers() { }

    /// <summary>It is back after that.</summary>
    public virtual void OnShowByOthers() { }

    /// <summary>False when it has done so for another popup before.</summary>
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
