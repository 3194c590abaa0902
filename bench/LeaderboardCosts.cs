using Velkora.Game;
using Velkora.Game.Home;

namespace Velkora.Bench;

/// <summary>Measures what the world ranking costs on its own page, with all of the home screen around it.</summary>
static class LeaderboardCosts
{
    public static void Measure()
    {
        using var game = new HeadlessHost();
        AppScene.Build();
        SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
        game.Run(3);
        var home = HomeManager.Instance!;
        home.ActiveMenuTab(MenuTabID.Leaderboard);
        game.Run(3);

        var list = ((MenuLeaderboard)home.menuItem.GetMenuPage(MenuTabID.Leaderboard)!).playerGlobalRankManager;
        list.ShowWaiting();
        list.SetData([.. Enumerable.Range(1, 100).Select(Row)]);
        using var renderer = new OffscreenRenderer(game.Runtime);
        renderer.Show("drawn, world ranking flung", 810, () => FlungRanks.Fling(game));
    }

    static PlayerRankItemData Row(int rank) =>
        new() { rank = rank, playerName = $"Player {rank}", playerAvatar = rank % 4 * 1000 + rank % 12, level = 400 - rank };
}
