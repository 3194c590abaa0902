using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;

namespace Velkora.Game.Tests.App;

public sealed class DebugOptionsTests
{
    static PlayerStatus Player => PlayerStatus.Instance;
    static WeeklyLeaderboardStatus Week => WeeklyLeaderboardStatus.Instance;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_debug_panel_the_space_bar_and_ad_cheats_are_for_testers_only(bool isTester)
    {
        using var game = RunningGame.Start(level: 14, arrange: host =>
        {
            DebugOptions.IsOn = isTester;
            host.SetRemote("weekly_leaderboard_unlock_level", 2);
        });
        var ads = AdsManager.Instance!;
        (ads.CheatAds, ads.NoCooldownAds) = (true, true);
        Assert.Equal((isTester, isTester, isTester), (ads.CheatAds, ads.NoCooldownAds, game.Runtime.Scenes.Find<DebugPanel>() != null));

        game.UntilOnline();
        var home = game.GoHome();
        game.Press(Key.Space);
        Assert.True(Week.HasJoined);
        home.ActiveMenuTab(MenuTabID.Leaderboard);
        game.Run(1);
        game.Press(Key.Space);
        Assert.Equal(isTester, Week.IsClaimed);

        DailyTaskPopup.Open();
        game.Run(1);
        game.Press(Key.Space);
        Assert.Equal(isTester, DailyTaskStatus.Instance.CollectedBonusPrize);
    }

    [Fact]
    public void A_jump_to_an_earlier_level_survives_the_cloud_save_and_only_loads_the_level_during_play()
    {
        using var game = RunningGame.Start(level: 30);
        game.UntilOnline();
        var board = ScrewGameManager.Instance!;
        new DirectorOptions { lvlIndex = 20 }.PlayLevel();
        game.Until(() => SceneLoader.Instance!.IsGameScene);
        Assert.True(board.IsDestroyed);

        game.GoHome();
        new DirectorOptions { lvlIndex = 10 }.PlayLevel();
        Assert.True(SceneLoader.Instance!.IsMenuScene);
        game.Run(2);
        game.Restart();
        game.UntilOnline();
        Assert.Equal(10, Player.Level);
    }

    [Fact]
    public void After_clearing_its_data_the_game_starts_at_level_1_in_English_and_restores_nothing()
    {
        using var game = RunningGame.Start(level: 30, coins: 777);
        game.UntilOnline();
        game.GoHome();
        LocalizationManager.Instance.ChangeLaguage(LanguageSetting.German);
        new PlayerOptions().ClearData();
        game.Until(() => SceneLoader.Instance!.IsGameScene);
        Assert.Equal((int)LanguageSetting.English, game.Runtime.Preferences.GetInt(LocalizationManager.PREFS_LANGUAGE_SETTING, -1));

        game.Run(1);
        game.Restart();
        game.UntilOnline();
        Assert.Equal((1, FirebaseRemote.GetGoldStart()), (Player.Level, Player.Coin));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 3)]
    [InlineData(40, 9)]
    public void Choosing_a_rank_gives_the_player_one_point_more_than_the_bot_on_it(int wanted, int expected)
    {
        using var game = RunningGame.Start(level: 3);
        game.UntilOnline();
        new WeeklyOptions().ApplyWeeklyLeaderboardScore();
        game.Until(() => Week.HasJoined);
        foreach (var (slot, bot) in Week.bots!.Index()) bot.score = 10 * (slot + 1);

        var options = new WeeklyOptions { WeeklyLeaderboardRank = wanted };
        options.ApplyWeeklyLeaderboardRank();
        Assert.Equal((Week.unlockLevel, expected, 101 - 10 * expected), (Player.Level, options.WeeklyLeaderboardRank, Week.Score));
    }

    [Theory]
    [InlineData(9, 7)]
    [InlineData(-2, 0)]
    public void Choosing_a_stage_joins_the_battle(int wanted, int expected)
    {
        using var game = RunningGame.Start(level: 20);
        var (options, battle) = (new SurvivalOptions { SurvivalBattleStage = wanted }, SurvivalBattleStatus.Instance);
        options.ApplySurvivalBattleStage();
        Assert.Equal((true, 100, expected, expected), (battle.HasJoined, battle.PlayerCount, battle.Level, options.SurvivalBattleStage));
    }
}
