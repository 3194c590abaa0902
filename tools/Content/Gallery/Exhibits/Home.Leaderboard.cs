using Velkora.Game.Events;
using Velkora.Game.Home;

namespace Velkora.Content.Gallery;

static class LeaderboardExhibits
{
    static WeeklyLeaderboardStatus Week => WeeklyLeaderboardStatus.Instance;

    [Exhibit("ranking", "leaderboard_button_weekly")]
    [Exhibit("ranking-country", "leaderboard_button_country")]
    [Exhibit("ranking-world", "leaderboard_button_world")]
    public static void List(Stand stand, string tab)
    {
        Open(stand);
        Week.Score = Week.bots!.Select(bot => bot.score).OrderDescending().ElementAt(3);
        stand.Game.Tap(tab);
    }

    [Exhibit("ranking-panel")]
    public static void Panel(Stand stand)
    {
        var list = Open(stand).playerGlobalRankManager;
        stand.Game.Tap("leaderboard_button_world");
        stand.Game.Run(1);
        stand.Game.Tap(list.Items[3]!.Get<TouchArea>()!);
    }

    [Exhibit("team-ranking", "leaderboard_button_world")]
    [Exhibit("team-ranking-country", "leaderboard_button_country")]
    public static void Teams(Stand stand, string tab)
    {
        Open(stand).tabs.ActiveDefaultTab((int)MenuLeaderboard.MenuTab.Clan);
        stand.Game.Tap(tab);
    }

    [Exhibit("ranking-offline", "leaderboard_button_world")]
    [Exhibit("week-offline", "leaderboard_button_weekly")]
    public static void Offline(Stand stand, string tab)
    {
        Open(stand);
        stand.Game.Backend.Stop();
        stand.Game.Run(1);
        stand.Game.Tap(tab);
        stand.Delay = 2.5f;
    }

    [Exhibit("ranking-closed")]
    public static void Closed(Stand stand)
    {
        Open(stand, arrange: host => host.SetRemote("FeatureUnlockConfig", "{}"));
        stand.Game.Tap("leaderboard_button_world");
    }

    [Exhibit("week-locked")]
    public static void Locked(Stand stand) => Open(stand, level: 42).playerTabs.ActiveDefaultTab();

    [Exhibit("week-result", 2)]
    [Exhibit("week-lost", 7)]
    public static void Result(Stand stand, int rank)
    {
        Open(stand);
        foreach (var (slot, bot) in Week.bots!.Index()) (bot.score, bot.dailyLevelTarget) = (0, 10 - slot);
        Week.Score = Week.bots![rank - 1].CalculateExpectedScore(Week.EndTime) + 1;
        stand.Game.PassTime(TimeSpan.FromDays(4));
    }

    static MenuLeaderboard Open(Stand stand, int level = 128, Action<HeadlessHost>? arrange = null)
    {
        var game = stand.Start(level, arrange: arrange);
        game.UntilOnline();
        (PlayerStatus.Instance.PlayerName, PlayerStatus.Instance.Frame) = ("Captain Nut", 2);
        var home = game.GoHome();
        home.ActiveMenuTab(MenuTabID.Leaderboard);
        game.Run(1);
        return (MenuLeaderboard)home.menuItem.GetMenuPage(MenuTabID.Leaderboard)!;
    }
}
