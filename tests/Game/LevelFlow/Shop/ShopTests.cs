using Velkora.Game.Board;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.LevelFlow;

public sealed class ShopTests
{
    [Fact]
    public void Every_row_gives_exactly_what_it_promises_and_one_time_offers_disappear()
    {
        (string Product, int Coins, int Each, int Hours)[] promises =
        [
            ("coin_1", 500, 0, 0), ("coin_2", 1600, 0, 0), ("coin_3", 4000, 0, 0), ("coin_4", 9000, 0, 0), ("coin_5", 20000, 0, 0),
            ("coin_6", 50000, 0, 0), ("starterpack", 2500, 3, 2), ("luxury_bundle", 1500, 1, 1), ("super_bundle", 4000, 2, 3),
            ("mega_bundle", 9000, 4, 6), ("giant_bundle", 20000, 8, 12), ("king_bundle", 50000, 12, 24), ("royal_bundle", 100000, 25, 48),
            ("removeads_02", 1000, 3, 12),
        ];
        using var game = RunningGame.Start(level: 3);
        OpenShop(game);
        foreach (var (product, coins, each, hours) in promises)
        {
            int[] before = ShopHelpers.Owned;
            var buy = Row(product).Object.GetBelow<Button>()!;
            buy.Clicked.Invoke();
            buy.Clicked.Invoke();
            game.Store.Buy();
            Assert.Equal([coins, each, each, each, each, 60 * hours], ShopHelpers.GainSince(before));
            Assert.Null(game.Store.PendingPurchase);
            game.Run(0.4f);
        }
        Assert.Equal($"{PlayerStatus.Instance.Coin:N0}", game.Runtime.Scenes.Find<ShopHandler>()!.coinNumTxt!.Text);
        Assert.Equal(promises.Length - 2, Shelf().Count());
        Assert.All(UIManager.Instance!.boosterButtons,
            button => Assert.Equal($"{BoosterStatus.Instance[button.boosterID]}", button.boosterCountText.Text));
        Assert.True(PlayerStatus.Instance is { RemoveAds: true, StartBundleBought: true });
        Assert.False(ShopPopup.Existing!.shopHandler.noAdsPackage.Active);
    }

    [Fact]
    public void Boosters_whose_presentation_was_cut_short_are_on_their_buttons_in_the_next_run()
    {
        using var game = RunningGame.Start(level: 8);
        UserAssistant.AddPenddingReward("Shop", new(PrizeID.DrillBooster, 3));
        game.Restart();
        game.Until(() => !AsynDateTime.IsAsking);
        game.Run(0.1f);
        var button = UIManager.Instance!.ButtonOf(ItemID.DrillBooster);
        Assert.Equal(("4", 4), (button.boosterCountText.Text, BoosterStatus.Instance[ItemID.DrillBooster]));
    }

    [Fact]
    public void A_purchase_is_granted_even_when_its_shop_has_gone_and_a_failed_one_gives_nothing()
    {
        using var game = RunningGame.Start(level: 3);
        game.GoHome();
        HomeManager.Instance!.ShowShop();
        game.Run(1);
        int[] before = ShopHelpers.Owned;
        Row("coin_1").OnBuyButtonClick();
        Row("starterpack").OnBuyButtonClick();
        game.Runtime.Scenes.Find<DailyOfferPack>()!.OnBuyClick();
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        game.Until(() => SceneLoader.Instance.IsGameScene);
        game.Store.Cancel();
        game.Store.Buy();
        game.Store.Buy();
        Assert.Equal([2800, 4, 3, 3, 3, 150], ShopHelpers.GainSince(before));
    }

    [Theory]
    [InlineData("starterpack")]
    [InlineData("removeads_02")]
    public void The_six_prizes_of_a_bundle_cover_neither_each_other_nor_the_counters(string product)
    {
        const float Wide = 150, Tall = Wide * Prizes.HeightToWidth;
        using var game = RunningGame.Start(level: 3);
        game.GoHome();
        HomeManager.Instance!.ShowShop();
        game.Run(1);
        Row(product).OnBuyButtonClick();
        game.Store.Buy();
        game.Run(1.1f);

        var shop = game.Runtime.Scenes.Find<MenuShop>()!;
        var shelves = shop.shopHandler.scrollView.Rect;
        RectTransform[] prizes = [.. shop.Object.AllBelow<ClaimPrizePopup>().Select(popup => (RectTransform)popup.Transform)];
        Assert.Equal(6, prizes.Length);
        foreach (var (index, prize) in prizes.Index())
        {
            Assert.DoesNotContain(prizes[..index], other => IsOver(prize.AnchoredPosition - other.AnchoredPosition));
            Assert.True(shelves.ToLocal(prize.ToWorld(new(0, Tall / 2, 0))).Y < shelves.Max.Y);
        }

        static bool IsOver(Vector2 way) => MathF.Abs(way.X) < Wide && MathF.Abs(way.Y) < Tall;
    }

    [Theory]
    [InlineData(false, 48, "starterpack removeads_02 coin_1", 14)]
    [InlineData(false, 55, "starterpack removeads_02 coin_1", 14)]
    [InlineData(true, 60, "luxury_bundle coin_1", 12)]
    public void The_shop_page_starts_short_and_expands(bool hasBought, float framesPerSecond, string shelf, int all)
    {
        using var game = RunningGame.Start(level: 3);
        game.Host.Pace = Pace.Even(framesPerSecond);
        PlayerStatus.Instance.StartBundleBought = PlayerStatus.Instance.RemoveAds = hasBought;
        game.GoHome();
        HomeManager.Instance!.ShowShop();
        game.Run(1);
        Assert.Equal(shelf, string.Join(' ', Shelf().Select(ProductOf)));

        game.Tap("shop_button_more");
        game.Run(1);
        var shop = game.Runtime.Scenes.Find<ShopHandler>()!;
        Assert.Equal((all, false, !hasBought), (Shelf().Count(), shop.moreOfferBtn.IsOn, shop.noAdsPackage.Active));
        Assert.Equal(hasBought ? "super_bundle" : "removeads_02", ProductOf(Shelf().ElementAt(1)));
        Assert.Equal("more_offer", WQAnalytic.iapPlacement);
    }

    [Fact]
    public void The_popup_hides_what_is_under_it_and_its_ad_free_package_ends_all_offers_to_remove_ads()
    {
        using var game = RunningGame.Start(level: 31);
        OpenShop(game);
        game.GoHome(); // the popup outlives this scene, and the events of the menu lose their listeners with it
        HomeManager.Instance!.StartLevel();
        game.Until(() => UIManager.Instance != null);
        StarterPackPopup.Open();
        game.Run(0.5f);
        OpenShop(game);
        var below = StarterPackPopup.Existing!.Get<CanvasGroup>()!;
        Assert.Equal((0, "ingame_booster"), (below.Alpha, WQAnalytic.iapPlacement));

        int[] before = ShopHelpers.Owned;
        game.Runtime.Scenes.Find<RemoveAdsPack>()!.Card.Buy.Clicked.Invoke();
        game.Store.Buy();
        Assert.Equal(before, ShopHelpers.Owned);
        Assert.DoesNotContain(Shelf(), row => row is BundleComboVip);
        Assert.False(RemoveAdsHandler.CanShowPack || ShopPopup.Existing!.shopHandler.noAdsPackage.Active);

        game.Press(Key.Escape);
        game.Run(0.5f);
        Assert.Equal((1, false), (below.Alpha, game.Shows<ShopPopup>()));
    }

    [Fact]
    public void A_code_that_removes_the_ads_ends_the_offers_to_remove_them()
    {
        using var game = RunningGame.Start(level: 31);
        game.GoHome();
        HomeManager.Instance!.ShowShop();
        game.Run(1);
        game.Tap("shop_button_more");
        game.Run(1);
        var shop = game.Runtime.Scenes.Find<ShopHandler>()!;
        Assert.Equal((true, 1), (shop.noAdsPackage.Active, Shelf().OfType<BundleComboVip>().Count()));

        RedeemCodes.Grant(new() { c = "CALM", r = true });
        Assert.Equal((false, 0), (shop.noAdsPackage.Active, Shelf().OfType<BundleComboVip>().Count()));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_daily_offer_disappears_when_bought_and_is_back_after_midnight(bool closesMeanwhile)
    {
        using var game = RunningGame.Start(level: 3);
        OpenShop(game);
        var offer = ShopPopup.Existing!.shopHandler.dailyOffer;
        int[] before = ShopHelpers.Owned;
        offer.btnBuy.Clicked.Invoke();
        game.Store.Buy();
        Assert.Equal([300, 1, 0, 0, 0, 30], ShopHelpers.GainSince(before));
        offer.btnBuy.Clicked.Invoke();
        Assert.Null(game.Store.PendingPurchase);
        if (closesMeanwhile)
        {
            game.Run(0.5f);
            ShopPopup.Existing.Hide(null, withAnim: false);
        }
        game.Until(() => !offer.IsOn, seconds: 2);

        game.PassTime(AsynDateTime.GoogleNow.Date.AddDays(1).AddMinutes(-1) - AsynDateTime.GoogleNow);
        OpenShop(game);
        Assert.False(offer.IsOn);
        game.PassTime(TimeSpan.FromMinutes(2));
        OpenShop(game);
        Assert.Equal((true, Vector3.One), (offer.IsOn, offer.Transform.LocalScale));
    }

    [Theory]
    [InlineData(745, 5400, "Medium Pack", "1.5 hr")]
    [InlineData(747, 4500, "Super Pack", "1h15 min")]
    [InlineData(739, 1800, "Own", "30 min")]
    [InlineData(700, 60, "Starter Pack", "2 hr")]
    public void The_server_can_stock_the_shop_unless_the_record_is_for_another_shop(int product, int seconds, string title, string time)
    {
        string record = $$"""
            {"bundleItemData":[{"packID":{{product}},"title":"Own","healthTime":{{seconds}}}],"bundleComboVipData":{"packID":754} }
            """;
        using var game = RunningGame.Start(level: 3, arrange: host => host.SetRemote("ShopConfig", record));
        OpenShop(game);
        var bundle = (Bundle)Shelf().First();
        Assert.Equal((title, time), (bundle.Card.Title.Text, bundle.Goods.Lives.Text));
    }

    static void OpenShop(RunningGame game)
    {
        ShopPopup.Open("ingame_booster");
        game.Run(0.6f);
    }

    static IEnumerable<CoinItem> Shelf() => Runtime.Current.Scenes.Find<ShopHandler>()!.Object.AllBelow<CoinItem>();

    static CoinItem Row(string product) => Shelf().Single(row => ProductOf(row) == product);

    static string ProductOf(CoinItem row) => $"{row.data!.Cast<CoinItemData>().packID}".Replace("com_qorvex_", "");
}
