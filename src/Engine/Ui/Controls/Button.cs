namespace Velkora.Engine.Ui.Controls;

/// <summary>Something to press. How that looks is up to whoever listens to <see cref="StateChanged"/>.</summary>
public class Button : TouchArea, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
{
    bool isDown, isOver;

    public Event Clicked { get; } = new();

    /// <summary>It was pressed, let go or left, or <see cref="IsInteractable"/> has changed.</summary>
    public Event StateChanged { get; } = new();

    /// <summary>Otherwise it still takes the touches, but raises no click.</summary>
    public bool IsInteractable { get; set { if (field != value) { field = value; StateChanged.Invoke(); } } } = true;

    /// <summary>A finger holds it down now.</summary>
    public bool IsPressed => isDown && isOver && IsInteractable;

    public virtual void OnPointerDown(Pointer pointer) => SetState(true, isOver);
    public virtual void OnPointerUp(Pointer pointer) => SetState(false, isOver);
    public virtual void OnPointerEnter(Pointer pointer) => SetState(isDown, true);
    public virtual void OnPointerExit(Pointer pointer) => SetState(isDown, false);

    public virtual void OnPointerClick(Pointer pointer)
    {
        if (IsInteractable) Clicked.Invoke();
    }

    protected override void OnDisable() => SetState(false, false);

    void SetState(bool down, bool over)
    {
        bool before = IsPressed;
        (isDown, isOver) = (down, over);
        if (IsPressed != before) StateChanged.Invoke();
    }
}
