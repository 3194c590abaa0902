namespace Velkora.Backend;

/// <summary>The public information about players.</summary>
public sealed class Profiles
{
    const int MaxNameLength = 32, HighestLevel = 1_000_000;

    readonly Database store;
    readonly IDeviceClock clock;
    readonly Leaderboards leaderboards;

    internal Profiles(Database store, IDeviceClock clock, Leaderboards leaderboards) =>
        (this.store, this.clock, this.leaderboards) = (store, clock, leaderboards);

    public ReadProfileResData? Find(string id) => Exists(id) ? Describe(Get(id)) : null;

    internal StandardRes Push(Session session, PushProfileReq request)
    {
        Refusal.Unless(request is { lv: >= 0 and <= HighestLevel, a: >= 0 });
        SetName(session.PlayerId, request.n);
        store.Run($"""
            UPDATE players SET
                level_since = iif(level = {request.lv}, level_since, {clock.Now()}), level = {request.lv},
                avatar = {request.a}, cups = {request.cup}, cp = {request.cp}, first_try_wins = {request.ftw},
                help_made = {request.hm}, help_received = {request.hr}, ccp = {request.ccp}, playing_since = {request.pS}
            WHERE id = {session.PlayerId}
            """);
        return new();
    }

    internal ReadProfileRes Read(Session session, ReadProfileReq request)
    {
        Refusal.Unless(request.k.Length <= Accounts.MaxIdLength);
        return new() { d = IsMadeUp(request.k) ? new() { id = request.k } : Find(request.k) ?? throw Refusal.Malformed() };
    }

    /// <summary>Whether this player was made up by the game, to fill its own leaderboards. The backend knows nothing about them.</summary>
    internal static bool IsMadeUp(string id) => id.StartsWith("fakeId_", StringComparison.Ordinal);

    internal bool Exists(string id) => store.Number($"SELECT 1 FROM players WHERE id = {id}") != null;

    internal Player Get(string id) => store.Rows(Player.Read, $"SELECT * FROM profiles WHERE id = {id}")[0];

    internal void Add(string id, string name, string country) =>
        store.Run($"INSERT INTO players (id, name, country) VALUES ({id}, {name}, {country})");

    /// <summary>
    /// Sets a player's name. If it is too long, it is shortened rather than refused, which would keep the player out. An empty
    /// name is ignored.
    /// </summary>
    internal void SetName(string id, string wanted)
    {
        string name = wanted.Sanitize(MaxNameLength).Trim();
        if (name != "") store.Run($"UPDATE players SET name = {name} WHERE id = {id}");
    }

    /// <summary>Sets a player's country. Invalid ones are ignored, because the game may log in before it knows its country.</summary>
    internal void SetCountry(string id, string country)
    {
        if (Countries.IsValidCode(country)) store.Run($"UPDATE players SET country = {country} WHERE id = {id}");
    }

    internal void SetAvatar(string id, int avatar) => store.Run($"UPDATE players SET avatar = max({avatar}, 0) WHERE id = {id}");

    ReadProfileResData Describe(Player player) => player.Describe(new ReadProfileResData
    {
        sc = player.Level,
        rk = leaderboards.RankOf(player, Leaderboards.Everywhere),
        rkC = leaderboards.RankOf(player, player.Country),
        ftw = player.FirstTryWins,
        hm = player.HelpMade,
        hr = player.HelpReceived,
        ccp = player.Ccp,
        pS = player.PlayingSince,
        cup = player.Cups,
    });
}
