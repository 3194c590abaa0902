namespace Velkora.Game.LevelFlow;

/// <summary>From <see cref="CoolDown"/> on, a placement offers ads, if not always now.</summary>
public enum AdsState { None, Disable, CoolDown, MaxToday, CanWatch }

/// <summary>How many ads were watched at one placement today, and whether another can be.</summary>
public sealed class AdsData
{
    public AdLocation id;
    [Stored] int _watchedToday;
    [Stored] string nextShowTimeStr = "";

    /// <summary>Anything but <see cref="AdsState.None"/> holds in place of what the rules say.</summary>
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

    /// <summary>Raised each time that the state was worked out.</summary>
    public Event OnStateChanged { get; } = new();

    /// <summary>The rest of the cooldown, once a second, and its end.</summary>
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

    /// <summary>The rules are looked up once before the server's values have come, and once after.</summary>
    public AdsParameter? adsParameter
    {
        get
        {
            if (rules == null || areRulesFetched != FirebaseRemote.IsFetchSuccess)
                (rules, areRulesFetched) = (CountryAdsConfig.Instance[id], FirebaseRemote.IsFetchSuccess);
            return rules;
        }
    }

    /// <summary>Setting it counts a view: the reward may be due, and the cooldown begins.</summary>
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

    /// <summary>A cooldown that can't be read is over.</summary>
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
            : CoolDownRemainSeconds > 0 && CoolDownRemainSeconds <= 60 * set.CoolDown ? AdsState.CoolDown // longer only by a wrong clock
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

    /// <summary>Where there is no daily maximum, the views count on towards the next reward.</summary>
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
