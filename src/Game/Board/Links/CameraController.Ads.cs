using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class CameraController
{
    void FollowBanner()
    {
        if (AdsManager.Instance is not { } ads) return;
        Listen(ads.OnBannerToggle, RepositionCamera);
        RepositionCamera(ads.isShowingBanner);
    }
}
