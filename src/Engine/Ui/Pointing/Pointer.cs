namespace Velkora.Engine.Ui.Pointing;

/// <summary>The mouse or one finger, as the UI sees it. Positions are in window points.</summary>
public sealed class Pointer
{
    internal Pointer(int id) => Id = id;

    /// <summary>
    /// <see cref="InputState.Mouse"/>, the number of the finger, starting at 0, or -2 for the virtual pointer of a shortcut key.
    /// </summary>
    public int Id { get; }

    public bool IsMouse => Id == InputState.Mouse;
    public Vector2 Position { get; internal set; }

    /// <summary>Where it was last pressed down.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>How far it moved with this event.</summary>
    public Vector2 Delta { get; internal set; }

    public bool IsDown { get; internal set; }
    public bool IsDragging { get; internal set; }

    /// <summary>The topmost element under it, if any.</summary>
    public Element? Hit { get; internal set; }

    /// <summary>The object that was pressed and hasn't been told of the release yet.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>The object that gets the click if the pointer is released over it.</summary>
    internal SceneObject? ToClick { get; set; }
    internal SceneObject? ToDrag { get; set; }

    /// <summary>The objects that it has entered, from the one it hit upwards.</summary>
    internal List<SceneObject> Entered { get; } = [];
}
