using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.Board;

public sealed class LevelTests
{
    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static PlayerStatus Player => PlayerStatus.Instance;

    [Fact]
    public void A_won_level_pays_and_leads_to_the_next()
    {
        using var game = RunningGame.Start(level: 1);
        int coins = Player.Coin;
        while (Board.activeScrews.Find(screw => screw.CanRemove() && Board.GetMatchingColorBox(screw.ScrewColor) != null) is { } next)
        {
            next.RemoveScrew();
            game.Until(() => !Board.IsBoxRecycling);
        }
        game.Run(3);
        Assert.Equal((2, 1, coins), (Player.Level, Player.WinStreak, Player.Coin));

        game.Tap("win_popup_button_continue");
        game.Run(4);
        Assert.Equal((coins + WinRewardConfig.Instance[LevelMark.Normal], 30), (Player.Coin, Board.screwLeftCnt));
    }

    [Fact]
    public void A_lost_level_costs_a_life_and_starts_anew()
    {
        using var game = RunningGame.Start(level: 1);
        Player.lifeInfo.ClearInfiniteTime();
        var withoutBox = Board.activeScrews.FindAll(screw => Board.GetMatchingColorBox(screw.ScrewColor) == null);
        foreach (var screw in withoutBox) screw.RemoveScrew();
        game.GiveUp();
        Assert.Equal((4, 1, 1), (Player.lifeInfo.Number, Player.Level, Player.LoseStreak));

        game.Tap("info_popup_button_retry");
        game.Run(1);
        Assert.Equal((24, false), (Board.screwLeftCnt, Board.IsGameEnd));
    }

    [Fact]
    public void The_disk_has_the_next_level_in_the_very_moment_in_which_it_has_the_coins_for_this_one()
    {
        using var game = RunningGame.Start(level: 2);
        Player.FirstTryWin++; // other writes wait for their turn
        GameManager.Instance!.OnGameResult(isWon: true);
        game.Runtime.Records.Read(nameof(PlayerStatus), out byte[] kept);
        Assert.Equal((3, true), (Json.Read<PlayerStatus>(kept).Level, game.Runtime.Preferences.Has("PendingRewards")));
    }

    [Fact]
    public void A_loss_is_shown_only_when_the_last_screw_has_landed()
    {
        using var game = RunningGame.Start(level: 2);
        Board.freeSpots.RemoveRange(1, 4);
        var last = Board.activeScrews.Find(screw => screw.CanRemove() && Board.GetMatchingColorBox(screw.ScrewColor) == null)!;
        last.RemoveScrew();
        game.Until(() => PopupManager.Instance!.CurrentPopupNumber > 0);
        Assert.False(last.isAnimating);
    }

    [Fact]
    public void A_level_that_can_not_be_loaded_is_tried_for_a_while_and_again_on_demand()
    {
        using var game = RunningGame.Launch();
        Player.SetLevel(999);
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        game.Run(5);
        Assert.Equal(0, PopupManager.Instance!.CurrentPopupNumber);
        game.Run(2);
        Assert.False(SceneLoader.Instance.IsLoading);
        Player.SetLevel(LevelFileManager.Instance.maxLevel + 5);
        GoOn(game);
        Assert.True(Board.levelLoaded && Board.screwLeftCnt > 0);
    }

    [Fact]
    public void A_held_box_points_out_its_screws_and_a_locked_one_answers()
    {
        using var game = RunningGame.Start(level: 1);
        var first = Board.boxes[0].BoxColor;
        bool[] Lit() => [.. Board.activeScrews.Select(screw => screw.Body.IsHighlighted)];

        Point(PointerPhase.Down, 156, 284);
        Assert.Equal(Board.activeScrews.Select(screw => screw.ScrewColor == first), Lit());
        Point(PointerPhase.Up, 156, 284);
        Assert.DoesNotContain(true, Lit());

        Point(PointerPhase.Down, 668, 284);
        Point(PointerPhase.Up, 668, 284);
        Assert.True(game.Shows<BoosterBuyPopup>());
        Assert.Equal(BoxState.LOCKED, Board.boxes[2].CurrentState);

        void Point(PointerPhase phase, float x, float y)
        {
            game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, phase, new Vector2(x, y) / 2));
            game.Run(0.1f);
        }
    }

    /// <summary>Takes the one way that the only popup offers.</summary>
    static void GoOn(RunningGame game)
    {
        game.Tap(Assert.IsType<InfoPopup>(PopupManager.Instance!.popupStacks.Single()).localContinue.key);
        game.Run(1);
    }
}
