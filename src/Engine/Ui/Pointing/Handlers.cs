namespace Velkora.Engine.Ui.Pointing;

// A component hears of a pointer by having one of these. An event goes to the object that was hit, or to the nearest one
// above it that handles it; there every component that does is called, in their order.

public interface IPointerDown { void OnPointerDown(Pointer pointer); }

/// <summary>Called where the press went, wherever the pointer is now; also when a drag takes the pointer away.</summary>
public interface IPointerUp { void OnPointerUp(Pointer pointer); }

/// <summary>Called after the release, when the pointer went down and up on the same object and dragged nothing.</summary>
public interface IPointerClick { void OnPointerClick(Pointer pointer); }

/// <summary>Called on the object under the pointer and on all above it; also when the object came to a still pointer.</summary>
public interface IPointerEnter { void OnPointerEnter(Pointer pointer); }

public interface IPointerExit { void OnPointerExit(Pointer pointer); }

/// <summary>Comes and goes with all that lies on it, so that a click may open or uncover something under the pointer.</summary>
public interface IOverlay { }

public interface IDrag
{
    /// <summary>The pointer went down and may drag soon. Returns true to keep the press from everything else.</summary>
    bool OnPress(Pointer pointer) => false;

    /// <summary>Whether a drag in this direction is meant for it. Otherwise it goes to the nearest one above that says so.</summary>
    bool Follows(bool isSideways) => true;

    /// <summary>The pointer has moved so far that it means to drag.</summary>
    void OnDragStart(Pointer pointer) { }

    void OnDrag(Pointer pointer);

    /// <summary>The pointer was let go, after a drag or without one, or something else drags with it now.</summary>
    void OnRelease(Pointer pointer) { }
}

public interface IScroll
{
    /// <param name="notches">Of the wheel; away from the player is above 0.</param>
    void OnScroll(Pointer pointer, float notches);
}

/// <summary>One object at a time is selected: the one that was pressed last, if it can be, or none.</summary>
public interface ISelect
{
    void OnSelect() { }
    void OnDeselect() { }
}

/// <summary>Hears the keys and the typed text while its object is selected.</summary>
public interface ITyping
{
    /// <summary>Returns false for keys that mean nothing here.</summary>
    bool OnKey(KeyEvent key);

    void OnText(string text);
}
