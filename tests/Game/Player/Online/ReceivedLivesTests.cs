using Velkora.Protocol;

namespace Velkora.Game.Tests.Player;

public sealed class ReceivedLivesTests : IDisposable
{
    const string Gifts = """{"arr":[{"rId":"1","n":"Ann","a":1},{"rId":"2","n":"Bob","a":2},{"rId":"3","n":"Cem","a":3}]}""";

    readonly RunningGame game = OnlineGame.Launch();
    int finished;

    public ReceivedLivesTests() => game.HoldReplies();

    static string Senders => string.Join(' ', PlayerStatus.Instance.lifeInfo.LivesList.Select(sender => sender.name + sender.avatarId));

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(new[] { 0, 0, 0 }, "Ann1 Bob2 Cem3", 1)]
    [InlineData(new[] { 6, 0, 0 }, "Bob2 Cem3", 1)]
    [InlineData(new[] { 0, 6, 9 }, "Ann1", 2)]
    public void Each_life_is_claimed_after_the_one_before_and_counts_by_its_own_reply(int[] states, string senders, int calls)
    {
        Fetch();
        game.SendReply(WSCommand.FETCH_HELPED_LIVE, Gifts);
        foreach (var (index, state) in states.Index())
        {
            Assert.Equal(index + 1, game.Sent(WSCommand.CLAIM_LIVE).Count);
            game.SendReply(WSCommand.CLAIM_LIVE, state: (ResponeState)state);
        }
        Assert.Equal((senders, calls), (Senders, finished));
    }

    [Theory]
    [InlineData("""{"arr":null}""", ResponeState.SUCCESS)]
    [InlineData(Gifts, ResponeState.UNSUCCESS)]
    public void The_caller_is_answered_at_once_when_there_is_nothing_to_claim(string payload, ResponeState state)
    {
        Fetch();
        game.SendReply(WSCommand.FETCH_HELPED_LIVE, payload, state);
        Assert.Equal((1, 0), (finished, game.Sent(WSCommand.CLAIM_LIVE).Count));
    }

    [Fact]
    public void A_late_reply_still_gives_a_life_and_a_missing_one_does_not_block_the_others()
    {
        Fetch();
        game.SendReply(WSCommand.FETCH_HELPED_LIVE, Gifts);
        game.Run(30);
        game.SendReply(WSCommand.CLAIM_LIVE);
        Connection.Instance!.SendRequest(null, new ReadConfigReq());
        game.SendReply(WSCommand.READ_CONFIG);
        game.SendReply(WSCommand.CLAIM_LIVE);
        Assert.Equal(("Ann1 Cem3", 1), (Senders, finished));
    }

    [Fact]
    public void Neither_a_lost_connection_nor_two_simultaneous_requests_give_a_life_twice()
    {
        Fetch();
        game.SendReply(WSCommand.FETCH_HELPED_LIVE, Gifts);
        game.Socket.Drop();
        game.Run(6);
        Assert.Equal(("", 1), (Senders, game.Sent(WSCommand.CLAIM_LIVE).Count));

        finished = 0;
        Fetch();
        Fetch();
        game.SendReply(WSCommand.FETCH_HELPED_LIVE, Gifts);
        for (int replies = 0; replies < 6; replies++) game.SendReply(WSCommand.CLAIM_LIVE);
        Assert.Equal(("Ann1 Bob2 Cem3", 2), (Senders, finished));
    }

    void Fetch() => PlayerStatus.Instance.lifeInfo.FetchHelpedLive(() => finished++);
}
