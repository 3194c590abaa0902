using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.LevelFlow;
using Velkora.Services.Ads;

namespace Velkora.Game.Tests.LevelFlow;

public sealed class WindowCloseTests() : LosingGame(level: 11, arrange: _ => ExternalServices.Instance.Ads = new HouseAds())
{
    bool HasEnded => game.Runtime.Application.WantsToQuit;

    [Fact]
    public void A_player_who_closes_the_window_in_a_level_sees_everything_at_stake_and_can_play_on()
    {
        game.JoinBattle();
        Player.WinStreak = 46;
        game.Blunder();
        Close();
        game.Run(0.2f);
        Close(); // it was a double click
        game.Run(1);
        Assert.Equal((false, "WarningQuit", 0f), (HasEnded, Popups, game.Runtime.Clock.Scale));
        Assert.True(WarningQuitPopup.Existing!.costText.Object.Active); // closing once more costs the life, too
        game.Press(Key.Escape);
        game.Run(1);
        Assert.Equal((false, "", 1f), (HasEnded, Popups, game.Runtime.Clock.Scale));

        Close();
        game.Tap("pause_popup_button_leave");
        game.Await<QuitPopup>();
        Assert.Equal((5, 46), (Lives.Number, Player.WinStreak));
        game.Tap("pause_popup_button_leave");
        game.Until(() => HasEnded);
        Assert.True(SceneLoader.Instance!.IsGameScene);
        game.Restart();
        Assert.Equal((4, 0, 1), (Lives.Number, Player.WinStreak, Player.LoseStreak));
        Assert.True(SurvivalBattleStatus.Instance.HasJoined); // the warning didn't name it
    }

    [Fact]
    public void A_player_who_pauses_as_soon_as_the_warning_has_gone_finds_the_level_paused()
    {
        game.Blunder();
        Close();
        game.Run(1);
        game.Press(Key.Escape);
        game.Until(() => !BasePopup.IsShowed<QuitPopup>());
        game.Press(Key.Escape);
        game.Run(1);
        Assert.Equal(("Pause", 0f), (Popups, game.Runtime.Clock.Scale));
    }

    [Fact]
    public void A_player_who_closes_the_window_while_the_warning_leaves_loses_nothing_without_being_asked()
    {
        game.Blunder();
        Close();
        game.Run(2);
        game.Press(Key.Escape);
        Close();
        game.Run(1);
        Assert.Equal((false, ""), (HasEnded, Popups));
        Close();
        Assert.Equal((false, "Quit"), (HasEnded, Popups));
    }

    [Fact]
    public void The_warning_names_a_life_once_the_unlimited_ones_are_over()
    {
        Player.WinStreak = 1;
        Lives.AddInfiniteTime(60);
        game.Blunder();
        Close();
        game.PassTime(TimeSpan.FromMinutes(2));
        game.Run(1);
        Assert.Equal("confirm_popup_text_content_loselife", WarningQuitPopup.Existing!.costText.key);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_player_who_closes_the_window_after_a_lost_level_sees_the_streak_that_can_still_be_saved(bool isAtShop)
    {
        Player.WinStreak = 46;
        Lives.AddInfiniteTime(600);
        game.Lose();
        if (isAtShop) ShopPopup.Open("ingame_playon");
        string open = Popups;
        Close();
        game.Run(0.2f);
        Close(); // it was a double click
        game.Run(1);
        Assert.Equal((false, $"{open} WarningQuit"), (HasEnded, Popups));
        Assert.False(WarningQuitPopup.Existing!.costText.Object.Active);
        game.Press(Key.Escape);
        game.Run(1);
        Assert.Equal((open, 1f), (Popups, game.Runtime.Clock.Scale));

        Close();
        game.Run(2);
        if (isAtShop) game.Tap("pause_popup_button_leave");
        else Close();
        game.Until(() => HasEnded);
        game.Restart();
        Assert.Equal((0, 1), (Player.WinStreak, Player.LoseStreak));
        Assert.InRange(Lives.infRemainTime, 500, 600); // a lost level costs no minutes, unlike one that was left
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_player_who_gives_up_a_lost_level_and_closes_the_window_at_once_pays_only_once(bool isWarned)
    {
        Player.WinStreak = isWarned ? 1 : 0;
        game.Lose();
        if (isWarned)
        {
            Close();
            game.Run(2);
            game.Tap("pause_popup_button_leave");
        }
        else game.Press(Key.Escape);
        Close();
        game.Run(1); // a last frame follows, in which the offer may have gone
        Assert.Equal((true, 4, 1), (HasEnded, Lives.Number, Player.LoseStreak));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_player_who_was_warned_about_losing_unlimited_minutes_loses_no_life_later(bool confirms)
    {
        Lives.AddInfiniteTime(600);
        game.Blunder();
        Close();
        game.Run(2);
        if (confirms) game.Tap("pause_popup_button_leave");
        else Close();
        Assert.True(HasEnded);
        Assert.InRange(Lives.infRemainTime, 200, 300);
        game.Restart(after: TimeSpan.FromHours(1));
        Assert.Equal((5, 1), (Lives.Number, Player.LoseStreak));
    }

    [Theory]
    [InlineData("before the first screw", "")]
    [InlineData("after a drill", "Quit")]
    [InlineData("in the level", "Quit")]
    [InlineData("at a pause", "Pause Quit")]
    [InlineData("at the warning", "Quit")]
    [InlineData("at the offer to play on", "Continue")]
    [InlineData("at an ad to play on", "Continue Quit")]
    [InlineData("at an ad to play on, with unlimited lives", "Continue")]
    [InlineData("at the store", "Shop Quit")]
    [InlineData("at home", "")]
    public void Closing_the_window_ends_the_game_at_once_unless_that_would_silently_lose_a_level(string when, string popups)
    {
        if (when == "after a drill") game.Tap(UIManager.Instance!.ButtonOf(ItemID.DrillBooster).Button);
        else if (when != "before the first screw") game.Blunder();
        if (when == "at a pause") game.Press(Key.Escape);
        if (when == "at the warning") QuitPopup.Instance!.Show(isRetry: false);
        if (when.Contains("to play on")) game.Lose();
        if (when.Contains("unlimited lives")) Lives.AddInfiniteTime(600);
        if (when.Contains("an ad")) game.Tap("price_button_free");
        if (when == "at home") game.GoHome();
        if (when == "at the store")
        {
            ShopPopup.Open("ingame_booster");
            ShopPopup.Existing!.shopHandler.dailyOffer.OnBuyClick();
        }
        game.Run(2);
        Close();
        bool isAsked = popups.EndsWith("Quit") && when != "at the warning";
        Assert.Equal((!isAsked, popups), (HasEnded, Popups));
        if (HasEnded) return;

        game.Run(2);
        Close();
        Assert.True(HasEnded);
    }

    [Fact]
    public void A_player_who_closes_the_window_during_an_ad_is_asked_above_it_and_still_gets_the_prize()
    {
        Player.WinStreak = 46;
        game.Blunder();
        var box = Board.boxes[2];
        game.Tap(box.Look.Button);
        game.Tap("price_button_free");
        game.Run(HouseAd.Seconds + 1);
        Close();
        game.Tap("pause_popup_button_leave");
        game.Await<QuitPopup>();
        game.Press(Key.Escape);
        game.Until(() =>
        {
            Assert.True(OrderOf<HouseAdScreen>() > OrderOf<BoosterBuyPopup>()); // also while that fades in again
            return !BasePopup.IsShowed<QuitPopup>();
        });
        game.Press(Key.Escape); // closes the ad
        game.Run(2);
        Assert.Equal((false, "", 1f), (HasEnded, Popups, game.Runtime.Clock.Scale));
        Assert.NotEqual(BoxState.LOCKED, box.CurrentState);

        int? OrderOf<T>() where T : Component => game.Runtime.Scenes.Find<T>()!.Get<Canvas>()!.Order;
    }

    [Fact]
    public void A_key_pressed_while_the_window_closes_does_not_affect_the_ad_under_the_warning()
    {
        game.Lose();
        game.Tap("price_button_free");
        game.Run(HouseAd.Seconds + 1);
        Close();
        game.Press(Key.Escape);
        game.Run(1);
        Assert.Equal((false, "Continue Quit", 0f), (HasEnded, Popups, game.Runtime.Clock.Scale));
    }

    void Close() => game.Host.CloseWindow();
}
