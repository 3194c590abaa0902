using Velkora.Game.Board;
using Velkora.Game.LevelFlow;
using Velkora.Services.Links;

namespace Velkora.Game.Tests.Board;

public sealed class PauseTests : IDisposable
{
    readonly RunningGame game = RunningGame.Start();

    static ScrewGameManager Board => ScrewGameManager.Instance!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_paused_level_stands_still_until_the_player_continues()
    {
        game.Press(Key.Escape);
        Assert.True(game.Shows<PausePopup>());
        double time = game.Runtime.Clock.Time;
        for (int frame = 0; frame < 60; frame++)
        {
            game.Runtime.Input.Feed(new KeyEvent(Key.Escape, IsRepeat: true)); // the key is held down
            game.Step();
        }
        Assert.Equal((time, true), (game.Runtime.Clock.Time, game.Shows<PausePopup>()));

        game.Press(Key.Escape);
        game.Run(0.5f);
        Assert.False(game.Shows<PausePopup>());
        Assert.True(game.Runtime.Clock.Time > time);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_result_in_the_same_frame_as_a_pause_ends_the_pause(bool isByClosing)
    {
        Board.freeSpots.RemoveRange(1, 4);
        SceneLoader.IsLevelAtStake = isByClosing;
        if (isByClosing) game.Host.CloseWindow();
        else GameManager.Instance!.OnPause();
        Board.activeScrews.Find(screw => screw.CanRemove() && Board.GetMatchingColorBox(screw.ScrewColor) == null)!.RemoveScrew();
        game.Run(3);
        Assert.IsType<ContinuePopup>(PopupManager.Instance!.popupStacks.Single());
    }

    /// <param name="cost">The number of lives that it costs to leave at that moment.</param>
    [Theory]
    [InlineData("turn the toy by a screw", false, 0)]
    [InlineData("sweep empty spots", false, 0)]
    [InlineData("begin with a free drill", false, 0)]
    [InlineData("add a box", false, 0)]
    [InlineData("use a drill", true, 0)]
    [InlineData("take out a screw", true, 1)]
    public void A_level_is_at_stake_once_something_was_done_until_the_player_leaves(string deed, bool isAtStake, int cost)
    {
        PlayerStatus.Instance.SetLevel(11);
        PlayerStatus.Instance.RewardWinStreakClaim = deed == "begin with a free drill" ? 3 : 0;
        game.Restart();
        var lives = PlayerStatus.Instance.lifeInfo;
        lives.ClearInfiniteTime();
        var screw = BoardPlay.FindFreeScrew()!.Value;
        if (deed == "turn the toy by a screw") game.Drag(screw, screw + new Vector2(100, 0));
        if (deed == "sweep empty spots") game.Tap(UIManager.Instance!.ButtonOf(ItemID.BroomBooster).Button);
        if (deed == "use a drill") game.Tap(UIManager.Instance!.ButtonOf(ItemID.DrillBooster).Button);
        if (deed == "add a box")
        {
            Board.boxes.Find(box => box.CurrentState == BoxState.LOCKED)!.TryUnlock();
            BoosterBuyPopup.Existing!.OnBuySuccess(1);
            game.Run(1);
        }
        if (deed == "take out a screw") game.Host.Tap(screw);
        Assert.Equal(isAtStake, SceneLoader.IsLevelAtStake);

        game.Leave();
        Assert.Equal((false, lives.MaxLife - cost), (SceneLoader.IsLevelAtStake, lives.Number));
    }

    [Fact]
    public void The_switches_take_effect_at_once_and_help_writes_an_email()
    {
        game.Press(Key.Escape);
        game.Tap("pause_popup_button_help");
        string mail = ((RecordingLinks)ExternalServices.Instance.Links).Opened.Single();
        Assert.Matches(@"^mailto:[^?]+\?subject=Help%20Request%20-%20Velkora%203D&body=App%20Version[^ &\n]+$", mail);

        var (pause, audio) = (PausePopup.Existing!, AudioAssistant.Instance!);
        game.Run(0.5f);
        foreach (var (music, sound) in new[] { (0f, 0f), (0.5f, 1f) })
        {
            game.DoubleClick(pause.stateMusic.Button);
            Assert.Equal(music, audio.musicVolume);
            game.Tap(pause.stateSound.Button);
            Assert.Equal((music, sound), (audio.musicVolume, audio.soundVolume));
        }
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
