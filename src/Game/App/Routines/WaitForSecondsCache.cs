namespace Velkora.Game.App;

/// <summary>Caches waits in game time, so that all waits of the same length share one object.</summary>
public static class WaitForSecondsCache
{
    public static Wait Get(float key) => Runtime.Current.Get<Waits>().Get(key, Wait.Seconds);

    sealed class Waits : WaitCache;
}

/// <summary>Caches waits in real time.</summary>
public static class WaitForSecondsRealtimeCache
{
    public static Wait Get(float key) => Runtime.Current.Get<Waits>().Get(key, Wait.RealSeconds);

    sealed class Waits : WaitCache;
}

abstract class WaitCache
{
    readonly Dictionary<float, Wait> waits = [];

    public Wait Get(float seconds, Func<float, Wait> make) =>
        waits.TryGetValue(seconds, out var wait) ? wait : waits[seconds] = make(seconds);
}
