using Velkora.Protocol;

namespace Velkora.Game.Tests.Player;

public sealed class RequestGateTests : IDisposable
{
    const int Missing = 999;

    readonly RunningGame game = OnlineGame.Launch();
    readonly List<string> heard = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Requests_with_the_same_code_are_sent_one_by_one_and_each_gets_its_own_reply()
    {
        int before = game.Sent(WSCommand.READ_CLAN_INFO).Count;
        var gone = game.Runtime.Scenes.Persistent.Add(new SceneObject("Gone"));
        Read(2);
        Read(Missing);
        Read(4, sender: gone);
        Read(3);
        gone.DestroyNow();
        Assert.Equal(before + 1, game.Sent(WSCommand.READ_CLAN_INFO).Count);
        game.Run(0.2f);
        Assert.Equal(["2: 2", "999: INVALID_PARAM", "3: 3"], heard);
    }

    [Fact]
    public void A_lost_connection_fails_all_waiting_requests_and_nothing_is_sent_later()
    {
        game.HoldReplies();
        Read(2);
        Read(3);
        game.StopBackend();
        Read(4);
        Assert.Equal(["2: ERROR", "3: ERROR", "4: ERROR"], heard);

        game.Backend.World.Switches.Release();
        game.Backend.Start();
        game.Until(() => Connection.Instance!.isConnected);
        game.Run(RequestGate.TimeoutSeconds + 1);
        var asked = game.Sent(WSCommand.READ_CLAN_INFO).Select(frame => frame[^2]);
        Assert.Equal("020", string.Concat(asked)); // each login reads the player's team
        Assert.Equal(3, heard.Count);
    }

    [Fact]
    public void A_reply_that_comes_too_late_is_ignored()
    {
        game.HoldReplies();
        Read(2);
        Read(3);
        game.Run(RequestGate.TimeoutSeconds - 0.5f);
        Assert.Empty(heard);
        game.Run(1);
        game.Backend.World.Switches.Release();
        game.Run(RequestGate.TimeoutSeconds + 1);
        Assert.Equal(["2: ERROR", "3: 3"], heard);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(RequestGate.TimeoutSeconds + 1)]
    public void A_missing_reply_only_affects_its_own_request(float silence)
    {
        game.HoldReplies();
        Read(2);
        Read(3);
        Connection.Instance!.SendRequest(null, new PingReq());
        game.Run(silence);
        for (int pings = game.Sent(WSCommand.PING).Count; pings > 0; pings--) game.SendReply(WSCommand.PING);
        game.SendReply(WSCommand.READ_CLAN_INFO, """{"cl":{"cId":3}}""");
        Assert.Equal(["2: ERROR", "3: 3"], heard);
        Assert.True(Connection.Instance!.isConnected);
    }

    void Read(int team, IOwner? sender = null) => RequestGate.Send(sender, new ReadClanInfoReq(team), reply =>
        heard.Add(reply is ReadClanInfoRes read ? $"{team}: {read.d.cl.cId}" : $"{team}: {reply.State}"));
}
