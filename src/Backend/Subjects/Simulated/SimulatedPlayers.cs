namespace Velkora.Backend;

/// <summary>
/// The players who fill a new world, so that nobody plays alone. They have no accounts, so nobody can log in as one of them.
/// </summary>
sealed class SimulatedPlayers(Database store, RandomSource random, DateTime now)
{
    public const int Count = 300;

    /// <summary>The number of players who have finished the last level, and play in the league.</summary>
    public const int Champions = 36;

    const int LowestLevel = 43, HighestLevel = 301, Avatars = 12, Frames = 4, FrameStep = 1000;

    static readonly string[] countries = "us gb de fr es it br mx ca jp kr in id vn th tr pl nl se pt ua au ar ph".Split(' ');

    /// <summary>Creates the players, unless they already exist. Every third one is from the home country.</summary>
    public void EnsureCreated(string home)
    {
        if (store.Number($"SELECT 1 FROM players WHERE is_simulated LIMIT 1") != null) return;
        string[] abroad = [.. countries.Where(country => country != home)];
        foreach (var (index, name) in SimulatedNames.Draw(Count, random).Index())
            Add($"simulated-{index + 1}", name, index % 3 == 0 ? home : random.Pick(abroad), LevelOf(index));
    }

    /// <summary>Returns a player's level. The higher the level, the fewer players have reached it.</summary>
    static int LevelOf(int index)
    {
        double progress = Math.Min(index / (double)(Count - Champions), 1);
        return LowestLevel + (int)((HighestLevel - LowestLevel) * progress * progress);
    }

    void Add(string id, string name, string country, int level)
    {
        int avatar = random.Range(0, Frames - 1) * FrameStep + random.Range(0, Avatars - 1);
        int cups = level == HighestLevel ? random.Range(200, 9000) : 0;
        int firstTryWins = (int)(level * random.Range(0.5f, 0.85f));
        long levelSince = now.AddMinutes(-random.Range(10, 5000)).ToUnixMilliseconds();
        var began = now.AddDays(-4 - level / random.Range(3f, 12f));
        store.Run($"""
            INSERT INTO players (id, name, country, avatar, level, level_since, cups, first_try_wins, help_made, help_received,
                playing_since, is_simulated)
            VALUES ({id}, {name}, {country}, {avatar}, {level}, {levelSince}, {cups}, {firstTryWins}, {random.Range(0, level)},
                {random.Range(0, level)}, {began.Day * 1_000_000 + began.Month * 10_000 + began.Year}, 1)
            """);
    }
}
