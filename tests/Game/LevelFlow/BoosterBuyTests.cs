using Velkora.Game.Board;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.LevelFlow;

public sealed class BoosterBuyTests : LosingGame
{
    static BoosterBuyPopup Sale => BoosterBuyPopup.Existing!;

    [Fact]
    public void Each_drill_in_a_level_costs_more_and_only_the_first_is_also_offered_for_an_ad()
    {
        AskForDrill();
        WatchAd("price_button_free");
        Assert.Equal(("", Purse, "1111"), (Popups, Player.Coin, Boosters));

        foreach (int left in new[] { 4200, 3200, 2200 })
        {
            AskForDrill();
            Assert.False(Sale.price.adsButton.Object.IsLive);
            Sale.OnBuyBoosterClick();
            Assert.Equal((left, 1), (game.OnDisk<PlayerStatus>().Coin, game.OnDisk<BoosterStatus>()[ItemID.DrillBooster]));
            DoubleClick(Sale.price.coinButton);
            Assert.Equal((left, "1111"), (Player.Coin, Boosters));
        }
    }

    [Fact]
    public void A_double_click_that_uses_the_last_drill_does_not_offer_another()
    {
        game.DoubleClick(UIManager.Instance!.ButtonOf(ItemID.DrillBooster).Button);
        Assert.Equal(("", "0111"), (Popups, Boosters));
    }

    [Fact]
    public void A_player_who_is_short_of_coins_comes_back_from_the_shop_to_the_same_box()
    {
        var (board, box) = (Board, Board.boxes[2]);
        Player.SetCoin("Test", 499);
        Assert.True(box.Look.AdIcon.Active);
        game.Tap(box.Look.Button);
        game.Tap("booster_popup_button_buy");
        game.Run(1);
        Assert.Equal(("BoosterBuy Shop", 499, BoxState.LOCKED), (Popups, Player.Coin, box.CurrentState));

        Player.EarnCoin("Test", 500, "");
        game.Press(Key.Escape);
        game.Tap("booster_popup_button_buy");
        game.Run(2);
        Assert.Equal(("", 499, board, 1), (Popups, Player.Coin, Board, board.BuyBoxCount));
        Assert.NotEqual(BoxState.LOCKED, box.CurrentState);
        Assert.False(board.boxes[3].Look.AdIcon.Active);
    }

    [Fact]
    public void A_lock_only_shows_the_ad_symbol_while_an_ad_can_be_watched_today()
    {
        var sign = Board.boxes[2].Look.AdIcon;
        var ads = AdsDataManager.Instance[AdLocation.BoosterInGame];
        ads.WatchedToday = 1;
        Assert.True(sign.Active);
        ads.WatchedToday = 2;
        Assert.False(sign.Active);
        game.PassTime(TimeSpan.FromDays(1));
        Assert.True(sign.Active);
    }

    void AskForDrill()
    {
        BoosterStatus.Instance[ItemID.DrillBooster] = 0;
        Project.OnBoosterButtonNeedRefresh.Invoke();
        var button = game.Runtime.Scenes.Active.Roots.SelectMany(root => root.AllBelow<BoosterButton>()).First();
        game.Tap(button.Object.GetBelow<Button>()!);
        game.Run(1);
    }
}
