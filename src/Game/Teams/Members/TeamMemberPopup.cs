using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>
/// Shows any team and its members, as currently known to the backend, with a button for the one thing that the player can do
/// about it.
/// </summary>
public sealed partial class TeamMemberPopup : InstantiateSingletonPopup<TeamMemberPopup>
{
    const float OptionHeight = 140;

    ClanItemDataRes? clanDataRes;
    int currentClanId;

    /// <summary>
    /// The team's rank in the ranking from which the popup was opened. That may be the country's ranking, while the backend
    /// returns the rank in the world.
    /// </summary>
    int? listedRank;

    public required TeamHeader header;
    public required TeamMemberItemManager memberManager;

    /// <summary>The buttons, one for each <see cref="ClanStatusType"/>.</summary>
    public required GameObjectChange options;

    static ClanStatus Clan => ClanStatus.Instance;

    public static TeamMemberPopup Build()
    {
        var frame = new ListDialog("home_tab_team", height: 1700);
        frame.Body.Object.Get<Column>()!.Spacing = 26;
        var popup = frame.Finish(new TeamMemberPopup
        {
            header = new(frame.Body),
            memberManager = TeamMemberItemManager.Build(frame.Body),
            options = AddOptions(frame.Body),
        });
        popup.options.gameObjects =
        [
            Option(ButtonLook.Disabled, "level_button_home", popup.OnJoinLocked, icon: "lock"),
            Option(ButtonLook.Orange, "team_button_cancelrequest", popup.OnCancelRequestClick),
            Option(ButtonLook.Green, "team_button_join", popup.OnJoinButtonClick),
            Option(ButtonLook.Red, "team_button_delete", popup.OnDeleteTeamClick),
            Option(ButtonLook.Red, "team_button_leave", popup.OnLeaveButtonClick),
            Option(ButtonLook.Disabled, "team_button_join", popup.OnJoinAnotherClick),
        ];
        return popup;

        SceneObject Option(ButtonLook look, string key, Action click, string icon = "")
        {
            var button = ((RectTransform)popup.options.Transform).AddButton(look, key, icon, place: Place.Fill());
            button.Clicked.Add(click);
            return button.Object;
        }
    }

    public static TeamMemberPopup Create() => PopupManager.CreateNewInstance<TeamMemberPopup>(PopupID.TeamMemberPopup)!;

    /// <summary>Opens the popup from a row that only knows the team's ID.</summary>
    public static void ShowPopup(int clanId) => Create().Show(clanId);

    /// <summary>Opens the popup. The header is shown immediately, and the button once the player's open join requests are known.</summary>
    public void Show(ClanRankItemData data)
    {
        header.ShowName(data.clanImgId, data.clanName, data.slogan);
        header.ShowFacts(data.member, data.rank, data.score, data.level);
        header.ShowType(data.isPublic);
        listedRank = data.rank;
        Open(data.id, showsOption: false);
    }

    public void Show(int clanId)
    {
        header.Clear();
        listedRank = null;
        Open(clanId, showsOption: true);
    }

    public void LoadClanData(int clanId)
    {
        Clan.ReadClanInfo(_ => Clan.LoadRequestSent(() =>
        {
            if (!Shows(clanId)) return;
            options.Object.Active = true;
            ShowOption(Clan.CheckClan(clanId));
        }));
        memberManager.ShowLoading(true);
        RequestGate.Send(this, new ReadClanInfoReq(clanId), reply =>
        {
            if (Shows(clanId)) ErrorReporting.Guard(() => OnTeamRead(reply), "TeamMemberPopUp TeamLoadClanData");
        });
    }

    public void OnClanChangeCallback(ClanChangeType type)
    {
        if (!isShowed) return;
        if (type == ClanChangeType.MemberLeave) LoadClanData(currentClanId);
        if (type is not (ClanChangeType.LeaderChange or ClanChangeType.MemberJoin)) return;

        ShowOption(Clan.CheckClan(currentClanId));
        memberManager.ViewingMyClan = currentClanId == Clan.Id;
        if (!memberManager.ViewingMyClan) return;
        memberManager.SetData([.. Clan.MemberList]);
        header.ShowFacts(Clan.MemberNum, listedRank ?? Clan.Rank, Clan.Score, Clan.RequiredLevel);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listen(Clan.OnClanChange, OnClanChangeCallback);
        this.RefreshAtLogin(() => LoadClanData(currentClanId));
    }

    /// <summary>Adds the container for the buttons. It takes up space even while they are hidden, so that the list doesn't jump.</summary>
    static GameObjectChange AddOptions(RectTransform column)
    {
        var room = (RectTransform)column.Add(new Sizing { Height = OptionHeight }).Transform;
        return room.Add(Place.Fill(), new GameObjectChange());
    }

    void Open(int clanId, bool showsOption)
    {
        (currentClanId, clanDataRes) = (clanId, null);
        memberManager.ViewingMyClan = clanId == Clan.Id;
        options.Object.Active = showsOption;
        var lockedUntil = options.gameObjects[(int)ClanStatusType.Locked]!.GetBelow<LocalizedText>(includeInactive: true)!;
        lockedUntil.Show(lockedUntil.key, $"{Clan.UnlockLevel}");
        ShowOption(Clan.CheckClan(clanId));
        Show(overlay: true);
        LoadClanData(clanId);
    }

    /// <summary>
    /// Returns whether the popup is still showing this team. By the time a reply arrives, it may have been closed or show another.
    /// </summary>
    bool Shows(int clanId) => !IsDestroyed && isShowed && currentClanId == clanId;

    void ShowOption(ClanStatusType relation) => options.ChangeState((int)relation);

    void OnTeamRead(ResponseBase reply)
    {
        if (reply.State != ResponeState.SUCCESS) Hide(() => Connection.ShowErrorText(reply.State));
        else if (reply is ReadClanInfoRes { d: { mb.Count: > 0 } read })
            ErrorReporting.Guard(() => Fill(read), "TeamMemberPopUp LoadClanInfo");
        else Hide();
    }

    void Fill(ReadClanInfoDataRes read)
    {
        memberManager.SetData([.. TeamMemberItemData.From(read.MemberDatas)]);
        var team = clanDataRes = read.ClanInfo;
        header.ShowName(team.Icon, team.Name, team.Description);
        header.ShowFacts(team.Count, listedRank ?? read.Rank, team.Score, team.Level);
        header.ShowType(team.IsPublic);
    }
}
