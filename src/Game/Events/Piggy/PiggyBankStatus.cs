using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>Every won level adds coins to the piggy bank. A player who buys it before its week ends gets all of them.</summary>
public sealed class PiggyBankStatus() : EventStatus(LiveOpsID.Piggy_Bank, DefaultUnlockLevel)
{
    public const ItemID Product = ItemID.com_qorvex_piggybank;

    const int DefaultUnlockLevel = 4;

    /// <summary>The number of coins in the bank, now and when the popup was last opened.</summary>
    public int coinNum, lastCoin;

    /// <summary>The fewest coins with which the bank can be broken, and the most that it can hold.</summary>
    public int claimablePoint = 300, capacity = 1000;

    public bool isFull;

    /// <summary>Whether the count changed when <see cref="CoinNum"/> was last set.</summary>
    public bool coinChanged;

    /// <summary>The coins from the last win, including any that didn't fit into the bank.</summary>
    public int CoinChangedValue;

    public static PiggyBankStatus Instance => SecuredDataSave<PiggyBankStatus>.Instance;

    /// <summary>Raised each time the coins are set, before the new count is stored. Says whether the bank will be full.</summary>
    public Event<bool> OnFullPiggyBank { get; } = new();

    public bool Claimable => coinNum >= claimablePoint;

    /// <summary>The number of coins in the bank. Outside a round it is always empty.</summary>
    public int CoinNum
    {
        get => HasJoined ? coinNum : coinNum = 0;
        set
        {
            coinChanged = false;
            int coins = HasJoined ? Math.Clamp(value, 0, capacity) : 0;
            MenuEvent.PiggyBankClaimable.SafeInvoke(coins >= claimablePoint);
            OnFullPiggyBank.SafeInvoke(coins == capacity);
            (coinChanged, coinNum, isFull) = (coins != coinNum, coins, coins == capacity);
            Save();
        }
    }

    public int LastCoin
    {
        get => HasJoined ? lastCoin : lastCoin = 0;
        set => SetAndSave(ref lastCoin, HasJoined ? value : 0);
    }

    public override IconAnimationRule WinAnimation =>
        new(this, result => HasJoined && coinChanged && result.coin > 0, _ => CoinChangedValue, delay: 0.2f);

    /// <summary>Starts a round, which the player joins automatically.</summary>
    public override void StartEvent(LiveOpsID activeID, DateTime endTime)
    {
        base.StartEvent(activeID, endTime);
        CoinNum = LastCoin = 0;
        ChangeState(EventState.Joined);
    }

    public override void ApplyWin(Result result)
    {
        CoinChangedValue = FirebaseRemote.GetMultipleCoinPiggy() * WinRewardConfig.Instance[result.type];
        CoinNum += CoinChangedValue;
    }

    /// <summary>Pays out a purchased bank. The store can take a while, so the bank is only emptied if its round is still on.</summary>
    /// <param name="coins">The coins in the bank when the player ordered it, in the round that ends at <paramref name="roundEnd"/>.</param>
    public void Break(int coins, DateTime roundEnd)
    {
        PlayerStatus.Instance.EarnCoin("Piggy", coins, "PiggyBankPurchase");
        LifetimeTrackManager.MappingEarnGold(coins, EarnType.from_purc, source: 0);
        if (!HasJoined || EndTime != roundEnd) return;
        CoinNum = 0;
        ChangeState(EventState.Claimed);
        ChangeState(EventState.WaitingFinish);
    }

    /// <summary>
    /// Returns whether a won level should lead to the home screen. Once the tutorial has been shown, there is nothing to go there for.
    /// </summary>
    public override bool ShouldGoBackMainMenu() =>
        IsTutorialDue() || !PlayerStatus.Instance.ShowTutPiggyBank && base.ShouldGoBackMainMenu();

    public static bool IsTutorialDue(int levelsAfterUnlock = 0) =>
        FirebaseRemote.GetEnableShowTutPiggyBank()
        && PlayerStatus.Instance.Level == FirebaseRemote.GetPiggyBankUnlockLevel() + levelsAfterUnlock
        && !PlayerStatus.Instance.ShowTutPiggyBank;

    public override void PushServer(OnHttpResponseCallback? onResponseCallback = null) => PushSection("PiggyBankStatus PushServer", save =>
    {
        WriteServerData(save.PiggyData);
        save.PiggyData.CoinNumber = CoinNum;
    });

    public override void ReadServer(Action? OnReadDone = null) => ReadSection("PiggyBankStatus ReadServer", save =>
    {
        ReadServerData(save.PiggyData);
        coinNum = save.PiggyData.CoinNumber;
        isFull = coinNum >= capacity;
    });

    public override int NotiHour() => 9;

    public override string ToString() => "Piggy Bank";

    protected override string NotiName() => Text("notification_piggybank_name");

    protected internal override void OnStateChanged()
    {
        if (IsStateFinished) CoinNum = 0;
    }

    /// <summary>Reads the server's own value, because A/B tests and segments don't change this level.</summary>
    protected override void OnFirebaseFetchSuccess() =>
        SetAndSave(ref unlockLevel, FirebaseRemote.GetIntValue(FirebaseRemote.KeyRemote.PiggyBankUnlockLevel.Key, DefaultUnlockLevel));
}
