using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Game.Teams;

namespace Velkora.Game.Tests.LevelFlow;

public sealed class RefillTests : LosingGame
{
    const string Retry = "info_popup_button_retry";

    static MoreLivePopup More => MoreLivePopup.Existing!;

    [Theory]
    [InlineData("coins", 5, -180, "1111")]
    [InlineData("ad", 1, 0, "1111")]
    [InlineData("pack", 5, 1000, "1114")]
    public void After_the_last_life_another_try_needs_more_lives(string way, int lives, int coins, string boosters)
    {
        var lost = LoseLastLife();
        if (way == "ad") WatchAd("lives_popup_button_onemore");
        else DoubleClick(way == "coins" ? More.objBuyGroup.coinButton : More.refillPack.btnBuy);
        if (way == "pack") game.Store.Buy();
        game.Run(1);
        Assert.Equal(("LevelFailed", lives, Purse + coins, boosters), (Popups, Lives.Number, Player.Coin, Boosters));

        DoubleClick(LevelFailedPopup.Existing!.tryAgain);
        game.Until(() => SceneLoader.Instance!.IsGameScene);
        Assert.Equal((true, false, lives), (lost.IsDestroyed, Board.HasStarted, Lives.Number));
        Assert.True(AudioAssistant.Instance!.musicVolume > 0);
    }

    [Fact]
    public void A_player_who_cannot_pay_sees_the_shop_and_one_who_wants_no_life_goes_home()
    {
        LoseLastLife();
        Player.SetCoin("Test", 150);
        game.Tap("lives_popup_button_refill");
        game.Run(1);
        Assert.Equal("LevelFailed MoreLive Shop", Popups);
        game.Press(Key.Escape);
        game.Run(1);
        Assert.Equal("LevelFailed MoreLive", Popups);
        game.Press(Key.Escape);
        game.Until(() => HomeManager.Instance is { IsShowing: true });
        Assert.Equal(("", 0, 150, true), (Popups, Lives.Number, Player.Coin, AudioAssistant.Instance!.musicVolume > 0));
    }

    [Fact]
    public void Lives_bought_at_home_are_saved_together_with_their_price()
    {
        OpenAtHome(lives: 2);
        Assert.False(More.refillPack.Object.IsLive);
        More.OnRefillClick();
        Assert.Equal((5, Purse - 180), (game.OnDisk<PlayerStatus>().lifeInfo.number, game.OnDisk<PlayerStatus>().Coin));
        game.Until(() => Popups == "" && HomeManager.Instance!.IsShowing);
    }

    [Fact]
    public void Lives_that_come_back_while_the_popup_is_open_are_not_for_sale()
    {
        OpenAtHome(lives: 4);
        game.PassTime(TimeSpan.FromMinutes(10));
        Assert.StartsWith("09:5", More.remainTimeTxt.Text);
        game.PassTime(TimeSpan.FromMinutes(10));
        Assert.Equal(("5", "Full", false), (More.numLifeTxt.Text, More.remainTimeTxt.Text, More.objBuyGroup.Object.IsLive));
        game.Tap("info_popup_button_continue");
        Assert.Equal(("", Purse), (Popups, Player.Coin));
    }

    [Theory, InlineData(PopupID.QuitPopup), InlineData(PopupID.LevelFailedPopup), InlineData(PopupID.MoreLivePopup)]
    public void An_open_popup_no_longer_shows_unlimited_lives_when_they_have_ended(PopupID id)
    {
        Lives.AddInfiniteTime(20);
        if (id == PopupID.QuitPopup) QuitPopup.Instance!.Show(isRetry: false);
        else if (id == PopupID.LevelFailedPopup) LevelFailedPopup.Open(showOnLose: false);
        else MoreLivePopup.Open(isNoMoreLive: false);
        game.Run(1);
        Assert.True(ShowsUnlimited());
        game.Run(20);
        Assert.False(ShowsUnlimited());

        static bool ShowsUnlimited() =>
            PopupManager.Instance!.popupStacks.Single().Object.AllBelow<Image>().Any(image => image.Picture == Art.Find("heart-unlimited"));
    }

    [Fact]
    public void Lives_from_the_team_can_be_taken_while_there_is_room()
    {
        (ClanStatus.Instance.clanJoined, Lives.Number) = (true, 4);
        foreach (string name in new[] { "Ann", "Bo" }) Lives.AddReceivedLive(new() { name = name });
        for (int i = 0; i < 2; i++)
        {
            FreeLifePopup.Open();
            game.Run(1);
            game.Tap("freelives_item_button_take");
            game.Run(1);
            Assert.Equal((5, 1, "1"), (Lives.Number, Lives.ReceivedNum, FreeLifePopup.Existing!.receivedNumTxt.Text));
            game.Press(Key.Escape);
            game.Run(1);
        }
    }

    Component LoseLastLife()
    {
        Lives.Number = 1;
        game.Lose();
        game.GiveUp();
        game.Tap(Retry);
        game.Run(1);
        Assert.Equal(("LevelFailed MoreLive", 0, true), (Popups, Lives.Number, More.refillPack.Object.IsLive));
        return Board;
    }

    void OpenAtHome(int lives)
    {
        game.GoHome();
        Lives.Number = lives;
        HomeManager.Instance!.lifeInfo!.ShowLifePopup();
        game.Run(1);
    }
}
