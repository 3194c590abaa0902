using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Game.Teams;
using Velkora.Game.Tests.Player;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Teams;

public sealed class TeamPageTests : AtTeamPage
{
    const string Yes = "confirm_popup_button_yes";

    TeamMemberItemManager Members => Shown<TeamMemberItemManager>();

    [Fact]
    public void The_page_is_locked_below_its_level_and_the_free_lives_lead_to_its_search()
    {
        Tap("team_tab_create");
        HomeManager.Existing!.ActiveMenuTab(MenuTabID.Home);
        Me.SetLevel(42);
        game.OpenTeamPage();
        Assert.Equal((true, false), (page.locked.Active, page.unlocked.Active));

        HomeManager.Existing.ActiveMenuTab(MenuTabID.Home);
        Me.SetLevel(43);
        FreeLifePopup.Open();
        Tap("freelives_popup_button_join");
        Assert.Equal((true, TeamTab.Join), (page.IsPageActive && page.unlocked.Active, page.SelectedTab()));
    }

    [Fact]
    public void The_tabs_follow_the_membership_and_a_member_can_only_look_and_leave()
    {
        Assert.Equal([TeamTab.Chat, TeamTab.Create, TeamTab.Join], Offered(page));
        game.JoinTeam();
        Settle();
        Assert.Equal([TeamTab.Chat, TeamTab.MyTeam, TeamTab.Join, TeamTab.Lives], Offered(page));
        Assert.Equal(("9/50", null), (Shown<MyTeam>().header.memberNumTxt.Text, BoardPlay.FindButton("team_button_edit")));

        string first = Clan.MemberList[0].id;
        Assert.Equal($"Level {Clan.MemberList[0].level}", Row(first).look.Detail.Text);
        Assert.Equal(1, OpenPanel(first));
        Tap("rank_button_viewplayer");
        Assert.Equal(first, PlayerInfoPopup.Existing!.PlayerData!.id);
        game.Press(Key.Escape);
        Assert.Equal(3, Clan.CurrentHelpCount);
        Tap("team_button_leave", Yes);
        Assert.Equal((false, 0, TeamTab.Create), (Clan.ClanJoined, Clan.CurrentHelpCount, page.SelectedTab()));
    }

    [Fact]
    public void The_number_on_the_tab_counts_the_requests_in_the_chat_that_the_player_can_help_with()
    {
        game.JoinTeam();
        Settle();
        Assert.Equal(3, Clan.CurrentHelpCount);
        Tap("team_tab_chat");
        var lines = TeamPopup.Existing!.chatTab.friendMessageManager.msgItems;
        var asks = lines.Where(line => line.msgData is { msgType: MsgType.Help, helped: false });
        for (int open = 3; open > 0; open--)
        {
            Assert.Equal((open, open), (asks.Count(), Clan.CurrentHelpCount));
            asks.First().OnHelpOtherClick();
            Settle();
        }
        Assert.Equal(0, Clan.CurrentHelpCount);
    }

    [Fact]
    public void A_leader_answers_requests_removes_a_member_and_hands_over_the_lead()
    {
        game.CreateTeam(isPublic: false, waitsForOthers: false);
        Tap("team_button_requests");
        var requests = JoinRequestsPopup.Existing!.joinRequestItemManager;
        Assert.True(requests.emptyRequestInfo!.Active);
        game.Press(Key.Escape);

        Mate bo = new(game, "Bo"), cy = new(game, "Cy"), di = new(game, "Di"), ed = new(game, "Ed");
        foreach (var mate in new[] { bo, cy, di, ed }) mate.Do(new AskJoinClanReq(Clan.Id));
        Tap("team_button_requests");
        requests = JoinRequestsPopup.Existing!.joinRequestItemManager;
        ed.Do(new AskJoinClanReq(TeamPlay.OpenTeam));
        Tap(Request("Ed").btnApprove);
        AssertToast("othercanceledrequest");
        game.Tap(Request("Bo").btnApprove);
        Tap(Request("Di").btnReject);
        Assert.Equal("Cy", Assert.Single(requests.Datas)!.Cast<PlayerJoinRequestItemData>().name);
        game.Tap(Request("Cy").btnApprove);
        for (int frame = 0; frame < 60; frame++, game.Step()) requests.scroller!.Reload(); // as while it scrolls
        Assert.Equal((true, 3), (requests.emptyRequestInfo!.Active, Members.Datas.Count));
        game.Press(Key.Escape);

        Tap("team_button_delete", Yes);
        AssertToast("havekickmember");
        Assert.Equal(1, OpenPanel(Me.Id));
        Members.viewBtn!.HideViewButton(immediate: true);
        Assert.Equal(3, OpenPanel(cy.Id));
        Tap("team_button_remove", Yes);
        Assert.Equal(("2/50", null), (Shown<MyTeam>().header.memberNumTxt.Text, Clan.FindMember(cy.Id)));
        OpenPanel(bo.Id);
        Tap("team_button_makeleader", Yes);
        AssertToast("changeleadersuccess");
        Assert.Equal((true, false), (Row(bo.Id).objLeader.Active, Row(Me.Id).objLeader.Active));
        Assert.NotNull(BoardPlay.FindButton("team_button_leave"));

        PlayerJoinRequestItem Request(string name) =>
            requests.Items.OfType<PlayerJoinRequestItem>().Single(row => row.nameTxt.Text == name);
    }

    [Fact]
    public void A_player_accepted_in_the_chat_is_on_the_page_below_when_the_chat_closes()
    {
        game.CreateTeam(isPublic: false, waitsForOthers: false);
        new Mate(game, "Bo").Do(new AskJoinClanReq(Clan.Id));
        Tap("team_tab_chat");
        var lines = TeamPopup.Existing!.chatTab.friendMessageManager.msgItems;
        lines.Single(line => line.msgData.msgType == MsgType.JoinClan).OnConfirmJoinRequest();
        game.Press(Key.Escape);
        Settle();
        Assert.Equal("2/50", Shown<MyTeam>().header.memberNumTxt.Text);
    }

    [Theory, InlineData("team_button_requests"), InlineData("team_tab_chat")]
    public void A_double_click_answers_one_request_and_not_the_next_in_its_place(string place)
    {
        game.CreateTeam(isPublic: false);
        Tap(place);
        var approve = PopupManager.Instance!.popupStacks[^1].Object.AllBelow<Button>()
            .Where(button => button.Object.GetBelow<Image>()?.Picture == Art.Find("check"));
        game.DoubleClick(approve.ElementAt(1));
        Assert.Equal(2, approve.Count());
    }

    [Fact]
    public void A_double_click_gives_asks_for_or_takes_one_life_without_an_error_message()
    {
        game.JoinTeam();
        Settle();
        for (int i = 0; i < 3; i++) Me.lifeInfo.AddReceivedLive(new());
        Me.lifeInfo.ClearInfiniteTime();
        Me.lifeInfo.Number = 2;
        Tap("team_tab_chat");
        foreach (string button in new[] { "chat_button_help", "chat_button_ask" })
        {
            game.DoubleClick(game.AwaitButton(button));
            Assert.Empty(game.Toasts());
        }
        Tap("team_tab_lives");
        game.DoubleClick(game.AwaitButton("freelives_item_button_take"));
        Assert.Equal((3, 2), (Me.lifeInfo.Number, Me.lifeInfo.ReceivedNum));
    }

    [Fact]
    public void A_request_to_join_grows_older_while_the_leader_looks_at_it()
    {
        game.CreateTeam(isPublic: false, waitsForOthers: false);
        new Mate(game, "Bo").Do(new AskJoinClanReq(Clan.Id));
        Tap("team_button_requests");
        var age = JoinRequestsPopup.Existing!.Object.GetBelow<PlayerJoinRequestItem>()!.timeTxt;
        string first = age.Text;
        game.Run(11);
        Assert.NotEqual(first, age.Text);
    }

    [Fact]
    public void A_member_who_joined_unnoticed_keeps_the_team_from_being_deleted_and_then_appears()
    {
        game.CreateTeam(waitsForOthers: false);
        new Mate(game, "Bo").Do(new AskJoinClanReq(Clan.Id));
        Tap("team_button_delete", Yes);
        AssertToast("havekickmember");
        Assert.Equal(2, Members.Datas.Count);
    }

    [Fact]
    public void Members_who_left_unnoticed_disappear_from_the_page_when_the_leader_selects_them()
    {
        game.CreateTeam(waitsForOthers: false);
        Mate bo = new(game, "Bo"), cy = new(game, "Cy");
        foreach (var mate in new[] { bo, cy }) mate.Do(new AskJoinClanReq(Clan.Id));
        Tap("team_tab_join", "team_tab_myteam");
        bo.Do(new LeaveClanReq());
        OpenPanel(bo.Id);
        Tap("team_button_remove", Yes);
        Assert.Equal((0, "2/50", 2), (game.Toasts().Count(), Shown<MyTeam>().header.memberNumTxt.Text, Members.Datas.Count));
        cy.Do(new LeaveClanReq());
        OpenPanel(cy.Id);
        Tap("team_button_makeleader", Yes);
        AssertToast("erroroccured");
        Assert.Single(Members.Datas);
    }

    [Fact]
    public void A_player_who_became_leader_unnoticed_cannot_leave_and_then_sees_the_leader_s_options()
    {
        var bo = new Mate(game, "Bo");
        bo.Do(new CreateClanReq("Duck Pond", 0, "Quack", isPublic: true, 1));
        game.JoinTeam(bo.Ask<ReadClanInfoDataRes>(new ReadClanInfoReq(0)).cl.cId);
        Settle();
        bo.Do(new ChangeLeaderReq(Me.Id));
        Tap("team_button_leave", Yes);
        Assert.NotNull(BoardPlay.FindButton("team_button_delete"));
    }

    [Fact]
    public void Without_a_connection_the_team_is_shown_as_last_known_and_cannot_be_deleted()
    {
        game.CreateTeam(waitsForOthers: false);
        Tap("team_tab_join");
        game.StopBackend();
        Tap("team_tab_myteam");
        AssertToast("plscheckyourinternet");
        Assert.Equal((false, 1), (Members.loadingIcon!.Active, Members.Items.Count));
        Tap("team_button_delete", Yes);
        AssertToast("errodeleteclan");
    }

    [Fact]
    public void The_chat_opens_as_a_popup_with_its_own_tabs_and_stays_open_when_the_player_turns_out_to_have_a_team()
    {
        RequestGate.Send(null, new CreateClanReq("Unheard", 0, "Hi", isPublic: true, 1));
        Tap("team_tab_chat");
        var popup = TeamPopup.Existing!;
        Assert.Equal(TeamTab.Chat, popup.SelectedTab());
        Assert.Equal([TeamTab.Chat, TeamTab.MyTeam, TeamTab.Join, TeamTab.Lives], Offered(popup));
        Assert.True(popup.chatTab.helpBtn.Object.Active);

        Tap("team_tab_myteam", "team_button_edit");
        Assert.Equal((TeamTab.Edit, TeamTab.MyTeam), (popup.SelectedTab(), page.SelectedTab()));
        popup.Object.GetBelow<ClanEdit>()!.CloseTab();
        Tap("team_button_delete", Yes);
        Assert.Equal((TeamTab.Create, TeamTab.Create), (popup.SelectedTab(), page.SelectedTab()));
        game.Press(Key.Escape);
        Assert.False(game.Shows<TeamPopup>());
    }

    TeamMemberItem Row(string id) => Members.Items.OfType<TeamMemberItem>().Single(row => row.MemberData.id == id);

    /// <summary>Opens a member's panel, and returns how many buttons it offers.</summary>
    int OpenPanel(string id)
    {
        Tap(Row(id));
        return Members.viewBtn!.viewBtns.Count(button => button.IsOn);
    }
}
