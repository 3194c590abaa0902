using Velkora.Game.Teams;
using Velkora.Game.Tests.Player;
using Velkora.Game.Tests.Ui;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Teams;

public sealed class HelpTests : ChatRoom
{
    [Fact]
    public void A_life_given_to_a_real_player_reaches_the_backend_and_pays_once_even_after_a_simulated_request()
    {
        Reopen();
        Assert.Equal(bo.Id, Team.AskBotData!.playerId);
        bo.Do(new AskLiveReq());
        Reopen();
        Assert.Equal(1, Team.CurrentHelpCount);
        int coins = PlayerStatus.Instance.Coin;

        game.Backend.World.Switches.NextState = ResponeState.UNSUCCESS;
        game.Tap("chat_button_help");
        Settle();
        Assert.Equal(coins, PlayerStatus.Instance.Coin);

        View(MsgType.Help).OnHelpOtherClick();
        View(MsgType.Help).OnHelpOtherClick();
        Settle();
        game.Tap("chat_button_help");
        Assert.Equal(["text_popup_text_helpeduser"], game.Toasts());
        Assert.Equal((coins + 10, 1, 0), (PlayerStatus.Instance.Coin, Team.HelpCount, Team.CurrentHelpCount));
        Assert.Equal((1, 2), (Assert.Single(Lines).lives, game.Sent(WSCommand.HELP_LIVE).Count));
        Assert.Single(bo.Ask<HelpedLiveDataRes>(new FetchHelpedLiveReq()).arr);
    }

    [Theory]
    [InlineData(5, "limit")]
    [InlineData(0, "invalid")]
    public void A_request_that_others_have_filled_or_whose_player_has_left_disappears_at_the_first_try(int givers, string toast)
    {
        bo.Do(new AskLiveReq());
        var mates = Enumerable.Range(0, givers).Select(number => Applicant($"Mate{number}")).ToArray();
        Reopen();
        foreach (var view in List.msgItems.Where(view => view.msgData.msgType == MsgType.JoinClan).ToArray()) view.OnConfirmJoinRequest();
        Settle();
        var ask = View(MsgType.Help);
        if (givers == 0) bo.Do(new LeaveClanReq());
        foreach (var mate in mates) mate.Do(new HelpLiveReq(ask.msgData.recordId));
        ask.OnHelpOtherClick();
        Settle();
        Assert.Equal([$"text_popup_internet_{toast}"], game.Toasts());
        Assert.Empty(Lines);
        Reopen();
        Assert.Equal(Lines.Count, Team.CurrentHelpCount);
    }

    [Fact]
    public void A_simulated_request_for_lives_needs_the_network_but_sends_nothing_and_disappears_when_full()
    {
        Reopen();
        Team.AskBotData!.lives = 4;
        int coins = PlayerStatus.Instance.Coin;
        game.StopBackend();
        game.Tap("chat_button_help");
        game.Run(1);
        Assert.Equal(coins, PlayerStatus.Instance.Coin);

        game.Backend.Start();
        game.Tap("chat_button_help");
        game.Run(0.2f);
        List.AddMessage(new() { message = "In between" });
        game.Run(1);
        Assert.Equal((coins + 10, "In between"), (PlayerStatus.Instance.Coin, Assert.Single(Lines).message));
        Assert.Empty(game.Sent(WSCommand.HELP_LIVE));
    }

    [Theory]
    [InlineData(10, 4)]
    [InlineData(130, 1)]
    public void A_simulated_request_for_lives_survives_a_restart_and_ends_at_five_lives_or_after_four_hours(int minutes, int fills)
    {
        Reopen();
        game.Restart();
        game.UntilOnline();
        for (int lives = 1; lives <= fills + 1; lives++)
        {
            Assert.Equal(lives - 1, Team.GetBotAskLives([])!.lives);
            game.Host.Device.Advance(TimeSpan.FromMinutes(minutes));
            Assert.Equal(lives <= fills ? lives : null, Team.GetBotAskLives([])?.lives);
        }
        Assert.Equal(0, Team.GetBotAskLives([])!.lives);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_simulated_request_for_lives_gives_way_to_new_teammates_unless_the_player_was_paid_for_it(bool isHelped, bool makesWay)
    {
        Reopen();
        if (isHelped) game.Tap("chat_button_help");
        Settle();
        var cy = Applicant("Cy");
        Reopen();
        View(MsgType.JoinClan).OnConfirmJoinRequest();
        bo.Do(new LeaveClanReq());
        Settle();
        Team.ReadClanInfo();
        Settle();
        Assert.Null(Team.GetBotAskLives([]));
        Assert.Equal(makesWay ? cy.Id : null, Team.GetBotAskLives([])?.playerId);
    }

    [Fact]
    public void A_request_gets_one_simulated_life_from_each_teammate_and_stays_open_for_four_hours()
    {
        game.Tap("chat_button_ask");
        Settle();
        game.Tap(chat.helpBtn.button);
        Assert.Equal(["text_popup_text_waitasklive"], game.Toasts());
        Reopen();
        Assert.InRange((Team.NextHelpTime - AsynDateTime.GoogleNow).TotalSeconds, 59, 119);
        game.Host.Device.Advance(TimeSpan.FromMinutes(2));
        Reopen();
        Assert.Equal(("Bo", 1), (Assert.Single(Lives.LivesList).name, Lines.Single(line => line.source == MessageSource.FromUser).lives));

        game.Restart(after: TimeSpan.FromHours(3));
        game.UntilOnline();
        Team.HelpClicked = false;
        Assert.Equal((true, "57:"), (Team.helpClicked, Team.HelpRestoreRemainTime[..3]));
        game.Restart(after: TimeSpan.FromHours(1));
        game.UntilOnline();
        Assert.Equal((false, "", 1), (Team.helpClicked, Team.CurrentHelpRecord, Lives.ReceivedNum));
    }

    [Fact]
    public void The_button_turns_green_in_the_open_chat_when_the_player_can_ask_again()
    {
        game.Tap("chat_button_ask");
        Settle();
        game.PassTime(TimeSpan.FromHours(ClanStatus.HELP_RESTORE_TIME));
        game.Run(1);
        Assert.Equal(ButtonLook.Green, chat.helpBtn.button.Face().Look);
    }

    [Theory]
    [InlineData(10, 1)]
    [InlineData(11, 0)]
    public void A_player_who_hoards_lives_cannot_ask_for_more(int waiting, int asks)
    {
        for (int i = 0; i < waiting; i++) Lives.AddReceivedLive(new());
        chat.OnHelpMeClick();
        chat.OnHelpMeClick();
        Settle();
        Assert.Equal(asks, game.Sent(WSCommand.ASK_LIVE).Count);
    }

    [Fact]
    public void A_life_that_was_given_is_claimed_once_and_each_row_claims_its_own()
    {
        Team.NextHelpTime = DateTime.MaxValue;
        game.Tap("chat_button_ask");
        Settle();
        chat.Object.Destroy();
        Lives.AddReceivedLive(new() { name = "Ann" });
        bo.Do(new HelpLiveReq(Assert.Single(bo.Ask<AskLiveDataRes>(new FetchAskLiveReq()).arr).RecordId));
        var page = FreeLives.Build(game.Host.AddScreen().Add(Place.Fill()));
        page.Object.Active = false;
        page.Object.Active = true;
        Settle();
        Assert.Equal(("pageteam_button_livetab_info2", "2"), (page.txtchange.key, page.txtchange.replaceValueFirst));

        Lives.ClearInfiniteTime();
        Lives.Number = 4;
        for (int i = 0; i < 2; i++, Settle()) game.Tap("freelives_item_button_take");
        Assert.Equal(["text_popup_text_yourlivefull"], game.Toasts());
        Assert.Equal((5, "pageteam_button_livetab_info1"), (Lives.Number, page.txtchange.key));
        Assert.Equal(Assert.Single(Lives.LivesList).name, ((FreeLivesItem)Assert.Single(page.freeLivesManager.Items)!).playerName.Text);
        Assert.Single(game.Sent(WSCommand.CLAIM_LIVE));
    }
}
