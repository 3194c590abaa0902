using Velkora.Game.Home;
using Velkora.Game.Teams;
using Velkora.Game.Tests.Player;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Teams;

public sealed class TeamSearchTests : AtTeamPage
{
    const string Yes = "confirm_popup_button_yes";

    static TeamMemberPopup Info => TeamMemberPopup.Existing!;
    static ClanStatusType Option => (ClanStatusType)Info.options.State;

    public TeamSearchTests() => Tap("team_button_find");

    [Fact]
    public void A_row_can_request_withdraw_join_and_change_teams()
    {
        Assert.InRange(Shown<ClanSearchManager>().Datas.Count, 10, 20);
        Tap(Find("tinker").btnJoin);
        Assert.True(Find("nuts &").btnJoin.IsOn);
        Tap(Find("tinker").btnCancel);
        Assert.Equal((true, 0), (Find("tinker").btnJoin.IsOn, Clan.requestSentList.Count));

        Tap(Find("nuts &").btnJoin);
        Assert.Equal((TeamPlay.OpenTeam, TeamTab.MyTeam), (Clan.Id, page.SelectedTab()));
        Tap("team_tab_join");
        Assert.Equal("Join", Find("tinker").joinTxt.Text);
        var own = Find("nuts &");
        Tap(own.btnJoin);
        Assert.Equal(("My team", "Nuts & Bolts", ClanStatusType.IsInClan), (own.joinTxt.Text, Info.header.clanNameTxt.Text, Option));
        game.Press(Key.Escape);
        Settle();
        own.AskJoinClan();
        Settle();
        AssertToast("alreadyamember");
        Tap(Find("tinker").btnJoin);
        Tap(Yes);
        Assert.Equal((false, 0, TeamTab.Join), (Clan.ClanJoined, Clan.requestSentList.Count, page.SelectedTab()));

        game.CreateTeam(waitsForOthers: false);
        Tap("team_tab_join");
        Tap(Find("tinker").btnJoin);
        AssertToast("leavebeforejoinother");
        new Mate(game, "Bo").Do(new AskJoinClanReq(Clan.Id));
        Tap("team_tab_myteam", "team_tab_join");
        Tap(Find("tinker").btnJoin);
        AssertToast("alreadyinclan");
    }

    [Theory]
    [InlineData("screw crew", "clanfull")]
    [InlineData("torque", "noteligible")]
    public void Nobody_is_asked_to_leave_their_team_for_one_they_cannot_join(string other, string toast)
    {
        game.JoinTeam();
        Tap("team_tab_join");
        Tap(Find(other).btnJoin);
        AssertToast(toast);
    }

    [Fact]
    public void The_current_level_requirement_applies_even_if_the_row_shows_an_old_one()
    {
        var (bo, cem) = (new Mate(game, "Bo"), new Mate(game, "Cem"));
        bo.Do(new CreateClanReq("Duck Pond", 0, "Quack", isPublic: true, 60));
        cem.Do(new CreateClanReq("Ant Hill", 0, "Busy", isPublic: true, 1));
        var row = Find("duck");
        Tap(row.btnJoin);
        AssertToast("noteligible");
        bo.Do(new EditClanReq("Duck Pond", 0, "Quack", isPublic: true, 1));
        Tap(row.btnJoin);
        Assert.Equal("Duck Pond", Clan.ClanName);

        Tap("team_tab_join");
        row = Find("ant");
        cem.Do(new EditClanReq("Ant Hill", 0, "Busy", isPublic: true, 60));
        Tap(row.btnJoin);
        AssertToast("noteligible");
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_player_who_has_left_the_page_is_not_asked_to_leave_their_team(bool leavesPage)
    {
        game.JoinTeam();
        Tap("team_tab_join");
        var row = Find("tinker");
        game.HoldReplies();
        Tap(row.btnJoin);
        if (leavesPage) HomeManager.Instance!.ActiveMenuTab(MenuTabID.Home);
        else Tap("team_tab_myteam");
        Settle();
        game.Backend.World.Switches.Release();
        Settle();
        Assert.False(game.Shows<ConfirmPopup>());
    }

    [Fact]
    public void A_button_works_even_while_most_of_it_is_scrolled_out_of_sight()
    {
        game.JoinTeam();
        Tap("team_tab_join");
        var list = Shown<ClanSearchManager>().scroller!;
        list.Offset = new(0, 100);
        Settle();
        var join = ((ClanSearchItem)list.Shown[0]).btnJoin;
        var inSight = new Vector2(join.WindowCenter.X, list.ToWindow(new(0, 0, 1, 0)).Top + 5);
        game.Drag(inSight, inSight);
        Settle();
        Assert.True(game.Shows<ConfirmPopup>());
    }

    [Fact]
    public void The_search_next_to_the_chat_starts_over_each_time_and_never_loads_for_ever()
    {
        Tap("team_tab_chat", "team_tab_join");
        var search = TeamPopup.Existing!.clanSearch;
        var list = search.clanSearchManager;
        Search(search, "no such team");
        AssertToast("clannotfound");
        Assert.Equal((0, false), (list.Items.Count, list.loadingIcon!.Active));

        Tap("team_tab_create", "team_tab_join");
        Assert.Equal(("", false), (search.nameInputField.Text, list.IsEmpty()));
        game.HoldReplies();
        Search(search, "nuts");
        Assert.True(list.loadingIcon.Active);
        game.Until(() => !list.loadingIcon.Active, RequestGate.TimeoutSeconds);
    }

    [Theory]
    [InlineData("wing")]
    [InlineData("")]
    public void A_player_who_changes_teams_finds_the_new_one_in_the_same_place(string searched)
    {
        game.JoinTeam();
        Tap("team_tab_chat", "team_tab_join");
        var search = TeamPopup.Existing!.clanSearch;
        Search(search, searched);
        var row = search.clanSearchManager.Items.OfType<ClanSearchItem>().First(
            item => item.ClanData.isPublic && item.ClanData.clanId != Clan.Id);
        int wanted = row.ClanData.clanId;
        Tap(row.btnJoin);
        Tap(Yes);
        Assert.False(Clan.ClanJoined);
        Tap(row.btnJoin);
        Assert.Equal(wanted, Clan.Id);
    }

    [Fact]
    public void A_team_that_its_leader_deletes_from_the_list_is_gone_from_it()
    {
        game.CreateTeam(waitsForOthers: false);
        Tap("team_tab_chat", "team_tab_join");
        var search = TeamPopup.Existing!.clanSearch;
        Search(search, "rocket crew");
        Tap(search.clanSearchManager.Items.OfType<ClanSearchItem>().Single().btnJoin);
        Tap("team_button_delete");
        Assert.False(Clan.ClanJoined);
        Assert.DoesNotContain(search.clanSearchManager.Datas.OfType<ClanSearchItemData>(), team => team.clanName == "Rocket Crew");
    }

    [Fact]
    public void The_team_popup_offers_the_right_action_and_the_row_below_it_is_updated()
    {
        var row = Find("tinker");
        Tap(row);
        Tap("rank_button_viewteam");
        Assert.Equal(("Tiny Tinkerers", 6), (Info.header.clanNameTxt.Text, Info.memberManager.Datas.Count));
        Info.OnJoinButtonClick();
        Info.OnJoinButtonClick();
        Settle();
        Assert.Equal((ClanStatusType.WaitingAccept, true, 1), (Option, row.btnCancel.IsOn, game.Sent(WSCommand.ASK_JOIN_CLAN).Count));
        Tap("team_button_cancelrequest");
        Assert.Equal((ClanStatusType.NoClan, true), (Option, row.btnJoin.IsOn));

        View(TeamPlay.OpenTeam);
        Tap("team_button_join");
        Assert.Equal((ClanStatusType.IsInClan, "9/50"), (Option, Info.header.memberNumTxt.Text));
        View(TeamPlay.ClosedTeam);
        Tap("team_button_join");
        AssertToast("leavebeforejoinother");
        View(TeamPlay.OpenTeam);
        Tap("team_button_leave", Yes);
        Assert.Equal((ClanStatusType.NoClan, "8/50"), (Option, Info.header.memberNumTxt.Text));

        game.CreateTeam(waitsForOthers: false);
        Assert.Equal((ClanStatusType.IsNotMyClan, 8), (Option, Info.memberManager.Datas.Count));
        View(Clan.Id);
        Tap("team_button_delete");
        AssertToast("deleteclansuccess");
        Assert.Equal((false, false), (Clan.ClanJoined, Info.isShowed));
    }

    [Fact]
    public void A_double_click_asks_to_join_or_withdraws_the_request_but_not_both()
    {
        var row = Find("tinker");
        View(TeamPlay.ClosedTeam);
        game.DoubleClick(game.AwaitButton("team_button_join"));
        Assert.Equal(ClanStatusType.WaitingAccept, Option);
        game.DoubleClick(game.AwaitButton("team_button_cancelrequest"));
        Assert.Equal(ClanStatusType.NoClan, Option);

        game.Press(Key.Escape);
        Settle();
        game.DoubleClick(row.btnJoin);
        Assert.True(row.btnCancel.IsOn);
        game.DoubleClick(row.btnCancel);
        Assert.True(row.btnJoin.IsOn);
    }

    [Fact]
    public void The_team_popup_sends_no_hopeless_request_and_closes_if_the_team_no_longer_exists()
    {
        foreach (var (team, toast) in new[] { (TeamPlay.FullTeam, "clanfull"), (TeamPlay.TeamFromLevel60, "noteligible") })
        {
            View(team);
            Tap("team_button_join");
            AssertToast(toast);
        }
        Assert.Empty(game.Sent(WSCommand.ASK_JOIN_CLAN));
        View(999);
        AssertToast("invalid");
        Assert.False(game.Shows<TeamMemberPopup>());
    }

    [Fact]
    public void Changes_that_a_leader_has_made_since_the_last_read_apply()
    {
        var bo = new Mate(game, "Bo");
        bo.Do(new CreateClanReq("Duck Pond", 0, "Quack", isPublic: true, 1));
        var row = Find("duck");
        int team = row.ClanData.clanId;
        bo.Do(new EditClanReq("Duck Pond", 0, "Quack", isPublic: false, 1));
        Tap(row.btnJoin);
        Assert.True(row.btnCancel.IsOn);
        string request = bo.Ask<AskJoinClanDataRes>(new FetchAskJoinClanReq(0, 1)).ItemDatas[0].RecordId;
        bo.Do(new ApproveRejectJoinReq(request, 0));
        Tap(row.btnCancel);
        Assert.True(row.btnJoin.IsOn);

        View(team);
        bo.Do(new EditClanReq("Duck Pond", 0, "Quack", isPublic: true, 1));
        Tap("team_button_join");
        Assert.Equal(ClanStatusType.IsInClan, Option);
        bo.Do(new KickMemberReq(Me.Id));
        View(TeamPlay.OpenTeam);
        Assert.Equal(ClanStatusType.NoClan, Option);
    }

    [Fact]
    public void A_rejected_request_is_shown_as_sent_only_until_the_list_is_read_again()
    {
        var bo = new Mate(game, "Bo");
        bo.Do(new CreateClanReq("Duck Pond", 0, "Quack", isPublic: false, 1));
        var row = Find("duck");
        foreach (Action look in (Action[])[() => Find("duck"), LookAtTheTeam])
        {
            Tap(row.btnJoin);
            string request = bo.Ask<AskJoinClanDataRes>(new FetchAskJoinClanReq(0, 1)).ItemDatas[0].RecordId;
            bo.Do(new ApproveRejectJoinReq(request, 0));
            Assert.True(row.btnCancel.IsOn);
            look();
            row = Shown<ClanSearchManager>().Items.OfType<ClanSearchItem>().Single();
            Assert.True(row.btnJoin.IsOn);
        }

        void LookAtTheTeam()
        {
            row.OnViewTeamClick();
            Settle();
            game.Press(Key.Escape);
            Settle();
        }
    }

    [Fact]
    public void A_player_who_was_removed_unnoticed_can_join_another_team_after_the_question()
    {
        var bo = new Mate(game, "Bo");
        bo.Do(new CreateClanReq("Duck Pond", 0, "Quack", isPublic: true, 1));
        Tap(Find("duck").btnJoin);
        Tap("team_tab_join");
        bo.Do(new KickMemberReq(Me.Id));
        Tap(Find("tinker").btnJoin);
        Tap(Yes);
        Assert.Equal((false, 0), (Clan.ClanJoined, game.Toasts().Count()));
        Tap(Find("nuts &").btnJoin);
        Assert.Equal(TeamPlay.OpenTeam, Clan.Id);
    }

    [Fact]
    public void The_list_of_sent_requests_can_withdraw_one_from_the_backend()
    {
        game.JoinTeam(TeamPlay.ClosedTeam);
        Clan.LoadClanRequest();
        var list = ClanRequestItemManager.Build((RectTransform)page.Transform, Place.Fill());
        Settle();
        list.SetData([.. Clan.requestList]);
        Assert.False(list.emptyRequestInfo!.Active);
        list.Items.OfType<ClanRequestItem>().Single().OnRemoveRequest();
        Clan.LoadClanRequest();
        Settle();
        Assert.Equal((true, ""), (list.emptyRequestInfo.Active, Clan.FindRequestRecordId(TeamPlay.ClosedTeam)));
    }

    void View(int team)
    {
        TeamMemberPopup.ShowPopup(team);
        Settle();
    }

    void Search(TeamFinder finder, string name)
    {
        finder.nameInputField.Text = name;
        finder.nameInputField.Focus();
        game.Press(Key.Enter);
        Settle();
    }

    ClanSearchItem Find(string name)
    {
        Search(Shown<JoinClanTab>(), name);
        return Shown<ClanSearchManager>().Items.OfType<ClanSearchItem>().Single();
    }
}
