using Velkora.Game.LevelFlow;
using Velkora.Services.Store;

namespace Velkora.Game.Tests.LevelFlow;

public sealed class StoreTests
{
    const ItemID Small = ItemID.com_qorvex_coin_1, Large = ItemID.com_qorvex_coin_2;

    readonly List<string> heard = [];

    static InAppManager Store => InAppManager.Instance!;
    static PlayerStatus Player => PlayerStatus.Instance;

    [Fact]
    public void A_purchase_is_recorded_once_at_its_list_price_and_attributed_at_the_local_price()
    {
        using var game = RunningGame.Start();
        game.Store.Products[$"{Small}"] = new($"{Small}", "€1.99", "EUR", 1.99m);
        Store.onPlayerInApp.Add(() => heard.Add("payer"));
        Order(Small);
        Order(Small);
        game.Store.Buy();

        Assert.Equal([$"grant {Small}", "payer", $"{Small} True"], heard);
        Assert.Equal((null, 1, 0.99f, false), (game.Store.PendingPurchase, Player.IapCount, Player.IapTotal, Store.showingIAP));
        var sent = ShopHelpers.Attribution.Events.Single(sent => sent.Name == "af_purchase").Parameters;
        Assert.Equal(($"{1.99f * 0.63f}", "EUR", "€1.99EUR"), (sent["af_revenue"], sent["af_currency"], Store.GetPriceString(Small)));
        var listed = ShopHelpers.Analytics.Events.Single(sent => sent.Name == "iap_purchase").Parameters;
        Assert.Equal(0.99, listed.Single(detail => detail.Name == "price").Value);
    }

    [Theory]
    [InlineData("focus")]
    [InlineData("another")]
    [InlineData("end")]
    public void A_purchase_is_saved_immediately_and_shown_when_the_player_is_back(string then)
    {
        using var game = RunningGame.Start();
        Order(Small);
        game.Host.Minimize();
        game.Store.Buy();
        game.Step();
        Assert.Equal([$"grant {Small}"], heard);
        Assert.Equal(1, Player.IapCount);

        if (then == "focus") game.Host.Restore();
        else if (then == "another") Order(Large);
        else game.Restart();
        game.Step();
        Assert.Equal([$"grant {Small}", $"{Small} True"], heard);
        Assert.Equal(1, Player.IapCount);
    }

    [Fact]
    public void A_purchase_whose_goods_cannot_be_granted_is_not_recorded_and_stays_with_the_store()
    {
        using var game = RunningGame.Start(coins: 100);
        int shownCoins = 0;
        Player.OnVariableChange.Add(() => shownCoins = Player.Coin);
        Store.PurchaseProduct(Small, OnAnswer, PurchaseLocation.HomeMenu, grant: () =>
        {
            Player.EarnCoin("Pack", 500, "purchase");
            throw new TimeoutException();
        });
        Assert.False(Store.ProcessPurchase(new(game.Store.PendingPurchase!, "", "")));
        game.Step();
        Assert.Equal(("False", 0, 100, 100), (heard.Single(), Player.IapCount, Player.Coin, shownCoins));
        Assert.Equal(["starter_pack_fail"], game.Toasts());
        Assert.Single(game.Host.Lines, line => line.Error is TimeoutException);

        void OnAnswer(bool success)
        {
            heard.Add($"{success}");
            TextPopup.Show("text_popup_text_purchasecancelled"); // as some popups do
        }
    }

    [Fact]
    public void Two_open_purchases_each_get_their_own_answer_from_the_stores_dialog()
    {
        using var game = RunningGame.Start();
        Order(Small);
        Order(Large);
        Order(ItemID.season_pass);
        game.Tap("teststore_button_buy");
        Assert.Empty(game.Toasts());
        game.Tap("teststore_button_fail");
        Assert.Equal(["starter_pack_fail"], game.Toasts());
        game.Tap("teststore_button_cancel");
        Assert.Equal([$"grant {Small}", $"{Small} True", $"{Large} False", "season_pass False"], heard);
        Assert.Equal((1, null), (Player.IapCount, game.Runtime.Scenes.Find<TestStoreScreen>()));
    }

    [Fact]
    public void Without_a_store_prices_come_from_the_table_and_nothing_is_sold()
    {
        using var game = RunningGame.Start(arrange: _ => ExternalServices.Instance.Store = new TestStore { IsOpen = false });
        Order(Small);
        Assert.Equal(("0.99$", "$", 0.99f), (Store.GetPriceString(Small), Store.GetCurrency(Small), Store.GetPriceNum(Small)));
        Assert.Equal((null, 0), (game.Store.PendingPurchase, heard.Count));
        Assert.Equal(["Com Qorvex Coin", "Season Pass"], new[] { Small, ItemID.season_pass }.Select(InAppManager.GetPackNameFromID));
    }

    [Fact]
    public void A_game_killed_at_any_moment_has_the_goods_of_every_purchase_it_has_recorded()
    {
        using var folder = new TestFolder();
        for (int round = 0; round < 3; round++)
        {
            int bought = KilledProgram.Run(folder, lines: Random.Shared.Next(1, 30), nameof(BuyPacks));
            using var host = new HeadlessHost(data: folder);
            AppScene.Build();
            host.Run(0.1f);
            Assert.InRange(Player.IapCount, bought, bought + 1);
            Assert.Equal(1 + Player.IapCount, BoosterStatus.Instance[ItemID.DrillBooster]);
        }
    }

    internal static void BuyPacks(string folder)
    {
        using var host = new HeadlessHost(data: folder);
        AppScene.Build();
        host.Run(0.1f);
        while (true)
        {
            Store.PurchaseProduct(Small, _ => UserAssistant.ApplyPenddingRewards("Pack"), PurchaseLocation.HomeMenu,
                grant: () => UserAssistant.AddPenddingReward("Pack", new(PrizeID.DrillBooster, 1)));
            ((TestStore)ExternalServices.Instance.Store).Buy();
            Console.WriteLine(Player.IapCount);
        }
    }

    void Order(ItemID product) => Store.PurchaseProduct(
        product, success => heard.Add($"{product} {success}"), PurchaseLocation.HomeMenu, grant: () => heard.Add($"grant {product}"));
}
