using Velkora.Game.Board;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.Board;

public sealed class PauseTests : IDisposable
{
    readonly HeadlessHost host = new();

    public PauseTests()
    {
        AppScene.Build();
        SceneLoader.Instance!.Init();
        host.Run(3);
        Lives.ClearInfiniteTime();
    }

    static ScrewGameManager Board => ScrewGameManager.Instance!;
    static LifeObj Lives => PlayerStatus.Instance.lifeInfo;
    static PausePopup Pause => PausePopup.Instance!;

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_paused_level_stands_still_until_the_player_goes_on()
    {
        Press(Key.Escape);
        Assert.True(Pause.isShowed);
        double time = host.Runtime.Clock.Time;
        host.Run(1);
        Assert.Equal(time, host.Runtime.Clock.Time);

        Press(Key.Escape);
        Assert.False(Pause.isShowed);
        Assert.True(host.Runtime.Clock.Time > time);
    }

    [Fact]
    public void A_result_that_comes_with_the_pause_ends_it()
    {
        Board.freeSpots.RemoveRange(1, 4);
        GameManager.Instance!.OnPause();
        Board.activeScrews.Find(screw => screw.CanRemove() && Board.GetMatchingColorBox(screw.ScrewColor) == null)!.RemoveScrew();
        host.Run(3);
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
        Press(Key.Escape);
        host.Tap(Pause.restartBtn);
        host.Run(0.5f);
        if (isBegun)
        {
            var question = ConfirmPopup.Instance!;
            Assert.Equal("You will lose one life.", question.content.Text);
            host.Tap(changesMind ? question.btnCancel : question.btnConfirm);
        }
        host.Run(1);
        Assert.Equal((lives, !changesMind), (Lives.Number, Board != before));
        Assert.Equal(changesMind ? 0 : 1, host.Runtime.Clock.Scale);
    }

    [Fact]
    public void A_message_stays_until_it_is_closed()
    {
        int presses = 0;
        GameManager.Instance!.ShowMessage("Hello", () => presses++);
        host.Step();
        var dialog = host.Runtime.Scenes.Find<AnyDialog>()!;
        host.Tap(dialog.Object.GetBelow<ButtonFace>()!.Button);
        Assert.Equal((1, false), (presses, dialog.IsDestroyed));
        Press(Key.Escape);
        Assert.Equal((1, true), (presses, dialog.IsDestroyed));
    }

    void Press(Key key)
    {
        host.Runtime.Input.Feed(new KeyEvent(key));
        host.Run(0.5f);
    }
}
