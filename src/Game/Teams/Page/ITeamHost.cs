namespace Velkora.Game.Teams;

/// <summary>The tabs for teams, in order.</summary>
public enum TeamTab { Chat, Create, MyTeam, Edit, Join, Lives }

/// <summary>A screen with the tabs for teams: either the page on the home screen, or the popup with the chat.</summary>
public interface ITeamHost
{
    TabGroupGameObject tabCtrl { get; }
}

/// <summary>
/// The functions that all hosts share. Create, My team and Edit take up the same place among the tabs, so only one of them is shown at a
/// time.
/// </summary>
public static class TeamHosts
{
    public static void ActiveTab(this ITeamHost host, TeamTab tab) => host.tabCtrl.ActiveDefaultTab((int)tab);

    public static TeamTab SelectedTab(this ITeamHost host) => (TeamTab)host.tabCtrl.SelectingIndex;

    public static void OnJoinClick(this ITeamHost host) => host.ActiveTab(TeamTab.Join);

    public static void OnClanCreated(this ITeamHost host) => host.EnableClan(hasClan: true, activeTab: true);

    public static void OnClanLeave(this ITeamHost host) => host.EnableClan(hasClan: false, activeTab: true);

    /// <param name="activeTab">Whether to switch to the matching tab as well.</param>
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

    /// <summary>
    /// Updates the tabs after the player's team has changed. Players who leave their team from the search tab want to join
    /// another, so they stay there.
    /// </summary>
    internal static void UpdateTabs(this ITeamHost host, ClanChangeType change, bool activeTab = true)
    {
        if (change is not (ClanChangeType.MemberJoin or ClanChangeType.MemberLeave)) return;
        bool hasClan = ClanStatus.Instance.ClanJoined;
        host.EnableClan(hasClan, activeTab && (hasClan || host.SelectedTab() != TeamTab.Join));
    }

    internal static void ShowInSharedSlot(this ITeamHost host, TeamTab offered)
    {
        foreach (var tab in (TeamTab[])[TeamTab.Create, TeamTab.MyTeam, TeamTab.Edit]) host.tabCtrl.SetActiveTab((int)tab, tab == offered);
    }
}
