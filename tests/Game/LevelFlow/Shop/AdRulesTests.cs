using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.LevelFlow;

public sealed class AdRulesTests
{
    const AdLocation Here = AdLocation.DailyGold;

    static AdsData Placement => AdsDataManager.Instance[Here];

    [Theory]
    [InlineData("""{"d":[{"p":3,"l":5},{"s":true,"m1":true,"l":10}]}""", PlayerInAppType.None_IAP, 10)]
    [InlineData("""{"d":[{"p":3,"l":5},{"s":true,"m1":true,"l":10}]}""", PlayerInAppType.IAP, 5)]
    [InlineData("""{"d":[{"p":2,"l":5},{"p":3,"l":6}]}""", PlayerInAppType.IAP, 6)]
    [InlineData("""{"d":[{"p":0,"l":5},{"p":2,"l":6}]}""", PlayerInAppType.IAP, 6)]
    [InlineData("""{"d":[{"s":true,"m2":true,"m3":true,"p":3}]}""", PlayerInAppType.None_IAP, null)]
    [InlineData("""{"d":[{"p":3,"l":5}],"c":[{"c":["de"],"a":[{"s":true,"m1":true,"l":7}]}]}""", PlayerInAppType.None_IAP, 7)]
    [InlineData("""{"d":[{"p":3,"l":5}],"c":[{"c":["de"],"a":[]}]}""", PlayerInAppType.None_IAP, 5)]
    [InlineData("""{"d":[{"p":3,"l":5}],"c":[{"c":["DE"],"a":[{"p":3,"l":7}]}]}""", PlayerInAppType.None_IAP, 5)]
    public void A_player_gets_the_rules_for_their_country_and_type(string placement, PlayerInAppType type, int? level)
    {
        using var game = RunningGame.Launch();
        (PlayerStatus.Instance.InAppType, PlayerStatus.Instance.Country) = (type, "de");
        Assert.Equal(level, Json.Read<CoutryAdsConfig>(placement).For(PlayerStatus.Instance)?.ShowLevel);
    }

    [Fact]
    public void A_button_follows_its_placement_through_cooldown_maximum_restart_and_midnight()
    {
        using var game = RunningGame.Start(arrange: ShopHelpers.WithAdRules(Here, "\"r\":2,\"m\":3,\"c\":5"));
        int rewards = 0;
        Project.OnRewardAdsSuccess.Add(_ => rewards++);
        var button = AddButton(game);
        Watch();
        Assert.Equal((AdsState.CoolDown, "2/3", "1/2", 0), (button.state, button.txtRemainWatch!.Text, button.require!.Text.Text, rewards));
        game.PassTime(TimeSpan.FromMinutes(2));
        Assert.Equal((false, true), (button.Interactable, button.txtCoolDown!.Text is "02:59" or "03:00"));
        game.PassTime(TimeSpan.FromMinutes(3.1));
        Watch();
        Assert.Equal(1, rewards);

        game.Restart(after: TimeSpan.FromMinutes(1));
        Assert.Equal((2, AdsState.CoolDown), (Placement.WatchedToday, Placement.state));
        button = AddButton(game);
        game.PassTime(TimeSpan.FromMinutes(4.1));
        Watch();
        Assert.Equal(AdsState.MaxToday, button.state);
        game.PassTime(TimeSpan.FromSeconds(AdsDataManager.Instance.NextDayRemainSeconds + 2));
        Assert.Equal((true, "3/3"), (button.Interactable, button.txtRemainWatch!.Text));

        void Watch()
        {
            game.Tap(button);
            game.Ads.Rewarded.Watch();
        }
    }

    [Theory]
    [InlineData("\"m\":1", AdsState.MaxToday, 20 * 24)]
    [InlineData("\"m\":2,\"c\":5", AdsState.CoolDown, 1)]
    public void A_clock_that_was_ahead_does_not_lock_ads_once_it_is_corrected(string rules, AdsState then, int hoursAhead)
    {
        using var game = RunningGame.Start(arrange: ShopHelpers.WithAdRules(Here, rules));
        Placement.WatchedToday++;
        Assert.Equal(then, Placement.state);
        game.Restart(after: TimeSpan.FromHours(-hoursAhead));
        Assert.Equal(AdsState.CanWatch, Placement.state);
    }

    [Fact]
    public void An_ad_button_appears_at_its_level_and_works_again_after_a_failed_ad()
    {
        using var game = RunningGame.Start(arrange: ShopHelpers.WithAdRules(Here, "\"l\":2,\"c\":10"));
        var button = AddButton(game);
        Assert.False(button.OffersAds || button.Face().Object.Active);
        PlayerStatus.Instance.SetLevel(2);
        AdsDataManager.Instance.UpdateStates();
        game.Step();

        var failed = new List<AdLocation>();
        Project.OnRewardAdsFail.Add(failed.Add);
        game.Tap(button);
        Assert.False(button.Interactable);
        game.Ads.Rewarded.Skip();
        Assert.Equal([Here], failed);
        game.Tap(button);
        game.Ads.Rewarded.Watch();
        Assert.Equal((1, true), (Placement.WatchedToday, button.Interactable)); // no cooldown without a daily maximum
    }

    static AdsButton AddButton(RunningGame game)
    {
        var layer = game.Runtime.Scenes.Active.Add(new SceneObject("Layer", transform: new RectTransform()));
        var button = layer.Add(new Canvas { Order = 900 }).Rect.AddAdsButton(Here, "shop_button_more", place: Place.Middle(600, 140));
        game.Step();
        return button;
    }
}
