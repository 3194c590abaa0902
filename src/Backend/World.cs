using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Velkora.Backend;

/// <summary>
/// Everything that the backend knows and does, without the network. It runs on one thread and has no timers: whatever changes
/// with time is worked out when somebody asks for it. Each request is one transaction, and its reply is sent after the commit.
/// </summary>
public sealed partial class World : IDisposable
{
    readonly IDeviceClock clock;
    readonly WorldOptions options;
    readonly Database store;
    readonly Sessions sessions = new();
    readonly Leaderboards leaderboards;
    readonly League league;
    readonly EventScores events;
    readonly Presence presence;
    readonly Teams teams;
    readonly TeamLists teamLists;
    readonly JoinRequests requests;
    readonly Lives lives;
    readonly Chat chat;
    readonly SimulatedTeammates simulatedTeammates;
    readonly SimulatedChat simulatedChat;

    /// <summary>Opens the world. Throws an <see cref="IOException"/> if its folder can't be used.</summary>
    public World(IDeviceClock clock, WorldOptions? options = null)
    {
        this.clock = clock;
        this.options = options ??= new();
        var random = new RandomSource(options.Seed);
        store = new(options.Folder, options.Log);
        leaderboards = new(store);
        Profiles = new(store, clock, leaderboards);
        Saves = new(store, clock);
        Accounts = new(store, Profiles, Saves, options.Country);
        league = new(store, clock, Profiles, random);
        events = new(store, clock, Profiles, random);
        presence = new(store, clock, sessions);
        chat = new(store, clock, Profiles, presence, sessions);
        teams = new(store, clock, Profiles, chat);
        teamLists = new(store, teams, presence, random);
        requests = new(store, clock, Profiles, teams, sessions);
        lives = new(store, clock, Profiles);
        simulatedTeammates = new(store, clock, teams, requests, lives, random);
        simulatedChat = new(store, clock, chat, random);
        Collector = new(clock, options);
        Switches = new(sessions);
        store.Transaction(() =>
        {
            new SimulatedPlayers(store, random, clock.UtcNow).EnsureCreated(options.Country);
            new SimulatedTeams(store, teams, random, clock.Now()).EnsureCreated(options.Country);
        });
        RegisterCommands();
    }

    public Accounts Accounts { get; }
    public Collector Collector { get; }
    public Profiles Profiles { get; }
    public Saves Saves { get; }
    public Switches Switches { get; }

    public void Dispose() => store.Dispose();

    /// <summary>Runs the work in a transaction. If that fails, nothing has changed and nobody is notified.</summary>
    TReply Try<TReply>(Func<TReply> work, Func<Exception, TReply> failure)
    {
        int waiting = sessions.Waiting;
        try
        {
            var reply = default(TReply)!;
            store.Transaction(() => reply = work());
            return reply;
        }
        catch (Exception error)
        {
            sessions.DiscardQueued(keep: waiting);
            if (error is SqliteException { SqliteErrorCode: raw.SQLITE_FULL }) options.Log.Error($"A request was refused. {error.Message}");
            else if (error is not Refusal) options.Log.Exception(error);
            return failure(error);
        }
    }
}
