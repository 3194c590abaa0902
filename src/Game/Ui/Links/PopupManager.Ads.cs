using Velkora.Game.LevelFlow;

namespace Velkora.Game.Ui;

partial class PopupManager
{
    /// <summary>Keeps popups above the ad banner while it is shown.</summary>
    public void ResizePopupSafeArea(bool isShowingBanner)
    {
        float share = isShowingBanner ? AdsManager.Instance!.bannerToScreenRatio : 0;
        if (parent.Parent is RectTransform around) parent.OffsetMin = new(0, share * around.Size.Y);
        foreach (var cover in parent.Object.AllBelow<WindowCover>()) cover.Fit();
    }

    void FollowBanner() => Listen(AdsManager.Instance!.OnBannerToggle, ResizePopupSafeArea);
}
