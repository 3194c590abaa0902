using Velkora.Game.Board;
using Velkora.Services.Analytics;
using static Velkora.Game.Player.ItemID;

namespace Velkora.Game.Tests.Board;

public sealed class LessonTests
{
    static TutorialManager Guide => TutorialManager.Instance!;
    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static UserInteractions Hand => UserInteractions.Instance!;
    static PlayerStatus Player => PlayerStatus.Instance;

    [Fact]
    public void The_first_level_teaches_to_tap_then_to_turn_then_to_fill_the_boxes()
    {
        using var game = RunningGame.Start();
        Assert.Equal((true, false), (Hand.lockRotation, UIManager.Instance!.bottomPanel.Active));
        game.Host.Tap(Guide.HandPosition!.Value);
        game.Run(1);
        Assert.Equal((1, false, "tut_gamescene_gamelogic_002"),
            (Board.boxes.Sum(box => box.ScrewCount), Hand.lockRotation, Guide.CurrentMessageKey));
        Hold(game, new(100, 700), 0.1f);
        Assert.Equal(("tut_gamescene_gamelogic_003", "001:0 002:0 003:0"), (Guide.CurrentMessageKey, Steps()));
    }

    [Theory]
    [InlineData(6, DrillBooster, "003:0 003:1 003:2")]
    [InlineData(10, BroomBooster, "003:0 003:1 003:2 003:3")]
    [InlineData(13, MagnetBooster, "003:0 003:1 003:2 003:3")]
    [InlineData(15, HammerBooster, "002:0 002:1 002:2 002:3")]
    public void A_new_booster_is_taught_once_for_free_whatever_the_player_does_first(int level, ItemID booster, string steps)
    {
        using var game = RunningGame.Start(level, lessons: true);
        game.Restart();
        game.Tap("unlock_popup_button_try");
        game.Until(() => Guide.HandPosition != null);
        int left = Board.screwLeftCnt;
        for (int y = 120; y < 960; y += 40)
            for (int x = 20; x < 540; x += 40)
                if (Vector2.Distance(new(x, y), Guide.HandPosition!.Value) > 70) game.Host.Tap(new Vector2(x, y));
        game.Press(Key.Escape);
        game.Tap("pause_popup_button_continue");
        game.Run(1);
        Assert.Equal((left, 0, 2), (Board.screwLeftCnt, Board.useBoosterCount, Board.GetLockedBoxCount()));
        Assert.False(SceneLoader.IsLevelAtStake); // also when the lesson itself has taken screws out

        game.Host.Tap(Guide.HandPosition!.Value);
        game.Run(0.5f);
        if (booster == MagnetBooster) game.Tap(Board.boxes[1].Look.Button);
        if (booster == HammerBooster) game.Host.Tap(BoardPlay.FindPiece()!.Value);
        game.Run(4);
        Assert.Equal((1, 1, steps), (Board.useBoosterCount, BoosterStatus.Instance[booster], Steps()));
        Assert.True(SceneLoader.IsLevelAtStake);
        Assert.False(Hand.lockClick || Hand.lockRotation || Hand.lockUnclick || Guide.IsBusy || Guide.dimmer.Object.Active);

        game.Restart();
        Assert.Equal((None, false), (Guide.boosterTut, Hand.lockClick));
    }

    [Theory, InlineData(6), InlineData(13), InlineData(15)]
    public void A_player_who_is_quicker_than_the_lesson_is_not_locked_in(int level)
    {
        using var game = RunningGame.Start(level, lessons: true);
        var (before, booster) = (Board, Guide.boosterTut);
        Board.RestartLevel();
        game.Until(() => before.IsDestroyed && UIManager.Instance?.canvasGroups[^1].Alpha is > 0 and < 1);
        UIManager.Instance!.ButtonOf(booster).OnClickBoosterButton();
        Board.boxes[0].SelectBox();
        game.Tap("unlock_popup_button_try");
        game.Run(1);
        if (Board.IsUsingHammer) game.Host.Tap(BoardPlay.FindPiece()!.Value);
        game.Run(3);
        Assert.Equal((1, false, null), (Board.useBoosterCount, Hand.lockClick, Guide.HandPosition));
    }

    [Fact]
    public void A_player_who_is_stuck_learns_to_see_through_and_later_gets_three_hints_at_boosters()
    {
        using var game = RunningGame.Start(level: 11);
        BoardPlay.GetStuck();
        game.Run(1.1f);
        Hold(game, BoardPlay.FindPiece()!.Value, 0.4f);
        Assert.Equal(("tut_gamescene_gamelogic_004", false), (Guide.CurrentMessageKey, Player.ShowedTutTransparent));
        Hold(game, BoardPlay.FindPiece()!.Value, 0.6f);
        game.Run(5.1f);
        Assert.Equal((null, true), (Guide.CurrentMessageKey, Player.ShowedTutTransparent));

        game.Restart();
        var drill = UIManager.Instance!.ButtonOf(DrillBooster);
        BoardPlay.GetStuck();
        BoardPlay.FillSpots(3);
        game.Run(2);
        Assert.False(drill.IsHightlighting);
        BoardPlay.FillSpots(1);
        game.Until(() => drill.IsHightlighting);
        game.Run(3);
        Assert.Equal((null, 1), (Guide.CurrentMessageKey, drill.arrow.Alpha)); // the arrows stand where the warning was
        game.Run(55);
        Assert.Equal((false, 3), (drill.IsHightlighting, Player.BoosterShowed));
    }

    [Fact]
    public void No_hint_at_boosters_is_spent_on_a_player_who_has_none_yet()
    {
        using var game = RunningGame.Start(level: 5);
        Player.ShowedTutTransparent = true;
        game.Restart();
        BoardPlay.GetStuck();
        BoardPlay.FillSpots(4);
        game.Run(20);
        Assert.Equal(0, Player.BoosterShowed);
    }

    [Fact]
    public void The_hint_to_see_through_pieces_disappears_when_the_level_is_lost()
    {
        using var game = RunningGame.Start(level: 11);
        BoardPlay.GetStuck();
        game.Until(() => Guide.CurrentMessageKey == "tut_gamescene_gamelogic_004");
        game.Lose();
        Assert.Null(Guide.CurrentMessageKey);
    }

    static void Hold(RunningGame game, Vector2 at, float seconds)
    {
        game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, PointerPhase.Down, at));
        game.Run(seconds);
        game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, PointerPhase.Cancel, at));
        game.Run(0.1f);
    }

    /// <summary>Returns the steps that were reported, each as the end of its key and its number.</summary>
    static string Steps() => string.Join(' ',
        from sent in ((RecordingAnalytics)Services.ExternalServices.Instance.Analytics).Events
        where sent.Name == "tutorial_action"
        let values = sent.Parameters.ToDictionary(each => each.Name, each => $"{each.Value}")
        select $"{values["action_name"][^3..]}:{values["action_index"]}");
}
