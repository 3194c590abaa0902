namespace Velkora.Game.LevelFlow;

/// <summary>The state of an ad placement. From <see cref="CoolDown"/> upwards it offers ads, though not always right now.</summary>
public enum AdsState { None, Disable, CoolDown, MaxToday, CanWatch }

/// <summary>Keeps track of the ads watched at one placement today, and of whether another can be watched.</summary>
public sealed class AdsData
{
    public AdLocation id;
    [Stored] int _watchedToday;
    [Stored] string nextShowTimeStr = "";

    /// <summary>Replaces the state that the rules give, unless it is <see cref="AdsState.None"/>.</summary>
    [NotStored] public AdsState overrideState;

    [NotStored] AdsState computed;
    [NotStored] AdsParameter? rules;
    [NotStored] bool areRulesFetched;

    public AdsData() { }

    public AdsData(AdLocation id)
    {
        this.id = id;
        RegisterNextShowTimer();
    }

    /// <summary>Raised whenever the state is recalculated, even if it stays the same.</summary>
    public Event OnStateChanged { get; } = new();

    /// <summary>Raised every second of the cooldown with the time left. <see cref="NextShowEndEvent"/> follows at its end.</summary>
    public Event<string> NextShowOnTickEvent { get; } = new();
    public Event NextShowEndEvent { get; } = new();

    public AdLocation Id
    {
        get => id;
        set
        {
            id = value;
            AdsDataManager.Save();
        }
    }

    public AdsState state => overrideState != AdsState.None ? overrideState : computed;
    public string NextShowTimerKey => $"{nameof(AdsData)}{id}NextShow";
    public double CoolDownRemainSeconds => Math.Max(0, (NextShowTime - AsynDateTime.GoogleNow).TotalSeconds);

    /// <summary>The placement's rules. They are looked up again once the remote config has arrived.</summary>
    public AdsParameter? adsParameter
    {
        get
        {
            if (rules == null || areRulesFetched != FirebaseRemote.IsFetchSuccess)
                (rules, areRulesFetched) = (CountryAdsConfig.Instance[id], FirebaseRemote.IsFetchSuccess);
            return rules;
        }
    }

    /// <summary>
    /// The number of ads watched today. Setting it counts as a view: it starts the cooldown, and grants the reward if one is due.
    /// </summary>
    public int WatchedToday
    {
        get => _watchedToday;
        set
        {
            _watchedToday = value;
            if (adsParameter is { } set)
            {
                if (value > 0 && value % set.Require == 0) Reward();
                if (value < set.MaxPerDay && set.CoolDown > 0) NextShowTime = AsynDateTime.GoogleNow.AddMinutes(set.CoolDown);
            }
            UpdateState();
            AdsDataManager.Save();
        }
    }

    /// <summary>When the cooldown ends. If the stored time is unreadable, it ends now.</summary>
    public DateTime NextShowTime
    {
        get => StoredTime.Read(nextShowTimeStr) ?? (NextShowTime = AsynDateTime.GoogleNow);
        set
        {
            nextShowTimeStr = StoredTime.Write(value);
            RegisterNextShowTimer();
            AdsDataManager.Save();
        }
    }

    public void UpdateState()
    {
        computed =
            adsParameter is not { Enable: true } set || PlayerStatus.Instance.Level < set.ShowLevel ? AdsState.Disable
            : set.MaxPerDay > 0 && WatchedToday >= set.MaxPerDay ? AdsState.MaxToday
            : CoolDownRemainSeconds > 0 && CoolDownRemainSeconds <= 60 * set.CoolDown ? AdsState.CoolDown // longer: the clock was wrong
            : AdsState.CanWatch;
        OnStateChanged.SafeInvoke();
    }

    public void RegisterNextShowTimer()
    {
        NextShowEndEvent.AddOnce(OnNextShowEnd);
        var end = NextShowTime;
        if (end > AsynDateTime.GoogleNow) TimeTicker.Register(NextShowTimerKey, end, NextShowOnTickEvent, NextShowEndEvent);
        else TimeTicker.Unregister(NextShowTimerKey);
        UpdateState();
    }

    public void OnLoad() => RegisterNextShowTimer();
    public void OnNextShowEnd() => UpdateState();

    /// <summary>Resets the views and ends the cooldown. Without a daily maximum, the views keep counting towards the next reward.</summary>
    public void OnNewDay()
    {
        if (adsParameter is { MaxPerDay: > 0 }) _watchedToday = 0;
        NextShowTime = AsynDateTime.GoogleNow;
    }

    void Reward()
    {
        AudioAssistant.PlaySound("PrizeOnLand");
        Project.OnRewardAdsSuccess.SafeInvoke(id);
    }
}
