using Velkora.Game.Board;
using Velkora.Game.LevelFlow;
using static Velkora.Game.Player.ItemID;

namespace Velkora.Game.Tests.Board;

public sealed class HudTests
{
    static UIManager Hud => UIManager.Instance!;
    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static PlayerStatus Player => PlayerStatus.Instance;

    [Fact]
    public void A_booster_button_only_costs_something_when_it_is_used_and_starts_nothing_while_empty_or_locked()
    {
        using var game = RunningGame.Start(level: 11);
        var (drill, broom) = (Hud.ButtonOf(DrillBooster), Hud.ButtonOf(BroomBooster));
        game.Tap(broom.Button);
        Assert.Equal((1, 0.21f), (BoosterStatus.Instance[BroomBooster], broom.activeState.Alpha));

        game.Tap(drill.Button);
        Assert.Equal((0, 6, true), (BoosterStatus.Instance[DrillBooster], Board.freeSpots.Count, drill.addBoosterIcon.Active));
        game.Run(3);
        game.Tap(drill.Button);
        Assert.Equal((6, 1), (Board.freeSpots.Count, Board.useBoosterCount));
        Assert.Contains(game.Texts(), text => text.key == "buyBooster_popup_drill_info");
        game.Press(Key.Escape);
        game.Run(0.5f);

        var magnet = Hud.ButtonOf(MagnetBooster);
        game.Tap(magnet.lockState.Get<Shape>()!);
        Assert.Equal((false, "Level 13"), (Board.IsUsingMaget, magnet.localLvText.Get<Label>()!.Text));
    }

    [Fact]
    public void No_box_is_sold_once_no_screw_needs_it()
    {
        using var game = RunningGame.Start(level: 3);
        BoardPlay.PlayByForce(game, left: 3);
        game.Tap(Board.boxes[2].Look.Button);
        Assert.Equal((false, "text_popup_text_enoughboxes"), (game.Shows<BoosterBuyPopup>(), game.Toasts().Single()));
    }

    [Theory]
    [InlineData(1, 0, 0, 1, null)]
    [InlineData(3, 0, 0, 1, "warning_gamescene_early")]
    [InlineData(3, 1, 0, 3, null)]
    [InlineData(3, 1, 2, 4, "warning_gamescene_last")]
    [InlineData(3, 1, 3, 4, null)]
    public void A_player_is_warned_once_at_the_first_spot_and_three_times_at_the_last(
        int level, int early, int last, int screws, string? warning)
    {
        using var game = RunningGame.Start(level);
        (Player.EarlyWarningShowed, Player.WarningShowed) = (early, last);
        BoardPlay.GetStuck(); // this has a hint of its own, which isn't a warning
        BoardPlay.FillSpots(screws);
        game.Run(2);
        Assert.Equal(warning, TutorialManager.Instance!.CurrentMessageKey is ['w', ..] said ? said : null);
        Assert.Equal(early + last + (warning == null ? 0 : 1), Player.EarlyWarningShowed + Player.WarningShowed);
        game.Run(8);
        Assert.False(TutorialManager.Instance.CurrentMessageKey is ['w', ..]);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_last_warning_covers_nothing_and_disappears_when_the_level_is_lost_or_another_spot_is_free(bool isLost)
    {
        using var game = RunningGame.Start(level: 8);
        (Player.EarlyWarningShowed, Player.ShowedTutTransparent) = (1, true);
        var eye = CameraController.Instance!.mainCamera;
        float lowestOfToy = Board.levelData!.Object.AllBelow<Collider>()
            .Where(collider => collider.Object.Layer == BoardLayer.Piece)
            .Max(collider => collider.Points.Max(point => eye.ToScreen(collider.Transform.ToWorld(point)).Y));
        BoardPlay.FillSpots(4);
        game.Until(() => TutorialManager.Instance!.CurrentMessageKey == "warning_gamescene_last");
        game.Run(0.5f);
        var strip = (RectTransform)TutorialManager.Instance!.Remark.Transform.Parent!;
        Assert.InRange(HeightOf(strip, strip.Size.Y / 2), lowestOfToy, 960);
        var booster = (RectTransform)Hud.boosterButtons[0].Transform;
        Assert.InRange(HeightOf(strip, -strip.Size.Y / 2), 0, HeightOf(booster, BoosterButton.Size / 2));

        if (isLost) game.Lose();
        else game.Tap(Hud.ButtonOf(DrillBooster).Button);
        game.Step();
        Assert.Null(TutorialManager.Instance.CurrentMessageKey);

        float HeightOf(RectTransform part, float above) => eye.ToScreen(part.ToWorld(new(0, above, 0))).Y;
    }

    [Fact]
    public void The_number_of_screws_is_presented_for_each_new_level_but_not_for_a_second_try()
    {
        using var game = RunningGame.Start(level: 2);
        Assert.False(ShowsLargeCounter());
        foreach (var screw in Board.activeScrews.ToArray()) screw.RemoveToStorage(Board.freeSpotStorage);
        game.Until(() => Board.IsGameEnd);
        game.Run(2);
        Assert.True(ShowsLargeCounter());
        Assert.Equal($"{Board.initialScrewCnt}/{Board.initialScrewCnt}", Hud.screwCntText.Text);

        bool ShowsLargeCounter()
        {
            var before = Hud;
            Board.RestartLevel();
            game.Until(() => UIManager.Instance is { } hud && hud != before && CameraController.Instance!.CameraIntroCompleted);
            game.Run(0.6f);
            bool isLarge = Hud.objScrewCount.Transform.LocalScale.X > 1.5f;
            game.Until(() => Hud.UIShowCompleted);
            return isLarge;
        }
    }

    [Fact]
    public void A_player_who_sees_ads_can_remove_them_even_after_a_win_and_has_room_for_the_banner()
    {
        const string InterstitialsAndBanner = """{"c":[{"i":9,"d":[{"p":3,"e":true,"l":1}]},{"i":10,"d":[{"p":3,"e":true,"l":1}]}]}""";
        using var game = RunningGame.Start(level: 3, arrange: host => host.SetRemote("CountryAdsConfig", InterstitialsAndBanner));
        var before = Hud;
        RemoveAdsHandler.delayShowPack = true; // as on the way from a win
        Board.RestartLevel();
        game.Until(() => before.IsDestroyed && UIManager.Instance is { UIShowCompleted: true });
        Assert.True(Hud.removeAdsPopupButton.Object.Active);
        Assert.All(Hud.rectSafeAreas, panel => Assert.Equal(150, panel.OffsetMin.Y, 0.1f));

        game.Tap(Hud.removeAdsPopupButton);
        game.Run(1);
        game.Tap(RemoveAdsPopup.Existing!.Offer.Buy);
        game.Store.Buy();
        game.Run(1);
        Assert.False(Hud.removeAdsPopupButton.Object.Active);
        Assert.All(Hud.rectSafeAreas, panel => Assert.Equal(0, panel.OffsetMin.Y));
    }

    [Fact]
    public void A_long_win_streak_begins_each_level_with_a_free_drill()
    {
        using var game = RunningGame.Start(level: 8);
        Assert.Equal(5, Board.freeSpots.Count);
        Player.RewardWinStreakClaim = 3;
        game.Restart();
        Assert.Equal((6, 1), (Board.freeSpots.Count, BoosterStatus.Instance[DrillBooster]));
    }
}
