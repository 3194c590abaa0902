using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class ScrewGameManager
{
    static AdsData Ads => AdsDataManager.Instance[AdLocation.BoosterInGame];

    void FollowAds() => Listen(Ads.OnStateChanged, ShowBoxPrice);

    /// <summary>Shows on the locked boxes how the next one can be paid for. They offer an ad only while there is one to watch.</summary>
    void ShowBoxPrice()
    {
        bool isAd = Ads.state == AdsState.CanWatch && BoosterStatus.Instance.GetBoosterAllowAds(ItemID.OpenBox, BuyBoxCount);
        foreach (var box in boxes) box.ToggleAdsIcon(isAd);
    }
}
