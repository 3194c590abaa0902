using Velkora.Game.Home;
using Velkora.Services.Remote;

namespace Velkora.Game.Tests.Home;

static class AtHome
{
    public static RunningGame Start(int level = 3, params (string Key, string Value)[] remote)
    {
        var game = Launch(remote);
        PlayerStatus.Instance.SetLevel(level);
        game.GoHome();
        return game;
    }

    /// <summary>Starts the game up to its first scene, for a new player whose lives can run out.</summary>
    public static RunningGame Launch(params (string Key, string Value)[] remote) => RunningGame.Launch(host =>
    {
        var values = new LocalRemoteValues { Server = () => remote.Append(("start_live_time", "0")).ToDictionary() };
        values.Fetch(() => values.Activate(() => { }));
        host.Run(0.1f);
        ExternalServices.Instance.RemoteValues = values;
    });

    public static Button Play(this HomeManager home) => home.transPlay.Object.Get<Button>()!;

    public static Button Tab(this HomeManager home, MenuTabID tab) => home.menuItem.menuItems[(int)tab].toggle;
}
