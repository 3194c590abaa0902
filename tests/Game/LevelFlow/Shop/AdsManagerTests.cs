using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Services.Ads;

namespace Velkora.Game.Tests.LevelFlow;

public sealed class AdsManagerTests
{
    readonly List<string> heard = [];

    static AdsManager Ads => AdsManager.Instance!;

    [Theory]
    [InlineData("fill display reward hide", "paid success")]
    [InlineData("fill display hide", "fail")]
    [InlineData("fill display hide reward", "fail paid")]
    [InlineData("fill no-display", "fail")]
    [InlineData("no-load", "fail")]
    [InlineData("close fill", "fail")]
    [InlineData("scene fill display reward hide", "paid")]
    public void However_a_rewarded_ad_ends_it_only_pays_for_its_reward_and_the_game_resumes(string script, string expected)
    {
        using var game = RunningGame.Start(arrange: _ => ExternalServices.Instance.Ads = new ScriptedAds { Rewarded = { Fills = false } });
        var (ad, volume) = (game.Ads.Rewarded, AudioAssistant.Instance!.soundVolume);
        Ask();
        Assert.True(Ads.IsLoading);
        foreach (string step in script.Split(' ')) Play(game, step);

        Assert.Equal(expected, string.Join(' ', heard));
        Assert.Equal(heard.Count(word => word == "paid"), AdsDataManager.Instance[AdLocation.AddLive].WatchedToday);
        Assert.Equal(heard.Count(word => word == "paid"), PlayerStatus.Instance.AdRewardCount);
        Assert.Equal((false, false, false), (Ads.IsLoading, Ads.IsPause, ad.IsShowRequested));
        Assert.Equal((1, volume), (game.Runtime.Clock.Scale, AudioAssistant.Instance.soundVolume));
        Assert.False(Ads.Overlay.Object.Active);
    }

    [Fact]
    public void An_ad_stops_and_silences_the_game_reports_four_clicks_and_leaves_a_pause_as_it_was()
    {
        using var game = RunningGame.Start();
        var ad = game.Ads.Rewarded;
        game.Runtime.Clock.Scale = 0;
        Ask();
        ad.Display();
        Assert.Equal((true, 0), (Ads.IsPause, AudioAssistant.Instance!.musicVolume));
        for (int i = 0; i < 6; i++) ad.Clicked.Invoke(ad.Info);
        ad.Hidden.Invoke(ad.Info);

        Assert.Equal((0, 4, ScriptedAd.Revenue), (game.Runtime.Clock.Scale, ShopHelpers.Sent("ad_click_"), PlayerStatus.Instance.AdsTotal));
        Assert.Equal("AddLive", Assert.Single(ShopHelpers.Attribution.Revenues).Parameters["placement"]);
        Assert.Equal((false, true), (game.Ads.Viewer!.HasConsented, game.Ads.Viewer.DoNotSell));
    }

    [Fact]
    public void Failed_loads_are_retried_after_longer_and_longer_delays()
    {
        using var game = RunningGame.Start();
        Assert.Equal([2, 4, 8, 16, 32, 64, 64], Enumerable.Range(0, 7).Select(_ => SecondsToRetry(game.Ads.Interstitial)));
        game.Ads.Interstitial.Fills = true;
        Assert.Equal((2, 10), (SecondsToRetry(game.Ads.Interstitial), SecondsToRetry(game.Ads.Rewarded)));

        int SecondsToRetry(ScriptedAd ad)
        {
            var (loads, began) = (ad.Loads, game.Runtime.Clock.Time);
            ad.FailToLoad();
            while (ad.Loads == loads && game.Runtime.Clock.Time - began < 100) game.Host.Step(0.25f);
            return (int)(game.Runtime.Clock.Time - began + 0.1);
        }
    }

    [Theory]
    [InlineData(29, "", false)]
    [InlineData(30, "", true)]
    [InlineData(30, "removed", false)]
    [InlineData(30, "rewarded", false)]
    [InlineData(30, "rewarded no-cooldown", true)]
    [InlineData(30, "cheat", false)]
    [InlineData(39, "", false)]
    [InlineData(39, "feedback", true)]
    public void An_interstitial_is_shown_on_the_way_home_only_if_all_its_rules_allow_it(int level, string facts, bool comes)
    {
        using var game = RunningGame.Start(level);
        game.Ads.Interstitial.Fills = true;
        if (facts.Contains("rewarded"))
        {
            Ask();
            game.Ads.Rewarded.Watch();
        }
        (PlayerStatus.Instance.RemoveAds, PlayerStatus.Instance.ShowedFeedback) = (facts == "removed", facts == "feedback");
        DebugOptions.IsOn = true;
        (Ads.NoCooldownAds, Ads.CheatAds) = (facts.Contains("no-cooldown"), facts == "cheat");
        game.GoHome();
        game.Run(0.6f);
        Assert.Equal((comes, comes), (game.Ads.Interstitial.IsShowRequested, Ads.IsLoading));
        if (!comes) return;

        game.Ads.Interstitial.Watch();
        Assert.Equal(AdsState.CoolDown, AdsDataManager.Instance[AdLocation.InterstitalAds].state);
        Assert.Equal((1, 1), (RemoveAdsData.Instance.InterShowTime, PlayerStatus.Instance.AdInterCount));
        Assert.Contains(ShopHelpers.Attribution.Events, sent => sent.Name == "af_inters_displayed ");
        Assert.False(Ads.IsLoading || Ads.IsPause);
    }

    [Theory]
    [InlineData(6, "fail")]
    [InlineData(12.1f, "paid success")]
    public void A_house_ad_can_be_closed_after_five_seconds_and_pays_after_twelve(float seconds, string expected)
    {
        using var game = RunningGame.Start(arrange: _ => ExternalServices.Instance.Ads = new HouseAds());
        Ask();
        game.Run(4);
        game.Press(Key.Escape);
        Assert.True(Ads.IsPause && PopupManager.Instance!.CurrentPopupNumber == 0);
        game.Run(seconds - 4);
        var screen = game.Runtime.Scenes.Find<HouseAdScreen>()!;
        game.Tap(screen.Skip.IsOn ? screen.Skip : screen.Close);
        Assert.Equal((expected, false, false), (string.Join(' ', heard), Ads.IsPause, screen.IsOn));
        Assert.Equal(0, ShopHelpers.Sent("i_button")); // it was no click in the game
    }

    [Fact]
    public void The_rocket_in_the_house_ad_lifts_off_immediately_on_each_click()
    {
        using var game = RunningGame.Start(arrange: _ => ExternalServices.Instance.Ads = new HouseAds());
        Ask();
        game.Run(0.8f);
        var rocket = game.Runtime.Scenes.Find<HouseAdScreen>()!.Rocket;
        foreach (float pause in new[] { 2.5f, 1.7f, 0 })
        {
            game.Tap("housead_button_go");
            game.Run(0.2f);
            Assert.True(rocket.Shift.Y > 30, $"{rocket.Shift.Y}");
            game.Run(pause);
        }
        for (int click = 0; click < 3; click++)
        {
            game.Tap("housead_button_go");
            game.Run(0.15f);
        }
        Assert.True(rocket.Shift.Y > 1000, $"{rocket.Shift.Y}"); // none of them has held it back
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_banner_needs_a_rule_lifts_the_popups_and_disappears_after_a_purchase_or_a_code(bool isBought)
    {
        using (var shipped = RunningGame.Start()) Assert.False(shipped.Ads.Banner.Exists);

        using var game = RunningGame.Start(arrange: ShopHelpers.WithAdRules(AdLocation.BannerAds, "\"l\":1"));
        Assert.True(game.Ads.Banner.IsShown);
        Assert.Equal(150, PopupManager.Instance!.parent.OffsetMin.Y, 0.1f);
        if (isBought)
        {
            InAppManager.Instance!.PurchaseProduct(ItemID.com_qorvex_coin_1, null, PurchaseLocation.IngameShop);
            game.Store.Buy();
        }
        else
        {
            game.GoHome();
            RedeemCodes.Grant(new() { c = "CALM", r = true });
        }
        Assert.Equal((false, 0), (game.Ads.Banner.IsShown, PopupManager.Instance.parent.OffsetMin.Y));
    }

    void Ask()
    {
        Project.OnRewardAdsSuccess.Add(_ => heard.Add("paid"));
        Ads.ShowVideoReward(AdLocation.AddLive, () => heard.Add("success"), () => heard.Add("fail"));
    }

    static void Play(RunningGame game, string step)
    {
        var ad = game.Ads.Rewarded;
        switch (step)
        {
            case "fill": ad.Fills = true; break;
            case "no-load": ad.FailToLoad(); break;
            case "display": ad.Display(); break;
            case "no-display": ad.FailToDisplay(); break;
            case "reward": ad.RewardReceived.Invoke(ad.Info); break;
            case "hide": ad.Hidden.Invoke(ad.Info); break;
            case "scene": game.GoHome(); break;
            case "close":
                game.Run(5.1f);
                game.Tap(Ads.Overlay.btnClose);
                break;
        }
    }
}
