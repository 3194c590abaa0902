namespace Velkora.Game.Ui;

/// <summary>
/// A window over the game that waits for the player. Get one from <see cref="PopupManager"/> and call its own show method, which
/// fills it and ends with <see cref="Show"/>. A popup's static Build method creates its parts and connects them. Animations run in
/// real time, so popups also open and close while the game's time is stopped.
/// </summary>
public abstract partial class BasePopup : AddressableContent, IPooled, IOverlay
{
    enum State { Hidden, Shown, Hiding }

    State state;

    /// <summary>The sibling index that the popup was last given. The real one gets lower as other popups go.</summary>
    int mSortOrder;

    /// <summary>The pending callback for the end of the running animation.</summary>
    Routine? ending;

    public PopupID id;
    public Animator? animator;

    /// <summary>The animations that show and hide the popup. Without a clip, that takes no time.</summary>
    public Clip? showAnimationClip, hideAnimationClip;

    public Button? btnClose;

    /// <summary>Canvases that are drawn directly above the popup's own, each above the one before it.</summary>
    public List<Canvas> fxGroups = [];

    /// <summary>Particles that play above the popup while it is shown.</summary>
    public List<ParticleEmitter> fxParticles = [];

    /// <summary>Things that belong to the popup but are part of the 3D world. They fade with it.</summary>
    public List<ITinted> spriteRenderers = [];

    /// <summary>Whether the popup opens without a sound.</summary>
    public bool muteSound;

    /// <summary>Raised when the popup is fully shown.</summary>
    public Event showCompletedCallback { get; private set; } = new();

    /// <summary>Raised when the popup is gone. Both events lose their listeners then.</summary>
    public Event hideCompletedCallback { get; private set; } = new();

    /// <summary>
    /// True from the moment the popup is shown until it starts to close. It is on the stack of open popups for exactly that long.
    /// </summary>
    public bool isShowed => state == State.Shown;

    /// <summary>Whether the popup is closing. It takes no clicks then.</summary>
    internal bool isHiding => state == State.Hiding;

    public bool DoneShow { get; private set; }
    public bool DoneHidden { get; private set; }

    /// <summary>Whether the dim layer moves to directly beneath this popup.</summary>
    public bool overlay { get; private set; }

    public int CanvasSortingOrder => Manager.OrderOf(Transform);

    static PopupManager Manager => PopupManager.Instance!;

    public static bool IsShowed<T>() where T : Component => Runtime.Current.Scenes.Find<T>() != null;

    /// <summary>Called on every open popup when the player has earned a reward by watching ads. The location tells which reward.</summary>
    public virtual void OnRewardAdsSuccess(AdLocation id) { }

    public virtual void OnRewardAdsFail(AdLocation id) { }

    public virtual void Hide() => StartHide(withAnim: true);

    public virtual void OnCloseClick() => Hide();

    public virtual void OnSpawn() { }

    public virtual void OnDespawn() { }

    /// <summary>Shows the popup. One that is already open animates again and moves to the top, but ignores the arguments.</summary>
    public void Show(bool overlay = true, Action? showCompletedCallback = null, Action? hideCompletedCallback = null)
    {
        Runtime.Pointers.Select(null); // a text field beneath the popup must not keep the keyboard focus
        if (state == State.Hiding) CompleteHide();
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

    /// <summary>Closes the popup, and calls back when it is gone. Nothing is called if the popup isn't open.</summary>
    public void Hide(Action? hideCompletedCallback, bool withAnim = true)
    {
        if (state != State.Hidden) RegisterEvent(null, hideCompletedCallback);
        StartHide(withAnim);
    }

    /// <summary>Closes the popup at once, without an animation.</summary>
    public void Kill()
    {
        CompleteHide();
        if (isShowed) return; // a listener has just shown it again

        (DoneHidden, DoneShow) = (true, false);
        Object.Despawn();
        Manager.ChangeTransparentOrder(active: false, overlay: true);
        Manager.ResetOrder();
        Manager.ShowingPopup = null;
    }

    /// <summary>Registers callbacks. Each is called once, however often it is registered.</summary>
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

    /// <summary>Makes particles start and stop with the popup from now on, if they are already playing or start by themselves.</summary>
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

    /// <summary>Closes all open popups, newest first, and adds the length of their animations to the time to wait.</summary>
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

    /// <summary>
    /// Closes the popup if its own show method has failed. Otherwise it would cover the game, and
    /// neither its close button nor Escape would help.
    /// </summary>
    IEnumerator CloseUnlessShown()
    {
        yield return Wait.EndOfFrame;
        if (state == State.Hidden) Kill();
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

    /// <summary>Marks the popup as gone, and notifies its listeners.</summary>
    void CompleteHide()
    {
        ending?.Stop();
        state = State.Hidden;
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

    void StartHide(bool withAnim)
    {
        ShowFxs(false);
        if (!isShowed) return;
        state = State.Hiding;
        Manager.RemovePopup(this);
        if (Get<Canvas>() is { } canvas) canvas.TakesTouches = false;
        var clip = withAnim && Object.IsLive && !isFadedOut ? hideAnimationClip : null;
        if (clip != null) Manager.CheckFadeOut(clip.Length);
        Play(clip, Kill);
    }

    /// <summary>
    /// Plays a clip and calls back at its end, or at once if there is no clip. The callback of the previous clip is dropped.
    /// </summary>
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

    /// <summary>Makes the popup fully visible, since another one may have faded it out the last time it was open.</summary>
    void EndFade()
    {
        ClearFadedOut();
        if (Get<CanvasGroup>() is not { } group) return;
        Runtime.Tweens.Kill(group);
        group.Alpha = 1;
    }
}
