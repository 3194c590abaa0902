using Velkora.Game.Director;
using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>
/// The league for players who have won every level. For a week they replay hard levels, round by round, to collect crowns. The
/// backend ranks the players, and the best ten can claim a prize.
/// </summary>
public sealed partial class RoyalLeagueStatus() : EventStatus(LiveOpsID.Royal_League)
{
    public const int CLAIMABLE_RANK = 10;

    const int None = -1;

    /// <summary>The player's current round, which is shown in place of the level number.</summary>
    public int round = 1;

    /// <summary>The player's rank on the latest leaderboard, from 1.</summary>
    public int rank = None;

    public int crownNum;

    /// <summary>The level of the current round, once it has been drawn.</summary>
    public int playingLevel = None;

    /// <summary>The levels won in this league.</summary>
    public List<int> playedLevel = [];

    /// <summary>Whether the backend had a leaderboard for the player when it was last asked.</summary>
    public bool isOpen;

    /// <summary>Whether the player has joined this league, even if it is over by now.</summary>
    public bool joined;

    /// <summary>The number of league levels won since the last loss.</summary>
    public int winStreak;

    public RoyalLeagueResData? cacheDataRes;

    public static RoyalLeagueStatus Instance => SecuredDataSave<RoyalLeagueStatus>.Instance;

    public Event OnRankChange { get; } = new();

    /// <summary>The player's current round. Setting it ends the previous one.</summary>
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

    /// <summary>The crowns for the win that brought the streak to its current length.</summary>
    public int CurrentCollectCup => LeagueMultiplierValue.GetMultiplierValue(winStreak);

    public bool IsOpen => HasWonAllLevels && FeatureUnlockConfig.Instance.IsFeatureUnlocked(FeatureUnlockId.RoyalLeague);

    /// <summary>Whether the league has ended and the player may have won a prize, which the backend still has to confirm.</summary>
    public override bool HasPrizeUnclaim => IsStateFinished && (IsAmongWinners || HasUnrankedCrowns);

    public override IconAnimationRule WinAnimation => new(this, _ => HasJoined, _ => CurrentCollectCup, delay: 0.3f);

    static int LastLevel => LevelFileManager.Instance.maxLevel;
    static bool HasWonAllLevels => PlayerStatus.Instance.Level > LastLevel;

    /// <summary>
    /// Whether the player's rank wins a prize. The rank alone isn't enough: the backend keeps an old leaderboard until the player
    /// joins again, so its prize may already have been paid.
    /// </summary>
    bool IsAmongWinners => joined && rank is >= 1 and <= CLAIMABLE_RANK;

    /// <summary>Whether some crowns were won offline and the backend hasn't counted them yet, so the player may rank higher.</summary>
    bool HasUnrankedCrowns => joined && crownNum > (GetUserItemResData(cacheDataRes?.ItemDatas ?? [])?.Score ?? 0);

    public void CheckClaimable()
    {
        if (IsAmongWinners) ChangeState(EventState.Claimable);
    }

    /// <summary>Pays the prize and closes the league in one transaction. Returns false if there is nothing to claim.</summary>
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

    /// <summary>Starts the next league if it is open. A prize from the last one that was never claimed is lost.</summary>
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
        if (FirstUnlock) finishedCount = 1; // the league follows the calendar's week, even for a newcomer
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
