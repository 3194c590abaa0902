namespace Velkora.Engine.Input;

public enum PointerPhase { Down, Move, Up, Cancel }

/// <summary>
/// Something that one pointer did. The mouse is pointer <see cref="InputState.Mouse"/>, touches count from 0.
/// Positions are in the window's points, from its upper left corner.
/// </summary>
public readonly record struct PointerEvent(int Pointer, PointerPhase Phase, Vector2 Position);

public enum Key
{
    /// <summary>No key of its own: typed text, as the system's input method gave it.</summary>
    Text,
    Escape, Enter, Backspace, Delete, Left, Right, Up, Down, Home, End, Tab, A, C, V, X, Z, F1, F11, Q, Space,
}

/// <param name="IsRepeat">The key is held down and counts once more.</param>
public readonly record struct KeyEvent(Key Key, bool WithControl = false, bool WithShift = false, bool IsRepeat = false, string Text = "");

/// <summary>
/// What the player did since the last frame, in the order in which it happened: nothing is lost when a press and its
/// release fall into one frame.
/// </summary>
public sealed class InputState
{
    public const int Mouse = -1;

    readonly List<PointerEvent> events = [], comingEvents = [];
    readonly List<KeyEvent> keys = [], comingKeys = [];
    readonly Dictionary<int, Vector2> pressed = [];
    float comingWheel;

    public IReadOnlyList<PointerEvent> Events => events;

    /// <summary>Keys that went down, or that repeat, and the text that was typed between them.</summary>
    public IReadOnlyList<KeyEvent> Keys => keys;

    /// <summary>Notches of the wheel; away from the player is above 0.</summary>
    public float Wheel { get; private set; }

    /// <summary>Where the mouse is, pressed or not.</summary>
    public Vector2 MousePosition { get; private set; }

    /// <summary>The pointers that are down at the end of this frame's events, with their places.</summary>
    public IReadOnlyDictionary<int, Vector2> Pressed => pressed;

    public bool WentDown(Key key) => keys.Exists(each => each.Key == key && !each.IsRepeat);

    public void Feed(PointerEvent happened) => comingEvents.Add(happened);
    public void Feed(KeyEvent happened) => comingKeys.Add(happened);
    public void FeedWheel(float notches) => comingWheel += notches;
    public void FeedText(string text) => comingKeys.Add(new(Key.Text, Text: text));

    internal void BeginFrame()
    {
        (Wheel, comingWheel) = (comingWheel, 0);
        Take(comingKeys, keys);
        Take(comingEvents, events);
        foreach (var (pointer, phase, position) in events)
        {
            if (pointer == Mouse) MousePosition = position;
            if (phase is PointerPhase.Up or PointerPhase.Cancel) pressed.Remove(pointer);
            else if (phase == PointerPhase.Down || pressed.ContainsKey(pointer)) pressed[pointer] = position;
        }
    }

    static void Take<T>(List<T> coming, List<T> now)
    {
        now.Clear();
        now.AddRange(coming);
        coming.Clear();
    }
}
