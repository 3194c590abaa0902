namespace Velkora.Game.Player;

/// <summary>
/// The player's lives. A lost one comes back after twenty minutes. No timer fills them: what is kept is the time at
/// which all are back, and whoever asks brings their number up to date.
/// </summary>
public sealed class LifeObj : UnlimitableObj
{
    /// <summary>Seconds that a lost life takes to come back.</summary>
    public const int OneLiveRestoreTime = 1200;

    /// <summary>There is room for so many without the golden pass.</summary>
    public const int DefaultMaxLives = 5;

    [Stored] string restoreEndTimeStr = DateTimeUtils.DateUtils.Jan1St2023.ToStringFormat();
    [Stored] List<PlayerInfo> livesList = [];

    public LifeObj() => number = MaxLife;

    /// <summary>Raised when there are more or fewer lives, or room for them.</summary>
    public Event OnVariableChange { get; } = new();

    /// <summary>Raised while lives are missing, with the time to the next one as text.</summary>
    public Event<string> onLifeRestoreTimeTick { get; } = new();

    /// <summary>Raised when the last missing life is back.</summary>
    public Event onLifeRestoreTimeout { get; } = new();

    [field: Stored]
    public int MaxLife
    {
        get;
        set
        {
            field = value;
            PlayerStatus.Save();
            OnVariableChange.SafeInvoke();
        }
    } = DefaultMaxLives;

    /// <summary>While lives are unlimited it is as high as can be, and nothing changes it.</summary>
    public int Number
    {
        get => isInfinite ? MaxLife : number;
        set
        {
            int next = Math.Min(value, MaxLife), lost = number - next;
            if (value < 0 || isInfinite || lost == 0) return;
            number = next;
            if (lost > 0)
            {
                WQAnalytic.DataBucketResourceEarn(WQAnalytic.ResourceType.item, "life", lost, "Passive", "", number);
                ScheduleReturn(lost);
            }
            else if (number == MaxLife) OnAllRestored();
            PlayerStatus.Instance.ReportBalance();
            PlayerStatus.Save();
            OnVariableChange.SafeInvoke();
        }
    }

    /// <summary>Counts in the lives that have come back meanwhile, and leaves <see cref="Number"/> as it is.</summary>
    public int NumberWithRestored => Math.Max(Number, MaxLife - MissingUntil(RestoreEndTime));

    /// <summary>When all lives are back.</summary>
    public DateTime RestoreEndTime
    {
        get => DateOf(restoreEndTimeStr);
        set
        {
            restoreEndTimeStr = value.ToStringFormat();
            PlayerStatus.Save();
        }
    }

    /// <summary>Seconds until all lives are back.</summary>
    public double FullLiveRemainRestoreTime => Math.Max(0, (RestoreEndTime - AsynDateTime.GoogleNow).TotalSeconds);

    /// <summary>Seconds until the next life is back. Asking brings the number of lives up to date.</summary>
    public double OneLiveRemainRestoreTime
    {
        get
        {
            if (number == MaxLife) return 0;
            double remaining = FullLiveRemainRestoreTime, next = remaining % OneLiveRestoreTime;
            if (!AsynDateTime.IsAsking) Recount();
            if (remaining > 0 && onLifeRestoreTimeTick.HasListeners) onLifeRestoreTimeTick.SafeInvoke(ClockUtil.SecondToString(next));
            return next;
        }
    }

    /// <summary>Those who have sent a life that isn't used yet.</summary>
    public IReadOnlyList<PlayerInfo> LivesList => livesList;

    public int ReceivedNum => livesList.Count;

    /// <summary>How many lives others have sent since the beginning.</summary>
    [field: Stored]
    public int ReceivedCount
    {
        get;
        set
        {
            field = value;
            PlayerStatus.Save();
        }
    }

    /// <summary>More lives than there are would be missing until then.</summary>
    public bool IsExceedEndTime(DateTime restoreEndTime) => MissingUntil(restoreEndTime) > MaxLife;

    /// <summary>Where the room shrinks, it is the empty places that go first.</summary>
    public void SetMaxLives(int maxLife)
    {
        if (maxLife < MaxLife) RestoreEndTime = RestoreEndTime.AddSeconds((maxLife - MaxLife) * OneLiveRestoreTime);
        number = Math.Min(number, maxLife);
        MaxLife = maxLife;
    }

    /// <summary>Makes room for so many lives and fills it, so that none is missing when unlimited ones end.</summary>
    public void SetMaxLivesAndRefill(int maxLife)
    {
        number = maxLife;
        MaxLife = maxLife;
        OnAllRestored();
        PlayerStatus.Instance.ReportBalance();
    }

    public void SetFullLive()
    {
        LifetimeTrackManager.MappingEarnLive(source: 1, MaxLife - Number);
        Number = MaxLife;
    }

    public void AddLives(int count)
    {
        Number += count;
        RestoreEndTime = RestoreEndTime.AddSeconds(-count * OneLiveRestoreTime);
    }

    public void CreateLifeList() => livesList = [];
    public void UpdateLifeList(List<PlayerInfo> lifeList) => livesList = lifeList;
    public PlayerInfo? FindPlayerLiveItem(string playerId) => livesList.Find(sender => sender.id == playerId);
    public PlayerInfo? GetPlayerLiveItem(int index) => livesList.ElementAtOrDefault(index);

    /// <summary>Fetches the lives that others have sent.</summary>
    public void FetchHelpedLive(Action? OnFinish) => Runtime.Current.Get<LifeClaims>().Fetch(OnFinish);

    public void AddReceivedLive(PlayerInfo playerInfo)
    {
        livesList.Add(playerInfo);
        ReceivedCount++;
        MenuEvent.OnReceivedLive.SafeInvoke();
    }

    public void AddLiveFromReceived(string playerId)
    {
        if (HasRoom() && FindPlayerLiveItem(playerId) is { } sender) Use(sender);
    }

    public void AddLiveFromReceived(int index, Action? OnSuccess = null)
    {
        if (!HasRoom()) return;
        if (GetPlayerLiveItem(index) is { } sender)
        {
            Use(sender);
            OnSuccess.SafeInvoke();
        }
        else WQLogger.LogError($"Không tìm thấy item {index}");
    }

    public void GetAllFromReceive()
    {
        foreach (var sender in livesList.Take(MaxLife).ToArray()) Use(sender);
    }

    public override void AddInfiniteTime(double seconds)
    {
        base.AddInfiniteTime(seconds);
        PlayerStatus.Instance.ReportBalance();
    }

    protected override void OnInfinyTime() => PlayerStatus.Save();

    bool HasRoom()
    {
        if (number < MaxLife) return true;
        WQLogger.LogError("Quá giới hạn live có thể add");
        return false;
    }

    void Use(PlayerInfo sender)
    {
        livesList.Remove(sender);
        AddLives(1);
        LifetimeTrackManager.MappingEarnLive(source: 2, 1);
    }

    /// <summary>The lives that are just lost come back after those that are missing already.</summary>
    void ScheduleReturn(int lost)
    {
        var now = AsynDateTime.GoogleNow;
        var afterOthers = (now > RestoreEndTime ? now : RestoreEndTime).AddSeconds(lost * OneLiveRestoreTime);
        var latest = now.AddSeconds(Math.Max(0, MaxLife - number) * OneLiveRestoreTime);
        RestoreEndTime = afterOthers < latest ? afterOthers : latest;
    }

    /// <summary>No life is missing any more.</summary>
    void OnAllRestored()
    {
        RestoreEndTime = AsynDateTime.GoogleNow;
        onLifeRestoreTimeout.SafeInvoke();
        GameNotificationsManager.Instance?.CancelNotification(GameNotificationsManager.FullLiveID);
    }

    void Recount()
    {
        if (!IsExceedEndTime(RestoreEndTime))
        {
            int restored = MaxLife - MissingUntil(RestoreEndTime);
            if (restored > number && !isInfinite) LifetimeTrackManager.MappingEarnLive(source: 3, restored - number);
            Number = restored;
            return;
        }
        Number = 0;
        RestoreEndTime = AsynDateTime.GoogleNow.AddSeconds(MaxLife * OneLiveRestoreTime);
    }

    static int MissingUntil(DateTime restoreEnd) =>
        Math.Max(0, (int)MathF.Ceiling((float)(restoreEnd - AsynDateTime.GoogleNow).TotalSeconds / OneLiveRestoreTime));
}
