using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.LevelFlow;

public sealed class OfferTests
{
    [Theory]
    [InlineData(29, null, false, false, false)]
    [InlineData(30, null, false, true, true)]
    [InlineData(30, null, true, false, false)]
    [InlineData(60, 11, false, true, false)]
    [InlineData(60, 12, false, true, true)]
    [InlineData(61, 12, false, true, false)]
    public void Removing_ads_is_offered_at_the_configured_levels_after_enough_ads(
        int level, int? adsSinceOffer, bool isPutOff, bool applies, bool popsUp)
    {
        using var game = RunningGame.Start(level: 3);
        PlayerStatus.Instance.SetLevel(level);
        var seen = RemoveAdsData.Instance;
        (seen.FirstWatched, seen.InterShowTime, RemoveAdsHandler.delayShowPack) = (adsSinceOffer != null, adsSinceOffer ?? 0, isPutOff);
        RemoveAdsHandler.CheckShowPack();
        Assert.Equal((applies, popsUp), (RemoveAdsHandler.CanShowPack, game.Shows<RemoveAdsPopup>()));
        if (popsUp) Assert.Equal((true, 0), (seen.FirstWatched, seen.InterShowTime));
    }

    [Fact]
    public void The_starter_pack_pops_up_at_home_from_its_level_and_then_every_three_days()
    {
        using var game = RunningGame.Start(level: 18, offers: true);
        game.GoHome();
        Assert.False(game.Shows<StarterPackPopup>() || game.Runtime.Scenes.Find<StarterPackHomeIcon>() != null);

        PlayerStatus.Instance.SetLevel(19);
        game.GoHome();
        game.Until(game.Shows<StarterPackPopup>);
        var shown = StarterPackData.Instance.LastShowTime;
        Assert.Equal([false, true], new[] { -1, 1 }.Select(PopsUpAround));

        bool PopsUpAround(int minutes)
        {
            game.PassTime(shown.AddDays(3).AddMinutes(minutes) - AsynDateTime.GoogleNow);
            PopupManager.Instance!.CloseAllPopup(false);
            StarterPackHandler.CheckShowStarterPack();
            return game.Shows<StarterPackPopup>();
        }
    }

    [Theory]
    [InlineData("starter_label_icon", 2500, false)]
    [InlineData("starter_label_icon", 2500, true)]
    [InlineData("removeads_label_icon", 1000, false)]
    [InlineData("removeads_label_icon", 1000, true)]
    public void An_offer_bought_from_its_icon_pays_once_even_if_the_game_closes_during_the_animation(string icon, int coins, bool ends)
    {
        using var game = RunningGame.Start(level: 31);
        game.GoHome();
        int[] before = ShopHelpers.Owned;
        game.Tap(icon);
        game.Run(0.5f);
        var buy = (StarterPackPopup.Existing?.Offer ?? RemoveAdsPopup.Existing!.Offer).Buy;
        game.Tap(buy);
        game.Tap("teststore_button_cancel");
        game.Tap(buy);
        game.Tap("teststore_button_buy");
        Assert.Equal((0, 0), (ShopHelpers.GainSince(before)[0], PopupManager.Instance!.CurrentPopupNumber));

        if (ends) game.Restart();
        for (int i = 0; i < 20 && game.Runtime.Preferences.Has("PendingRewards"); i++)
        {
            game.Run(0.5f);
            game.Host.Tap(new Vector2(270, 300));
        }
        Assert.Equal([coins, 3, 3, 3, 3], ShopHelpers.GainSince(before)[..5]);
        game.GoHome();
        Assert.DoesNotContain(game.Texts(), text => text.key == icon);
    }
}
