using Velkora.Game.Events;
using Velkora.Game.Teams;
using Velkora.Protocol;

namespace Velkora.Game.Home;

/// <summary>
/// The leaderboard page, with the weekly ranking, and the world and country rankings of players and teams. This file loads them: the
/// weekly ranking whenever it is opened, and the others again only after the player or their team has changed.
/// </summary>
public sealed partial class MenuLeaderboard : MenuPage
{
    public enum MenuTab { Player, Clan }

    const int WeeklyTab = 0, WorldTab = 1, CountryTab = 2, ClanWorldTab = 0;
    const string ConnectionLost = "text_popup_text_internetlost";

    readonly HashSet<(MenuTab, int)> loadedTabs = [];
    readonly Dictionary<OnlineRanking, Routine?> loading = [];

    /// <summary>Whether the player is on this page. If not, it loads without showing any error messages.</summary>
    bool isOpen;

    public required TabGroupGameObject tabs, playerTabs, clanTabs;
    public required UIPlayerRankManager playerGlobalRankManager, playerCountryRankManager;
    public required WeeklyRankItemManager playerWeeklyRankManager;
    public required UIClanRankManager clanGlobalRankManager, clanCountryRankManager;

    /// <summary>
    /// Whether the rankings from the backend are available. They can be switched off remotely. The weekly one stays, because its
    /// prize is claimed there.
    /// </summary>
    static bool HasOnlineRankings => FeatureUnlockConfig.Instance.IsFeatureUnlocked(FeatureUnlockId.Leaderboard);

    static WeeklyLeaderboardStatus Week => WeeklyLeaderboardStatus.Instance;

    public override void OnActive()
    {
        isOpen = true;
        TryAgain();
    }

    public override void OnInactive()
    {
        isOpen = false;
        foreach (var list in loading.Keys) list.viewBtn?.HideViewButton(immediate: true);
    }

    public void ReloadCurrentTab()
    {
        if (tabs.SelectingIndex == (int)MenuTab.Clan) LoadClanLeaderBoard(clanTabs.SelectingIndex, forceLoad: false);
        else LoadPlayerLeaderBoard(playerTabs.SelectingIndex, forceLoad: false);
    }

    public void OnPlayerTabCallback(int index) => LoadPlayerLeaderBoard(index, forceLoad: false);
    public void OnClanTabCallback(int index) => LoadClanLeaderBoard(index, forceLoad: false);
    public void OnPlayerInfoChange() => ClearTabLoaded();

    public void OnTabSelectCallback(int index)
    {
        if (index == (int)MenuTab.Player) playerTabs.ActiveDefaultTab(WeeklyTab);
        else clanTabs.ActiveDefaultTab(clanTabs.SelectingIndex);
    }

    public void OnClanChangeCallback(ClanChangeType type)
    {
        ClearTabLoaded();
        ReloadCurrentTab();
    }

    public bool IsTabLoaded(MenuTab tab, int index) => loadedTabs.Contains((tab, index));
    public void CheckTabLoad(MenuTab tab, int index) => loadedTabs.Add((tab, index)); // marks the tab as loaded
    public void ClearTabLoaded() => loadedTabs.Clear();

    public void LoadPlayerLeaderBoard(int tabIndex, bool forceLoad)
    {
        if (tabIndex == WeeklyTab) LoadTopWeeklyScore();
        else if (HasOnlineRankings && (forceLoad || !IsTabLoaded(MenuTab.Player, tabIndex)))
        {
            var list = tabIndex == CountryTab ? playerCountryRankManager : playerGlobalRankManager;
            var request = new ReadLeaderboardReq(tabIndex == CountryTab ? PlayerStatus.Instance.Country : "");
            var steps = Fill<ReadLeaderboardRes>(list, request, reply => [.. RowsOf(reply.d)], MenuTab.Player, tabIndex);
            Load(list, Connection.IsReachable, steps, "MenuLeaderboard LoadPlayerLeaderBoard");
        }
    }

    public void LoadClanLeaderBoard(int tabIndex, bool forceLoad)
    {
        if (!HasOnlineRankings || (!forceLoad && IsTabLoaded(MenuTab.Clan, tabIndex))) return;
        var list = tabIndex == ClanWorldTab ? clanGlobalRankManager : clanCountryRankManager;
        RequestBase request = tabIndex == ClanWorldTab ? new ReadTopClanReq() : new ReadTopClanCountryReq(PlayerStatus.Instance.Country);
        var steps = Fill<ReadTopClanRes>(list, request, reply => RowsOf(reply.d), MenuTab.Clan, tabIndex);
        Load(list, Connection.IsReachable, steps, "MenuLeaderboard LoadClanLeaderBoard");
    }

    protected override void OnCreate()
    {
        Listen(PlayerStatus.Instance.OnVariableChange, OnPlayerInfoChange);
        Listen(ClanStatus.Instance.OnClanChange, OnClanChangeCallback);
        Listen(SignInManager.Instance!.OnLoginSuccess, OnLoginSuccess);
        Listen(Week.OnStateChange, _ => OnWeekChanged());
        Listen(tabs.onTabSelect, OnTabSelectCallback);
        Listen(playerTabs.onTabSelect, OnPlayerTabCallback);
        Listen(clanTabs.onTabSelect, OnClanTabCallback);
        Listen(weeklyHeader.Claim.Clicked, ClaimPrizeWeeklyLeaderboard);
        OnlineRanking[] lists =
            [playerWeeklyRankManager, playerGlobalRankManager, playerCountryRankManager, clanGlobalRankManager, clanCountryRankManager];
        foreach (var list in lists) Listen(list.OnRetry, TryAgain);
    }

    protected override void OnStart() => playerTabs.ActiveDefaultTab(Week.IsUnlocked() ? WeeklyTab : WorldTab);

    /// <summary>Returns the rows of a ranking. If the player isn't among the best, they are added with the rank from the backend.</summary>
    static List<PlayerRankItemData> RowsOf(ReadLeaderboardResData ranking)
    {
        var rows = ranking.arr.OrderByDescending(player => player.lv).Select(RowOf).ToList();
        if (ranking.rk <= rows.Count || rows.Exists(row => row.IsCurrentUser)) return rows;
        var own = PlayerStatus.Instance;
        rows.Add(RowOf(new() { id = own.Id, n = own.PlayerName, cc = own.Country, a = own.FrameAvatar, lv = own.Level }, ranking.rk - 1));
        return rows;
    }

    static WQItemDataBase[] RowsOf(ReadTopClanDataRes ranking) =>
        [.. ranking.arr.Select((team, index) => ClanRankItemData.From(team, rank: index + 1))];

    static PlayerRankItemData RowOf(ReadLeaderboardItem player, int index) => new()
    {
        id = player.id,
        playerName = player.n,
        countryId = player.cc,
        playerAvatar = player.a,
        level = player.lv,
        rank = index + 1,
        pinned = player.id == PlayerStatus.Instance.Id,
    };

    /// <summary>Loads the current tab again. If the week couldn't be joined, tries that again too.</summary>
    void TryAgain()
    {
        if (!Week.IsStarted) Week.CheckEventStart();
        ReloadCurrentTab();
    }

    /// <summary>Checks the network before loading again, because the last result may be from when the backend was away.</summary>
    void OnLoginSuccess() => StartRoutine(ReloadOnceChecked());

    IEnumerator ReloadOnceChecked()
    {
        Connection.Instance!.CheckNetworkOpen();
        while (Connection.Instance.CheckingNetwork) yield return null;
        ReloadCurrentTab();
    }

    void Load(OnlineRanking list, bool isOnline, IEnumerator steps, string fault)
    {
        loading.GetValueOrDefault(list)?.Stop();
        if (!isOnline)
        {
            list.ShowFailure();
            if (isOpen) TextPopup.Show(ConnectionLost, Transform);
            return;
        }
        list.ShowWaiting();
        loading[list] = StartRoutine(steps, failed: () =>
        {
            WQAnalytic.Error(fault);
            list.ShowFailure();
        });
    }

    IEnumerator Fill<TReply>(OnlineRanking list, RequestBase request, Func<TReply, WQItemDataBase[]> rowsOf, MenuTab tab, int tabIndex)
        where TReply : ResponseBase
    {
        var awaited = new AwaitedReply(request, Connection.MaxRequestTime);
        yield return awaited;
        if (awaited.Reply is not TReply { State: ResponeState.SUCCESS } reply)
        {
            list.ShowFailure();
            yield break;
        }
        list.SetData(rowsOf(reply));
        yield return Wait.RealSeconds(list.ItemShowDuration);
        if (list.Object.IsLive) CheckTabLoad(tab, tabIndex);
    }
}
