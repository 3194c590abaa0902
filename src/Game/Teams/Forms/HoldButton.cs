namespace Velkora.Game.Teams;

/// <summary>A button that acts when it is pressed, and repeatedly while it is held down.</summary>
public sealed class HoldButton : SingleTouchButton
{
    Routine? repeating;

    /// <summary>The time between two repeats, in seconds.</summary>
    public float interval = 0.5f;

    public Event OnHeldDown { get; } = new();

    public override void OnPointerDown(Pointer pointer)
    {
        base.OnPointerDown(pointer);
        if (repeating is not { IsDone: false }) repeating = StartRoutine(Repeat());
    }

    public override void OnPointerUp(Pointer pointer)
    {
        base.OnPointerUp(pointer);
        repeating?.Stop();
    }

    IEnumerator Repeat()
    {
        while (true)
        {
            OnHeldDown.SafeInvoke();
            yield return Wait.Seconds(interval);
        }
    }
}
