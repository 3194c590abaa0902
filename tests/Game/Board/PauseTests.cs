using Velkora.Game.Board;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.Board;

public sealed class PauseTests : IDisposable
{
    readonly RunningGame game = RunningGame.Start();

    public PauseTests() => Lives.ClearInfiniteTime();

    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static LifeObj Lives => PlayerStatus.Instance.lifeInfo;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_paused_level_stands_still_until_the_player_goes_on()
    {
        game.Press(Key.Escape);
        Assert.True(game.Shows<PausePopup>());
        double time = game.Runtime.Clock.Time;
        game.Run(1);
        Assert.Equal(time, game.Runtime.Clock.Time);

        game.Press(Key.Escape);
        game.Run(0.5f);
        Assert.False(game.Shows<PausePopup>());
        Assert.True(game.Runtime.Clock.Time > time);
    }

    [Fact]
    public void A_result_that_comes_with_the_pause_ends_it()
    {
        Board.freeSpots.RemoveRange(1, 4);
        GameManager.Instance!.OnPause();
        Board.activeScrews.Find(screw => screw.CanRemove() && Board.GetMatchingColorBox(screw.ScrewColor) == null)!.RemoveScrew();
        game.Run(3);
        Assert.Equal("info_popup_button_retry", Assert.IsType<InfoPopup>(PopupManager.Instance!.popupStacks.Single()).localContinue.key);
    }

    [Theory]
    [InlineData(false, false, 5)]
    [InlineData(true, false, 4)]
    [InlineData(true, true, 5)]
    public void To_start_anew_costs_a_life_once_a_screw_is_out(bool isBegun, bool changesMind, int lives)
    {
        var before = Board;
        if (isBegun) Board.activeScrews.Find(screw => screw.CanRemove())!.RemoveScrew();
        game.Press(Key.Escape);
        game.Tap("pause_popup_button_restart");
        if (isBegun)
        {
            Assert.True(game.Shows<ConfirmPopup>());
            Assert.Equal("You will lose one life.", ConfirmPopup.Existing!.content.Text);
            game.Tap(changesMind ? "confirm_popup_button_no" : "confirm_popup_button_yes");
        }
        game.Run(1);
        Assert.Equal((lives, !changesMind), (Lives.Number, Board != before));
        Assert.Equal(changesMind ? 0 : 1, game.Runtime.Clock.Scale);
    }

    [Fact]
    public void A_message_stays_until_it_is_closed()
    {
        int presses = 0;
        GameManager.Instance!.ShowMessage("Hello", () => presses++);
        game.Step();
        var dialog = game.Runtime.Scenes.Find<AnyDialog>()!;
        game.Tap("info_popup_button_continue");
        Assert.Equal((1, false), (presses, dialog.IsDestroyed));
        game.Press(Key.Escape);
        game.Run(0.5f);
        Assert.Equal((1, true), (presses, dialog.IsDestroyed));
    }
}
