namespace Velkora.Engine.Hosting;

/// <summary>The state of the program as a whole: whether it has the focus, is paused, or is quitting.</summary>
public sealed class Application(Log log)
{
    /// <summary>Raised when the window gains the focus (true) or loses it.</summary>
    public Event<bool> FocusChanged { get; } = new();

    /// <summary>Raised when the game is paused (true), because it is minimised or closed, and when it is resumed.</summary>
    public Event<bool> PauseChanged { get; } = new();

    /// <summary>Raised when the program ends. Listeners save everything that must be kept.</summary>
    public Event Quitting { get; } = new();

    /// <summary>Raised after <see cref="Quitting"/>, as the very last event. Listeners write everything that is still queued.</summary>
    public Event Closing { get; } = new();

    public bool HasFocus { get; private set; } = true;
    public bool IsPaused { get; private set; }
    public bool IsQuitting { get; private set; }

    /// <summary>True once <see cref="Closing"/> is over. Nothing new may start after that.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>True once the game has been asked to quit. The host then leaves its loop.</summary>
    public bool WantsToQuit { get; private set; }

    /// <summary>
    /// Called when the player closes the window. Returning true keeps the game running for now. Do that only while showing
    /// the player what they would lose, and not when they close the window again: nobody may be kept from closing it.
    /// </summary>
    public Func<bool>? AsksBeforeClosing { get; set; }

    /// <summary>Ends the game without asking the player.</summary>
    public void Quit() => WantsToQuit = true;

    /// <summary>Called when the player closes the window.</summary>
    internal void Close()
    {
        bool asks = false;
        log.Guard(() => asks = AsksBeforeClosing?.Invoke() == true);
        if (!asks) Quit();
    }

    internal void SetFocus(bool focus)
    {
        if (HasFocus == focus) return;
        HasFocus = focus;
        log.Guard(() => FocusChanged.Invoke(focus));
    }

    internal void SetPaused(bool paused)
    {
        if (IsPaused == paused) return;
        IsPaused = paused;
        log.Guard(() => PauseChanged.Invoke(paused));
    }

    /// <summary>
    /// Raises the last events. An exception in one of them doesn't keep the next from being raised, so that data is still saved.
    /// </summary>
    internal void End()
    {
        if (IsQuitting) return;
        SetFocus(false);
        SetPaused(true);
        IsQuitting = true;
        log.Guard(Quitting.Invoke);
        log.Guard(Closing.Invoke);
        HasEnded = true;
    }
}
