using Velkora.Game.LevelFlow;

namespace Velkora.Game.Ui;

partial class CoinInfo
{
    public void ShowShop()
    {
        WQAnalytic.DataBucketIapShow("home_gold", WQAnalytic.ShowType.shop, WQAnalytic.TriggerType.click, "null");
        ShopPopup.ShowPopup();
    }
}
