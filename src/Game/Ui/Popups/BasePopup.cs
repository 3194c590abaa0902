namespace Velkora.Game.Ui;

/// <summary>
/// A window over the game that waits for the player. <see cref="PopupManager"/> hands it out; its own show method fills it and
/// ends with <see cref="Show"/>. What it consists of is wired by the builder beside its class. Its times are real ones: it comes
/// and goes also while the game stands still.
/// </summary>
public abstract partial class BasePopup : AddressableContent, IPooled, IOverlay
{
    enum State { Away, Shown, Leaving }

    State state;

    /// <summary>The place among its siblings that it was last given. As others go, the real one gets lower.</summary>
    int mSortOrder;

    /// <summary>What is still to happen at the end of the running animation.</summary>
    Routine? ending;

    public PopupID id;
    public Animator? animator;

    /// <summary>How it comes and goes. Without a clip that takes no time.</summary>
    public Clip? showAnimationClip, hideAnimationClip;

    public Button? btnClose;

    /// <summary>Canvases that lie right over the popup's own, each over the one before it.</summary>
    public List<Canvas> fxGroups = [];

    /// <summary>What sprays over it while it is shown.</summary>
    public List<ParticleEmitter> fxParticles = [];

    /// <summary>What belongs to the popup but lies in the world, and fades with it.</summary>
    public List<ITinted> spriteRenderers = [];

    /// <summary>Comes without a sound.</summary>
    public bool muteSound;

    /// <summary>Raised when it has come.</summary>
    public Event showCompletedCallback { get; private set; } = new();

    /// <summary>Raised when it has gone. Then both events forget their listeners.</summary>
    public Event hideCompletedCallback { get; private set; } = new();

    /// <summary>True from its show on until it begins to leave; just then it is on the stack.</summary>
    public bool isShowed => state == State.Shown;

    /// <summary>It is on its way out, and takes no clicks.</summary>
    internal bool isLeaving => state == State.Leaving;

    public bool DoneShow { get; private set; }
    public bool DoneHidden { get; private set; }

    /// <summary>Whether the dark layer moves right beneath it.</summary>
    public bool overlay { get; private set; }

    public int CanvasSortingOrder => Manager.OrderOf(Transform);

    static PopupManager Manager => PopupManager.Instance!;

    public static bool IsShowed<T>() where T : Component => Runtime.Current.Scenes.Find<T>() != null;

    /// <summary>Every open popup hears of every ad. The location says whose it was.</summary>
    public virtual void OnRewardAdsSuccess(AdLocation id) { }

    public virtual void OnRewardAdsFail(AdLocation id) { }

    public virtual void Hide() => Leave(withAnim: true);

    public virtual void OnCloseClick() => Hide();

    public virtual void OnSpawn() { }

    public virtual void OnDespawn() { }

    /// <summary>One that is open already comes once more and moves to the top; what it was first shown with stays.</summary>
    public void Show(bool overlay = true, Action? showCompletedCallback = null, Action? hideCompletedCallback = null)
    {
        Runtime.Pointers.Select(null); // a field beneath must not take the keys from it
        if (state == State.Leaving) CompleteHide();
        DoneHidden = DoneShow = false;
        EndFade();
        if (isShowed)
        {
            ShowFxs(true);
            Manager.MoveElementToTopStack(this);
            AnimateShow();
            return;
        }
        RegisterEvent(showCompletedCallback, hideCompletedCallback);
        Transform.SetParent(Manager.parent, keepWorld: false);
        Object.Active = true;
        Transform.SiblingIndex = int.MaxValue;
        mSortOrder = Transform.SiblingIndex;
        (state, this.overlay) = (State.Shown, overlay);
        ShowFxs(true);
        Manager.AddPopup(this);
        if (!muteSound) AudioAssistant.PlaySound("PopupShow");
        AnimateShow();
    }

    /// <summary>The same as <see cref="Show"/>.</summary>
    public void ShowKeepAnimator(Action? onShowComplete) => Show(true, onShowComplete);

    /// <summary>Calls when it has gone; nobody is called for a popup that isn't there.</summary>
    public void Hide(Action? hideCompletedCallback, bool withAnim = true)
    {
        if (state != State.Away) RegisterEvent(null, hideCompletedCallback);
        Leave(withAnim);
    }

    /// <summary>Puts it away now.</summary>
    public void Kill()
    {
        CompleteHide();
        if (isShowed) return; // again, by one of those who were just told

        (DoneHidden, DoneShow) = (true, false);
        Object.Despawn();
        Manager.ChangeTransparentOrder(active: false, overlay: true);
        Manager.ResetOrder();
        Manager.ShowingPopup = null;
    }

    /// <summary>Calls each once, however often it is registered.</summary>
    public void RegisterEvent(Action? onShowComplete, Action? onHideComplete)
    {
        Register(showCompletedCallback, onShowComplete);
        Register(hideCompletedCallback, onHideComplete);

        static void Register(Event to, Action? callback)
        {
            if (callback == null) return;
            to.Remove(callback);
            to.Add(callback);
        }
    }

    public void AddFxGroup(Canvas group)
    {
        if (!fxGroups.Contains(group)) fxGroups.Add(group);
    }

    public void AddFxGroups(IEnumerable<Canvas> groups)
    {
        foreach (var group in groups) AddFxGroup(group);
    }

    /// <summary>It starts and stops with the popup from now on, if it plays already or starts by itself.</summary>
    public void AddFxParticle(ParticleEmitter? particle)
    {
        if (particle == null || fxParticles.Contains(particle)) return;
        particle.StartsByItself |= particle.IsPlaying;
        fxParticles.Add(particle);
    }

    public void UpdateFxGroup()
    {
        int order = CanvasSortingOrder;
        foreach (var group in fxGroups) group.Order = ++order;
        foreach (var particle in fxParticles.SelectMany(each => each.Object.AllBelow<ParticleEmitter>())) particle.Order = order + 1;
    }

    public int SortOrder() => mSortOrder;

    public void ChangeSortOrder(int newSortOrder)
    {
        if (newSortOrder != -1) Transform.SiblingIndex = mSortOrder = newSortOrder;
    }

    /// <summary>Hides all that are open, the newest first, and adds up how long that takes.</summary>
    public void ForceHideAllCurrent(ref float waitTime)
    {
        while (Manager.popupStacks.Count > 0)
        {
            var newest = Manager.popupStacks[^1];
            Manager.RemovePopup(newest);
            newest.Hide();
            waitTime += newest.hideAnimationClip?.Length ?? 0;
        }
    }

    protected override void OnCreate()
    {
        animator ??= Get<Animator>();
        btnClose?.Clicked.Add(OnCloseClick);
    }

    protected override void OnEnable()
    {
        DoneHidden = DoneShow = false;
        Project.OnRewardAdsSuccess.Add(OnRewardAdsSuccess);
        Project.OnRewardAdsFail.Add(OnRewardAdsFail);
        StartRoutine(CloseUnlessShown());
    }

    protected override void OnDisable()
    {
        Project.OnRewardAdsSuccess.Remove(OnRewardAdsSuccess);
        Project.OnRewardAdsFail.Remove(OnRewardAdsFail);
    }

    /// <summary>Where its own show method has failed, it lies over the game, and neither its cross nor Escape would close it.</summary>
    IEnumerator CloseUnlessShown()
    {
        yield return Wait.EndOfFrame;
        if (state == State.Away) Kill();
    }

    void AnimateShow()
    {
        Play(showAnimationClip, OnShowFinish);
        Manager.ChangeTransparentOrder(active: true, overlay);
    }

    void OnShowFinish()
    {
        showCompletedCallback.SafeInvoke();
        if (!isShowed) return;
        DoneShow = true;
        Manager.ShowingPopup = this;
    }

    /// <summary>It is gone for all who wait for that.</summary>
    void CompleteHide()
    {
        ending?.Stop();
        state = State.Away;
        Manager.RemovePopup(this);
        var gone = hideCompletedCallback;
        (showCompletedCallback, hideCompletedCallback) = (new(), new());
        gone.SafeInvoke();
    }

    protected internal void ShowFxs(bool show)
    {
        foreach (var particle in fxParticles)
            if (!show) particle.Stop(atOnce: true);
            else if (particle is { StartsByItself: true, IsPlaying: false }) particle.Play();
    }

    void Leave(bool withAnim)
    {
        ShowFxs(false);
        if (!isShowed) return;
        state = State.Leaving;
        Manager.RemovePopup(this);
        if (Get<Canvas>() is { } canvas) canvas.TakesTouches = false;
        var clip = withAnim && Object.IsLive && !isFadedOut ? hideAnimationClip : null;
        if (clip != null) Manager.CheckFadeOut(clip.Length);
        Play(clip, Kill);
    }

    /// <summary>Calls at the end of the clip; at once when there is none. What the last one was to lead to no longer counts.</summary>
    void Play(Clip? clip, Action then)
    {
        ending?.Stop();
        if (animator == null || clip == null)
        {
            then();
            return;
        }
        animator.Enabled = true;
        animator.Play(clip.Name);
        ending = StartRoutine(CallAfter(clip.Length, then));
    }

    static IEnumerator CallAfter(float seconds, Action then)
    {
        yield return WaitForSecondsRealtimeCache.Get(seconds);
        then();
    }

    /// <summary>Another popup may have faded it out when it was here last.</summary>
    void EndFade()
    {
        ClearFadedOut();
        if (Get<CanvasGroup>() is not { } group) return;
        Runtime.Tweens.Kill(group);
        group.Alpha = 1;
    }
}
