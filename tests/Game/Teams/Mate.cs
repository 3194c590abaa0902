using System.Text;
using Velkora.Backend;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Teams;

/// <summary>Another player on the game's backend, who talks to it without a game.</summary>
sealed class Mate
{
    readonly World world;
    readonly Session session;
    readonly List<ResponseBase> heard = [];

    public Mate(RunningGame game, string name)
    {
        (world, Id) = (game.Backend.World, $"a-mate-of-the-player-{name}");
        var signIn = new QuickPlayRequest(Id, default);
        var answer = world.Answer(new("http://127.0.0.1:9" + Paths.Api, signIn.ToJson(), 1, []));
        var account = (SignInResponse)signIn.ReadReply(Encoding.UTF8.GetString(answer.Bytes));
        session = world.Open(frame => heard.Add(ResponseBase.Read(frame)), () => { });
        Do(new LoginReq(Id, name, 0, account.data!.token, "DE"));
        Do(new PushProfileReq(0, 50, 0));
    }

    public string Id { get; }

    public IEnumerable<string> LinesHeard => heard.OfType<NewPublicMessageRes>().Select(push => push.d.Text);

    public ResponseBase Do(RequestBase request)
    {
        world.Handle(session, request.ToJson());
        var reply = heard.FindLast(frame => frame.c == request.c)!;
        Assert.Equal(ResponeState.SUCCESS, reply.State);
        return reply;
    }

    public T Ask<T>(RequestBase request) => (T)Do(request).Data()!;
}
