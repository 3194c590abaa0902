namespace Velkora.Backend;

/// <summary>The rankings of players in the world and in each country, sorted by level, then by cups, then by who got there first.</summary>
sealed class Leaderboards(Database store)
{
    public const string Everywhere = "";
    public const int Length = 100;

    public ReadLeaderboardRes Read(Player asker, ReadLeaderboardReq request)
    {
        Refusal.Unless(request.cc.Length <= 2);
        return new() { d = { rk = RankOf(asker, request.cc), arr = Best(request.cc).ConvertAll(Row), cc = request.cc } };
    }

    /// <summary>Returns the player's rank, or 0 if they aren't on this leaderboard.</summary>
    public int RankOf(Player player, string country)
    {
        if (player.Level == 0 || (country != Everywhere && country != player.Country)) return 0;
        long? better = country == Everywhere
            ? store.Number($"""
                SELECT count(*) FROM players WHERE level >= {player.Level}
                    AND (-level, -cups, level_since, number) < (-{player.Level}, -{player.Cups}, {player.LevelSince}, {player.Number})
                """)
            : store.Number($"""
                SELECT count(*) FROM players WHERE country = {country} AND level >= {player.Level}
                    AND (-level, -cups, level_since, number) < (-{player.Level}, -{player.Cups}, {player.LevelSince}, {player.Number})
                """);
        return 1 + (int)better!;
    }

    List<Player> Best(string country) => country == Everywhere
        ? store.Rows(Player.Read, $"""
            SELECT * FROM profiles WHERE level > 0
            ORDER BY level DESC, cups DESC, level_since, number LIMIT {Length}
            """)
        : store.Rows(Player.Read, $"""
            SELECT * FROM profiles WHERE level > 0 AND country = {country}
            ORDER BY level DESC, cups DESC, level_since, number LIMIT {Length}
            """);

    static ReadLeaderboardItem Row(Player player) => player.Describe(new ReadLeaderboardItem { sc = player.Level, cup = player.Cups });
}
