namespace Velkora.Game.App;

/// <summary>Waits while the predicate is true, but no longer than the delay, in seconds of game time from its creation.</summary>
public sealed class WaitForSecondsWhile(Func<bool> predicate, float delay) : IWait
{
    readonly Clock clock = Runtime.Current.Clock;
    readonly double end = Runtime.Current.Clock.Time + delay;

    public bool IsDone => !predicate() || clock.Time >= end;
}
