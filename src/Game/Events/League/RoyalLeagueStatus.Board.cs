using Velkora.Game.Director;
using Velkora.Protocol;

namespace Velkora.Game.Events;

// The communication with the backend. The crowns are counted on this device, and the backend's count is made to match.
partial class RoyalLeagueStatus
{
    /// <summary>The preferences key for the player's skill level from before the league, whose hard levels say little about it.</summary>
    const string MainModeSkill = "MainModeUserSkill";

    /// <summary>The number of score updates under way. Until they arrive, crowns missing from the leaderboard aren't sent again.</summary>
    [NotStored] int pushesUnderWay;

    public static RoyalLeagueResItemData? GetUserItemResData(List<RoyalLeagueResItemData> rows) => rows.Find(IsOwn);

    public static RoyalLeagueItemData[] GetItemDatas(RoyalLeagueResData resData) =>
        [.. resData.ItemDatas.Select((row, index) => new RoyalLeagueItemData(row, rank: index + 1))];

    public void FindRank(List<RoyalLeagueResItemData> rows)
    {
        if (rows.FindLastIndex(IsOwn) is >= 0 and var index) Rank = index + 1;
    }

    public void CheckEventOpen() => FetchBoard(nameof(CheckEventOpen),
        board => SetAndSave(ref isOpen, board.ItemDatas.Count > 0),
        succeeded => SetAndSave(ref isOpen, isOpen && succeeded));

    public void JoinEvent(Action<bool>? onSuccess = null) => FetchBoard(nameof(JoinEvent), Join, onSuccess);

    public void UpdateRank(Action<bool>? onSuccess = null)
    {
        if (IsClaimable && cacheDataRes != null) onSuccess?.Invoke(true);
        else FetchBoard(nameof(UpdateRank), Settle, onSuccess);
    }

    /// <summary>Passes on the new leaderboard or, failing that, the cached one. While a prize is waiting, the cached one is kept.</summary>
    public void ReadLeaderboard(Action<RoyalLeagueResData?> result)
    {
        if (IsClaimable || IsStateFinished) UpdateRank(_ => result(cacheDataRes));
        else FetchBoard(nameof(ReadLeaderboard), StoreBoard, _ => result(cacheDataRes));
    }

    /// <summary>Sends new crowns to the backend. If they get lost, the next <see cref="UpdateRank"/> makes up for it.</summary>
    public void PushAddedScore(int value)
    {
        pushesUnderWay++;
        SendRequest(new ScoreRoyalLeagueReq(value), reply => ErrorReporting.Guard(() =>
        {
            pushesUnderWay--;
            if (reply.State == ResponeState.SUCCESS) UpdateRank();
        }, $"{nameof(RoyalLeagueStatus)} {nameof(PushAddedScore)}"));
    }

    protected override void OnLoginSuccess()
    {
        if (!HasWonAllLevels)
        {
            if (HasJoined) LeaveForNewLevels();
            else if (HasPrizeUnclaim) UpdateRank();
        }
        else if (HasJoined || IsStateFinished) UpdateRank();
        else CheckEventOpen();
    }

    protected internal override void OnStateChanged()
    {
        if ((IsFinishAfterJoin || IsStateFinished) && Connection.IsNetworkOpen) UpdateRank();
    }

    static bool IsOwn(RoyalLeagueResItemData row) => row.Id == PlayerStatus.Instance.Id;

    /// <summary>Calls back exactly once: with the reply, or with an error if there is no connection or no answer.</summary>
    static void SendRequest(RequestBase request, Action<ResponseBase> answer)
    {
        Connection.Instance!.StartRoutine(Steps());

        IEnumerator Steps()
        {
            var reply = new AwaitedReply(request, timeout: Connection.MaxRequestTime);
            if (!reply.IsDone) yield return reply;
            answer(reply.Reply);
        }
    }

    /// <param name="name">The caller's name, for error reports.</param>
    static void FetchBoard(string name, Action<RoyalLeagueResData> read, Action<bool>? done) =>
        SendRequest(new JoinRoyalLeagueReq(PlayerStatus.Instance.Level), reply =>
        {
            bool isRead = false;
            if (reply is JoinRoyalLeagueRes { State: ResponeState.SUCCESS, d: var board })
                ErrorReporting.Guard(() =>
                {
                    read(board);
                    isRead = true;
                }, $"{nameof(RoyalLeagueStatus)} {name}");
            done?.Invoke(isRead);
        });

    void Join(RoyalLeagueResData board)
    {
        if (IsFinished) TryStartEvent(); // a new week has begun while the player was making up their mind
        if (GetUserItemResData(board.ItemDatas) is { } own) PushAddedScore(-own.Score);
        DataPersistent.RunInTransaction(() =>
        {
            FindRank(board.ItemDatas);
            Joined = true;
            ChangeState(EventState.Joined);
            Runtime.Current.Preferences.Set(MainModeSkill, (int)PipelineDataManager.Instance.UserSkillLevel);
        });
    }

    void StoreBoard(RoyalLeagueResData board)
    {
        SetAndSave(ref cacheDataRes, board);
        FindRank(board.ItemDatas);
    }

    /// <summary>Handles a new leaderboard. Once the league is over, the first one with all the player's crowns decides the prize.</summary>
    void Settle(RoyalLeagueResData board)
    {
        StoreBoard(board);
        if (pushesUnderWay > 0) return;
        if (GetUserItemResData(board.ItemDatas) is { } own && own.Score != crownNum) PushAddedScore(crownNum - own.Score);
        else if (IsStateFinished) CheckClaimable();
    }

    /// <summary>Ends the league for this player at their current rank, because there are new levels to play.</summary>
    void LeaveForNewLevels()
    {
        var preferences = Runtime.Current.Preferences;
        if (preferences.Has(MainModeSkill)) PipelineDataManager.Instance.UserSkillLevel = (UserSkillLevel)preferences.GetInt(MainModeSkill);
        UpdateRank(succeeded =>
        {
            if (succeeded && HasJoined) ChangeState(IsAmongWinners ? EventState.Claimable : EventState.FinishAfterJoin);
        });
    }

    void OnSceneChange(SceneName scene)
    {
        if (scene == SceneName.MenuScene && HasWonAllLevels && SignInManager.Instance is { IsLoggedIn: true }) CheckEventOpen();
    }
}
