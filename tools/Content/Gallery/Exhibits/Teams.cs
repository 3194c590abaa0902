using Velkora.Game.Teams;
using Velkora.Protocol;

namespace Velkora.Content.Gallery;

static class TeamExhibits
{
    /// <summary>Simulated teams that only take players from level 200 on, many of whom have cups.</summary>
    const int OpenTeam = 29, ClosedTeam = 30;

    [Exhibit("team-locked")]
    public static void Locked(Stand stand) => Start(stand, level: 50, unlockLevel: 60).OpenTeamPage();

    [Exhibit("team-none")]
    public static void None(Stand stand) => Start(stand).OpenTeamPage();

    [Exhibit("team-search", "")]
    [Exhibit("team-search-closed", "Ti")]
    [Exhibit("team-search-nothing", "Zebra")]
    public static void Search(Stand stand, string name)
    {
        var game = Start(stand);
        game.JoinTeam(TeamPlay.ClosedTeam);
        var tab = game.OpenTeamPage().Object.GetBelow<JoinClanTab>()!;
        tab.OnJoinClick();
        tab.nameInputField.Text = name;
        tab.OnSearchButtonClick();
    }

    [Exhibit("team-search-own")]
    public static void SearchOwn(Stand stand)
    {
        var game = Start(stand);
        game.JoinTeam();
        var page = game.OpenTeamPage();
        game.Tap("team_tab_join");
        var tab = page.Object.GetBelow<JoinClanTab>()!;
        tab.OnJoinClick();
        tab.nameInputField.Text = "nuts";
        tab.OnSearchButtonClick();
    }

    [Exhibit("team-create", "")]
    [Exhibit("team-icon", "team_button_icon")]
    public static void Create(Stand stand, string button)
    {
        var game = Start(stand);
        ClanStatus.Instance.Icon = 2;
        var page = game.OpenTeamPage();
        game.Tap("team_tab_create");
        var name = page.Object.GetBelow<ClanCreate>()!.fields.clanNameInput;
        name.Text = "Duck Pond";
        name.Focus();
        if (button != "") game.Tap(button);
    }

    [Exhibit("team-own", true, "")]
    [Exhibit("team-edit", false, "team_button_edit")]
    [Exhibit("team-delete", true, "team_button_delete")]
    [Exhibit("team-requests", false, "team_button_requests")]
    [Exhibit("team-requests-none", true, "team_button_requests")]
    [Exhibit("team-own-closed", false, "")]
    public static void Lead(Stand stand, bool isPublic, string button)
    {
        var game = Start(stand);
        ClanStatus.Instance.Icon = 1;
        game.CreateTeam(isPublic, requiredLevel: 200);
        game.OpenTeamPage();
        if (button != "") game.Tap(button);
    }

    [Exhibit("team-member")]
    public static void Member(Stand stand)
    {
        var game = Start(stand);
        game.CreateTeam(requiredLevel: 200);
        var list = game.OpenTeamPage().Object.GetBelow<TeamMemberItemManager>()!;
        game.Tap(list.Items.OfType<TeamMemberItem>().First(row => !row.MemberData.IsCurrentUser).Get<TouchArea>()!);
    }

    [Exhibit("team-joined", "")]
    [Exhibit("team-leave", "team_button_leave")]
    public static void Joined(Stand stand, string button)
    {
        var game = Start(stand);
        game.JoinTeam(OpenTeam);
        game.OpenTeamPage();
        if (button != "") game.Tap(button);
    }

    [Exhibit("team-popup-own", TeamTab.MyTeam)]
    [Exhibit("team-popup-search", TeamTab.Join)]
    public static void Popup(Stand stand, TeamTab tab)
    {
        Start(stand).JoinTeam(OpenTeam);
        TeamPopup.Create().Show(tab);
    }

    [Exhibit("team-info", ClanStatusType.NoClan)]
    [Exhibit("team-info-locked", ClanStatusType.Locked)]
    [Exhibit("team-info-waiting", ClanStatusType.WaitingAccept)]
    [Exhibit("team-info-leader", ClanStatusType.IsMyClan)]
    [Exhibit("team-info-member", ClanStatusType.IsInClan)]
    [Exhibit("team-info-other", ClanStatusType.IsNotMyClan)]
    public static void Info(Stand stand, ClanStatusType relation)
    {
        var game = relation == ClanStatusType.Locked ? Start(stand, level: 50, unlockLevel: 60) : Start(stand);
        int team = relation == ClanStatusType.WaitingAccept ? ClosedTeam : OpenTeam;
        if (relation is ClanStatusType.IsMyClan or ClanStatusType.IsNotMyClan) game.CreateTeam(requiredLevel: 200);
        if (relation is ClanStatusType.WaitingAccept or ClanStatusType.IsInClan) game.JoinTeam(team);
        game.OpenTeamPage();
        TeamMemberPopup.ShowPopup(relation == ClanStatusType.IsMyClan ? ClanStatus.Instance.Id : team);
    }

    [Exhibit("team-wild-words")]
    public static void WildWords(Stand stand)
    {
        var page = stand.AddPage().AddColumn(30, Spot.Top, Place.Fill(40));
        page.Object.Get<Column>()!.Stretches = true;
        string[] names = [new('W', 10_000), string.Concat(Enumerable.Repeat("螺丝😀", 99)), "<b>{0}</b>\n\u202Eكلمة สกรู"];
        foreach (string name in names)
        {
            var header = new TeamHeader(page);
            header.ShowName(99, name, name);
            header.ShowType(isPublic: false);
        }
        var teams = names.Select(name => ClanSearchItemData.From(new ClanItemDataRes { n = name, sc = 999_999 }));
        ClanSearchManager.Build(page, Place.Middle()).SetData([.. teams]);
    }

    [Exhibit("team-sent-requests")]
    public static void SentRequests(Stand stand)
    {
        var game = Start(stand);
        game.JoinTeam(TeamPlay.ClosedTeam);
        ClanStatus.Instance.LoadClanRequest();
        game.Run(3);
        ClanRequestItemManager.Build(stand.AddPage(), Place.Fill(40)).SetData([.. ClanStatus.Instance.requestList]);
    }

    [Exhibit("team-edit-dialog")]
    public static void EditDialog(Stand stand)
    {
        Start(stand);
        TeamEditPopup.Create().Show();
    }

    static RunningGame Start(Stand stand, int level = 301, int unlockLevel = 43)
    {
        var game = stand.Start(level, coins: 2000, host => host.SetRemote("team_unlock_level", unlockLevel));
        game.UntilOnline();
        (PlayerStatus.Instance.PlayerName, PlayerStatus.Instance.Frame) = ("Captain Nut", 2);
        PlayerStatus.Instance.Cup = level == 301 ? 3115 : 0;
        PlayerStatus.Instance.PushServer();
        game.GoHome();
        return game;
    }
}
