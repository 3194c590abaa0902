namespace Velkora.Game.App;

/// <summary>The time that all timers of the game use, which players can't change, and an event for every second.</summary>
public sealed class AsynDateTime : InstantiateSingleton<AsynDateTime>, IUpdate
{
    Routine? synchronisation;
    Action<bool>? callback;
    double lastTickTime;

    /// <summary>Whether there was no network connection at the start. The device's time is then used for the whole run.</summary>
    bool startedOffline;

    /// <summary>The current time in UTC.</summary>
    public static DateTime GoogleNow => Clock.Utc;

    /// <summary>The current time in the player's time zone.</summary>
    public static DateTime LocalNow => Clock.Local;

    /// <summary>
    /// Whether the game is still waiting for a server to send the time, so that the device's time may yet turn out to be wrong.
    /// </summary>
    public static bool IsAsking =>
        Existing is { syncTimeSuccess: false, startedOffline: false } && TimeFromToGoogle.Existing is { IsPendingOrKnown: true };

    /// <summary>Raised once a second of real time, with the time in UTC. Missed seconds are skipped.</summary>
    public Event<DateTime> OnTick { get; } = new();

    /// <summary>The same as <see cref="OnTick"/>, with the local time.</summary>
    public Event<DateTime> OnLocalTick { get; } = new();

    /// <summary>Whether the server's time is known and in use.</summary>
    public bool syncTimeSuccess { get; private set; }

    /// <summary>Whether the whole game uses the device's own clock, for testing.</summary>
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

    /// <summary>Calls back with the time as soon as it is reliable: immediately, unless a server has just been asked for it.</summary>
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

    /// <summary>Synchronises with the server's time if that hasn't happened yet, and reports whether it is known.</summary>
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
