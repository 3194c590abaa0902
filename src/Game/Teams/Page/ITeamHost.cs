namespace Velkora.Game.Teams;

/// <summary>The team's tabs, in their order.</summary>
public enum TeamTab { Chat, Create, MyTeam, Edit, Join, Lives }

/// <summary>Shows the team's tabs: the page at home, or the popup with the chat.</summary>
public interface ITeamHost
{
    TabGroupGameObject tabCtrl { get; }
}

/// <summary>What both hosts do alike. Create, My team and Edit take turns in one place of the strip.</summary>
public static class TeamHosts
{
    public static void ActiveTab(this ITeamHost host, TeamTab tab) => host.tabCtrl.ActiveDefaultTab((int)tab);

    public static TeamTab OpenTab(this ITeamHost host) => (TeamTab)host.tabCtrl.SelectingIndex;

    public static void OnJoinClick(this ITeamHost host) => host.ActiveTab(TeamTab.Join);

    public static void OnClanCreated(this ITeamHost host) => host.EnableClan(hasClan: true, activeTab: true);

    public static void OnClanLeave(this ITeamHost host) => host.EnableClan(hasClan: false, activeTab: true);

    /// <param name="activeTab">Also turns to the tab that fits.</param>
    public static void EnableClan(this ITeamHost host, bool hasClan, bool activeTab)
    {
        var fitting = hasClan ? TeamTab.MyTeam : TeamTab.Create;
        host.ShowInSharedSlot(fitting);
        host.tabCtrl.SetActiveTab((int)TeamTab.Lives, hasClan);
        if (activeTab) host.ActiveTab(fitting);
    }

    public static void SwitchToEditClan(this ITeamHost host)
    {
        host.ShowInSharedSlot(TeamTab.Edit);
        host.ActiveTab(TeamTab.Edit);
    }

    public static void SwitchToMyTeam(this ITeamHost host) => host.EnableClan(hasClan: true, activeTab: true);

    /// <summary>Whoever leaves a team from among the found ones wants another, and stays there.</summary>
    internal static void UpdateTabs(this ITeamHost host, ClanChangeType change, bool activeTab = true)
    {
        if (change is not (ClanChangeType.MemberJoin or ClanChangeType.MemberLeave)) return;
        bool hasClan = ClanStatus.Instance.ClanJoined;
        host.EnableClan(hasClan, activeTab && (hasClan || host.OpenTab() != TeamTab.Join));
    }

    internal static void ShowInSharedSlot(this ITeamHost host, TeamTab offered)
    {
        foreach (var tab in (TeamTab[])[TeamTab.Create, TeamTab.MyTeam, TeamTab.Edit]) host.tabCtrl.SetActiveTab((int)tab, tab == offered);
    }
}
