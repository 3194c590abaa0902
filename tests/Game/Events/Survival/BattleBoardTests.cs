using Velkora.Game.Events;
using static Velkora.Game.Events.SurvivalBattlePopup;

namespace Velkora.Game.Tests.Events;

public sealed class BattleBoardTests : BattleGame
{
    [Fact]
    public void A_step_determines_who_jumps_and_who_falls_from_which_column()
    {
        Assert.Equal(new(0, 100, 7, 4, 3), SurvivalStep.Of(State.Win, 1, 100, 80));
        Assert.Equal(new(4, 20, 7, 6, 1), SurvivalStep.Of(State.Win, 5, 20, 19));
        Assert.Equal(new(6, 8, 7, 3, 3), SurvivalStep.Of(State.Win, 7, 8, 4));
        Assert.Equal(new(3, 2, 1, 0, 1), SurvivalStep.Of(State.Lose, 3, 2, 0));
        Assert.Equal(new(5, 4, 3, 0, 0), SurvivalStep.Of(State.None, 5, 9, 4));
    }

    [Fact]
    public void A_stage_counts_at_once_and_is_then_shown_with_the_bubbles_closed()
    {
        int before = game.JoinBattle(stages: 1).playerCount;
        Open(State.Win, "win_screen", "auto_show");
        Assert.Equal((2, "1/7", $"{before}/100"), (Battle.Level, Board.txtLevel.Text, Board.txtPlayerCount.Text));
        Assert.Equal(["play"], Reported("liveops_action", "liveops_action"));
        game.Until(() => Board.isAnimating);
        double start = game.Runtime.Clock.Time;
        game.Tap(Board.chest);
        game.Until(() => Board.player.Transform.Parent == Board.oilLands[2].playerPos);
        Assert.Equal(0.58, game.Runtime.Clock.Time - start, tolerance: 0.03);
        Assert.False(Board.chest.showing);

        game.Run(5);
        Assert.Equal(("2/7", $"{Battle.playerCount}/100"), (Board.txtLevel.Text, Board.txtPlayerCount.Text));
        Assert.Equal(3, Board.otherPlayers.Count(each => each.IsInLava));
        Assert.Equal((true, false), (Board.oilLands[1].IsSunk, Board.oilLands[2].IsSunk));
        Assert.Equal(["play"], Reported("liveops_action", "liveops_action"));
    }

    [Fact]
    public void One_bubble_is_open_at_a_time_and_the_tap_that_closes_it_leaves_the_board_open()
    {
        game.JoinBattle();
        Open(State.None, "home_screen", "user_click");
        game.Run(0.5f);
        Element[] taps = [Board.chest, Board.infoPopups[1], Board.infoPopups[1], Board.chest, Board.btnOutsideDetect];
        Assert.Equal(["100", "010", "000", "100", "000"], taps.Select(OpenAfter));
        Assert.Equal("Board", Top);
        game.DoubleClick(Board.chest);
        Assert.True(Board.chest.IsVisible);
        game.DoubleClick(Board.btnOutsideDetect);
        Assert.Equal("Board", Top);
        game.Tap(Board.btnOutsideDetect);
        Assert.Equal("", Top);

        string OpenAfter(Element tapped)
        {
            game.Tap(tapped);
            game.Run(0.3f);
            return string.Concat(Board.infoPopups.Select(bubble => bubble.IsVisible ? 1 : 0));
        }
    }

    [Theory]
    [InlineData(false, 0, "")]
    [InlineData(true, 1, "Board")]
    public void A_board_that_opens_offline_only_counts_the_stage_if_the_network_comes_back(bool comesBack, int stages, string top)
    {
        game.JoinBattle();
        game.Backend.Stop();
        game.Host.Http.IsOnline = false;
        game.Run(1);
        Open(State.Win, "win_screen", "auto_show");
        Assert.Equal((0, "NoInternet"), (Battle.Level, Top));
        game.Host.Http.IsOnline = comesBack;
        game.Backend.Start();
        Connection.Instance!.CheckNetworkOpen();
        Close();
        Assert.Equal((stages, top), (Battle.Level, Top));
    }
}
