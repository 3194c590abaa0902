namespace Velkora.Backend.Tests;

public class SwitchTests
{
    [Fact]
    public void A_test_can_refuse_delay_push_and_drop()
    {
        using var test = new TestWorld();
        var (me, stranger, switches) = (test.Join(), test.Connect(), test.World.Switches);

        switches.NextStatus = HttpResStatus.SERVER_MAINTAIN;
        Assert.Equal(HttpResStatus.SERVER_MAINTAIN, test.QuickPlay(me.Id, me.Token).Status);
        Assert.Equal(HttpResStatus.SUCCESS, test.QuickPlay(me.Id, me.Token).Status);
        switches.NextState = ResponeState.REACHED_LIMIT;
        Assert.Equal(ResponeState.REACHED_LIMIT, me.Send(new SaveGameReq("refused"))!.State);

        switches.Hold();
        Assert.Null(me.Send(new LoadGameReq()));
        switches.Push(new StandardRes { c = WSCommand.NOTI_JOIN_CLAN });
        switches.Release();
        Assert.Equal(["{'c':'1','s':0,'t':'','d':{'d':''}}".Quoted()], me.Frames);
        Assert.Equal(WSCommand.NOTI_JOIN_CLAN, Assert.Single(me.Pushes).Cmd);
        Assert.Empty(stranger.Pushes);

        switches.DropSockets();
        Assert.True(me.IsDropped && stranger.IsDropped);
        Assert.Null(me.Send(new PingReq()));
    }
}
