namespace Velkora.Game.Ui;

/// <summary>A row of a list. Each list derives its own, and fills it in <see cref="SetData"/>.</summary>
public class WQItemBase : RowView, ISelect, IPointerEnter, IPointerClick, IPointerExit
{
    const int Highlighted = 1;
    const float TransitionSeconds = 0.1f;

    /// <summary>The pending callback for the end of the running animation.</summary>
    Tween? ending;

    public WQItemDataBase? data;

    /// <summary>
    /// The backgrounds. They show state 1 while the row is hovered or selected, and <see cref="defaultBGIndex"/> otherwise.
    /// </summary>
    public StateChange[] itemBgStates = [];
    public int defaultBGIndex;
    public bool useHighlight;

    /// <summary>The point at which the panel of buttons for this row, a <see cref="ViewButton"/>, opens.</summary>
    public Transform? viewButtonPos;

    public bool hasAnimation = true;
    public Animator? animator;
    public Clip? showAnimation, hideAnimation;

    /// <summary>Raised when the row is tapped.</summary>
    public Event<WQItemBase> listener { get; } = new();
    public Event<WQItemBase> deselectListener { get; } = new();

    /// <summary>Raised when the list should remove the row. <see cref="RemoveItem"/> fades it out first.</summary>
    public Event<WQItemBase> onItemRemove { get; } = new();

    public bool selecting { get; private set; }

    public void OnDeselect() => OnItemDeselected();
    public void OnPointerEnter(Pointer pointer) => OnItemHover();
    public void OnPointerClick(Pointer pointer) => OnItemSelected();
    public void OnPointerExit(Pointer pointer) => OnItemExit();

    public override void Refresh()
    {
        if (data != null) SetData(data);
    }

    public virtual void SetData(WQItemDataBase data) => this.data = data;
    public virtual void OnItemHover() => HightLightItem(true, useTransition: true);
    public virtual void OnItemSelected() => listener.Invoke(this);
    public virtual void OnItemDeselected() => deselectListener.Invoke(this);

    public virtual void OnItemExit()
    {
        if (!selecting) HightLightItem(false, useTransition: true);
    }

    public virtual void SelectItem(bool isSelect)
    {
        selecting = isSelect;
        HightLightItem(isSelect, useTransition: true);
    }

    public void ReleaseClickState() => OnItemExit();
    public void RegisterListener(Action<WQItemBase> callback) => listener.AddOnce(callback);
    public void UnregisterListener(Action<WQItemBase> callback) => listener.Remove(callback);
    public void RegisterDeselectListener(Action<WQItemBase> callback) => deselectListener.AddOnce(callback);
    public void UnregisterDeselectListener(Action<WQItemBase> callback) => deselectListener.Remove(callback);

    public void HightLightItem(bool highlight, bool useTransition)
    {
        if (!useHighlight) return;
        int state = highlight ? Highlighted : defaultBGIndex;
        foreach (var background in itemBgStates)
            if (useTransition && background is SpriteChange sprite) sprite.ChangeSprite(state, TransitionSeconds);
            else background.ChangeState(state);
    }

    public void SetDefaultBG(int index)
    {
        defaultBGIndex = index;
        UpdateBG();
    }

    public void UpdateBG()
    {
        foreach (var background in itemBgStates) background.ChangeState(defaultBGIndex);
    }

    /// <param name="immediate">Whether to skip to the end of the animation.</param>
    public void PlayShowAnimation(Action? onShowAnimationFinished = null, bool immediate = false)
    {
        ending?.Kill(); // it may have been fading out
        Object.Active = true;
        bool isPlaying = Play(showAnimation, from: immediate ? 1 : 0);
        if (isPlaying && !immediate) RunMethodDelay(onShowAnimationFinished, showAnimation!.Length);
        else onShowAnimationFinished?.Invoke();
    }

    public void PlayHideAnimation(Action? onHideAnimationFinished = null)
    {
        if (Object.IsLive && Play(hideAnimation, from: 0)) RunMethodDelay(onHideAnimationFinished, hideAnimation!.Length);
        else onHideAnimationFinished?.Invoke();
    }

    public void HideItem(bool withAnimation)
    {
        if (withAnimation) PlayHideAnimation(() => Object.Active = false);
        else Object.Active = false;
    }

    public void RemoveItem() => PlayHideAnimation(() => onItemRemove.Invoke(this));
    public void EnableAnimator() => SwitchAnimator(true);
    public void DisableAnimator() => SwitchAnimator(false);

    public void RunMethodDelay(Action? callback, float delay)
    {
        if (callback != null) ending = Runtime.Tweens.After(delay, callback, this);
    }

    /// <summary>
    /// Returns the position in the world at which the panel of buttons for this row, a <see cref="ViewButton"/>, opens: the centre of
    /// the row, unless another point was set.
    /// </summary>
    public Vector2 GetViewButtonPosition()
    {
        if (viewButtonPos == null) Runtime.Log.Error("Chưa gán vị trí cho ViewButton");
        var place = (viewButtonPos ?? Transform).Position;
        return new(place.X, place.Y);
    }

    public bool IsInsideScreenView(bool horizontal)
    {
        var screen = LayoutUtils.ScreenOf(Rect);
        int axis = horizontal ? 0 : 1;
        float one = screen.ToLocal(Rect.ToWorld(new(Rect.Min, 0)))[axis], other = screen.ToLocal(Rect.ToWorld(new(Rect.Max, 0)))[axis];
        return Math.Max(one, other) >= screen.Min[axis] && Math.Min(one, other) <= screen.Max[axis];
    }

    /// <summary>Removes the hover highlight, because an inactive row isn't told when the pointer leaves it.</summary>
    protected override void OnDisable() => OnItemExit();

    bool Play(Clip? clip, float from)
    {
        if (!hasAnimation || animator == null || clip == null) return false;
        animator.Enabled = true;
        if (animator.Play(clip.Name, from)) return true;
        Runtime.Log.Warning($"Không tìm thấy Animation {clip.Name}");
        return false;
    }

    void SwitchAnimator(bool isOn)
    {
        animator?.Rebind();
        animator?.Enabled = isOn;
    }
}
