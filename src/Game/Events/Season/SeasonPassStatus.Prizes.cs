namespace Velkora.Game.Events;

/// <summary>What waits on the season's tracks and in its bank, and how it is claimed.</summary>
partial class SeasonPassStatus
{
    public bool CoinBankClaimed { get => coinBankClaimed; set => SetAndSave(ref coinBankClaimed, value); }
    public bool CoinBankUnlocked => ReachEndStage && goldenPassActivated;
    public bool FullCoinBank => coinBank >= BankSize;

    public PrizeState CoinBankState =>
        !CoinBankUnlocked ? PrizeState.Locked
        : coinBankClaimed ? PrizeState.Claimed
        : FullCoinBank ? PrizeState.Unclaim
        : PrizeState.Locked;

    public int UnclaimedCount => vipStatus.Concat(freeStatus).Append(CoinBankState).Count(prize => prize == PrizeState.Unclaim);

    /// <summary>The next season waits until the player has had a last look at these prizes.</summary>
    public override bool HasPrizeUnclaim => IsStateFinished && UnclaimedCount > 0;

    public PrizeState[] Track(bool isGolden) => isGolden ? vipStatus : freeStatus;

    /// <summary>Belongs into the transaction that pays the prize.</summary>
    public void MarkClaimed(bool isGolden, int stage)
    {
        int[] paid = Invt.GetAllPrizeData(PrizesOf(isGolden, stage));
        // No slip: the statistics count golden prizes as the event's, and free ones as bought.
        if (isGolden) LifetimeTrackManager.MappingChest(paid, EarnType.from_event, LiveOpsID.Season_Pass);
        else LifetimeTrackManager.MappingChest(paid, EarnType.from_purc, 0);
        Track(isGolden)[stage] = PrizeState.Claimed;
        SaveUnclaimed();
    }

    /// <summary>Pays the bank and empties it, both or neither. False when it can't be claimed.</summary>
    public bool ClaimCoinBank()
    {
        if (CoinBankState != PrizeState.Unclaim) return false;
        DataPersistent.RunInTransaction(() =>
        {
            UserAssistant.ClaimPrize(new(PrizeID.Coin, coinBank), "SeasonPass Last Prize");
            MarkBankClaimed();
        });
        return true;
    }

    public void ResetCoinBank() => SetAndSave(ref coinBank, 0);

    /// <summary>All that waits on both tracks and in a full bank, added up to one prize of each kind.</summary>
    public PrizeData[] GetUnclaimedPrizes()
    {
        List<PrizeData> prizes = [.. WaitingStages().SelectMany(prize => PrizesOf(prize.IsGolden, prize.Stage))];
        if (CoinBankState == PrizeState.Unclaim) prizes.Add(new(PrizeID.Coin, coinBank));
        var customDurations = prizes.Where(prize => prize.itemID == PrizeID.CustomUnlimitedLive); // an inventory has no place for them
        return [.. new Invt(prizes).ToPrizeData(), .. customDurations];
    }

    /// <summary>The player has seen how the season has ended. All that still waits is paid with that.</summary>
    public void Close() => DataPersistent.RunInTransaction(() =>
    {
        UserAssistant.ClaimPrizes(GetUnclaimedPrizes(), "SeasonPass End");
        foreach (var (isGolden, stage) in WaitingStages()) MarkClaimed(isGolden, stage);
        if (CoinBankState == PrizeState.Unclaim) MarkBankClaimed();
        ChangeState(EventState.FinishChecked);
    });

    static PrizeData[] PrizesOf(bool isGolden, int stage) => isGolden ? Stages[stage].goldenPrizeData : Stages[stage].freePrizeData;

    (bool IsGolden, int Stage)[] WaitingStages()
    {
        return [.. On(isGolden: true), .. On(isGolden: false)];

        IEnumerable<(bool, int)> On(bool isGolden) =>
            Track(isGolden).Index().Where(prize => prize.Item == PrizeState.Unclaim).Select(prize => (isGolden, prize.Index));
    }

    void MarkBankClaimed()
    {
        LifetimeTrackManager.MappingEarnGold(coinBank, EarnType.from_purc, 0);
        CoinBankClaimed = true;
        ResetCoinBank();
        SaveUnclaimed();
    }

    void SaveUnclaimed()
    {
        Save();
        DataPersistent.RunAfterCommit(OnUnclaimCountChange.SafeInvoke);
    }
}
