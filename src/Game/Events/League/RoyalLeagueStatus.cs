using Velkora.Game.Director;
using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>
/// The league of those who have won every level. For a week they play the hard ones again, round by round, and collect crowns,
/// which the backend ranks. The best ten claim a prize.
/// </summary>
public sealed partial class RoyalLeagueStatus() : EventStatus(LiveOpsID.Royal_League)
{
    public const int CLAIMABLE_RANK = 10;

    const int None = -1;

    /// <summary>The round that the player is in, which stands in place of the level's number.</summary>
    public int round = 1;

    /// <summary>On the last board that was read, from 1.</summary>
    public int rank = None;

    public int crownNum;

    /// <summary>The level of this round, once it is drawn.</summary>
    public int playingLevel = None;

    /// <summary>Those that were won in this league.</summary>
    public List<int> playedLevel = [];

    /// <summary>The backend had a board for the player when it was last asked.</summary>
    public bool isOpen;

    /// <summary>The player has taken part in this league, which may be over by now.</summary>
    public bool joined;

    /// <summary>Levels won in the league since the last lost one.</summary>
    public int winStreak;

    public RoyalLeagueResData? cacheDataRes;

    public static RoyalLeagueStatus Instance => SecuredDataSave<RoyalLeagueStatus>.Instance;

    public Event OnRankChange { get; } = new();

    /// <summary>Setting it ends the round that was played.</summary>
    public int Round
    {
        get => round;
        set
        {
            round = value;
            AddPlayedLevel();
            Save();
        }
    }

    public int Rank
    {
        get => rank;
        set
        {
            if (SetAndSave(ref rank, value)) OnRankChange.SafeInvoke();
        }
    }

    public int CrownNum { get => crownNum; set => SetAndSave(ref crownNum, value); }
    public bool Joined { get => joined; set => SetAndSave(ref joined, value); }
    public int WinStreak { get => winStreak; set => SetAndSave(ref winStreak, value); }

    /// <summary>The crowns for the win that has brought the streak to where it is.</summary>
    public int CurrentCollectCup => LeagueMultiplierValue.GetMultiplierValue(winStreak);

    public bool IsOpen => HasWonAllLevels && FeatureUnlockConfig.Instance.IsFeatureUnlocked(FeatureUnlockId.RoyalLeague);

    /// <summary>It has ended, perhaps with the player among the best: the backend has yet to say.</summary>
    public override bool HasPrizeUnclaim => IsStateFinished && (IsAmongWinners || HasUnrankedCrowns);

    public override IconAnimationRule WinAnimation => new(this, _ => HasJoined, _ => CurrentCollectCup, delay: 0.3f);

    static int LastLevel => LevelFileManager.Instance.maxLevel;
    static bool HasWonAllLevels => PlayerStatus.Instance.Level > LastLevel;

    /// <summary>The backend keeps an old board until the player joins again, so a rank alone may be one that was paid already.</summary>
    bool IsAmongWinners => joined && rank is >= 1 and <= CLAIMABLE_RANK;

    /// <summary>Some were won without a line to the backend, so the player may stand higher than the rank says.</summary>
    bool HasUnrankedCrowns => joined && crownNum > (GetUserItemResData(cacheDataRes?.ItemDatas ?? [])?.Score ?? 0);

    public void CheckClaimable()
    {
        if (IsAmongWinners) ChangeState(EventState.Claimable);
    }

    /// <summary>Pays the prize and closes the league, both or neither. False when there is nothing to claim.</summary>
    public bool Claim(PrizeData[] prizes)
    {
        if (!IsClaimable) return false;
        DataPersistent.RunInTransaction(() =>
        {
            LifetimeTrackManager.MappingChest(Invt.GetAllPrizeData(prizes), EarnType.from_event, LiveOpsID.Royal_League);
            UserAssistant.ClaimPrizes(prizes, "Royal League");
            ChangeState(EventState.FinishChecked);
        });
        return true;
    }

    public override void ApplyWin(Result result)
    {
        if (!HasJoined) return;
        int crowns = CurrentCollectCup;
        DataPersistent.RunInTransaction(() =>
        {
            CrownNum += crowns;
            Round++;
            PlayerStatus.Instance.Cup += crowns;
            DataPersistent.RunAfterCommit(() => PushAddedScore(crowns));
        });
    }

    /// <summary>Gives up a prize of the last league that was never claimed.</summary>
    public override bool TryStartEvent()
    {
        if (!base.TryStartEvent()) return false;
        if (!IsClaimable) return true;
        ChangeState(EventState.FinishChecked);
        base.TryStartEvent();
        return true;
    }

    public override void StartEvent(LiveOpsID activeID, DateTime endTime)
    {
        Reset();
        base.StartEvent(activeID, endTime);
    }

    public override void EndEvent()
    {
        base.EndEvent();
        Reset();
    }

    public void Reset()
    {
        (round, rank, crownNum, playingLevel) = (1, None, 0, None);
        (playedLevel, cacheDataRes, joined) = ([], null, false);
        Save();
    }

    public override void OnLoaded()
    {
        if (FirstUnlock) finishedCount = 1; // its week is the calendar's, also for a newcomer
        base.OnLoaded();
        if (HasWonAllLevels) UnlockShowed = true;
        SceneLoader.Existing?.OnSceneChange.AddOnce(OnSceneChange);
    }

    public override void OnReplaced()
    {
        base.OnReplaced();
        SceneLoader.Existing?.OnSceneChange.Remove(OnSceneChange);
    }

    public override int NotiHour() => 8;

    public override string ToString() => "World League";

    protected override string NotiName() => Text("notification_league_name");
}
