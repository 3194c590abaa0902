namespace Velkora.Engine.Ui.Controls;

/// <summary>A button without a look of its own: listen to <see cref="StateChanged"/> to show its state.</summary>
public class Button : TouchArea, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
{
    bool isDown, isOver;

    public Event Clicked { get; } = new();

    /// <summary>Raised when <see cref="IsPressed"/> or <see cref="IsInteractable"/> has changed.</summary>
    public Event StateChanged { get; } = new();

    /// <summary>Whether it can be clicked. If not, it still blocks touches to whatever is behind it.</summary>
    public bool IsInteractable { get; set { if (field != value) { field = value; StateChanged.Invoke(); } } } = true;

    /// <summary>Whether it is being held down, with the pointer still over it.</summary>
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
