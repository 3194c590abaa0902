using Velkora.Protocol;

namespace Velkora.Game.Events;

// The opponents from the backend, and the battle's section of the cloud save.
partial class SurvivalBattleStatus
{
    const string ProfileFault = "SurvivalBattleStatus ReadRandomProfile";

    /// <summary>The opponents fetched at login, for every battle that the player joins in this session.</summary>
    [NotStored] public EventResData? cacheDataRes;

    /// <param name="isSuccess">Always called, exactly once. A player with a waiting prize can't join until it is claimed.</param>
    public void JoinEvent(Action<bool> isSuccess)
    {
        if (IsClaimable || !Connection.IsNetworkOpen) isSuccess(false);
        else if (cacheDataRes != null) Join(cacheDataRes);
        else ReadRandomProfile(Join);

        void Join(EventResData? profiles)
        {
            ErrorReporting.Guard(() => OnJoinSuccess(profiles), ProfileFault);
            isSuccess(profiles != null && HasJoined);
        }
    }

    /// <param name="dataResCallback">Gets an empty list if the backend refuses, and null if its reply makes no sense.</param>
    public static void ReadRandomProfile(Action<EventResData?> dataResCallback) => ErrorReporting.Guard(
        () => RandomProfiles.Fetch(ClientEventType.SurvivalBattle, NamedOpponents, dataResCallback, ifRefused: new()), ProfileFault);

    public void OnJoinSuccess(EventResData? data)
    {
        if (data == null || IsClaimable) return;
        LifetimeTrackManager.MappingLiveOpsJoin(LiveOpsID.Lava);
        FakePlayerList = [.. data.Items.OfType<EventResItemData>().Select(Opponent)];
        Reset();
        state = EventState.Joined;

        static PlayerInfo Opponent(EventResItemData row) => new(row.n, row.id, row.cc, RandomProfiles.AvatarOf(row));
    }

    public override void PushServer(OnHttpResponseCallback? onResponseCallback = null) =>
        PushSection("SurvivalBattleStatus PushServer", save =>
        {
            var section = save.SurvivalBattleData;
            WriteServerData(section);
            (section.l, section.p, section.d, section.w) = (level, playerCount, dropRateIdx, winCount);
            (section.e, section.r) = (EndTime.GetElapsedTime(TimeType.Minute), WaitRejoinTime.GetElapsedTime(TimeType.Minute));
            section.i = isPaused ? 1 : 0;
        });

    public override void ReadServer(Action? OnReadDone = null) => ReadSection("SurvivalBattleStatus ReadServer", save =>
    {
        var section = save.SurvivalBattleData;
        bool isPresent = section is { s: not 0 } or { fC: > 0 } or { l: > 0 } or { p: > 0 };
        UnlockShowed = isPresent || ServerDataSave.ServerLevel >= unlockLevel;
        if (isPresent) Restore(section);
    });

    protected override void OnLoginSuccess() =>
        ReadRandomProfile(profiles => cacheDataRes = profiles is { Items.Count: > 0 } ? profiles : cacheDataRes);

    void Restore(SurvivalBattleServerData section)
    {
        var stored = (EventState)section.s;
        isStageOwed = false; // a battle that ended on another device earns no stage here
        ReadServerData(section);
        if (stored is EventState.Fail or EventState.FinishAfterJoin) state = EventState.WaitRejoin;
        level = Math.Clamp(section.l, 0, LevelCount);
        playerCount = stored == EventState.Joined && section.p <= 0 ? MaxPlayer : Math.Clamp(section.p, 0, MaxPlayer);
        (dropRateIdx, winCount) = (Math.Max(0, section.d), Math.Max(0, section.w));
        (prevPlayerCount, isPaused) = (playerCount, section.i == 1);
        if (section.e > 0) EndTime = DateTimeUtils.ParseElapsedTime(section.e, TimeType.Minute);
        if (section.r > 0) WaitRejoinTime = DateTimeUtils.ParseElapsedTime(section.r, TimeType.Minute);
        TrimOpponents();
        EndIfOver();
    }
}
