using Velkora.Game.Home;

namespace Velkora.Game.Teams;

/// <summary>A full-screen popup with the chat and the other tabs for teams.</summary>
public sealed class TeamPopup : InstantiateSingletonPopup<TeamPopup>, ITeamHost
{
    /// <summary>
    /// Whether the team is still being read after the popup has opened. Changes found then update the tabs, but don't take the
    /// player out of the chat.
    /// </summary>
    bool isOpening;

    public required ChatTab chatTab;
    public required ClanCreate clanCreate;
    public required MyTeam myTeam;
    public required ClanSearch clanSearch;

    public required TabGroupGameObject tabCtrl { get; init; }

    public static TeamPopup Build()
    {
        var frame = new Page("home_tab_team");
        var tabs = new TeamTabs(frame.Root, bottom: 0);
        return tabs.Finish(frame.Finish(new TeamPopup
        {
            tabCtrl = tabs.Group,
            chatTab = ChatTab.Build(tabs[TeamTab.Chat]),
            clanCreate = tabs.ClanCreate,
            myTeam = tabs.MyTeam,
            clanSearch = ClanSearch.Build(tabs[TeamTab.Join]),
        }));
    }

    public static TeamPopup Create() => GetOrBuild(Build);

    public void Show()
    {
        var clan = ClanStatus.Instance;
        bool hadClan = clan.ClanJoined;
        this.EnableClan(hadClan, activeTab: false);
        isOpening = true;
        clan.ReadClanInfo(_ =>
        {
            isOpening = false;
            if (IsDestroyed || clan.ClanJoined == hadClan) return;
            this.EnableClan(clan.ClanJoined, activeTab: false);
            chatTab.EnableClanChat(clan.ClanJoined);
        });
        this.ActiveTab(TeamTab.Chat);
        Show(overlay: true);
    }

    public void Show(TeamTab defaultTab)
    {
        Show();
        this.ActiveTab(defaultTab);
    }

    public override void Hide()
    {
        base.Hide();
        HomeManager.Instance?.PlayHomeAnimation(null, reverse: true, delay: 0.05f);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listen(tabCtrl.onTabSelect, OnTabSelected);
        Listen(ClanStatus.Instance.OnClanChange, OnClanChange);
    }

    void OnTabSelected(int index)
    {
        if ((TeamTab)index == TeamTab.Chat) chatTab.Show();
    }

    void OnClanChange(ClanChangeType change)
    {
        if (isShowed) this.UpdateTabs(change, activeTab: !isOpening || this.SelectedTab() != TeamTab.Chat);
    }
}
