using Velkora.Game.Events;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Tests.Events;

public sealed class BattleRuleTests : BattleGame
{
    static DateTime Now => AsynDateTime.GoogleNow;

    [Theory]
    [InlineData(100, 30, false, 68, 72)]
    [InlineData(71, 50, true, 33, 36)]
    [InlineData(2, 50, true, 0, 0)]
    [InlineData(2, 50, false, 1, 1)]
    [InlineData(22, 50, false, 11, 11)]
    public void A_stage_eliminates_its_share_of_the_other_players_and_their_names(int before, int percent, bool fail, int fewest, int most)
    {
        game.JoinBattle();
        SurvivalBattleConfig.Instance.dropRates[Battle.DropRateIdx].dropPercent[0] = percent;
        Battle.PlayerCount = before;
        Battle.DropPlayer(fail);
        Assert.InRange(Battle.playerCount, fewest, most);
        Assert.Equal((before, Math.Clamp(Battle.playerCount - 1, 0, 20)), (Battle.prevPlayerCount, Battle.fakePlayerList.Count));
    }

    [Fact]
    public void Seven_stages_pay_one_share_which_no_loss_no_join_and_no_second_claim_changes()
    {
        Battle.Level = 1;
        game.JoinBattle(stages: 6).Level = 8;
        Assert.Equal((6, 3), (Battle.Level, Battle.DropRateIdx));
        Battle.Level = 7;
        int survivors = Battle.playerCount;
        var profile = SurvivalBattleConfig.Instance.dropRates[3];
        Assert.Equal((4, 6), (profile.minPlayer[^1], profile.maxPlayer[^1]));
        Assert.InRange(survivors, 5, 7);

        Battle.OnLoseLevel();
        Battle.JoinEvent(Assert.False);
        Battle.OnClaim();
        Battle.OnClaim();
        Assert.Equal((2500 / survivors, 1), (Player.Coin, Battle.WinCount));
        Assert.Equal((EventState.WaitingFinish, false), (Battle.state, Battle.FirstUnlock));
        Assert.Equal([$"7_{survivors}"], Reported("liveops_action", "liveops_step_info"));
    }

    [Fact]
    public void A_fall_costs_a_quarter_of_an_hour_and_so_does_a_level_started_while_the_battle_is_paused()
    {
        game.JoinBattle(stages: 2).OnPause();
        Battle.OnResume();
        Battle.OnStartGame();
        Assert.True(Battle.HasJoined);
        Battle.OnPause();
        Battle.OnStartGame();
        game.Restart(after: TimeSpan.FromMinutes(14));
        Assert.Equal((EventState.WaitRejoin, false), (Battle.state, Battle.IsPaused));
        game.PassTime(TimeSpan.FromMinutes(1.5));
        Assert.Equal(EventState.Started, Battle.state);
        game.Restart(after: TimeSpan.FromHours(20)); // a new day doesn't make the player wait again
        Assert.Equal(EventState.Started, Battle.state);
    }

    [Fact]
    public void A_wait_of_a_day_or_longer_keeps_the_player_out_too()
    {
        game.JoinBattle().rejoinDuration = 2 * 24 * 60;
        Battle.OnLose();
        game.PassTime(TimeSpan.FromHours(11));
        Assert.Equal((true, EventState.WaitRejoin), (Battle.IsWaitingRejoin, Battle.state));
    }

    [Fact]
    public void A_fall_while_the_clock_was_ahead_keeps_nobody_out_once_it_is_corrected()
    {
        game.Restart(after: TimeSpan.FromDays(30));
        game.JoinBattle().OnLose();
        game.Restart(after: TimeSpan.FromDays(-30));
        Assert.Equal((false, EventState.Started), (Battle.IsWaitingRejoin, Battle.state));
    }

    [Theory]
    [InlineData(200, 9, 0, 2, "Joined 7 100 False")]
    [InlineData(200, 3, 250, 1, "Joined 3 100 True")]
    [InlineData(110, 2, 35, 0, "WaitRejoin 2 35 False")]
    [InlineData(450, -1, -5, 0, "WaitRejoin 0 0 False")]
    [InlineData(300, 7, 6, 0, "Claimable 7 6 False")]
    [InlineData(0, 0, 0, 1, "NotStart 0 0 False")]
    public void The_cloud_section_is_limited_to_valid_values(int state, int level, int players, int paused, string read)
    {
        int end = Now.AddHours(5).GetElapsedTime(TimeType.Minute);
        DataPersistent.RunInTransaction(() =>
        {
            ServerDataSave.ServerData!.sbD = new() { s = state, l = level, p = players, i = paused, eT = end, e = end, r = end - 290 };
            Battle.ReadServer();
        });
        game.Run(2);
        Assert.Equal(read, $"{Battle.state} {Battle.level} {Battle.playerCount} {Battle.isPaused}");
        if (state > 0) Assert.Equal((5, Math.Clamp(Battle.playerCount - 1, 0, 20)), (HoursLeft, Battle.fakePlayerList.Count));
    }

    [Fact]
    public void A_seventh_win_that_waits_for_the_board_earns_nothing_in_a_battle_that_ended_on_another_device()
    {
        game.JoinBattle(stages: 6).isStageOwed = true;
        int end = Now.AddHours(-1).GetElapsedTime(TimeType.Minute);
        DataPersistent.RunInTransaction(() =>
        {
            ServerDataSave.ServerData!.sbD = new() { s = (int)EventState.Joined, l = 3, p = 40, eT = end, e = end };
            Battle.ReadServer();
        });
        Assert.False(Battle.IsClaimable);
    }

    [Fact]
    public void A_new_device_continues_the_battle()
    {
        var (players, end) = (game.JoinBattle(stages: 3).playerCount, Battle.EndTime);
        game.Restart(arrange: Tests.Player.CloudSaveTests.KeepOnlyTheAccount);
        game.UntilOnline();
        Assert.Equal((true, 3, players, true), (Battle.HasJoined, Battle.Level, Battle.PlayerCount, Battle.UnlockShowed));
        Assert.Equal(end, Battle.EndTime, TimeSpan.FromMinutes(1));
    }

    /// <summary>Each day the player does one thing, and the night passes at home, over the board, or with the game closed.</summary>
    [Fact]
    public void Over_five_weeks_every_day_has_a_battle_and_every_prize_is_paid_once()
    {
        game.JoinBattle();
        int owed = 0, prizes = 0;
        for (int day = 0; day < 35; day++)
        {
            game.GoHome();
            if (Battle.IsClaimable)
            {
                TapIcon();
                Close();
                game.Tap("home_text_evntState_claim");
                game.GoHome();
            }
            Assert.Equal(owed, Player.Coin);
            if (Battle.IsWaitRejoin) game.PassTime(TimeSpan.FromMinutes(31));
            bool isDoneForTheWeekend = Battle.IsWaitingFinish && Now.DayOfWeek == DayOfWeek.Sunday;
            if (day > 0) Assert.True(Battle.IsStarting || Battle.HasJoined || isDoneForTheWeekend, $"{day}: {Battle.state}");

            if (Battle.IsStarting && day % 5 != 4) Battle.OnJoinSuccess(new());
            for (int stage = 1; stage <= (day % 4 < 2 ? 7 : 3); stage++) Battle.Level = stage;
            if (Battle.IsClaimable) (owed, prizes) = (owed + Battle.MyReward(), prizes + 1);
            if (day % 4 == 0) Battle.OnClaim();
            if (day % 4 == 2) Battle.OnLose();

            var night = TimeSpan.FromDays(day % 11 == 10 ? 3 : 1) + TimeSpan.FromMinutes(2);
            if (day % 3 == 1 && game.BattleIcon().IsOn) TapIcon();
            if (day % 6 == 5) game.Restart(after: night);
            else game.PassTime(night);
            game.Until(() => Connection.IsNetworkOpen);
        }
        Assert.InRange(prizes, 10, 18);
    }

    static int HoursLeft => (int)Math.Round(Battle.RemainSeconds / 3600);
}
