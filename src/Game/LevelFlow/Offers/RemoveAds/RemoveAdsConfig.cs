namespace Velkora.Game.LevelFlow;

/// <summary>How often the game offers to remove ads.</summary>
public sealed class RemoveAdsConfig : RemoteAsset<RemoveAdsConfigContent>
{
    public RemoveAdsConfigContent c = new();

    public static RemoveAdsConfig Instance => ResourceManager.Get<RemoveAdsConfig>();
    public static RemoveAdsConfigContent Content => FirebaseRemote.RemoveAdsConfig ?? Instance.c;

    protected override ref RemoveAdsConfigContent Record => ref c;

    /// <summary>
    /// Returns the prizes in this config. The offer itself gives the prizes of the shop's <see cref="BundleComboVipData"/> instead.
    /// </summary>
    public static PrizeData[] GetRemoveAdsPrizeDatas()
    {
        var content = Content;
        PrizeData[] prizes =
        [
            new(PrizeID.Coin, content.Gold),
            new(PrizeID._1HourLive, content.InfLiveTime),
            new(PrizeID.DrillBooster, content.DrillCount),
            new(PrizeID.MagnetBooster, content.MagnetCount),
            new(PrizeID.BroomBooster, content.BroomCount),
            new(PrizeID.HammerBooster, content.HammerCount),
        ];
        return Array.FindAll(prizes, prize => prize.number > 0);
    }
}

public sealed class RemoveAdsConfigContent
{
    public int mL, iT, pO, g, iL, dC, mC, bC, hC;

    /// <summary>The last level at which the offer pops up by itself.</summary>
    public int MaxShowLevel => mL;

    /// <summary>The number of interstitials between two offers.</summary>
    public int Interval => iT;

    public int PercentOff => pO;
    public int Gold => g;
    public int InfLiveTime => iL;
    public int DrillCount => dC;
    public int MagnetCount => mC;
    public int BroomCount => bC;
    public int HammerCount => hC;
}
