namespace Velkora.Backend;

// Handles the frames from sockets.
partial class World
{
    public const int LargestFrame = 1 << 20;
    const int MaxCodeLength = 2;

    readonly Dictionary<Type, Func<Session, RequestBase, ResponseBase>> commands = [];

    public int OpenSockets => sessions.All.Count;

    /// <summary>Registers all commands. Any code that isn't listed here gets the reply UNSUCCESS.</summary>
    void RegisterCommands()
    {
        On<LoginReq>(Accounts.LogIn);
        On<LogoutReq>(Accounts.LogOut);
        On<PingReq>(presence.Ping);
        On<ReadConfigReq>((_, _) => new ReadConfigRes());
        On<SaveGameReq>(Saves.Save);
        On<LoadGameReq>(Saves.Load);
        On<PushProfileReq>(Profiles.Push);
        On<ReadProfileReq>(Profiles.Read);
        On<ReadLeaderboardReq>((session, request) => leaderboards.Read(Profiles.Get(session.PlayerId), request));
        On<ReadTopWeeklyScoreReq>((_, _) => new ReadTopWeeklyScoreRes()); // the game creates its weekly leaderboard itself
        On<JoinRoyalLeagueReq>(league.Read);
        On<ScoreRoyalLeagueReq>(league.Score);
        RegisterTeamCommands();
    }

    /// <summary>Called when a client has connected.</summary>
    /// <param name="send">Receives each frame for the client, during the call that causes it.</param>
    /// <param name="drop">Called when the world wants to close the socket.</param>
    public Session Open(Action<string> send, Action drop) => sessions.Open(send, drop);

    /// <summary>Called when a client has disconnected.</summary>
    public void Close(Session session) => sessions.Close(session);

    public void Handle(Session session, string frame)
    {
        if (!session.IsOpen) return;
        using var message = frame.Length <= LargestFrame ? Message.Parse(frame, commandField: "c") : null;
        if (message is not { Name.Length: > 0 and <= MaxCodeLength })
        {
            sessions.Drop(session);
            return;
        }
        if (session.IsLoggedIn) CatchUp();
        var reply = Try(() => Serve(session, message), error => new StandardRes((error as Refusal)?.State ?? ResponeState.ERROR));
        reply.c = message.Name;
        sessions.Send(session, reply);
        sessions.Deliver();
    }

    ResponseBase Serve(Session session, Message message)
    {
        if (Switches.TakeState() is { } forced) throw new Refusal(forced);
        if (!session.IsLoggedIn && message.Name != WSCommand.LOGIN) throw new Refusal(ResponeState.LOGIN_REQUIRE);
        var type = RequestIn(message);
        if (type == null || !commands.TryGetValue(type, out var command)) throw new Refusal(ResponeState.UNSUCCESS);
        return command(session, (RequestBase)message.Read(type));
    }

    /// <summary>
    /// Returns the type of request in a message. Two requests share a code: without a country, the best teams are those of the
    /// whole world.
    /// </summary>
    static Type? RequestIn(Message message) => message.Name == WSCommand.READ_TOP_CLAN && !message.Has(nameof(ReadTopClanCountryReq.cc))
        ? typeof(ReadTopClanReq)
        : Commands.Find(message.Name)?.Request;

    void On<TRequest>(Func<Session, TRequest, ResponseBase> command) where TRequest : RequestBase =>
        commands.Add(typeof(TRequest), (session, request) => command(session, (TRequest)request));
}
