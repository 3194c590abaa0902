using Velkora.Game.LevelFlow;

namespace Velkora.Game.Ui;

partial class CoinInfo
{
    public void ShowShop() => ShopPopup.Open("home_gold");
}
