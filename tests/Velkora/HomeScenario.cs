using Velkora.Game;
using Velkora.Game.Board;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using static Velkora.Tests.Scenarios;

namespace Velkora.Tests;

/// <summary>
/// A standalone program, in which a player uses the real mouse to leave a level, visit the pages of the home screen, and play on. It writes
/// each scene and page that they reach to the terminal. There is no backend.
/// </summary>
static class HomeScenario
{
    public const string Command = "home";

    public static void Run() => Open(new RuntimeOptions { Device = new SystemClock() }, play: Visit, build: () =>
    {
        AppScene.Build();
        PlayerStatus.Instance.SetLevel(3);
        LocalizationManager.Instance.ChangeLaguage(LanguageSetting.German);
        SceneLoader.Instance!.Init();
    });

    static IEnumerator Visit()
    {
        Report($"{1500:N0}");
        var loader = SceneLoader.Instance!;
        loader.OnSceneChange.Add(scene => Report($"{scene}"));
        yield return Wait.Until(() => UIManager.Existing is { UIShowCompleted: true });
        yield return Click(UIManager.Instance!.pauseButton);
        yield return Wait.Until(() => PausePopup.Existing is { DoneShow: true });
        yield return Click(PausePopup.Existing!.quitBtn);

        yield return Wait.Until(() => HomeManager.Existing is { IsShowing: true });
        var home = HomeManager.Instance!;
        foreach (var tab in (MenuTabID[])[MenuTabID.Shop, MenuTabID.Leaderboard, MenuTabID.Team, MenuTabID.Home])
        {
            yield return Click(home.menuItem.menuItems[(int)tab].toggle);
            yield return Wait.Until(() => home.menuItem.strip.Position == (int)tab);
            Report($"{home.menuItem.ShowingTab}");
        }
        yield return Click(home.transPlay.Object.Get<Button>()!);
        yield return Wait.Until(() => loader.IsGameScene);
        Runtime.Current.Application.Quit();
    }

    static IEnumerator Click(Button button)
    {
        yield return Wait.RealSeconds(0.5f); // until it stands still
        yield return RealMouse.Click(button.WindowCenter);
    }
}
