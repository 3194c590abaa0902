using Velkora.Game.Home;
using Velkora.Game.Teams;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Teams;

// Where the player makes each request, and how the screen shows that it has worked.
partial class DroppedSocketTests
{
    /// <param name="Do">Ends with the frame that sends the request.</param>
    sealed record PlayerAction(string Code, Action Do, Func<bool> IsShown, int Coins = 0);

    static ClanStatus Clan => ClanStatus.Instance;

    MyTeam? OwnTeam => OnScreen<MyTeam>().SingleOrDefault();
    IEnumerable<TeamMemberItem> Members => OnScreen<TeamMemberItem>();

    PlayerAction Prepare(string name)
    {
        if (name is "edit" or "approve" or "remove" or "handover" or "delete")
            game.CreateTeam(isPublic: name != "approve", waitsForOthers: name != "delete");
        if (name is "leave" or "say" or "ask" or "help") game.JoinTeam();
        if (name is "cancel") game.JoinTeam(TeamPlay.ClosedTeam);
        game.OpenTeamPage();
        return name switch
        {
            "create" => Form(WSCommand.CREATE_CLAN, "team_tab_create", "team_button_create"),
            "edit" => Form(WSCommand.EDIT_CLAN, "team_button_edit", "team_button_save"),
            "join" => InSearch("Nuts & Bolts", WSCommand.ASK_JOIN_CLAN, row => row.btnJoin, _ => OwnTeam != null),
            "apply" => InSearch("Tiny", WSCommand.ASK_JOIN_CLAN, row => row.btnJoin, row => row.btnCancel.Object.IsLive),
            "cancel" => InSearch("Tiny", WSCommand.CANCEL_SENT_JOIN_CLAN, row => row.btnCancel, row => row.btnJoin.Object.IsLive),
            "visit" => Visit(),
            "approve" => Approve(),
            "remove" => new(WSCommand.KICK_MEMBER_CLAN, () => ActOnTeammate("team_button_remove"), () => Members.Count() == 3),
            "handover" =>
                new(WSCommand.CHANGE_LEADER_CLAN, () => ActOnTeammate("team_button_makeleader"), () => Offers("team_button_leave")),
            "leave" => new(WSCommand.LEAVE_CLAN, () => Confirm("team_button_leave"), () => OwnTeam == null),
            "delete" => new(WSCommand.DELETE_CLAN, () => Confirm("team_button_delete"), () => OwnTeam == null),
            _ => InChat(name),
        };
    }

    PlayerAction Form(string code, string opener, string sender)
    {
        game.Tap(opener);
        var fields = OnScreen<ClanForm>().Single().fields;
        (fields.clanNameInput.Text, fields.clanSloganInput.Text) = ("Duck Pond", "Quack");
        return new(code, () => game.Tap(sender), () => Clan.ClanName == "Duck Pond", -ClanForm.Cost);
    }

    PlayerAction InSearch(string team, string code, Func<ClanSearchItem, Button> button, Func<ClanSearchItem, bool> isShown)
    {
        game.Tap("team_button_find");
        var tab = OnScreen<JoinClanTab>().Single();
        tab.nameInputField.Text = team;
        tab.OnSearchButtonClick();
        game.Run(1);
        var row = OnScreen<ClanSearchItem>().Single();
        return new(code, () => game.Tap(button(row)), () => isShown(row));
    }

    PlayerAction Visit()
    {
        TeamMemberPopup.ShowPopup(TeamPlay.ClosedTeam);
        game.Run(1);
        return new(WSCommand.ASK_JOIN_CLAN, () => game.Tap("team_button_join"), () => Offers("team_button_cancelrequest"));
    }

    PlayerAction Approve()
    {
        game.Tap("team_button_requests");
        game.Run(1);
        return new(WSCommand.APPROVE_REJECT_JOIN_CLAN, () => game.Tap(Requests().First().btnApprove), IsShown);

        IEnumerable<PlayerJoinRequestItem> Requests() => OnScreen<PlayerJoinRequestItem>();
        bool IsShown() => Members.Count() == 2 && Requests().Count() == 2;
    }

    /// <summary>Prepares an action in the chat. Each check of its result reopens the chat, which loads the lines it has missed.</summary>
    PlayerAction InChat(string name)
    {
        game.Tap("team_tab_chat");
        game.Run(1);
        var chat = TeamPopup.Existing!.chatTab;
        string asker = Lines().Last(line => line.recordId != "").playerId;
        return name switch
        {
            "say" => new(WSCommand.CHAT_PUBLIC, Say, () => Lines().Count(line => line.message == "Quack") == 1),
            "ask" => new(WSCommand.ASK_LIVE, () => game.Tap(chat.helpBtn.button), () => chat.helpBtn.IsOnHelp && Lines().Any(IsOwnAsk)),
            _ => new(WSCommand.HELP_LIVE, Help, () => Lines().Single(IsTheAsk).helped, Coins: 10),
        };

        bool IsTheAsk(MessageItemData line) => line.recordId != "" && line.playerId == asker;
        bool IsOwnAsk(MessageItemData line) => line is { msgType: MsgType.Help, source: MessageSource.FromUser };
        void Help() => game.Tap(chat.friendMessageManager.msgItems.Single(view => IsTheAsk(view.msgData)).helpBtn!);

        void Say()
        {
            game.Press(Key.Enter);
            if (chat.inputField.Field.Text == "") game.Runtime.Input.FeedText("Quack"); // a line that was lost is back in the field
            game.Press(Key.Enter);
        }

        IEnumerable<MessageItemData> Lines()
        {
            TeamPopup.Existing!.ActiveTab(TeamTab.MyTeam);
            TeamPopup.Existing!.ActiveTab(TeamTab.Chat);
            game.Run(1);
            return chat.friendMessageManager.Datas.Cast<MessageItemData>();
        }
    }

    void ActOnTeammate(string button)
    {
        game.Tap(Members.First(row => !row.MemberData.IsCurrentUser).Get<TouchArea>()!);
        Confirm(button);
    }

    void Confirm(string button)
    {
        game.Tap(button);
        game.Tap("confirm_popup_button_yes");
    }

    bool Offers(string button) => game.Texts().Any(text => text.key == button);

    WQItemManagerBase Look(string name)
    {
        if (name == "members") return ListOf(MenuTeam.Existing!, TeamTab.MyTeam);
        if (name == "lives") return ListOf(MenuTeam.Existing!, TeamTab.Lives);
        if (name == "ranking")
        {
            HomeManager.Existing!.ActiveMenuTab(MenuTabID.Leaderboard);
            var page = (MenuLeaderboard)HomeManager.Existing.menuItem.GetMenuPage(MenuTabID.Leaderboard)!;
            page.tabs.ActiveDefaultTab((int)MenuLeaderboard.MenuTab.Clan);
            return page.clanGlobalRankManager;
        }
        if (name == "another team") TeamMemberPopup.ShowPopup(TeamPlay.OpenTeam);
        else if (name == "requests") JoinRequestsPopup.Create().Show(() => { });
        else TeamPopup.Create().Show(name == "chat" ? TeamTab.Chat : TeamTab.Join);
        return name switch
        {
            "another team" => TeamMemberPopup.Existing!.memberManager,
            "requests" => JoinRequestsPopup.Existing!.joinRequestItemManager,
            "chat" => TeamPopup.Existing!.chatTab.friendMessageManager,
            _ => TeamPopup.Existing!.clanSearch.clanSearchManager,
        };
    }

    void LookAway()
    {
        foreach (var popup in PopupManager.Instance!.popupStacks.ToArray()) popup.Hide();
        game.OpenTeamPage().ActiveTab(TeamTab.Join);
    }

    static WQItemManagerBase ListOf(ITeamHost host, TeamTab tab)
    {
        host.ActiveTab(tab);
        return host.tabCtrl.tabContents[(int)tab].GetBelow<WQItemManagerBase>()!;
    }
}
