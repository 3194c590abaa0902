using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class UIManager
{
    public void OnRemoveAdsBuyComplete()
    {
        RefreshBoosterButton();
        RefreshRemoveAdsButton();
    }

    public static void OpenRemoveAdsPopup() => RemoveAdsPopup.Open();

    /// <summary>Keeps the boosters and the lessons above a banner.</summary>
    public void StartResizeGameUI(bool isShowingBanner) => StartRoutine(ResizeGameUI(isShowingBanner));

    public static void AddOfflineSign(RectTransform parent, Place place) => InternetChecker.Build(parent, place);

    /// <summary>Offers to remove ads if that is due. The last win may have postponed the offer until now.</summary>
    void OfferToRemoveAds()
    {
        RemoveAdsHandler.delayShowPack = false;
        RefreshRemoveAdsButton();
        RemoveAdsHandler.CheckShowPack();
    }

    void RefreshRemoveAdsButton() => removeAdsPopupButton.Object.Active = RemoveAdsHandler.CanShowPack;

    static void WarnOfHardLevel(LevelMark mark) =>
        PopupManager.Instance?.WaitShowPopup(PopupID.HardWarningPopup, id =>
        {
            if (id == PopupID.HardWarningPopup) PopupManager.CreateNewInstance<HardWarningPopup>(id)?.Show(mark);
        });

    void FollowAds()
    {
        Listen(removeAdsPopupButton.Clicked, OpenRemoveAdsPopup);
        Listen(Project.OnRemoveAdsBuyComplete, OnRemoveAdsBuyComplete);
        Listen(MenuEvent.OnRemoveAds, OnRemoveAdsBuyComplete);
        RefreshRemoveAdsButton();
        if (AdsManager.Instance is not { } ads) return;
        Listen(ads.OnBannerToggle, StartResizeGameUI);
        StartResizeGameUI(ads.isShowingBanner);
    }

    IEnumerator ResizeGameUI(bool isShowingBanner)
    {
        yield return null;
        float ratio = isShowingBanner ? AdsManager.Instance!.bannerToScreenRatio : 0;
        foreach (var panel in rectSafeAreas)
            if (panel.Parent is RectTransform parent) panel.OffsetMin = new(0, ratio * parent.Size.Y);
    }
}
