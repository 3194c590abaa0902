using Velkora.Backend;
using Velkora.Harness;
using Velkora.Game;
using Velkora.Game.Home;
using Velkora.Game.Teams;
using static Velkora.Tests.Scenarios;

namespace Velkora.Tests;

/// <summary>
/// A standalone program, with a backend on a real port, in which a player uses the real mouse and keyboard to found a team, say
/// something in it and delete it. It writes the results to the terminal.
/// </summary>
static class TeamScenario
{
    public const string Command = "team";

    static ClanStatus Clan => ClanStatus.Instance;

    public static void Run()
    {
        using var backend = new Server(new SystemClock(), new WorldOptions());
        backend.Start().Wait();
        var world = new RuntimeOptions { Device = new SystemClock(), Http = new NetworkHttp { Server = new(backend.Address, true) } };
        Open(world, play: Play, build: () =>
        {
            AppScene.Build();
            PlayerStatus.Instance.SetLevel(3); // where no event wants the screen
            PlayerStatus.Instance.SetCoin("Test", 1000);
            Clan.UnlockShowed = true;
            SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
        });
    }

    static IEnumerator Play()
    {
        yield return Wait.Until(() => HomeManager.Existing is { IsShowing: true } && SignInManager.Instance!.IsLoggedIn);
        yield return RealMouse.Click(HomeManager.Instance!.menuItem.menuItems[(int)MenuTabID.Team].toggle.WindowCenter);
        yield return Click("team_tab_create");
        var name = MenuTeam.Existing!.Object.GetBelow<ClanCreate>()!.fields.clanNameInput;
        yield return RealMouse.Mouse(name.WindowCenter, "click 1 sleep 0.2 key D u c k s Return sleep 0.2 key H i");
        yield return Click("team_button_create");
        yield return Wait.Until(() => Clan.ClanJoined);
        Report($"{Clan.ClanName} {Clan.Slogan} {PlayerStatus.Instance.Coin}");

        yield return Click("team_tab_chat");
        yield return Click("chat_button_write");
        yield return RealMouse.Mouse(Vector2.Zero, "key Y o Return");
        var lines = TeamPopup.Existing!.chatTab.friendMessageManager;
        yield return Wait.Until(() => lines.Datas.Count > 0);
        Report(((MessageItemData)lines.Datas[^1]!).message);

        yield return Click("team_tab_myteam");
        yield return Click("team_button_delete");
        yield return Click("confirm_popup_button_yes");
        yield return Wait.Until(() => !Clan.ClanJoined);
        Report($"{TeamPopup.Existing.SelectedTab()}");
        Runtime.Current.Application.Quit();
    }

    static IEnumerator Click(string textKey)
    {
        yield return Wait.RealSeconds(0.5f); // until it stands still
        yield return Wait.Until(() => BoardPlay.FindButton(textKey) != null);
        yield return RealMouse.Click(BoardPlay.FindButton(textKey)!.WindowCenter);
    }
}
