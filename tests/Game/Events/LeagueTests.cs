using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Tests.Events;

public sealed class LeagueTests : IDisposable
{
    const string Join = "league_popup_button_join";

    static readonly TimeSpan week = TimeSpan.FromDays(7);

    readonly RunningGame game = RunningGame.Start(level: 2, coins: 0);

    public LeagueTests()
    {
        game.UntilOnline();
        PlayerStatus.Instance.SetLevel(LevelFileManager.Instance.maxLevel + 1);
        game.GoHome();
    }

    static RoyalLeagueStatus League => RoyalLeagueStatus.Instance;
    static HomeManager Home => HomeManager.Instance!;
    static int OwnScore => RoyalLeagueStatus.GetUserItemResData(League.cacheDataRes!.ItemDatas)!.Score;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_round_keeps_its_level_until_it_is_won_and_a_streak_multiplies_its_crowns()
    {
        JoinAndLeave();
        Home.StartLevel();
        game.Until(() => SceneLoader.Instance!.IsGameScene);
        Assert.Equal(LevelMark.Hard, ScrewGameManager.Instance!.levelData!.levelHardMark);
        Assert.Equal(League.PlayingLevel, League.GetRandomLevel());

        Win(6);
        PlayerStatus.Instance.WinStreak = 0;
        Win(1);
        const int Crowns = 1 + 5 + 10 + 25 + 100 + 100 + 1;
        Assert.Equal((8, Crowns, Crowns, Crowns), (League.round, League.crownNum, PlayerStatus.Instance.Cup, OwnScore));
    }

    [Fact]
    public void The_win_screen_flies_the_crowns_to_the_icon_and_leads_to_the_next_round()
    {
        JoinAndLeave();
        Win(1);
        Home.StartLevel();
        game.Until(() => SceneLoader.Instance!.IsGameScene && UIManager.Instance!.UIShowCompleted);
        int level = League.PlayingLevel;
        BoardPlay.WinByForce(game);
        game.Until(() => SpawnerManager.Instance!.RunningSpawners.Any(spawner => spawner is EventItemSpawner { numTxt.Text: "+5" }));
        Assert.Equal("Round 2", WinPopup.Existing!.txtLevel.Text);
        game.Tap("win_popup_button_continue");
        game.Until(() => League.PlayingLevel > 0 && SceneLoader.Instance!.IsGameScene);
        Assert.NotEqual(level, League.PlayingLevel);
        Assert.Equal(0, PipelineDataManager.Instance.GetRetryCount(PlayerStatus.Instance.Level));
        Assert.Equal((3, 6), (League.round, OwnScore));
    }

    [Fact]
    public void No_level_is_repeated_while_others_of_its_kind_are_left()
    {
        var levels = LevelFileManager.Instance[LevelSource.Main].ToLookup(level => level.type, level => level.level);
        var drawn = new List<(int Round, int Level)>();
        for (; League.round <= 3 * levels[LevelMark.Hard].Count(); League.Round++) drawn.Add((League.round, League.GetRandomLevel()));
        foreach (var kind in drawn.GroupBy(each => each.Round % 10 is 5 or 9 ? LevelMark.SuperHard : LevelMark.Hard, each => each.Level))
            foreach (int[] pass in kind.Chunk(levels[kind.Key].Count()))
                Assert.Equal(pass.Order(), levels[kind.Key].Intersect(pass));
    }

    [Fact]
    public void A_newcomer_gets_the_rest_of_the_week_that_everyone_shares()
    {
        Assert.Equal(DayOfWeek.Thursday, AsynDateTime.GoogleNow.DayOfWeek);
        JoinAndLeave();
        Assert.Equal((DayOfWeek.Monday, 3), (League.EndTime.DayOfWeek, (League.EndTime - AsynDateTime.GoogleNow).Days));
    }

    [Theory]
    [InlineData(17, false, 1, 2000)]
    [InlineData(10, true, 8, 300)]
    [InlineData(8, false, 11, 0)]
    public void The_best_ten_claim_their_prize_once_after_the_week(int wins, bool isClosed, int rank, int coins)
    {
        JoinAndLeave();
        Win(wins);
        if (isClosed) RestartAfter(week);
        else game.PassTime(week);
        game.Run(1);
        Assert.Equal((rank, coins > 0), (League.rank, League.IsClaimable));
        if (coins > 0)
        {
            Claim();
            game.Until(() => SequenceManager.IsScreenFree && Home.IsShowing);
        }
        Assert.Equal((coins, coins, false), (PlayerStatus.Instance.Coin, Home.coinInfo.coinNum, Home.coinInfo.StopUpdate));

        // The backend keeps this leaderboard until the player joins again.
        RestartAfter(default);
        game.PassTime(week);
        game.Run(1);
        Assert.Equal((EventState.Finished, coins), (League.state, PlayerStatus.Instance.Coin));
        JoinAndLeave();
        Assert.Equal((1, 0), (League.round, OwnScore));
    }

    [Fact]
    public void A_prize_is_kept_if_the_game_closes_while_it_is_flying()
    {
        JoinAndLeave();
        Win(10);
        game.PassTime(week);
        game.Until(() => League.IsClaimable);
        Claim();
        RestartAfter(default);
        Assert.Equal((300, false), (PlayerStatus.Instance.Coin, League.IsClaimable));
    }

    [Fact]
    public void A_player_who_closes_the_board_at_the_very_end_of_the_week_keeps_the_prize()
    {
        JoinAndLeave();
        Win(17);
        game.PassTime(League.EndTime - AsynDateTime.GoogleNow - TimeSpan.FromSeconds(3));
        RoyalLeagueLeaderboardPopup.Instance!.ShowPopup();
        game.Until(() => League.IsFinished);
        Assert.True(League.HasJoined); // the league only notices its end at the next tick
        game.Press(Key.Escape);
        game.Until(() => League.IsClaimable);
    }

    [Theory]
    [InlineData(true, "win_popup_button_continue")]
    [InlineData(false, "info_popup_button_retry")]
    public void A_round_that_outlasts_the_week_leads_home_and_not_to_a_level_beyond_the_last(bool isWon, string next)
    {
        JoinAndLeave();
        Home.StartLevel();
        game.Until(() => SceneLoader.Instance!.IsGameScene && UIManager.Instance!.UIShowCompleted);
        game.PassTime(week);
        if (isWon)
        {
            BoardPlay.WinByForce(game);
            Assert.Equal("Round 1", game.Await<WinPopup>().txtLevel.Text);
        }
        else
        {
            game.Lose();
            game.GiveUp();
        }
        game.Tap(next);
        game.Until(() => !SceneLoader.Instance!.IsLoading && ScrewGameManager.Instance == null);
        Assert.True(SceneLoader.Instance!.IsMenuScene);
    }

    [Fact]
    public void Without_the_backend_nobody_can_join_and_crowns_and_prizes_wait_for_its_return()
    {
        game.Backend.Stop();
        Home.StartLevel();
        game.Tap(Join);
        Assert.Contains(game.Texts(), text => text.key == "text_popup_text_plscheckinternet");
        game.Backend.Start();
        game.Run(8);
        Assert.False(League.HasJoined);
        game.Press(Key.Escape);
        JoinAndLeave();

        game.Backend.Stop();
        Win(10);
        game.PassTime(week);
        game.GoHome().StartLevel();
        game.Until(() => RoyalLeagueLeaderboardPopup.Existing is { DoneShow: true });
        game.Press(Key.Escape);
        game.Backend.Start();
        game.Until(() => League.IsClaimable);
        Assert.Equal((8, 641), (League.rank, OwnScore));
    }

    [Fact]
    public void If_the_backend_does_not_reply_a_notice_is_shown_until_the_next_login()
    {
        game.Backend.World.Switches.Hold();
        var board = RoyalLeagueLeaderboardPopup.Instance!;
        board.ShowPopup();
        game.Until(() => board.offlineNotice.Active && !board.itemManager.loadingIcon!.Active, seconds: 6);
        game.Backend.World.Switches.Release();
        game.Backend.World.Switches.DropSockets();
        game.Until(() => board.itemManager.Datas.Count == 30 && !board.offlineNotice.Active);
    }

    [Fact]
    public void Two_updates_at_once_send_the_missing_crowns_once()
    {
        JoinAndLeave();
        League.CrownNum = 40;
        League.UpdateRank();
        League.UpdateRank();
        game.Run(1);
        Assert.Single(game.Host.Http.Sockets[^1].Sent, frame => frame.Contains("\"ap\"") && frame.Contains("40"));
        Assert.Equal(40, OwnScore);
    }

    [Fact]
    public void New_levels_end_the_league_and_bring_back_the_skill_from_before_it()
    {
        PipelineDataManager.Instance.UserSkillLevel = UserSkillLevel.D_Gioi;
        JoinAndLeave();
        Win(17);
        PipelineDataManager.Instance.UserSkillLevel = UserSkillLevel.A_Kem;
        PlayerStatus.Instance.SetLevel(LevelFileManager.Instance.maxLevel);
        SignInManager.Instance!.OnLoginSuccess.Invoke();
        Assert.Equal(UserSkillLevel.D_Gioi, PipelineDataManager.Instance.UserSkillLevel);
        game.Until(() => League.IsClaimable);
    }

    void JoinAndLeave()
    {
        game.Until(() => Home.IsShowing && SequenceManager.IsScreenFree);
        Home.StartLevel();
        game.Tap(Join);
        game.Until(() => RoyalLeagueLeaderboardPopup.Existing is { DoneShow: true, itemManager.Datas.Count: 30 });
        game.Press(Key.Escape);
        game.Run(1);
    }

    void Claim()
    {
        Home.StartLevel();
        game.Until(() => RoyalLeagueLeaderboardPopup.Existing is { DoneShow: true });
        game.Tap("home_text_evntState_claim");
    }

    void Win(int rounds)
    {
        for (int i = 0; i < rounds; i++)
        {
            League.GetRandomLevel();
            PlayerStatus.Instance.WinStreak++;
            EventGameResultHandler.OnWinLevel(new());
        }
        game.Run(0.5f);
    }

    void RestartAfter(TimeSpan time)
    {
        game.Restart(time);
        game.UntilOnline();
        game.GoHome();
    }
}
