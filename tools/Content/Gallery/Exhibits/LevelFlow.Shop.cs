using Velkora.Game.LevelFlow;

namespace Velkora.Content.Gallery;

static class ShopExhibits
{
    [Exhibit("starter")]
    public static void Starter(Stand stand)
    {
        stand.Start(level: 19);
        StarterPackPopup.Open();
    }

    [Exhibit("remove-ads")]
    public static void RemoveAds(Stand stand)
    {
        stand.Start(level: 31);
        RemoveAdsPopup.Open();
    }
}
