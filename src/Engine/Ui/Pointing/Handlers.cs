namespace Velkora.Engine.Ui.Pointing;

// A component receives pointer events by implementing these interfaces. An event goes to the object that was hit, or to its
// nearest ancestor that handles the event. All components there that handle it are called in order.

public interface IPointerDown { void OnPointerDown(Pointer pointer); }

/// <summary>
/// Called on the object that was pressed, wherever the pointer is released. Also called when another object starts to be dragged.
/// </summary>
public interface IPointerUp { void OnPointerUp(Pointer pointer); }

/// <summary>Called after the release, if the pointer went down and up on the same object without dragging anything.</summary>
public interface IPointerClick { void OnPointerClick(Pointer pointer); }

/// <summary>Called on the object under the pointer and on all its ancestors, even if the object has moved and not the pointer.</summary>
public interface IPointerEnter { void OnPointerEnter(Pointer pointer); }

public interface IPointerExit { void OnPointerExit(Pointer pointer); }

/// <summary>
/// Marks an object, such as a popup, that appears and disappears together with everything on it. A click may therefore open or
/// uncover something under the pointer.
/// </summary>
public interface IOverlay { }

public interface IDrag
{
    /// <summary>Called when the pointer goes down and may start to drag. Returns true to keep the press from everything else.</summary>
    bool OnPress(Pointer pointer) => false;

    /// <summary>
    /// Returns whether it handles drags in this direction. If not, the drag goes to the nearest ancestor that does.
    /// </summary>
    bool Follows(bool isSideways) => true;

    /// <summary>Called when the pointer has moved far enough to start a drag.</summary>
    void OnDragStart(Pointer pointer) { }

    void OnDrag(Pointer pointer);

    /// <summary>Called when the pointer is released, with or without a drag, or when another object takes over the drag.</summary>
    void OnRelease(Pointer pointer) { }
}

public interface IScroll
{
    /// <param name="notches">How far the wheel was turned; positive is away from the player.</param>
    void OnScroll(Pointer pointer, float notches);
}

/// <summary>Makes an object selectable by pressing it. At most one object is selected, and pressing anything else deselects it.</summary>
public interface ISelect
{
    void OnSelect() { }
    void OnDeselect() { }
}

/// <summary>Receives keys and typed text while its object is selected.</summary>
public interface ITyping
{
    /// <summary>Handles a key. Returns false for keys that it doesn't use.</summary>
    bool OnKey(KeyEvent key);

    void OnText(string text);
}
