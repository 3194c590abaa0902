using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>The player's own team: its header, the buttons for what the player can do, and its members.</summary>
public sealed class MyTeam : Component
{
    const float CardHeight = 560, CardTop = 22;

    static readonly ButtonSize buttonSize = ButtonSize.Small with { Height = 112, Radius = 40, Icon = 62 };

    public required TeamHeader header;
    public required LeaderStateChanger leaderState;
    public required TeamMemberItemManager memberManager;

    /// <summary>The number of requests to join.</summary>
    public required Label requestNumTxt;

    /// <summary>Raised when the player has left the team or deleted it.</summary>
    public Event onLeaveTeam { get; } = new();

    public ITeamHost? Host { get; set; }

    static ClanStatus Clan => ClanStatus.Instance;

    public static MyTeam Build(RectTransform content)
    {
        var list = TeamMemberItemManager.Build(content, Place.Fill(TeamTabs.Margin, 0, TeamTabs.Margin, 0));
        list.ViewingMyClan = true;
        var card = AddCardAbove(list);
        var header = new TeamHeader(card);
        var row = card.AddRow(22);
        var requests = row.AddButton(ButtonLook.Green, "team_button_requests", "mail", buttonSize);
        var edit = row.AddButton(ButtonLook.Blue, "team_button_edit", "edit", buttonSize);
        var delete = row.AddButton(ButtonLook.Red, "team_button_delete", size: buttonSize);
        var leave = row.AddButton(ButtonLook.Red, "team_button_leave", size: buttonSize);
        foreach (var button in (Button[])[requests, edit, delete]) button.Get<Sizing>()!.GrowX = 1;
        leave.Get<Sizing>()!.MinWidth = 400;
        var tab = content.Object.Add(new MyTeam
        {
            header = header,
            memberManager = list,
            requestNumTxt = requests.Rect.AddBadge("", place: Place.On(Spot.TopRight, 54, 54, -16, -24)),
            leaderState = row.Object.Add(new LeaderStateChanger
            {
                leaderOptions = [requests.Object, edit.Object, delete.Object],
                memberOptions = [leave.Object],
            }),
        });
        tab.ShowRequestCount(0);
        requests.Clicked.Add(tab.OnRequestButtonClick);
        edit.Clicked.Add(tab.OnEditTeamClick);
        delete.Clicked.Add(tab.OnDeleteTeamClick);
        leave.Clicked.Add(tab.OnLeaveTeamClick);
        return tab;
    }

    /// <summary>Reads the team from the backend. If that fails, the last known members are shown.</summary>
    public void LoadData()
    {
        memberManager.ShowLoading(true);
        Clan.ReadClanInfo(isRead =>
        {
            if (IsDestroyed) return;
            LoadTeamInfo();
            LoadTeamMemberData();
            if (!isRead) TextPopup.Show("text_popup_text_plscheckyourinternet");
            else if (Clan.IsLeader) CountRequests();
        });
    }

    public void LoadTeamInfo()
    {
        header.ShowName(Clan.Icon, Clan.ClanName, Clan.Slogan);
        header.ShowFacts(Clan.MemberNum, Clan.Rank, Clan.Score, Clan.RequiredLevel);
        header.ShowType(Clan.IsPublic);
        leaderState.ChangeState(Clan.IsLeader);
    }

    public void LoadTeamMemberData() => memberManager.SetData([.. Clan.MemberList]);

    public void OnRequestButtonClick() => JoinRequestsPopup.Create().Show(onHidden: CountRequests);

    public void OnEditTeamClick() => Host?.SwitchToEditClan();

    public void OnLeaveTeamClick() => TeamQuestion.Ask("leaveteam", () => Clan.LeaveClan(hasLeft =>
    {
        if (hasLeft && !IsDestroyed) onLeaveTeam.SafeInvoke();
    }));

    public void OnDeleteTeamClick() => TeamQuestion.Ask("deleteteam", () => Clan.DeleteClan(isDeleted =>
    {
        if (!isDeleted) TeamQuestion.ExplainDeleteFailure();
        else if (!IsDestroyed) onLeaveTeam.SafeInvoke();
    }));

    protected override void OnCreate()
    {
        Listen(Clan.OnClanChange, OnClanChange);
        this.RefreshAtLogin(LoadData);
    }

    protected override void OnEnable() => LoadTeamInfo();

    /// <summary>Adds a card above the rows, which scrolls with them.</summary>
    static RectTransform AddCardAbove(TeamMemberItemManager list)
    {
        var scroller = list.scroller!;
        scroller.Padding = scroller.Padding with { Top = CardTop + CardHeight + 36 };
        ((RectTransform)list.loadingIcon!.Transform).Shift = new(0, -CardHeight / 2);
        var card = scroller.Content.AddShape(Plates.Card with { Radius = 56 }, Place.Top(CardHeight, top: CardTop)).Rect;
        card.Object.Add<Canvas>();
        card.Object.Add(new Column { Stretches = true, Spacing = 30, Padding = new(36, 26, 36, 44) });
        return card;
    }

    void OnClanChange(ClanChangeType change)
    {
        if (change is ClanChangeType.EditClan or ClanChangeType.MemberJoin or ClanChangeType.LeaderChange) LoadTeamInfo();
        if (change is ClanChangeType.MemberJoin or ClanChangeType.LeaderChange) LoadTeamMemberData();
        if (change == ClanChangeType.MemberLeave) LoadData();
    }

    void CountRequests() => RequestGate.Send(this, new FetchAskJoinClanReq(0, ClanStatus.MaxRequests), reply =>
        ShowRequestCount(reply is FetchAskJoinClanRes { d.Total: var count } ? count : 0));

    void ShowRequestCount(int count) => (requestNumTxt.Text, requestNumTxt.Transform.Parent!.Object.Active) = ($"{count}", count > 0);
}
