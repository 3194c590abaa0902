namespace Velkora.Engine.Hosting;

/// <summary>What happens to the program as a whole.</summary>
public sealed class Application(Log log)
{
    /// <summary>The window got the focus (true) or lost it.</summary>
    public Event<bool> FocusChanged { get; } = new();

    /// <summary>The game was put away (true), by minimising or closing it, or taken up again.</summary>
    public Event<bool> PauseChanged { get; } = new();

    /// <summary>The program ends. What must be kept is handed to the stores now.</summary>
    public Event Quitting { get; } = new();

    /// <summary>The last call of all: what waits to be written is written.</summary>
    public Event Closing { get; } = new();

    public bool HasFocus { get; private set; } = true;
    public bool IsPaused { get; private set; }
    public bool IsQuitting { get; private set; }

    /// <summary>True once the last call is over: nothing new begins any more.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>True once somebody asked for the end. The host then leaves its loop.</summary>
    public bool WantsToQuit { get; private set; }

    /// <summary>
    /// Asked when the player closes the window. With true the game goes on for now. Only who shows the player at that moment what
    /// they would lose may answer so, and not when they close the window again: nobody is kept from closing it.
    /// </summary>
    public Func<bool>? AsksBeforeClosing { get; set; }

    /// <summary>Ends the game without a question.</summary>
    public void Quit() => WantsToQuit = true;

    /// <summary>The player closes the window.</summary>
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

    /// <summary>Whoever fails here doesn't keep the next call from those who save.</summary>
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
