namespace Velkora.Game.Teams;

/// <summary>
/// Builds the tabs for teams, and the contents of the four that are the same for every <see cref="ITeamHost"/>. The host adds the others.
/// </summary>
sealed class TeamTabs
{
    public const float Margin = 40;

    const float StripTop = Page.HeadHeight + 10, StripHeight = 108, ContentTop = StripTop + StripHeight + 14;

    static readonly string[] keys =
        ["team_tab_chat", "team_tab_create", "team_tab_myteam", "team_tab_edit", "team_tab_join", "team_tab_lives"];

    readonly ClanEdit clanEdit;

    /// <param name="bottom">The space to leave free below the contents.</param>
    public TeamTabs(RectTransform page, float bottom)
    {
        Group = page.AddTabs(Place.Top(StripHeight, Margin, StripTop, Margin), keys);
        foreach (var _ in Group.tabs) Group.tabContents.Add(page.Add(Place.Fill(0, ContentTop, 0, bottom), "Content").Object);
        Group.ActiveDefaultTab();
        ClanCreate = ClanCreate.Build(this[TeamTab.Create]);
        MyTeam = MyTeam.Build(this[TeamTab.MyTeam]);
        clanEdit = ClanEdit.Build(this[TeamTab.Edit]);
        FreeLives.Build(this[TeamTab.Lives].Add(Place.Fill(Margin, 26, Margin, 0)));
    }

    public TabGroupGameObject Group { get; }
    public ClanCreate ClanCreate { get; }
    public MyTeam MyTeam { get; }

    public RectTransform this[TeamTab tab] => (RectTransform)Group.tabContents[(int)tab].Transform;

    /// <summary>Connects the tabs to each other through their host.</summary>
    public T Finish<T>(T host) where T : ITeamHost
    {
        (MyTeam.Host, clanEdit.Host) = (host, host);
        ClanCreate.RegisterClanCreateListener(() => host.OnClanCreated());
        MyTeam.onLeaveTeam.Add(() => host.OnClanLeave());
        Group.onTabSelect.Add(index => OnTabSelected(host, (TeamTab)index));
        return host;
    }

    void OnTabSelected(ITeamHost host, TeamTab tab)
    {
        bool hasLeftTheForm = tab != TeamTab.Edit && Group.tabs[(int)TeamTab.Edit].Object.Active;
        if (hasLeftTheForm) host.ShowInSharedSlot(TeamTab.MyTeam);
        if (tab == TeamTab.MyTeam) MyTeam.LoadData();
    }
}
