using Velkora.Game.Director;
using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>The dealings with the backend. The crowns that are counted here hold, and the backend's are made to match them.</summary>
partial class RoyalLeagueStatus
{
    /// <summary>The player's skill before the league, whose hard levels say little of it.</summary>
    const string MainModeSkill = "MainModeUserSkill";

    /// <summary>While crowns are on their way, a board that lacks them is no reason to send them again.</summary>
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

    /// <summary>Answers with the new board, or else with the last one, if any. That of a prize which waits stays as it is.</summary>
    public void ReadLeaderboard(Action<RoyalLeagueResData?> result)
    {
        if (IsClaimable || IsStateFinished) UpdateRank(_ => result(cacheDataRes));
        else FetchBoard(nameof(ReadLeaderboard), StoreBoard, _ => result(cacheDataRes));
    }

    /// <summary>What gets lost is made up for by the next <see cref="UpdateRank"/>.</summary>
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

    /// <summary>Answers once: with the reply, or with an error where there is no line or the backend stays silent.</summary>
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

    /// <param name="name">Who has asked, for the report of a failure.</param>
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
        if (IsFinished) TryStartEvent(); // the week has turned while the player made up their mind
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

    /// <summary>An ended league gives its prize by the first board that holds all the player's crowns.</summary>
    void Settle(RoyalLeagueResData board)
    {
        StoreBoard(board);
        if (pushesUnderWay > 0) return;
        if (GetUserItemResData(board.ItemDatas) is { } own && own.Score != crownNum) PushAddedScore(crownNum - own.Score);
        else if (IsStateFinished) CheckClaimable();
    }

    /// <summary>New levels have come, so the league ends for this player as it stands.</summary>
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
