namespace Velkora.Backend.Tests;

/// <summary>Somebody on a socket of a world in memory.</summary>
sealed class Visitor
{
    readonly World world;
    readonly Session session;

    public Visitor(World world, string id, string token)
    {
        (this.world, Id, Token) = (world, id, token);
        session = world.Open(Frames.Add, () => IsDropped = true);
    }

    public string Id { get; }
    public string Token { get; }
    public List<string> Frames { get; } = [];
    public bool IsDropped { get; private set; }

    public ResponseBase LogIn(string name = "", int avatar = 0, string country = "") =>
        Send(new LoginReq(Id, name, avatar, Token, country))!;

    public TData Ask<TData>(RequestBase request) => Assert.IsType<TData>(Send(request)!.Data());

    public ResponseBase? Send(RequestBase request) => Send(request.ToJson());

    /// <summary>Gives the reply, if there is one.</summary>
    public ResponseBase? Send(string frame)
    {
        Frames.Clear();
        world.Handle(session, frame);
        return Frames.Count == 0 ? null : ResponseBase.Read(Assert.Single(Frames));
    }
}
