using Velkora.Protocol;

namespace Velkora.Game.Teams;

// Keeps a quiet team lively, on this device only. Its members seem to give lives to the player, and one of them seems to have a life
// request, which fills up by itself.
partial class ClanStatus
{
    /// <summary>The level from which the player has to wait longer for a life.</summary>
    const int LongWaitLevel = 100;

    /// <summary>The minimum number of seconds between two lives. The maximum is just under twice as many.</summary>
    const int ShortWait = 60, LongWait = 300;

    public List<PlayerInfo> HelpedBots => helpedBots;

    public MessageItemData? AskBotData
    {
        get => askBotData;
        set
        {
            askBotData = value;
            Save();
        }
    }

    public DateTime NextHelpTime
    {
        get => TimeOrNow(nextHelpTimeStr);
        set => SetAndSave(ref nextHelpTimeStr, StoredTime.Write(value));
    }

    public DateTime NextAskBotAutoFillTime
    {
        get => TimeOrNow(nextAskBotAutoFillTimeStr);
        set => SetAndSave(ref nextAskBotAutoFillTimeStr, StoredTime.Write(value));
    }

    List<TeamMemberItemData> Teammates => memberList.FindAll(member => member.id != PlayerStatus.Instance.Id);
    bool IsFillDue => NextAskBotAutoFillTime <= AsynDateTime.GoogleNow;

    /// <summary>Gives one life to the player's request, from a member who hasn't given one yet.</summary>
    public void AutoHelpLives()
    {
        var mates = Teammates;
        ListUtil.Shuffle(mates);
        if (mates.Find(mate => !helpedBots.Exists(helper => helper.id == mate.id)) is not { } giver) return;
        var sender = new PlayerInfo { id = giver.id, name = giver.memName, avatarId = giver.avatarId };
        DataPersistent.RunInTransaction(() =>
        {
            helpedBots.Add(sender);
            Save();
            PlayerStatus.Instance.lifeInfo.AddReceivedLive(sender);
        });
    }

    /// <summary>
    /// Updates and returns the simulated life request, or returns null if there is none to show. After one has ended, the next call creates
    /// a new one.
    /// </summary>
    /// <param name="existAskRequests">
    /// The team's open life requests on the backend. A member who has one doesn't get a simulated one.
    /// </param>
    public MessageItemData? GetBotAskLives(List<AskLiveItemDataRes> existAskRequests)
    {
        if (askBotData is not { } ask) return MakeBotAsk(Candidates(existAskRequests));
        if (IsOver(ask, existAskRequests)) return AskBotData = null;
        if (IsFillDue)
        {
            ask.lives++;
            GenerateNextAskBotAutoFill();
        }
        return IsAskerAvailable(ask, existAskRequests) ? ask : null;
    }

    public void GenerateNextAskBotAutoFill() => NextAskBotAutoFillTime = RandomTimeAfter(LongWait);

    static DateTime RandomTimeAfter(int minSeconds) =>
        AsynDateTime.GoogleNow.AddSeconds(Runtime.Current.Random.Range(minSeconds, 2 * minSeconds - 1));

    static bool HasLifeRequest(string playerId, List<AskLiveItemDataRes> existAskRequests) =>
        existAskRequests.Exists(real => real.UserId == playerId);

    void HelpIfDue()
    {
        if (NextHelpTime > AsynDateTime.GoogleNow) return;
        AutoHelpLives();
        NextHelpTime = RandomTimeAfter(PlayerStatus.Instance.Level >= LongWaitLevel ? LongWait : ShortWait);
    }

    /// <summary>
    /// Returns whether the chat will show a simulated life request that the player can help with, even if it is only created then.
    /// </summary>
    bool ExpectsBotAsk(List<AskLiveItemDataRes> existAskRequests) =>
        askBotData is { } ask ? !ask.helped && !IsOver(ask, existAskRequests) : Candidates(existAskRequests).Count > 0;

    List<TeamMemberItemData> Candidates(List<AskLiveItemDataRes> existAskRequests) =>
        Teammates.FindAll(mate => !HasLifeRequest(mate.id, existAskRequests));

    /// <summary>
    /// Returns whether the simulated life request is over: its time is up, or it is full, counting a life that is due now. It also
    /// ends if its member is no longer available, but not if the player was paid for helping, as otherwise each new team would pay
    /// them again.
    /// </summary>
    bool IsOver(MessageItemData ask, List<AskLiveItemDataRes> existAskRequests)
    {
        var age = AsynDateTime.GoogleNow - MessageItem.Jan1St1970.AddMilliseconds(ask.time);
        bool isFull = ask.lives + (IsFillDue ? 1 : 0) >= AskLiveReq.MaxLives;
        bool hasEnded = ask.playerId == "" || age.TotalHours >= HELP_RESTORE_TIME || isFull;
        return hasEnded || !ask.helped && !IsAskerAvailable(ask, existAskRequests);
    }

    /// <summary>Returns whether the member behind a simulated request is still in the team, and hasn't really asked for a life.</summary>
    bool IsAskerAvailable(MessageItemData ask, List<AskLiveItemDataRes> existAskRequests)
    {
        bool hasLeftTeam = !clanJoined || memberList.Count > 0 && FindMember(ask.playerId) == null;
        return !hasLeftTeam && !HasLifeRequest(ask.playerId, existAskRequests);
    }

    MessageItemData? MakeBotAsk(List<TeamMemberItemData> candidates)
    {
        if (candidates.Count == 0) return null;
        var asker = Runtime.Current.Random.Pick(candidates);
        AskBotData = new()
        {
            msgType = MsgType.Help,
            source = MessageSource.FromOther,
            avatarId = asker.avatarId,
            playerId = asker.id,
            playerName = asker.memName,
            time = MessageItem.GetCurrentTimeMilliseconds(),
        };
        GenerateNextAskBotAutoFill();
        return askBotData;
    }
}
