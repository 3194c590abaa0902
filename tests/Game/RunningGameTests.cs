using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests;

public sealed class RunningGameTests
{
    static PlayerStatus Player => PlayerStatus.Instance;

    [Fact]
    public void A_player_keeps_level_and_coins_after_a_restart_and_time_passes_while_the_game_is_closed()
    {
        using var game = RunningGame.Start(level: 3, coins: 70, host => host.Device.UtcNow = new(2026, 3, 1));
        var began = AsynDateTime.GoogleNow;
        Assert.True(Player.lifeInfo.isInfinite);
        game.PassTime(TimeSpan.FromHours(1));
        Assert.Equal((began.AddHours(1), false), (AsynDateTime.GoogleNow, Player.lifeInfo.isInfinite));

        game.Restart(after: TimeSpan.FromDays(2));
        Assert.Equal((3, 70, 2), (Player.Level, Player.Coin, (AsynDateTime.GoogleNow - began).Days));
        Assert.True(SceneLoader.Instance!.IsGameScene);
    }

    [Fact]
    public void A_failed_start_reports_the_reason() => Assert.Throws<FormatException>(() => RunningGame.Start(arrange: _ =>
        Project.OnLevelLoaded.Add(() => throw new FormatException())));

    [Fact]
    public void A_button_that_is_covered_can_not_be_tapped()
    {
        using var game = RunningGame.Start();
        game.Press(Key.Escape);
        ConfirmPopup.Instance!.Show("Title", "Text", null);
        game.Step();
        Assert.Throws<TimeoutException>(() => game.Tap("pause_popup_button_continue"));

        game.Tap("confirm_popup_button_no");
        Assert.Equal((false, true), (game.Shows<ConfirmPopup>(), game.Shows<PausePopup>()));
        game.Tap("pause_popup_button_continue");
        Assert.False(game.Shows<PausePopup>());
    }
}
