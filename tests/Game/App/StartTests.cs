namespace Velkora.Game.Tests.App;

public sealed class StartTests : IDisposable
{
    readonly HeadlessHost host = new();

    public StartTests()
    {
        AppScene.Build();
        Lives.ClearInfiniteTime();
    }

    static PlayerStatus Player => PlayerStatus.Instance;
    static LifeObj Lives => Player.lifeInfo;

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(5, 1, true, SceneName.GameScene)]
    [InlineData(0, 1, true, SceneName.MenuScene)]
    [InlineData(5, 1000, true, SceneName.MenuScene)]
    [InlineData(0, 1, false, SceneName.GameScene)]
    public void The_game_begins_with_the_next_level_or_at_home(int lives, int level, bool hasHome, SceneName first)
    {
        if (hasHome) host.Runtime.Scenes.Register(nameof(SceneName.MenuScene), _ => { });
        Lives.Number = lives;
        Player.SetLevel(level);
        SceneLoader.Instance!.Init();
        host.Run(0.2f);
        Assert.Equal(first, SceneLoader.Instance.curScene);
    }

    [Theory]
    [InlineData(3, 0, 2, 0)]
    [InlineData(0, 0, 0, 0)]
    [InlineData(3, 1000, 3, 700)]
    public void A_level_that_was_left_by_closing_the_game_is_lost(int lives, int endlessSeconds, int livesLeft, int secondsLeft)
    {
        Lives.Number = lives;
        if (endlessSeconds > 0) Lives.AddInfiniteTime(endlessSeconds);
        (Player.WinStreak, Player.LoseStreak) = (4, 0);
        host.Runtime.Preferences.Set("IsPlaying", 1);
        SceneLoader.Instance!.Init();
        Assert.Equal((livesLeft, secondsLeft, 0, 1, 0),
            (Lives.number, (int)Math.Round(Lives.infRemainTime), Player.WinStreak, Player.LoseStreak, host.Runtime.Preferences.GetInt("IsPlaying")));
    }
}
