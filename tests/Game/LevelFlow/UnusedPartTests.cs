using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.LevelFlow;

/// <summary>Tests the parts of the level flow that no screen uses in the game as it ships.</summary>
public sealed class UnusedPartTests
{
    [Fact]
    public void The_marks_of_a_life_bar_light_up_when_the_bar_reaches_them()
    {
        using var game = RunningGame.Start();
        var room = PopupManager.Instance!.parent;
        var marks = Enumerable.Range(0, 3).Select(_ => room.Object.Add(new ObjectChange { objs = [new("Off"), new("On")] })).ToArray();
        var bar = room.AddProgress(new LiveProgressCtrl { stateLines = marks });
        string Lit() => string.Concat(marks.Select(mark => mark.objs[1].Active ? 1 : 0));

        bar.SetProgress(1, 3);
        string atTheEnd = "";
        bar.SetProgressAnim(2, 3, null, () => atTheEnd = Lit());
        Assert.Equal("100", Lit());
        game.Run(2);
        Assert.Equal("110", atTheEnd);
    }

    [Fact]
    public void A_sale_of_lives_survives_a_restart_and_ends_on_time()
    {
        using var game = RunningGame.Start();
        Assert.Equal((false, new DateTime(2023, 1, 1)), (RefillLifeData.Instance.IsInSale, RefillLifeData.Instance.NextSaleWeek));
        RefillLifeData.Instance.SaleEndDay = AsynDateTime.GoogleNow.AddHours(2);
        game.Restart(after: TimeSpan.FromMinutes(119));
        Assert.True(RefillLifeData.Instance.IsInSale);
        game.PassTime(TimeSpan.FromMinutes(2));
        Assert.False(RefillLifeData.Instance.IsInSale);
    }

    [Fact]
    public void If_the_server_wants_an_ad_before_a_retry_the_level_waits_until_the_ad_has_closed()
    {
        const string Rules = """{"s":true,"c":[{"i":9,"d":[{"p":3,"e":true,"r":9999,"m":9,"c":1}]}]}""";
        using var game = RunningGame.Start(level: 11, arrange: host => host.SetRemote("CountryAdsConfig", Rules));
        var ad = game.Ads.Interstitial;
        ad.Fills = true;
        game.Lose();
        game.GiveUp();
        game.Tap("info_popup_button_retry");
        game.Until(() => ad.IsShowRequested);
        ad.Display();
        game.Run(3);
        Assert.True(game.Shows<LevelFailedPopup>());
        ad.Hidden.Invoke(ad.Info);
        game.Until(() => SceneLoader.Instance!.IsLoading);
    }

    [Fact]
    public void An_ad_loader_reports_whether_its_ad_was_watched()
    {
        using var game = RunningGame.Start();
        List<bool> heard = [];
        AdsLoader.Instance!.ShowRewarded(heard.Add);
        game.Ads.Rewarded.Watch();
        AdsLoader.Instance.ShowRewarded(heard.Add);
        game.Ads.Rewarded.FailToDisplay();
        Assert.Equal([true, false], heard);
    }

    [Fact]
    public void The_open_shop_keeps_particles_above_it_and_its_packs_report_when_they_appear_and_disappear()
    {
        using var game = RunningGame.Start();
        ShopPopup.Open("ingame_booster");
        var shop = ShopPopup.Existing!;
        var glitter = ((RectTransform)shop.Transform).Add(Place.Middle(), CelebrationEffects.Glitter(radius: 100));
        glitter.Object.Add<ShopParticleHandler>();
        var packs = shop.Object.Add<ShopPackManager>();
        var heard = new List<string>();
        packs.ShowPacks(() => heard.Add("shown"));
        packs.HidePacks(() => heard.Add("hidden"));
        game.Run(0.1f);
        Assert.Equal(["hidden", "shown"], heard);
        Assert.Contains(glitter, shop.fxParticles);
    }

    [Fact]
    public void A_simple_shop_lists_the_last_entry_first_hides_some_until_asked_and_learns_what_is_bought()
    {
        using var game = RunningGame.Start();
        var scroll = PopupManager.Instance!.parent.Add(Place.Fill(), new ScrollView { IsLocked = true });
        var shop = scroll.Content.Object.Add(new PlainShop
        {
            shopItemTemplate = () => new SceneObject("Row", transform: new RectTransform()).Add<ShopItemBase>(),
            showMoreBtn = scroll.Content.Add(Place.Middle(), new Button()),
            scrollView = scroll,
        });
        string Shown() => string.Join(' ', scroll.Content.Children.Where(child => child.Object.Active)
            .Select(child => child.Object.Get<ShopItemBase>() is { } row ? $"{row.data!.index}" : "more"));

        shop.SetData([new() { index = 1 }, new() { index = 2, isDisable = true }, new() { index = 3 }]);
        Assert.Equal("more 3 1", Shown());
        shop.OnShowMoreClick();
        Assert.Equal(("3 2 1", false), (Shown(), scroll.IsLocked));
        shop.shopItems[1].OnBuyButtonClick();
        Assert.Equal([2], shop.Bought);
    }

    sealed class PlainShop : ShopItemManagerBase
    {
        public List<int> Bought { get; } = [];

        public override void OnBuyButtonClick(ShopItemDataBase data) => Bought.Add(data.index);
    }
}
