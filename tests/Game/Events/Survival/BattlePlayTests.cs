using Velkora.Game.Board;
using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Game.Tests.Home;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Tests.Events;

public sealed class BattleUnlockTests() : BattleGame(level: 16)
{
    [Fact]
    public void The_player_is_invited_at_the_unlock_level_and_the_first_board_explains_itself()
    {
        var home = game.GoHome();
        game.Tap(Join);
        game.Run(1);
        Assert.Null(BoardPlay.FindButton(Continue));
        game.Tap(Continue);
        Assert.Equal("100/100", SurvivalBattleFindPopup.Existing!.txtFoundPlayerCount.Text);
        game.Until(() => WQTutorialManager.Instance!.IsShowing);
        for (int step = 0; step < 3; step++)
        {
            game.Run(1.5f);
            game.Host.Tap(new Vector2(40, 200));
        }
        game.Run(1);
        Assert.Equal(("Board", true), (Top, WQTutorialManager.Instance!.IsTutorialDone(TutID.SurvivalBattleIntro)));
        Close();
        Assert.Equal((true, true, 20), (BoardPlay.IsInReach(home.Play()), Battle.HasJoined, Battle.fakePlayerList.Count));
        Assert.Equal(["1"], Reported("liveops_enter", "is_first_join"));
    }

    [Fact]
    public void A_battle_that_the_server_has_switched_off_never_starts()
    {
        using var off = AtHome.Start(level: 16, ("survival_enable", "false"));
        off.Run(1);
        Assert.False(off.Shows<SurvivalBattleJoinPopup>());
        off.GoHome();
        Assert.Equal((false, false), (Battle.IsStarted, off.BattleIcon().IsOn));
    }
}

public sealed class BattlePlayTests : BattleGame
{
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_won_level_counts_as_one_stage_however_often_the_icon_is_tapped(int taps)
    {
        game.JoinBattle();
        for (int stage = 1; stage <= 2; stage++)
        {
            ShowWinScreen();
            for (int tap = 0; tap < taps; tap++)
            {
                TapIcon();
                Assert.Equal("Board", Top);
                Close();
            }
            LeaveWinScreen();
            Assert.Equal(stage, Battle.Level);
        }
    }

    [Theory]
    [InlineData("the last screw", 3)]
    [InlineData("the win screen", 3)]
    [InlineData("the board", 3)]
    [InlineData("the win screen without the backend", 2)]
    public void A_win_counts_as_one_stage_even_when_the_game_closes_at(string moment, int stages)
    {
        game.JoinBattle(stages: 2);
        game.Run(1);
        if (moment.EndsWith("backend")) game.Backend.Stop();
        game.Run(1);
        if (moment == "the last screw") GameManager.Instance!.OnGameResult(isWon: true);
        else ShowWinScreen();
        if (moment == "the board") TapIcon();
        for (int start = 0; start < 2; start++)
        {
            game.Restart();
            game.Run(12);
            Assert.Equal((18, stages), (Player.Level, Battle.Level));
        }
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 0)]
    [InlineData(true, 6)]
    public void The_last_win_counts_even_if_the_time_runs_out_while_its_win_screen_is_open(bool isClosed, int hoursLeftOfBattle)
    {
        game.JoinBattle(stages: 6);
        Battle.ActualEndTime = Battle.EndTime.AddHours(hoursLeftOfBattle);
        ShowWinScreen();
        if (isClosed) game.Restart(after: TimeLimit(hoursLate: 1));
        else game.PassTime(TimeLimit(hoursLate: 1));
        game.Until(() => Battle.IsClaimable);
    }

    [Fact]
    public void A_player_who_has_not_joined_is_led_home_and_invited_once_after_two_levels()
    {
        Battle.UnLockEvent();
        Battle.StartFromCalendar();
        for (int won = 0; won < 2; won++)
        {
            Assert.Null(HomeManager.Existing);
            ShowWinScreen();
            LeaveWinScreen();
        }
        Assert.Equal(("Join", false), (Top, Battle.ShouldGoBackMainMenu()));
    }

    [Fact]
    public void A_player_who_falls_waits_and_joins_again()
    {
        game.JoinBattle(stages: 3);
        SurvivalBattlePopup.Open(SurvivalBattlePopup.State.None, "home_screen", "user_click");
        Close();
        game.Lose();
        while (game.Shows<ContinuePopup>()) game.Press(Key.Escape);
        game.Until(() => SurvivalBattlePopup.Existing is { player.IsInLava: true, isAnimating: false });
        Assert.True(Board.nextBattle.Object.IsLive);
        Close();
        Assert.Equal("LevelFailed", Top);
        game.GoHome();
        TapIcon();
        var invitation = SurvivalBattleJoinPopup.Existing!;
        Assert.Equal(("survivalstart_text_infofailed", false), (invitation.txtDescriptChangeL!.key, invitation.btnJoin.IsOn));
        Assert.Equal((true, false), (invitation.remainTimeTxt!.Object.IsLive, invitation.txtDuration.Object.IsLive));
        game.PassTime(TimeSpan.FromMinutes(15));
        Assert.False(invitation.remainTimeTxt.Object.IsLive); // it would show the time of the round, which isn't the player's
        Assert.Equal((true, "36h"), (invitation.txtDuration.Object.IsLive, invitation.txtDuration.Text));
        game.Tap(Join);
        game.Tap(Continue);
        game.Run(0.5f);
        Assert.Equal(("0/7", "100/100", false), (Board.txtLevel.Text, Board.txtPlayerCount.Text, Board.player.IsInLava));
        Assert.Equal(7, Board.oilLands[0].winOtherPoses.Count(pose => pose.Children is [{ Object.Active: true }]));
        Assert.Equal(["fail"], Reported("liveops_action", "liveops_action"));
    }

    [Theory]
    [InlineData(0.25f, false, "survivalstart_text_infofailed")]
    [InlineData(0.75f, true, "survivalstart_text_info_normal")]
    public void A_player_who_runs_out_of_time_while_the_game_is_closed_waits_half_an_hour(float hoursLate, bool canJoin, string text)
    {
        game.JoinBattle(stages: 4);
        Battle.ActualEndTime = Battle.EndTime.AddDays(1);
        game.Restart(after: TimeLimit(hoursLate));
        game.GoHome();
        TapIcon();
        var invitation = SurvivalBattleJoinPopup.Existing!;
        Assert.Equal((text, canJoin), (invitation.txtDescriptChangeL!.key, invitation.btnJoin.IsOn));
    }

    [Theory]
    [InlineData("waits", "Join")]
    [InlineData("has run out", "Join")]
    [InlineData("is joined", "Board")]
    [InlineData("is won", "Board")]
    [InlineData("is offline", "NoInternet")]
    public void At_home_the_icon_leads_on_and_closing_leads_back_when_the_battle(string how, string opens)
    {
        game.JoinBattle(stages: how == "is won" ? 7 : 1);
        var home = game.GoHome();
        if (how == "waits") Battle.OnLose();
        if (how == "has run out") game.PassTime(TimeLimit(hoursLate: 1));
        if (how == "is offline") game.Backend.Stop();
        game.Run(1);
        TapIcon();
        Assert.Equal(opens, Top);
        Close();
        if (how == "is won") game.Tap("home_text_evntState_claim");
        game.Run(1);
        Assert.True(BoardPlay.IsInReach(home.Play()));
    }

    [Fact]
    public void A_battle_that_begins_while_the_player_stays_at_home_can_be_joined()
    {
        Battle.UnLockEvent();
        Battle.StartFromCalendar();
        game.GoHome();
        game.PassTime(TimeSpan.FromDays(2));
        game.Until(() => Connection.IsNetworkOpen);
        TapIcon();
        game.Tap(Join);
        Assert.Equal("Find", Top);
    }

    [Fact]
    public void The_invitation_shows_the_avatar_that_the_player_has_chosen_since_it_was_last_open()
    {
        Battle.StartFromCalendar();
        SurvivalBattleJoinPopup.Open();
        Close();
        Player.Avatar = 5;
        var faces = SurvivalBattleJoinPopup.Open()!.Object.AllBelow<AvatarIcon>().Select(face => face.icon.Picture);
        Assert.Equal(MenuSpriteManager.Instance!.GetAvatarIconSprite(5), faces.Last());
    }

    [Fact]
    public void Without_the_backend_nobody_can_join_and_no_stage_counts_until_it_is_back()
    {
        Battle.UnLockEvent();
        Battle.StartFromCalendar();
        SetBackend(isRunning: false);
        SurvivalBattleJoinPopup.Open();
        game.Tap(Join);
        Assert.Equal(("NoInternet", EventState.Started), (Top, Battle.state));
        Close();
        Battle.OnJoinSuccess(new());
        foreach (bool isRunning in new[] { false, true })
        {
            SetBackend(isRunning);
            ShowWinScreen();
            LeaveWinScreen();
            Assert.Equal(isRunning ? 1 : 0, Battle.Level);
        }

        void SetBackend(bool isRunning)
        {
            if (isRunning) game.Backend.Start();
            else game.Backend.Stop();
            game.Run(1);
        }
    }

    [Fact]
    public void Two_taps_send_one_request_and_an_unreadable_reply_does_not_block_the_next_try()
    {
        Battle.StartFromCalendar();
        Battle.cacheDataRes = null;
        var (http, answer, asked) = (game.Host.Http, game.Host.Http.Answer, 0);
        http.Answer = call => call.Body.AsSpan().IndexOf("rRU"u8) >= 0 && ++asked == 1 ? new(200, "<html>") : answer(call);
        var invitation = SurvivalBattleJoinPopup.Open()!;
        invitation.OnJoin();
        invitation.OnJoin();
        game.Until(() => invitation.DoneHidden);
        Assert.Equal((1, false), (asked, Battle.HasJoined));
        game.Run(1);
        SurvivalBattleJoinPopup.Open();
        game.Tap(Join);
        game.Until(() => Top == "Find");
    }

    [Theory]
    [InlineData(0.5f, false)]
    [InlineData(5, false)]
    [InlineData(7.5f, true)]
    public void The_share_that_is_shown_is_paid_once_whenever_the_game_closes_during_the_last_stage(float seconds, bool isPaid)
    {
        game.JoinBattle(stages: 6);
        SurvivalBattlePopup.Open(SurvivalBattlePopup.State.Win, "win_screen", "auto_show");
        int share = Battle.MyReward();
        game.Run(seconds);
        Assert.Equal((isPaid ? share : 0, !isPaid), (Player.Coin, game.OnDisk<SurvivalBattleStatus>().IsClaimable));
        game.Restart();
        game.GoHome();
        if (!isPaid)
        {
            TapIcon();
            Close();
            Assert.Equal($"+{share}", SurvivalBattleClaimPopup.Existing!.txtCoinNum.Text);
            Assert.False(HomePlay.Icon<SurvivalBattleInfo>().alertIcon!.Active);
        }
        Assert.Equal((share, EventState.WaitingFinish), (Player.Coin, Battle.state));
    }
}
