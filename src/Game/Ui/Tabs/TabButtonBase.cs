namespace Velkora.Game.Ui;

/// <summary>A tab. It passes pointer events on to its group, and raises events when the group selects or deselects it.</summary>
public abstract class TabButtonBase : Component, IPointerEnter, IPointerClick, IPointerExit
{
    public Event OnTabSelected { get; } = new();
    public Event OnTabDeselected { get; } = new();
    public Event OnTabDoubleSelected { get; } = new();

    public abstract void OnPointerEnter(Pointer pointer);
    public abstract void OnPointerClick(Pointer pointer);
    public abstract void OnPointerExit(Pointer pointer);

    public virtual void Select() => OnTabSelected.Invoke();
    public virtual void DoubleSelect() => OnTabDoubleSelected.Invoke();
    public virtual void Deselect() => OnTabDeselected.Invoke();
}
