namespace Velkora.Game.App;

/// <summary>Waits of game time that are shared by all who wait equally long.</summary>
public static class WaitForSecondsCache
{
    public static Wait Get(float key) => Runtime.Current.Get<Waits>().Get(key, Wait.Seconds);

    sealed class Waits : WaitCache;
}

/// <summary>The same for real time.</summary>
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
