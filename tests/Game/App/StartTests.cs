using System.Globalization;

namespace Velkora.Game.Tests.App;

public sealed class StartTests
{
    static PlayerStatus Player => PlayerStatus.Instance;
    static LifeObj Lives => Player.lifeInfo;

    static int IsPlaying
    {
        get => Runtime.Current.Preferences.GetInt("IsPlaying");
        set => Runtime.Current.Preferences.Set("IsPlaying", value);
    }

    [Theory]
    [InlineData(5, 1, SceneName.GameScene)]
    [InlineData(0, 1, SceneName.MenuScene)]
    [InlineData(1, 1, SceneName.MenuScene, 1)] // the abandoned level costs the last life
    [InlineData(5, 1000, SceneName.MenuScene)]
    public void The_game_starts_with_the_next_level_or_at_home(int lives, int level, SceneName first, int wasPlaying = 0)
    {
        using var game = RunningGame.Launch(host => Arrange(host));
        Lives.Number = lives;
        Player.SetLevel(level);
        IsPlaying = wasPlaying;
        SceneLoader.Instance!.Init();
        game.Run(0.2f);
        Assert.Equal(first, SceneLoader.Instance.curScene);
    }

    [Theory]
    [InlineData(3, 0, 2, 0)]
    [InlineData(0, 0, 0, 0)]
    [InlineData(3, 1000, 3, 700)]
    [InlineData(3, 1000, 2, 0, 1)] // lives were unlimited, but only by the device's time
    public void A_level_that_was_left_by_closing_the_game_is_lost_once_the_time_is_known(
        int lives, int endlessSeconds, int livesLeft, int secondsLeft, int hoursSlow = 0)
    {
        using var game = RunningGame.Launch(host => Arrange(host, hoursSlow));
        Lives.Number = lives;
        if (endlessSeconds > 0) Lives.AddInfiniteTime(endlessSeconds);
        (Player.WinStreak, Player.LoseStreak, IsPlaying) = (4, 0, 1);
        SceneLoader.Instance!.Init();
        Assert.Equal((lives, 0), (Lives.number, IsPlaying));

        IsPlaying = 1; // the next level has already begun
        game.Run(0.2f);
        Assert.Equal((livesLeft, secondsLeft, 0, 1, 1),
            (Lives.number, (int)Math.Round(Lives.infRemainTime), Player.WinStreak, Player.LoseStreak, IsPlaying));
    }

    [Fact]
    public void With_unlimited_lives_the_game_starts_in_the_level_however_many_lives_are_owed()
    {
        using var game = RunningGame.Launch(host => Arrange(host));
        Lives.Number = 1;
        Lives.AddInfiniteTime(1000);
        IsPlaying = 1;
        game.Runtime.Preferences.Set("OwedLives", Lives.MaxLife);
        SceneLoader.Instance!.Init();
        game.Run(0.2f);
        Assert.Equal(SceneName.GameScene, SceneLoader.Instance.curScene);
    }

    [Theory, InlineData(0, SceneName.MenuScene), InlineData(10, SceneName.GameScene)]
    public void A_player_who_ran_out_of_lives_starts_with_the_next_level_once_a_life_is_back(int hours, SceneName expected)
    {
        using var game = RunningGame.Launch(host => Arrange(host));
        Lives.Number = 0;
        game.Restart(after: TimeSpan.FromHours(hours));
        SceneLoader.Instance!.Init();
        game.Run(0.2f);
        Assert.Equal(expected, SceneLoader.Instance.curScene);
    }

    [Fact]
    public void A_cost_that_waits_for_the_time_is_still_charged_when_the_game_closes_before_it_is_known()
    {
        using var game = RunningGame.Launch();
        IsPlaying = 1;
        SceneLoader.Instance!.Init();
        Assert.True(AsynDateTime.IsAsking);
        Assert.False(Lives.isInfinite);

        game.Restart();
        SceneLoader.Instance!.Init();
        game.Until(() => !AsynDateTime.IsAsking);
        game.Run(0.1f);
        Assert.Equal(30 * 60 - UserAssistant.QuitCost, Lives.infRemainTime, tolerance: 2);
    }

    [Theory, InlineData(1), InlineData(9999)]
    public void Lives_keep_working_after_an_absurd_date_in_the_save(int year)
    {
        using var game = RunningGame.Launch(host => Arrange(host));
        var absurd = year == 1 ? DateTime.MinValue : DateTime.MaxValue;
        Lives.RestoreEndTime = absurd;
        Lives.Number = 3;
        Lives.RestoreEndTime = absurd;
        Lives.AddLives(1);
        Assert.Equal(4, Lives.Number);

        Lives.InfEndTime = absurd;
        Lives.AddInfiniteTime(60);
        game.Run(2);
        Assert.True(Lives.isInfinite);
    }

    /// <summary>Makes the player start without unlimited lives, on a device whose clock may be slow.</summary>
    static void Arrange(HeadlessHost host, int hoursSlow = 0)
    {
        host.SwitchOffUnlimitedLives();
        var now = host.Device.UtcNow.AddHours(hoursSlow);
        host.Http.Answer = _ => new(200, "", ("Date", now.ToString("R", CultureInfo.InvariantCulture)));
    }
}
