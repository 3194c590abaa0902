using Velkora.Game.Events;
using Velkora.Protocol;

namespace Velkora.Game.Home;

/// <summary>
/// The page of the rankings: the week's, the world's and the country's. Here is how they are loaded. The last two are kept until
/// the player changes; the week's is drawn anew whenever it is opened.
/// </summary>
public sealed partial class MenuLeaderboard : MenuPage
{
    public enum MenuTab { Player, Clan }

    const int WeeklyTab = 0, WorldTab = 1, CountryTab = 2;
    const string ConnectionLost = "text_popup_text_internetlost";

    readonly HashSet<(MenuTab, int)> loadedTabs = [];
    readonly Dictionary<UIPlayerRankManager, Routine?> loading = [];

    /// <summary>The player looks at it. Until then it loads, and fails, in silence.</summary>
    bool isOpen;

    public required TabGroupGameObject tabs, playerTabs, clanTabs;
    public required UIPlayerRankManager playerGlobalRankManager, playerCountryRankManager;
    public required WeeklyRankItemManager playerWeeklyRankManager;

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
        if (tabs.SelectingIndex != (int)MenuTab.Clan) LoadPlayerLeaderBoard(playerTabs.SelectingIndex, forceLoad: false);
    }

    public void OnPlayerTabCallback(int index) => LoadPlayerLeaderBoard(index, forceLoad: false);
    public void OnClanTabCallback(int index) => LoadClanLeaderBoard(index, forceLoad: false);
    public void OnPlayerInfoChange() => ClearTabLoaded();

    public void OnTabSelectCallback(int index)
    {
        if (index == (int)MenuTab.Player) playerTabs.ActiveDefaultTab(WeeklyTab);
    }

    public void OnClanChangeCallback()
    {
        ClearTabLoaded();
        ReloadCurrentTab();
    }

    public bool IsTabLoaded(MenuTab tab, int index) => loadedTabs.Contains((tab, index));
    public void CheckTabLoad(MenuTab tab, int index) => loadedTabs.Add((tab, index));
    public void ClearTabLoaded() => loadedTabs.Clear();

    public void LoadPlayerLeaderBoard(int tabIndex, bool forceLoad)
    {
        if (tabIndex == WeeklyTab) LoadTopWeeklyScore();
        else if (forceLoad || !IsTabLoaded(MenuTab.Player, tabIndex))
        {
            var list = tabIndex == CountryTab ? playerCountryRankManager : playerGlobalRankManager;
            Load(list, Connection.IsReachable, LoadPlayers(list, tabIndex), "MenuLeaderboard LoadPlayerLeaderBoard");
        }
    }

    /// <summary>There is no list of teams yet that could show the reply.</summary>
    public void LoadClanLeaderBoard(int tabIndex, bool forceLoad)
    {
        if (!forceLoad && IsTabLoaded(MenuTab.Clan, tabIndex)) return;
        if (!Connection.IsReachable) TextPopup.Show(ConnectionLost, Transform);
        else if (tabIndex == 0) Connection.Instance!.SendRequest(this, new ReadTopClanReq());
        else Connection.Instance!.SendRequest(this, new ReadTopClanCountryReq(PlayerStatus.Instance.Country));
    }

    protected override void OnCreate()
    {
        Listen(PlayerStatus.Instance.OnVariableChange, OnPlayerInfoChange);
        Listen(SignInManager.Instance!.OnLoginSuccess, OnLoginSuccess);
        Listen(Week.OnStateChange, _ => OnWeekChanged());
        Listen(tabs.onTabSelect, OnTabSelectCallback);
        Listen(playerTabs.onTabSelect, OnPlayerTabCallback);
        Listen(clanTabs.onTabSelect, OnClanTabCallback);
        Listen(weeklyHeader.Claim.Clicked, ClaimPrizeWeeklyLeaderboard);
        foreach (var list in new[] { playerWeeklyRankManager, playerGlobalRankManager, playerCountryRankManager })
            Listen(list.OnRetry, TryAgain);
    }

    protected override void OnStart() => playerTabs.ActiveDefaultTab(Week.IsUnlocked() ? WeeklyTab : WorldTab);

    /// <summary>A player who isn't among the best follows them, with the rank that the backend has counted.</summary>
    static List<PlayerRankItemData> RowsOf(ReadLeaderboardResData ranking)
    {
        var rows = ranking.arr.OrderByDescending(player => player.lv).Select(RowOf).ToList();
        if (ranking.rk <= rows.Count || rows.Exists(row => row.IsCurrentUser)) return rows;
        var own = PlayerStatus.Instance;
        rows.Add(RowOf(new() { id = own.Id, n = own.PlayerName, cc = own.Country, a = own.FrameAvatar, lv = own.Level }, ranking.rk - 1));
        return rows;
    }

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

    /// <summary>A week that couldn't be joined gets another try too.</summary>
    void TryAgain()
    {
        if (!Week.IsStarted) Week.CheckEventStart();
        ReloadCurrentTab();
    }

    /// <summary>The check of the network may still say what it found while the backend was away.</summary>
    void OnLoginSuccess() => StartRoutine(ReloadOnceChecked());

    IEnumerator ReloadOnceChecked()
    {
        Connection.Instance!.CheckNetworkOpen();
        while (Connection.Instance.CheckingNetwork) yield return null;
        ReloadCurrentTab();
    }

    void Load(UIPlayerRankManager list, bool isOnline, IEnumerator steps, string fault)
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

    IEnumerator LoadPlayers(UIPlayerRankManager list, int tabIndex)
    {
        string country = tabIndex == CountryTab ? PlayerStatus.Instance.Country : "";
        var asked = new AwaitedReply(new ReadLeaderboardReq(country), Connection.MaxRequestTime);
        yield return asked;
        if (asked.Reply is not ReadLeaderboardRes { State: ResponeState.SUCCESS } reply)
        {
            list.ShowFailure();
            yield break;
        }
        list.SetData([.. RowsOf(reply.d)]);
        yield return Wait.RealSeconds(list.ItemShowDuration);
        if (list.Object.IsLive) CheckTabLoad(MenuTab.Player, tabIndex);
    }
}
