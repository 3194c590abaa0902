using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.Events;
using Velkora.Game.Home;

namespace Velkora.Content.Gallery;

static class LeagueExhibits
{
    static RoyalLeagueStatus League => RoyalLeagueStatus.Instance;

    [Exhibit("league-join")]
    public static void Join(Stand stand) => AfterTheLastLevel(stand).StartLevel();

    [Exhibit("league-qualified")]
    public static void Qualified(Stand stand)
    {
        AfterTheLastLevel(stand);
        RoyalLeagueQualifyPopup.Build().ShowPopup();
    }

    [Exhibit("league-home")]
    public static void Icon(Stand stand) => Collect(stand, crowns: 312);

    [Exhibit("league-board", 112, 0)]
    [Exhibit("league-result", 1120, 7)]
    [Exhibit("league-result-coins", 640, 7)]
    [Exhibit("league-result-none", 312, 7)]
    public static void Board(Stand stand, int crowns, int daysLater)
    {
        Collect(stand, crowns);
        stand.Game.PassTime(TimeSpan.FromDays(daysLater));
        EventManager.Instance!.events.OfType<RoyalLeagueInfo>().Single().OnClick();
    }

    [Exhibit("league-win")]
    public static void Win(Stand stand)
    {
        Collect(stand, crowns: 312);
        PlayerStatus.Instance.WinStreak++;
        HomeManager.Instance!.StartLevel();
        stand.Game.Until(() => SceneLoader.Instance!.IsGameScene && UIManager.Instance!.UIShowCompleted);
        GameManager.Instance!.OnGameResult(isWon: true);
        stand.Game.Until(() => SpawnerManager.Instance!.RunningSpawners.OfType<EventItemSpawner>().Any());
        stand.Delay = 0.35f;
    }

    [Exhibit("league-offline")]
    public static void Offline(Stand stand)
    {
        Collect(stand, crowns: 0);
        stand.Game.Backend.Stop();
        League.cacheDataRes = null;
        RoyalLeagueLeaderboardPopup.Instance!.ShowPopup();
        stand.Delay = 4; // by then, the toast has gone
    }

    static HomeManager AfterTheLastLevel(Stand stand)
    {
        stand.Start(level: 2).UntilOnline();
        (PlayerStatus.Instance.PlayerName, PlayerStatus.Instance.Frame) = ("Captain Nut", 2);
        PlayerStatus.Instance.SetLevel(LevelFileManager.Instance.maxLevel + 1);
        return stand.Game.GoHome();
    }

    static void Collect(Stand stand, int crowns)
    {
        AfterTheLastLevel(stand);
        League.UnLockEvent();
        League.TryStartEvent();
        League.JoinEvent();
        stand.Game.Until(() => League.HasJoined);
        (League.CrownNum, League.WinStreak, League.Round) = (crowns, 2, 14);
        stand.Game.Run(0.5f);
        stand.Game.GoHome();
    }
}
