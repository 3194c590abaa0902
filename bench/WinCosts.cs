using Velkora.Game;
using Velkora.Game.Board;
using Velkora.Game.LevelFlow;

namespace Velkora.Bench;

/// <summary>
/// Measures what a frame of the win popup costs: first with party poppers, rockets and the streak's coins, then with falling confetti.
/// </summary>
static class WinCosts
{
    public static void Measure()
    {
        using var game = new HeadlessHost();
        AppScene.Build();
        PlayerStatus.Instance.SetLevel(3);
        PlayerStatus.Instance.WinStreak = 4;
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        game.Run(5);
        using var renderer = new OffscreenRenderer(game.Runtime);
        GameManager.Instance!.OnGameResult(isWon: true);
        while (WinPopup.Existing == null) game.Step();
        renderer.Show("drawn, fanfare", 180, () => game.Step());
        renderer.Show("drawn, paper rain", 300, () => game.Step());
    }
}
