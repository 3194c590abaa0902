namespace Velkora.Backend.Tests;

/// <summary>A player on a socket of a world that exists only in memory.</summary>
sealed class TestClient
{
    readonly World world;
    readonly Session session;

    public TestClient(World world, string id, string token)
    {
        (this.world, Id, Token) = (world, id, token);
        session = world.Open(Hear, () => IsDropped = true);
    }

    public string Id { get; }
    public string Token { get; }
    public List<string> Frames { get; } = [];

    /// <summary>The messages that came unasked.</summary>
    public List<ResponseBase> Pushes { get; } = [];

    public bool IsDropped { get; private set; }

    public ResponseBase LogIn(string name = "", int avatar = 0, string country = "") =>
        Send(new LoginReq(Id, name, avatar, Token, country))!;

    public TData Ask<TData>(RequestBase request) => Assert.IsType<TData>(Send(request)!.Data());

    public ResponseBase? Send(RequestBase request) => Send(request.ToJson());

    /// <summary>Sends a frame, and returns the reply if there is one.</summary>
    public ResponseBase? Send(string frame)
    {
        Frames.Clear();
        world.Handle(session, frame);
        return Frames.Count == 0 ? null : ResponseBase.Read(Assert.Single(Frames));
    }

    public ResponeState Try(RequestBase request) => Send(request)!.State;

    public void Do(RequestBase request) => Assert.Equal(ResponeState.SUCCESS, Try(request));

    /// <summary>Returns the player's own team, or the one with this id.</summary>
    public ReadClanInfoDataRes Team(int id = 0) => Ask<ReadClanInfoDataRes>(new ReadClanInfoReq(id));

    /// <summary>Creates a team, and returns its id.</summary>
    public int CreateTeam(bool isOpen, string name = "Our team")
    {
        Do(new CreateClanReq(name, 3, "Hello", isOpen, 1));
        return Team().cl.cId;
    }

    public List<ClanRequestItemDataRes> SentRequests() => Ask<FetchSentJoinClanDateRes>(new FetchSentJoinClanReq(0, 20)).arr;

    public List<AskJoinClanItemDataRes> Applicants() => Ask<AskJoinClanDataRes>(new FetchAskJoinClanReq(0, 20)).arr;

    public List<AskLiveItemDataRes> Asks() => Ask<AskLiveDataRes>(new FetchAskLiveReq()).arr;

    public List<HelpedLiveItemDataRes> WaitingLives() => Ask<HelpedLiveDataRes>(new FetchHelpedLiveReq()).arr;

    public List<SubcribeChatItemData> Listen(int channel) => Ask<SubcribeChatData>(new SubcribeChatReq(channel)).arr;

    public void Leave() => world.Close(session);

    void Hear(string frame)
    {
        var heard = ResponseBase.Read(frame);
        if (Commands.Find(heard.c) is { Request: null }) Pushes.Add(heard);
        else Frames.Add(frame);
    }
}
