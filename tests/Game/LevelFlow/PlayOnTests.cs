using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.LevelFlow;

public sealed class PlayOnTests : LosingGame
{
    const string Free = "price_button_free";

    static ContinuePopup Offer => ContinuePopup.Existing!;
    static bool HasMusic => AudioAssistant.Instance!.musicVolume > 0;
    static bool LevelContinues => !Board.IsGameEnd && HasMusic && Popups == "";

    [Fact]
    public void Each_continue_costs_more_and_makes_room_in_its_own_way()
    {
        List<string> course = [];
        Player.SetCoin("Test", 9000);
        for (int i = 0; i < 5; i++)
        {
            game.Lose();
            Assert.False(HasMusic);
            string offer = $"{Offer.Step} {Offer.price.costText.Text}{(Offer.price.adsButton.Object.IsLive ? " or ad" : "")}";
            DoubleClick(Offer.price.coinButton);
            game.Run(3);
            Assert.True(LevelContinues);
            bool hasDrill = UIManager.Instance!.ButtonOf(ItemID.DrillBooster).activeState.Alpha == 1;
            course.Add($"{offer}: {Player.Coin}, {Board.freeSpots.Count}{(hasDrill ? "" : " at most")}");
        }
        Assert.Equal(
        [
            "Box 900 or ad: 8100, 5", "Broom 1,200: 6900, 5", "BroomAndDrill 1,500: 5400, 6", "BroomAndDrill 1,500: 3900, 7",
            "BroomAndDrill 1,500: 2400, 8 at most",
        ], course);
        ContinuePopup.Open();
        Assert.Equal(("Broom", 5, 0), (Offer.Step, Lives.Number, Player.LoseStreak));
    }

    [Fact]
    public void The_pack_shows_how_the_level_would_continue()
    {
        game.Lose();
        var pack = Offer.offers.continuePack;
        Assert.Equal("plus", Picture()); // on a new box
        pack.ChangeState(nameof(SaveWith.BroomAndDrill));
        Assert.Equal("drill", Picture());
        pack.ChangeState(nameof(SaveWith.BoxThenBroom));
        Assert.Equal("plus", Picture());

        string Picture() => new[] { "plus", "drill" }.Single(Shows);
        bool Shows(string picture) => pack.Object.AllBelow<Image>().Any(image => image.Picture == Art.Find(picture));
    }

    [Fact]
    public void A_double_click_also_shows_why_the_level_is_lost()
    {
        game.Lose();
        var info = Offer.Object.GetBelow<InfoButton>()!;
        game.DoubleClick(info.button);
        Assert.True(info.infoPopup.IsLive);
    }

    [Fact]
    public void Only_its_own_ad_watched_to_the_end_continues_the_level()
    {
        game.Lose();
        Project.OnRewardAdsSuccess.Invoke(AdLocation.AddLive);
        game.Tap(Free);
        game.Until(() => game.Ads.Rewarded.IsShowRequested);
        game.Ads.Rewarded.Skip();
        game.Run(2);
        Assert.Equal("Continue", Popups);

        game.Tap(Free);
        game.Until(() => game.Ads.Rewarded.IsShowRequested);
        game.Ads.Rewarded.Display();
        game.Ads.Rewarded.RewardReceived.Invoke(game.Ads.Rewarded.Info);
        game.Run(2); // the player looks at the ad's last page
        Assert.False(HasMusic);
        game.Ads.Rewarded.Hidden.Invoke(game.Ads.Rewarded.Info);
        game.Run(1);
        Assert.Equal((true, Purse, 1), (LevelContinues, Player.Coin, Board.buyMoveCount));
    }

    [Theory]
    [InlineData(3, "Box Survival BonusTask WinStreak")]
    [InlineData(2, "Box Survival BonusTask")]
    [InlineData(1, "Box Survival")]
    [InlineData(0, "Box")]
    public void Giving_up_takes_one_click_for_each_warning(int most, string steps)
    {
        game.JoinBattle(stages: 3);
        Player.WinStreak = 2;
        ContinuePopup.Instance!.sequenceManager.maxWarningCount = most;
        Offer.Kill();
        HomePlay.FinishTasks(winsInARow: 2);
        game.Lose();
        List<string> seen = [];
        for (; Offer.isShowed; game.DoubleClick(Offer.btnClose!))
        {
            seen.Add(Offer.Step);
            Assert.Contains(game.Texts(), text => text.key == "continue_popup_text_title"); // no question that closing would answer
        }
        Offer.Hide();
        game.Run(1);
        game.Press(Key.Escape); // the battle's board
        game.Run(1);
        Assert.Equal((steps, "LevelFailed", 4, 1), (string.Join(' ', seen), Popups, Lives.Number, Player.LoseStreak));
        Assert.Single(Reports, report => report.Name == "level_end");
        if (most > 0) Assert.Equal("3/7", Offer.sequenceManager.survivalLevelTxt.Text);
        var bonus = Offer.sequenceManager.bonusTask;
        if (most > 1) Assert.Equal(("2/5", 200), (bonus.progressUnlock.valueTxt!.Text, bonus.chest.prizes[0].PrizeNum));
        Assert.Equal(0, DailyTaskStatus.Instance.NumWinStreak);
    }

    [Fact]
    public void Nobody_is_warned_about_losing_a_chest_that_they_have_already_won()
    {
        HomePlay.FinishTasks(winsInARow: 5);
        Assert.False(ContinueSequence.CanShowWarning(WarningType.BonusTask));
        DailyTaskStatus.Instance.CollectedBonusPrize = true;
        Assert.False(ContinueSequence.CanShowWarning(WarningType.BonusTask));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_pack_pays_once_and_continues_a_level_that_is_still_there(bool hasGivenUp)
    {
        game.Lose();
        var pack = Offer.offers.continuePack;
        pack.OnBuyClick();
        game.Store.Fail();
        game.Run(1);
        Assert.Equal(("Continue", Purse), (Popups, Player.Coin));

        DoubleClick(pack.btnBuy);
        if (hasGivenUp)
        {
            Offer.Hide();
            game.Run(1);
        }
        game.Store.Buy();
        Assert.Equal(Purse + 500, game.OnDisk<PlayerStatus>().Coin);
        game.Run(2);
        Assert.Equal((Purse + 500, "1322", !hasGivenUp), (Player.Coin, Boosters, LevelContinues));
    }

    [Fact]
    public void Too_few_coins_lead_to_the_shop_and_an_offer_bought_there_closes_both()
    {
        Player.SetCoin("Test", 899);
        game.Lose();
        game.Tap("continue_popup_button_playon");
        game.Run(1);
        Assert.Equal(("Continue Shop", 899), (Popups, Player.Coin));
        ShopPopup.Existing!.Object.GetBelow<DailyOfferPack>()!.OnBuyClick();
        game.Store.Buy();
        game.Run(1);
        Assert.Equal((true, 1), (LevelContinues, Board.buyMoveCount));
    }

    [Fact]
    public void The_packs_scroll_automatically_unless_held_and_the_daily_one_can_be_bought_once()
    {
        game.Lose();
        var pager = Offer.offers.scrollSnap;
        game.Until(() => pager.Page == 1, seconds: 3);
        game.Run(0.5f);
        var buy = Offer.offers.dailyOffer.btnBuy;
        game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, PointerPhase.Down, buy.WindowCenter));
        game.Run(2.5f);
        game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, PointerPhase.Up, buy.WindowCenter));
        game.Step();
        game.Store.Buy();
        game.Run(3);
        Assert.Equal((true, Purse + 300), (LevelContinues, Player.Coin));

        game.Lose();
        game.Run(3);
        Assert.Equal((0, 1), (pager.Page, pager.Count));
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void A_pack_without_content_is_neither_shown_nor_sold(bool isPackEmpty, bool isDailyEmpty)
    {
        if (isPackEmpty) ContinuePackConfig.Instance.variants = [];
        if (isDailyEmpty) OfferPackConfig.Instance.content.pks = [];
        game.Lose();
        game.Run(1);
        var (pack, daily) = (Offer.offers.continuePack, Offer.offers.dailyOffer);
        Assert.Equal((!isPackEmpty, !isDailyEmpty), (BoardPlay.IsInReach(pack.btnBuy), BoardPlay.IsInReach(daily.btnBuy)));
        if (isPackEmpty) pack.OnBuyClick();
        if (isDailyEmpty) daily.OnBuyClick();
        Assert.Null(game.Store.PendingPurchase);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_shortened_offers_lead_to_the_same_results(bool pays)
    {
        game.Lose();
        Offer.Kill();
        OutOfMovePopup.Instance!.Show();
        game.Until(game.Shows<ContinuePopup>);
        Offer.Kill();
        LostStreakPopup.Instance!.Show(ContinueOnConfig.Instance[0]);
        DoubleClick(pays ? LostStreakPopup.Instance.price.coinButton : LostStreakPopup.Instance.btnClose!);
        Assert.Equal(pays ? ("", 5, Purse - 900) : ("LevelFailed", 4, Purse), (Popups, Lives.Number, Player.Coin));
        Assert.Equal(pays, LevelContinues);
    }

    [Fact]
    public void A_buyer_gets_better_prices_and_an_unknown_pack_is_the_first_one()
    {
        game.UntilOnline();
        Player.IapCount++;
        Assert.Equal([700, 1000, 1300, 1300], Enumerable.Range(0, 4).Select(bought => ContinueOnConfig.Instance[bought].Cost));

        Assert.Equal(ItemID.com_qorvex_revive_02, OnSale(ItemID.com_qorvex_revive_02));
        Assert.Equal(ItemID.com_qorvex_revive_01, OnSale(ItemID.com_qorvex_coin_1));

        static ItemID OnSale(ItemID chosen)
        {
            FirebaseRemote.AllContinuePackConfigs!.id = chosen;
            return ContinuePackConfig.Instance.GetActiveVariant().id;
        }
    }
}
