using System.Diagnostics;
using Velkora.Game.Board;
using Velkora.Game.LevelFlow;

namespace Velkora.Bench;

/// <summary>
/// Measures how much memory the game and its backend use while a player wins one level after another, going home in between.
/// </summary>
static class LongSession
{
    public const string Name = "evening";
    const int Levels = 50, LevelsPerReport = 10;

    public static void Measure() => InWindow.Launch(Name);

    public static IEnumerator Steps()
    {
        for (int won = 0; ; won++)
        {
            yield return Open(SceneName.GameScene);
            if (won % LevelsPerReport == 0) Figures.Show($"memory, {won} levels won", $"{Environment.WorkingSet >> 20} MB");
            if (won == Levels) break;
            GameManager.Instance!.OnGameResult(isWon: true);
            while (WinPopup.Existing is not { DoneShow: true }) yield return null;
            yield return Open(SceneName.MenuScene);
        }
        using var process = Process.GetCurrentProcess();
        Figures.Show("memory, at most", $"{process.PeakWorkingSet64 >> 20} MB");
        Runtime.Current.Application.Quit();
    }

    static IEnumerator Open(SceneName scene)
    {
        var loader = SceneLoader.Instance!;
        while (loader.IsLoading) yield return null;
        if (loader.curScene != scene) loader.LoadScene(scene);
        while (loader.IsLoading) yield return null;
        yield return Wait.Seconds(1);
    }
}
