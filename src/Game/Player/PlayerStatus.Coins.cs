namespace Velkora.Game.Player;

// What the player owns and has paid for.
partial class PlayerStatus
{
    [Stored] int coinNum = 100;
    [Stored] PlayerInAppType inAppType;

    public int Coin
    {
        get => coinNum;
        private set { if (coinNum != value) Set(ref coinNum, value, raise: true, report: PropertyConst.balance_coin_n); }
    }

    /// <summary>The total of all purchases, in dollars.</summary>
    [field: Stored]
    public float IapTotal
    {
        get;
        set
        {
            Set(ref field, value);
            WQAnalytic.SetUserIapType();
        }
    }

    /// <summary>The number of purchases. From the first one on, the player always counts as a buyer.</summary>
    [field: Stored]
    public int IapCount
    {
        get;
        set
        {
            if (value == 1) FirstIapLevel = level;
            if (value >= 1) (inAppType, LastIapLevel) = (PlayerInAppType.IAP, level);
            Set(ref field, value, report: PropertyConst.iap_count_n);
        }
    }

    [field: Stored] public int FirstIapLevel { get; private set => Set(ref field, value); }
    [field: Stored] public int LastIapLevel { get; private set => Set(ref field, value); }
    [field: Stored] public bool FirstPurchased { get; set => Set(ref field, value); }
    [field: Stored] public bool FirstBuySet { get; set => Set(ref field, value); }
    [field: Stored] public int TotalBuyMove { get; set => Set(ref field, value); }

    /// <summary>What kind of buyer the player is. Once this is <see cref="PlayerInAppType.IAP"/>, it can't be changed.</summary>
    public PlayerInAppType InAppType
    {
        get => inAppType;
        set { if (inAppType != PlayerInAppType.IAP) Set(ref inAppType, value); }
    }

    public bool IsNoneIAP => inAppType != PlayerInAppType.IAP;

    /// <summary>Whether the player is likely to buy something.</summary>
    [field: Stored] public bool IsPredictIAP { get; set; }

    [field: Stored] public bool StartBundleBought { get; set => Set(ref field, value); }

    /// <summary>The total revenue from the player's ads, in dollars.</summary>
    [field: Stored] public double AdsTotal { get; set => Set(ref field, value); }

    [field: Stored] public int AdRewardCount { get; set => Set(ref field, value); }
    [field: Stored] public int AdInterCount { get; set => Set(ref field, value); }
    [field: Stored] public double BannerImpression { get; set => Set(ref field, value); }

    /// <summary>Whether the player has removed ads. They then only see ads that they ask for.</summary>
    [field: Stored]
    public bool RemoveAds
    {
        get;
        set
        {
            Set(ref field, value);
            if (value) MenuEvent.OnRemoveAds.SafeInvoke();
        }
    }

    /// <summary>Whether the player has removed ads by redeeming a code.</summary>
    [field: Stored] public bool SetRemoveAds { get; set => Set(ref field, value); }

    /// <summary>The total value of the player's coins and boosters, in coins.</summary>
    public int ResourceScore
    {
        get
        {
            var boosters = BoosterStatus.Instance;
            return Coin + 90 * boosters[ItemID.DrillBooster] + 110 * boosters[ItemID.BroomBooster]
                + 70 * boosters[ItemID.MagnetBooster] + 100 * boosters[ItemID.HammerBooster];
        }
    }

    /// <summary>
    /// Returns the numbers of lives, minutes of unlimited lives, drills, brooms, hammers and magnets, such as 3_30_2_0_1_4.
    /// </summary>
    public string ToJsonBalanceResource()
    {
        var boosters = BoosterStatus.Instance;
        return string.Join('_', lifeInfo.number, Math.Round(lifeInfo.infRemainTime / 60), boosters[ItemID.DrillBooster],
            boosters[ItemID.BroomBooster], boosters[ItemID.HammerBooster], boosters[ItemID.MagnetBooster]);
    }

    public void ReportBalance() => FirebaseManager.SetUserProperties(PropertyConst.balance_resource, ToJsonBalanceResource());

    public void EarnCoin(string sourceID, int value, string reason)
    {
        Coin = (int)Math.Min((long)Coin + value, int.MaxValue);
        WQAnalytic.DataBucketResourceEarn(WQAnalytic.ResourceType.currency, "gold", value, sourceID, reason, Coin);
        AnalyticsManager.GoldEarn(value, sourceID);
        LifetimeTrackManager.MappingEarnGold(value, type: 0, source: 0);
    }

    /// <summary>Takes the coins, even if the player doesn't have enough.</summary>
    public void SpendCoin(string sourceID, int value, string reason)
    {
        Coin -= value;
        WQAnalytic.DataBucketResourceSpend(WQAnalytic.ResourceType.currency, "gold", value, sourceID, reason, Coin);
        AnalyticsManager.GoldUse(value, sourceID);
        LifetimeTrackManager.MappingGoldSpendUntrack(value);
        Project.OnSpendCoin.SafeInvoke(value);
    }

    public void SetCoin(string sourceID, int value)
    {
        if (value > Coin) EarnCoin(sourceID, value - Coin, "");
        else if (value < Coin) SpendCoin(sourceID, Coin - value, "");
    }
}
