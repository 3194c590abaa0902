using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Home;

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
    public void A_lost_level_costs_a_life_and_starts_again()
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
    public void A_loss_is_only_shown_once_the_last_screw_has_landed()
    {
        using var game = RunningGame.Start(level: 2);
        Board.freeSpots.RemoveRange(1, 4);
        var last = Board.activeScrews.Find(screw => screw.CanRemove() && Board.GetMatchingColorBox(screw.ScrewColor) == null)!;
        last.RemoveScrew();
        game.Until(() => PopupManager.Instance!.CurrentPopupNumber > 0);
        Assert.False(last.isAnimating);
    }

    [Fact]
    public void A_level_that_cannot_be_loaded_is_retried_for_a_while_and_then_on_demand()
    {
        using var game = RunningGame.Launch();
        Player.SetLevel(999);
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        game.Run(5);
        Assert.Equal(0, PopupManager.Instance!.CurrentPopupNumber);
        game.Run(2);
        Assert.False(SceneLoader.Instance.IsLoading);
        Player.SetLevel(LevelFileManager.Instance.maxLevel + 5);
        TapContinue(game);
        Assert.True(Board.levelLoaded && Board.screwLeftCnt > 0);
    }

    [Fact]
    public void A_level_that_fails_to_start_takes_the_player_home()
    {
        using var game = RunningGame.Start(level: 5);
        game.Runtime.Scenes.Register($"{SceneName.GameScene}", scene =>
        {
            PlayScene.Build(scene);
            scene.Find<ScrewGameManager>()!.OnScrewNumberUpdate.Add((_, _) => throw new FormatException());
        });
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        game.Until(() => HomeManager.Existing is { IsShowing: true });
        Assert.Single(game.Host.Lines, line => line.Error is FormatException);
    }

    /// <summary>Taps the only button of the only popup.</summary>
    static void TapContinue(RunningGame game)
    {
        game.Tap(Assert.IsType<InfoPopup>(PopupManager.Instance!.popupStacks.Single()).localContinue.key);
        game.Run(1);
    }
}
