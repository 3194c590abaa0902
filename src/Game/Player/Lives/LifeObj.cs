namespace Velkora.Game.Player;

/// <summary>
/// The player's lives. A lost life comes back after twenty minutes. No timer restores them: the record stores when all of them will be
/// back, and reading <see cref="OneLiveRemainRestoreTime"/> updates their number.
/// </summary>
public sealed class LifeObj : UnlimitableObj
{
    /// <summary>How long a lost life takes to come back, in seconds.</summary>
    public const int OneLiveRestoreTime = 1200;

    /// <summary>The maximum number of lives without the golden pass.</summary>
    public const int DefaultMaxLives = 5;

    [Stored] string restoreEndTimeStr = DateTimeUtils.DateUtils.Jan1St2023.ToStringFormat();
    [Stored] List<PlayerInfo> livesList = [];

    public LifeObj() => number = MaxLife;

    /// <summary>Raised when the number of lives or the maximum changes.</summary>
    public Event OnVariableChange { get; } = new();

    /// <summary>Raised while lives are missing, with the time until the next one as text.</summary>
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

    /// <summary>The number of lives. While lives are unlimited, it is at the maximum and can't be changed.</summary>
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

    /// <summary>
    /// The number of lives including those that have come back in the meantime. Reading it doesn't update <see cref="Number"/>.
    /// </summary>
    public int NumberWithRestored => Math.Max(Number, MaxLife - CountMissing(RestoreEndTime));

    /// <summary>When all lives are back.</summary>
    public DateTime RestoreEndTime
    {
        get => ParseStoredDate(restoreEndTimeStr);
        set
        {
            restoreEndTimeStr = value.ToStringFormat();
            PlayerStatus.Save();
        }
    }

    /// <summary>The seconds until all lives are back.</summary>
    public double FullLiveRemainRestoreTime => Math.Max(0, (RestoreEndTime - AsynDateTime.GoogleNow).TotalSeconds);

    /// <summary>The seconds until the next life is back. Reading this also updates the number of lives.</summary>
    public double OneLiveRemainRestoreTime
    {
        get
        {
            if (number == MaxLife) return 0;
            double remaining = FullLiveRemainRestoreTime, next = remaining % OneLiveRestoreTime;
            if (!AsynDateTime.IsAsking) UpdateNumber();
            if (remaining > 0 && onLifeRestoreTimeTick.HasListeners) onLifeRestoreTimeTick.SafeInvoke(ClockUtil.SecondToString(next));
            return next;
        }
    }

    /// <summary>The players who have sent a life that hasn't been used yet.</summary>
    public IReadOnlyList<PlayerInfo> LivesList => livesList;

    public int ReceivedNum => livesList.Count;

    /// <summary>The total number of lives that this player has received from others.</summary>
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

    /// <summary>Returns whether this time is too late to be right, because more lives than the maximum would have to be missing.</summary>
    public bool IsExceedEndTime(DateTime restoreEndTime) => CountMissing(restoreEndTime) > MaxLife;

    /// <summary>Changes the maximum number of lives. If it shrinks, missing lives are removed before those that the player has.</summary>
    public void SetMaxLives(int maxLife)
    {
        if (maxLife < MaxLife) RestoreEndTime = RestoreEndTime.AddSeconds((maxLife - MaxLife) * OneLiveRestoreTime);
        number = Math.Min(number, maxLife);
        MaxLife = maxLife;
    }

    /// <summary>Changes the maximum number of lives and fills them up, so that none are missing when unlimited lives end.</summary>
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

    /// <summary>Claims the lives that other players have sent.</summary>
    public void FetchHelpedLive(Action? OnFinish) => Runtime.Current.Get<LifeClaims>().Fetch(OnFinish);

    public void AddReceivedLive(PlayerInfo playerInfo)
    {
        livesList.Add(playerInfo);
        ReceivedCount++;
        MenuEvent.OnReceivedLive.SafeInvoke();
    }

    public void AddLiveFromReceived(string playerId)
    {
        if (CanAddLife() && FindPlayerLiveItem(playerId) is { } sender) Use(sender);
    }

    public void AddLiveFromReceived(int index, Action? OnSuccess = null)
    {
        if (!CanAddLife()) return;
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

    bool CanAddLife()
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

    /// <summary>Schedules the return of the lives just lost, after those that were already missing.</summary>
    void ScheduleReturn(int lost)
    {
        var now = AsynDateTime.GoogleNow;
        var afterOthers = (now > RestoreEndTime ? now : RestoreEndTime).AddSeconds(lost * OneLiveRestoreTime);
        var latest = now.AddSeconds(Math.Max(0, MaxLife - number) * OneLiveRestoreTime);
        RestoreEndTime = afterOthers < latest ? afterOthers : latest;
    }

    /// <summary>Called when no life is missing any more.</summary>
    void OnAllRestored()
    {
        RestoreEndTime = AsynDateTime.GoogleNow;
        onLifeRestoreTimeout.SafeInvoke();
        GameNotificationsManager.Instance?.CancelNotification(GameNotificationsManager.FullLiveID);
    }

    void UpdateNumber()
    {
        if (!IsExceedEndTime(RestoreEndTime))
        {
            int restored = MaxLife - CountMissing(RestoreEndTime);
            if (restored > number && !isInfinite) LifetimeTrackManager.MappingEarnLive(source: 3, restored - number);
            Number = restored;
            return;
        }
        Number = 0;
        RestoreEndTime = AsynDateTime.GoogleNow.AddSeconds(MaxLife * OneLiveRestoreTime);
    }

    static int CountMissing(DateTime restoreEnd) =>
        Math.Max(0, (int)MathF.Ceiling((float)(restoreEnd - AsynDateTime.GoogleNow).TotalSeconds / OneLiveRestoreTime));
}
