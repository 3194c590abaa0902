namespace Velkora.Backend;

/// <summary>What the world does with the frames of a socket.</summary>
partial class World
{
    public const int LargestFrame = 1 << 20;
    const int LongestCode = 2;

    readonly Dictionary<Type, Func<Session, RequestBase, ResponseBase>> commands = [];

    public int OpenSockets => sessions.All.Count;

    /// <summary>A code that doesn't stand here is answered with UNSUCCESS.</summary>
    void ListCommands()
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
        On<ReadTopWeeklyScoreReq>((_, _) => new ReadTopWeeklyScoreRes()); // the game works out its weekly board by itself
        On<JoinRoyalLeagueReq>(league.Read);
        On<ScoreRoyalLeagueReq>(league.Score);
        ListTeamCommands();
    }

    /// <summary>Somebody has connected.</summary>
    /// <param name="send">Takes each frame for them, within the call that causes it.</param>
    /// <param name="drop">The world wants the socket closed.</param>
    public Session Open(Action<string> send, Action drop) => sessions.Open(send, drop);

    /// <summary>They have gone.</summary>
    public void Close(Session session) => sessions.Close(session);

    public void Handle(Session session, string frame)
    {
        if (!session.IsOpen) return;
        using var message = frame.Length <= LargestFrame ? Message.Parse(frame, namedBy: "c") : null;
        if (message is not { Name.Length: > 0 and <= LongestCode })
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

    /// <summary>Two requests share a code: without a country, the best teams are those of the world.</summary>
    static Type? RequestIn(Message message) => message.Name == WSCommand.READ_TOP_CLAN && !message.Has(nameof(ReadTopClanCountryReq.cc))
        ? typeof(ReadTopClanReq)
        : Commands.Find(message.Name)?.Request;

    void On<TRequest>(Func<Session, TRequest, ResponseBase> command) where TRequest : RequestBase =>
        commands.Add(typeof(TRequest), (session, request) => command(session, (TRequest)request));
}
