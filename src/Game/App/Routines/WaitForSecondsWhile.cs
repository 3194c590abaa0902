namespace Velkora.Game.App;

/// <summary>Lasts while the predicate holds, but no longer than the delay, counted from here on in game time.</summary>
public sealed class WaitForSecondsWhile(Func<bool> predicate, float delay) : IWait
{
    readonly Clock clock = Runtime.Current.Clock;
    readonly double end = Runtime.Current.Clock.Time + delay;

    public bool IsDone => !predicate() || clock.Time >= end;
}
