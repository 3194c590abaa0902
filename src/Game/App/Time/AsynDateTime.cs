namespace Velkora.Game.App;

/// <summary>The time that all timers of the game go by, which no player can move, and its tick.</summary>
public sealed class AsynDateTime : InstantiateSingleton<AsynDateTime>, IUpdate
{
    Routine? synchronisation;
    Action<bool>? callback;
    double lastTickTime;

    /// <summary>There was no network at the start, so the device's time holds for good.</summary>
    bool startedOffline;

    /// <summary>Now, in UTC.</summary>
    public static DateTime GoogleNow => Clock.Utc;

    /// <summary>Now, where the player is.</summary>
    public static DateTime LocalNow => Clock.Local;

    /// <summary>A server was just asked for the time, so it may soon turn out that the device is wrong.</summary>
    public static bool IsAsking =>
        Existing is { syncTimeSuccess: false, startedOffline: false } && TimeFromToGoogle.Existing is { IsPendingOrKnown: true };

    /// <summary>Raised once a second of real time, with the time in UTC. Seconds that were missed are not made up for.</summary>
    public Event<DateTime> OnTick { get; } = new();

    /// <summary>The same with the local time.</summary>
    public Event<DateTime> OnLocalTick { get; } = new();

    /// <summary>The time of the web is known, and has been taken over.</summary>
    public bool syncTimeSuccess { get; private set; }

    /// <summary>For trials: the whole game follows the device's own clock.</summary>
    public bool Cheat
    {
        get => Runtime.Preferences.GetInt("AsynDateTime_Cheat") == 1;
        set
        {
            Runtime.Preferences.Set("AsynDateTime_Cheat", value ? 1 : 0);
            Clock.FollowsDevice = value;
        }
    }

    static TrustedClock Clock => Runtime.Current.Get<TrustedClock>();

    /// <summary>Calls back with the time as soon as it can be relied on: at once, unless a server was just asked for it.</summary>
    public static void RunWhenTimeIsKnown(Action<DateTime> action)
    {
        if (IsAsking) Existing!.StartRoutine(Wait());
        else action(GoogleNow);

        IEnumerator Wait()
        {
            while (IsAsking) yield return null;
            action(GoogleNow);
        }
    }

    /// <summary>Takes over the time of the web, once, and says whether it is known.</summary>
    public void AsynInternetTime(Action<bool>? callback)
    {
        this.callback = callback;
        startedOffline = !Runtime.Http.IsReachable;
        if (syncTimeSuccess || startedOffline)
        {
            callback?.Invoke(syncTimeSuccess);
            return;
        }
        synchronisation?.Stop();
        synchronisation = StartRoutine(ISycnWorldDateTime());
    }

    public void Update()
    {
        if (Runtime.Clock.RealTime - lastTickTime < 1) return;
        lastTickTime = Runtime.Clock.RealTime;
        OnTick.SafeInvoke(GoogleNow);
        OnLocalTick.SafeInvoke(LocalNow);
    }

    protected override void OnStart()
    {
        Clock.FollowsDevice = Cheat;
        AsynInternetTime(null);
    }

    IEnumerator ISycnWorldDateTime()
    {
        var web = TimeFromToGoogle.Instance;
        while (!web.hasTimeGoogle) yield return Wait.EndOfFrame;
        Clock.Correction = web.UtcNow() - Clock.DeviceUtc;
        syncTimeSuccess = true;
        lastTickTime = Runtime.Clock.RealTime;
        callback?.Invoke(true);
    }
}
