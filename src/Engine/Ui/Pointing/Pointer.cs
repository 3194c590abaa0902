namespace Velkora.Engine.Ui.Pointing;

/// <summary>The mouse or one finger, as the interface sees it. Positions are in the window's points.</summary>
public sealed class Pointer
{
    internal Pointer(int id) => Id = id;

    /// <summary><see cref="InputState.Mouse"/>, or the finger's number from 0.</summary>
    public int Id { get; }

    public bool IsMouse => Id == InputState.Mouse;
    public Vector2 Position { get; internal set; }

    /// <summary>Where it went down last.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>How far it moved with this event.</summary>
    public Vector2 Delta { get; internal set; }

    public bool IsDown { get; internal set; }
    public bool IsDragging { get; internal set; }

    /// <summary>The uppermost element under it, if there is one.</summary>
    public Element? Hit { get; internal set; }

    /// <summary>The object that was pressed and hasn't heard of the release yet.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>The object that gets the click, should the pointer be released over it.</summary>
    internal SceneObject? ToClick { get; set; }
    internal SceneObject? ToDrag { get; set; }

    /// <summary>The objects that it entered, from the hit one upwards.</summary>
    internal List<SceneObject> Entered { get; } = [];
}
