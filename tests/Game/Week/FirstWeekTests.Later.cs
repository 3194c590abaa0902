using Velkora.Game.Director;
using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Game.Tests.Player;

namespace Velkora.Game.Tests.Week;

// From Tuesday on.
partial class FirstWeekTests
{
    /// <summary>Makes a win pay 30, 60 or 100 coins, depending on the level's mark, in each of the test groups A0 to A9.</summary>
    const string RicherWins = """
        "AllAbTestData": { "allABTests": [{
          "id": 1, "_startTimeStr": "1/1/2026", "_endTimeStr": "31/3/2026", "_endTimeAbTestStr": "1/5/2026", "conditionalClause": {},
          "groupA": { "groups": [], "isActive": true, "assignConfig": [] },
          "groupB": { "groups": [0, 1, 2, 3, 4, 5, 6, 7, 8, 9], "isActive": true, "assignConfig": [
            { "key": 64, "value": "{\"cl\":[{\"m\":0,\"c\":30},{\"m\":1,\"c\":60},{\"m\":2,\"c\":100}]}" }
          ] }
        }] }
        """;

    void Comes_back_every_day_and_wins_the_week()
    {
        PlayADay(2, hour: 8, loginCoins: 0);
        PlayADay(3, hour: 12, loginCoins: 150, hasNewBattle: false);
        PlayADay(4, hour: 17, loginCoins: 0);
        PlayADay(5, hour: 20, loginCoins: 0, hasNewBattle: false);
        PlayADay(6, hour: 22, loginCoins: 100);
        PlayADay(7, hour: 10, loginCoins: 300, hasNewBattle: false);
        Assert.Equal(6, SurvivalBattleStatus.Instance.Level); // Saturday's battle lasts over the weekend

        WaitUntil(monday.AddDays(7).AddMinutes(-1));
        new WeeklyOptions { WeeklyLeaderboardRank = 1 }.ApplyWeeklyLeaderboardRank();

        Restart(at: monday.AddDays(7).AddHours(10));
        LeaveLevel();
        Open(MenuTabID.Leaderboard);
        Assert.Equal("#1", AwaitWeeklyLeaderboard().weeklyHeader.Rank.Text);
        Tap("home_text_evntState_claim");
        TakePrizes(coins: 1000);

        Restart();
        LeaveLevel();
        Open(MenuTabID.Leaderboard);
        Assert.False(AwaitWeeklyLeaderboard().weeklyHeader.Claim.IsOn);
        Open(MenuTabID.Home);
    }

    /// <summary>Plays one day. Three wins complete a task, and use up the day's ads that multiply a win.</summary>
    void PlayADay(int day, int hour, int loginCoins, bool hasNewBattle = true)
    {
        Restart(at: monday.AddDays(day - 1).AddHours(hour));
        LeaveLevel();
        ClaimLoginDay(day, loginCoins);
        TapIcon<DailyTaskInfo>();
        Assert.All(AwaitPopup<DailyTaskPopup>().taskItems, task => Assert.StartsWith("0/", task.progressPC.valueTxt!.Text));
        Close<DailyTaskPopup>();
        if (hasNewBattle)
        {
            TapIcon<SurvivalBattleInfo>();
            JoinBattle();
        }

        Play();
        for (int win = 0; win < 3; win++) Win(watchesAd: true);
        Assert.NotEqual(AdsState.CanWatch, AdsDataManager.Instance[AdLocation.X2GoldWin].state);
        LeaveLevel();
        ClaimTask("Win 3 levels", coins: 50);
    }

    /// <summary>Ten rounds in a row bring 641 crowns, which seven of the bots beat.</summary>
    void Wins_the_last_level_and_a_place_in_the_league()
    {
        new DirectorOptions { lvlIndex = LevelFileManager.Instance.maxLevel }.PlayLevel();
        Play();
        Win();
        JoinLeague();
        Play();
        for (int round = 1; round <= 10; round++) Win();

        Restart(at: monday.AddDays(14).AddHours(10));
        Play();
        var board = AwaitPopup<RoyalLeagueLeaderboardPopup>();
        game.Until(() => WordsOn(board).Contains("You finished #8!"));
        purse.Earn(300, board.itemManager.FindCurrentUserItem()!);
        Tap("home_text_evntState_claim");
    }

    void Gets_new_values_and_notices_from_the_server()
    {
        ChangeRemoteFile(RicherWins);
        Restart();
        (awards[LevelMark.Normal], awards[LevelMark.Hard], awards[LevelMark.SuperHard]) = (30, 60, 100);
        JoinLeague();
        Play();
        Win();

        AssertLockedOut(""" "maintain_inform": true """, "Maintenance", "info_popup_button_ok");
        AssertLockedOut(""" "android_force_update": true """, "Update", "info_popup_button_update");

        ChangeRemoteFile("");
        Restart();
        AwaitHome();
    }

    void AssertLockedOut(string entry, string title, string button)
    {
        ChangeRemoteFile(entry);
        Restart();
        Assert.Contains(title, WordsOn(AwaitPopup<InfoPopup>()));
        Tap(button);
        game.Until(() => game.Runtime.Application.WantsToQuit);
    }

    void Is_notified_of_full_lives_and_starts_over()
    {
        Play();
        TapAScrew();
        LeaveLevel();
        game.Host.Minimize();
        game.PassTime(TimeSpan.FromMinutes(19));
        Assert.Equal((4, 0), (Lives.Number, game.Notifications.Count));
        game.PassTime(TimeSpan.FromMinutes(2));
        Assert.Equal((5, GameNotificationsManager.FullLiveID), (Lives.Number, Assert.Single(game.Notifications).Id));
        game.Host.Restore();
        game.Host.Minimize();
        game.PassTime(TimeSpan.FromHours(1));
        Assert.Single(game.Notifications);
        game.Host.Restore();

        string account = Me.Id;
        new PlayerOptions().ClearData();
        purse.Reset(coins: 100);
        AwaitLevel();
        Restart();
        game.UntilOnline();
        AwaitLevel();
        Assert.Equal((1, account, (1, 100)), (Me.Level, Me.Id, game.ServerProgress));
        Assert.Equal("tut_gamescene_gamelogic_001", Guide.CurrentMessageKey);
    }
}
