using Velkora.Protocol;

namespace Velkora.Game.Events;

/// <summary>Every won level drops coins into the piggy bank. Who buys it before its week ends gets all that it holds.</summary>
public sealed class PiggyBankStatus() : EventStatus(LiveOpsID.Piggy_Bank, DefaultUnlockLevel)
{
    public const ItemID Product = ItemID.com_qorvex_piggybank;

    const int DefaultUnlockLevel = 4;

    /// <summary>What it holds, and what it held when the popup was last opened.</summary>
    public int coinNum, lastCoin;

    /// <summary>It can be broken from so many coins on, and takes no more than so many.</summary>
    public int claimablePoint = 300, capacity = 1000;

    public bool isFull;

    /// <summary>The last write of <see cref="CoinNum"/> has changed the count.</summary>
    public bool coinChanged;

    /// <summary>What the last win has brought, also where it didn't all fit in.</summary>
    public int CoinChangedValue;

    public static PiggyBankStatus Instance => SecuredDataSave<PiggyBankStatus>.Instance;

    /// <summary>Tells at every write of the coins whether it will be full, before the new count is stored.</summary>
    public Event<bool> OnFullPiggyBank { get; } = new();

    public bool Claimable => coinNum >= claimablePoint;

    /// <summary>Outside of a round it is empty.</summary>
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

    /// <summary>Nobody has to join.</summary>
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

    /// <summary>Pays a purchase. The store may take its time, and a round that has ended meanwhile stays as it is.</summary>
    /// <param name="coins">What it held when the player ordered it, in the round that ends at that time.</param>
    public void Break(int coins, DateTime roundEnd)
    {
        PlayerStatus.Instance.EarnCoin("Piggy", coins, "PiggyBankPurchase");
        LifetimeTrackManager.MappingEarnGold(coins, EarnType.from_purc, source: 0);
        if (!HasJoined || EndTime != roundEnd) return;
        CoinNum = 0;
        ChangeState(EventState.Claimed);
        ChangeState(EventState.WaitingFinish);
    }

    /// <summary>Its tutorial is all that it has to show.</summary>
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

    /// <summary>No A/B test moves this level.</summary>
    protected override void OnFirebaseFetchSuccess() =>
        SetAndSave(ref unlockLevel, FirebaseRemote.GetIntValue(FirebaseRemote.KeyRemote.PiggyBankUnlockLevel.Key, DefaultUnlockLevel));
}
