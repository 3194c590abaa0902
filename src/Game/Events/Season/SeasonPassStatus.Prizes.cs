namespace Velkora.Game.Events;

// The prizes waiting on the season's tracks and in its bank, and how they are claimed.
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

    /// <summary>Whether the season has ended with prizes waiting. The next one only starts once the player has seen them.</summary>
    public override bool HasPrizeUnclaim => IsStateFinished && UnclaimedCount > 0;

    public PrizeState[] Track(bool isGolden) => isGolden ? vipStatus : freeStatus;

    /// <summary>Marks a prize as claimed. Call this in the transaction that pays the prize.</summary>
    public void MarkClaimed(bool isGolden, int stage)
    {
        int[] paid = Invt.GetAllPrizeData(PrizesOf(isGolden, stage));
        // This is intended: analytics count golden prizes as earned in the event, and free ones as bought.
        if (isGolden) LifetimeTrackManager.MappingChest(paid, EarnType.from_event, LiveOpsID.Season_Pass);
        else LifetimeTrackManager.MappingChest(paid, EarnType.from_purc, 0);
        Track(isGolden)[stage] = PrizeState.Claimed;
        SaveUnclaimed();
    }

    /// <summary>Pays out the bank and empties it, in one transaction. Returns false if it can't be claimed.</summary>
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

    /// <summary>Returns everything waiting on both tracks and in a full bank. Prizes of the same kind are added up.</summary>
    public PrizeData[] GetUnclaimedPrizes()
    {
        List<PrizeData> prizes = [.. WaitingStages().SelectMany(prize => PrizesOf(prize.IsGolden, prize.Stage))];
        if (CoinBankState == PrizeState.Unclaim) prizes.Add(new(PrizeID.Coin, coinBank));
        var customDurations = prizes.Where(prize => prize.itemID == PrizeID.CustomUnlimitedLive); // an inventory can't hold these
        return [.. new Invt(prizes).ToPrizeData(), .. customDurations];
    }

    /// <summary>Closes the season once the player has seen how it ended, and pays out everything that is still waiting.</summary>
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
