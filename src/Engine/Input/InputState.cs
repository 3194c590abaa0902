namespace Velkora.Engine.Input;

public enum PointerPhase { Down, Move, Up, Cancel }

/// <summary>
/// Something that one pointer did. The mouse is pointer <see cref="InputState.Mouse"/>; touches are numbered from 0.
/// Positions are in the window's points, from its upper left corner.
/// </summary>
public readonly record struct PointerEvent(int Pointer, PointerPhase Phase, Vector2 Position);

public enum Key
{
    /// <summary>Not a key, but text that was typed, as the system's input method provides it.</summary>
    Text,
    Escape, Enter, Backspace, Delete, Left, Right, Up, Down, Home, End, Tab, A, C, V, X, Z, F1, F11, Q, Space,
}

/// <param name="IsRepeat">Whether the key was already down, and repeats because it is being held.</param>
public readonly record struct KeyEvent(Key Key, bool WithControl = false, bool WithShift = false, bool IsRepeat = false, string Text = "");

/// <summary>
/// What the player has done since the last frame, in the order in which it happened. Nothing is lost if a press and its
/// release fall within the same frame.
/// </summary>
public sealed class InputState
{
    public const int Mouse = -1;

    readonly List<PointerEvent> events = [], comingEvents = [];
    readonly List<KeyEvent> keys = [], comingKeys = [];
    readonly Dictionary<int, Vector2> pressed = [];
    float comingWheel;

    public IReadOnlyList<PointerEvent> Events => events;

    /// <summary>The keys that went down or repeated themselves, and the text that was typed in between.</summary>
    public IReadOnlyList<KeyEvent> Keys => keys;

    /// <summary>How far the mouse wheel was turned, in notches. Above 0 is away from the player.</summary>
    public float Wheel { get; private set; }

    /// <summary>Where the mouse is, whether or not it is pressed.</summary>
    public Vector2 MousePosition { get; private set; }

    /// <summary>The pointers that are still down after this frame's events, with their positions.</summary>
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
