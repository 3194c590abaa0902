using Velkora.Protocol;

namespace Velkora.Game.Events;

// Joining a week, which needs profiles from the backend, and the week's section of the cloud save.
partial class WeeklyLeaderboardStatus
{
    const int ProfileCount = 10;

    /// <summary>The profiles fetched at sign-in. Every week in this session takes its opponents from them.</summary>
    [NotStored] EventResData? cacheResData;

    /// <summary>Whether an attempt to join has failed, and should be repeated at the next sign-in.</summary>
    [NotStored] bool isJoinOwed;

    public void JoinEvent(Action<bool>? isSuccess = null)
    {
        if (HasJoined || !Connection.IsNetworkOpen)
        {
            Notify(false);
            return;
        }
        (botFixIQSet, score, rank) = (false, 0, LastRank);
        if (cacheResData != null) Join(cacheResData);
        else ReadProfiles(profiles => ErrorReporting.Guard(() => Join(profiles), "WeeklyLeaderBoard JoinEvent"));

        void Join(EventResData? profiles)
        {
            if (profiles != null && !HasJoined) OnJoinSuccess(profiles);
            Notify(profiles != null);
        }

        void Notify(bool hasJoined)
        {
            isJoinOwed = !HasJoined;
            SafeInvokeUtil.SafeInvoke(() => isSuccess?.Invoke(hasJoined));
        }
    }

    public void OnJoinSuccess(EventResData data)
    {
        StartBots("Join", BotsOf(data, name => IsUnnamed(name) || name.Contains("Player"), _ => FlagManager.Instance!.GetRandomFakeName()));
        BeginWeek(EventState.Joined);
    }

    public override void PushServer(OnHttpResponseCallback? onResponseCallback = null) =>
        PushSection("WeeklyLeaderboard PushServer", save =>
        {
            save.oD.wlS = (int)state;
            var push = new PushEventRequest(ClientEventType.WeeklyLeaderboard, PlayerStatus.Instance.Id, score, AsynDateTime.GoogleNow);
            Connection.Existing?.SendHttpRequest(null, push, onResponseCallback);
        });

    /// <summary>Continues a week that was joined on another device, with new opponents. A prize waiting on this device is kept.</summary>
    public override void ReadServer(Action? OnReadDone = null) => ReadSection("BoatRaceStatus ReadServer", save =>
    {
        var stored = (EventState)save.oD.wlS;
        UnlockShowed = ServerDataSave.ServerLevel >= unlockLevel || stored != EventState.NotStart;
        if (stored == EventState.Joined)
            ReadProfiles(profiles => ErrorReporting.Guard(() => ContinueWeek(profiles), "BoatRaceStatus ReadServer SendHttpRequest"));
    });

    protected override void OnLoginSuccess() => ReadProfiles(profiles =>
    {
        if (profiles == null) return;
        cacheResData = profiles;
        if (isJoinOwed && !IsStarted) OnJoinSuccess(profiles);
        isJoinOwed = false;
    });

    /// <param name="read">Gets null if the backend hasn't provided any.</param>
    static void ReadProfiles(Action<EventResData?> read) => RandomProfiles.Fetch(ClientEventType.WeeklyLeaderboard, ProfileCount, read);

    void ContinueWeek(EventResData? profiles)
    {
        if (IsClaimable) return;
        if (profiles != null)
        {
            var names = FlagManager.Instance!.GetRandomFakeNames(ProfileCount);
            StartBots("Rejoin", BotsOf(profiles, IsUnnamed, row => names?.ElementAtOrDefault(row) ?? ""));
        }
        BeginWeek(profiles != null ? EventState.Joined : EventState.WaitingFinish);
    }

    /// <summary>Starts the week, except in its last second: it would be over at once, and its end has already been reported.</summary>
    void BeginWeek(EventState first)
    {
        if (EndOfThisWeek <= AsynDateTime.GoogleNow) return;
        if (!HasJoined) score = WinsThisWeek;
        state = first;
        ResetOriginalEndTime();
        Save();
    }
}
