using Velkora.Game.Teams;

namespace Velkora.Game.Tests.Teams;

/// <summary>A player of level 50 with 2,000 coins and no team, who is online and has opened the team's page.</summary>
public abstract class AtTeamPage : IDisposable
{
    private protected readonly RunningGame game = RunningGame.Start(level: 50, coins: 2000);
    protected readonly MenuTeam page;

    protected AtTeamPage()
    {
        game.UntilOnline();
        page = game.OpenTeamPage();
    }

    protected static ClanStatus Clan => ClanStatus.Instance;
    protected static PlayerStatus Me => PlayerStatus.Instance;

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static TeamTab[] Offered(ITeamHost host) =>
        [.. host.tabCtrl.tabs.Index().Where(tab => tab.Item.Object.Active).Select(tab => (TeamTab)tab.Index)];

    /// <summary>Returns the component of this type in the open tab.</summary>
    protected T Shown<T>() where T : Component => page.Object.GetBelow<T>()!;

    protected void Settle() => game.Run(0.6f);

    protected void Tap(params string[] keys)
    {
        foreach (string key in keys)
        {
            game.Tap(key);
            Settle();
        }
    }

    protected void Tap(Component thing)
    {
        game.Tap(thing.Get<TouchArea>()!);
        Settle();
    }

    /// <summary>Checks the toast, and waits until it has gone.</summary>
    protected void AssertToast(string keyEnd)
    {
        Assert.EndsWith($"_{keyEnd}", Assert.Single(game.Toasts()));
        game.Run(2);
    }
}
