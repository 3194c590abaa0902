using Velkora.Game.Tests.Player;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Teams;

/// <summary>Drops the socket at each stage of every request that the team screens make.</summary>
public sealed partial class DroppedSocketTests : IDisposable
{
    const int Purse = 2000;

    readonly RunningGame game = RunningGame.Start(50, Purse);

    public enum Drop { BeforeSending, OnItsWay, BeforeTheReply, AfterTheReply }

    public DroppedSocketTests()
    {
        game.UntilOnline();
        game.GoHome();
    }

    public static IEnumerable<object[]> Actions =>
        from action in "create edit join apply visit cancel approve remove handover leave delete say ask help".Split(' ')
        from last in new[] { Drop.BeforeTheReply, Drop.AfterTheReply }
        select new object[] { action, last };

    public void Dispose() => game.Dispose();

    /// <summary>The first two attempts change nothing, so the player makes the next one on the same screen.</summary>
    [Theory, MemberData(nameof(Actions))]
    public void A_request_takes_effect_if_it_arrives_and_is_paid_for_if_its_reply_arrives(string name, Drop last)
    {
        var action = Prepare(name);
        foreach (var drop in new[] { Drop.BeforeSending, Drop.OnItsWay, last })
        {
            int sent = game.Sent(action.Code).Count + (drop == Drop.BeforeSending ? 0 : 1);
            int coins = Purse + (drop == Drop.AfterTheReply ? action.Coins : 0);
            Try(drop, action.Do);
            Assert.Equal((drop, sent, coins), (drop, game.Sent(action.Code).Count, PlayerStatus.Instance.Coin));
            Assert.Equal((drop, drop == last), (drop, action.IsShown()));
        }
    }

    [Theory]
    [InlineData("members")]
    [InlineData("another team")]
    [InlineData("requests")]
    [InlineData("search")]
    [InlineData("chat")]
    [InlineData("lives")]
    [InlineData("ranking")]
    public void No_list_loads_for_ever_and_opening_it_again_fills_it(string name)
    {
        game.CreateTeam(isPublic: false);
        PlayerStatus.Instance.lifeInfo.AddReceivedLive(new() { name = "Bo" });
        game.OpenTeamPage();

        foreach (var drop in new[] { Drop.BeforeSending, Drop.BeforeTheReply, Drop.AfterTheReply })
        {
            Try(drop, () => Look(name));
            LookAway();
        }
        var list = Look(name);
        game.Until(() => !list.loadingIcon!.Active && list.scroller!.Shown.Count > 0, seconds: 2);
    }

    /// <summary>Makes a request while the socket drops, and waits for the next login.</summary>
    void Try(Drop drop, Action request)
    {
        var switches = game.Backend.World.Switches;
        if (drop == Drop.BeforeSending) game.StopBackend();
        if (drop == Drop.OnItsWay) switches.NextState = ResponeState.ERROR;
        if (drop is Drop.OnItsWay or Drop.BeforeTheReply) switches.Hold();
        request();
        game.Backend.Stop();
        switches.Release();
        game.Run(1);
        Assert.DoesNotContain(OnScreen<WQItemManagerBase>(), list => list.loadingIcon is { IsLive: true });

        game.Backend.Start();
        game.Until(() => Connection.Instance!.isConnected);
        game.Run(1);
    }

    IEnumerable<T> OnScreen<T>() where T : Component =>
        game.Runtime.Scenes.Open.SelectMany(scene => scene.Roots).SelectMany(root => root.AllBelow<T>());
}
