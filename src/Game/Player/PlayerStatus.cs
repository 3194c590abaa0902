namespace Velkora.Game.Player;

/// <summary>
/// The player's identity, progress and possessions. Setters that use Set also save the record. After any other change, call Save.
/// </summary>
public sealed partial class PlayerStatus : SecuredDataSave<PlayerStatus>, I_DataSave, I_ServerData
{
    const int MaxReturnGameDay = 3;

    public LifeObj lifeInfo = new();

    /// <summary>When the game was opened, for the last three days on which it was.</summary>
    public List<ReturnGameTime> returnGameTimes = [];

    [Stored] int firstSignInTime = -1;
    [Stored] bool isWelcomeOwed;
    [NotStored] bool isLoaded;

    /// <summary>Whether the player's record has been loaded completely.</summary>
    public static bool playerStatusReaded => Existing is { isLoaded: true };

    /// <summary>Raised when the player's name, picture or coins have changed.</summary>
    public Event OnVariableChange { get; } = new();

    /// <summary>The date of the first start as a number, such as 5032026 for 5 March 2026. It can only be set once.</summary>
    public int FirstSignInTime
    {
        get => firstSignInTime;
        set
        {
            if (firstSignInTime != -1) return;
            UpdateFirstSignIn(value);
            FirebaseManager.SetUserProperties(PropertyConst.iap_count_n, 0);
            FirebaseManager.SetUserProperties(PropertyConst.win_streak_n, 0);
            FirebaseManager.SetUserProperties(PropertyConst.lose_streak_n, 0);
            FirebaseManager.SetUserProperties(PropertyConst.current_level, level);
            FirebaseManager.SetUserProperties(PropertyConst.balance_coin_n, Coin);
            ReportBalance();
            WQAnalytic.SetBasicInfoProperties();
        }
    }

    /// <summary>How many times the game has been started.</summary>
    [field: Stored] public int ActiveDay { get; set => Set(ref field, value, report: PropertyConst.active_day_n); }

    /// <summary>The number of days on which the game was opened, not counting the first.</summary>
    [field: Stored] public int RetentionDay { get; set; }

    /// <summary>How many times a day the game was opened on average, over the last three days.</summary>
    public int AverageSessionCountLast3Day
    {
        get
        {
            var today = AsynDateTime.GoogleNow;
            int[] days = [today.DayOfYear, today.AddDays(-1).DayOfYear, today.AddDays(-2).DayOfYear];
            return returnGameTimes.Where(opened => days.Contains(opened.day)).Sum(opened => opened.counts.Sum()) / days.Length;
        }
    }

    public override void OnLoaded()
    {
        if (IapCount > 0) inAppType = PlayerInAppType.IAP;
        if (firstSignInTime == -1)
        {
            isWelcomeOwed = true;
            coinNum = FirebaseRemote.GetGoldStart();
            FirstSignInTime = DateTimeUtils.ToInt(AsynDateTime.GoogleNow);
        }
        ActiveDay++;
        isLoaded = true;
        AsynDateTime.RunWhenTimeIsKnown(now =>
        {
            if (isWelcomeOwed) Welcome(now);
            RecordOpening(now);
        });
    }

    public void UpdateFirstSignIn(int time) => Set(ref firstSignInTime, time);

    /// <summary>Returns how many times the game was opened lately, by the hour of the day.</summary>
    public Dictionary<int, int> GetFrequentPlayHour()
    {
        var openings = new Dictionary<int, int>();
        foreach (var day in returnGameTimes)
            foreach (var (hour, count) in day.hours.Zip(day.counts))
                openings[hour] = openings.GetValueOrDefault(hour) + count;
        return openings;
    }

    void Welcome(DateTime now)
    {
        isWelcomeOwed = false;
        lifeInfo.AddInfiniteTime(60 * FirebaseRemote.StartLiveTime);
        UpdateFirstSignIn(DateTimeUtils.ToInt(now));
    }

    void RecordOpening(DateTime now)
    {
        if (returnGameTimes.Find(opened => opened.day == now.DayOfYear) is { } today) today.AddHour(now.Hour, 1);
        else
        {
            if (returnGameTimes.Count > 0) RetentionDay++;
            returnGameTimes.Add(new(now.DayOfYear, now.Hour, 1));
            if (returnGameTimes.Count > MaxReturnGameDay) returnGameTimes.RemoveAt(0);
        }
    }

    /// <param name="report">The user property that reports the value to the analytics, if there is one.</param>
    void Set<T>(ref T field, T value, bool raise = false, string? report = null)
    {
        field = value;
        Save();
        if (report != null) FirebaseManager.SetUserProperties(report, value);
        if (raise) OnVariableChange.SafeInvoke();
    }
}
