using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Content.Levels;

/// <summary>Lets bots play a level against the game's own director, as players of the Normal segment without boosters.</summary>
public static class Trials
{
    static readonly DifficultyConfigAtSegment table =
        Json.Read<DifficultyWithSegmentConfig>(Sources.Content.Bytes($"config/{nameof(DifficultyWithSegmentConfig)}.json"))
            .AllDifficultyWithSegmentConfig.GetDifficultyConfigAtSegment(SegmentType.Normal) ?? new();

    /// <summary>Returns the difficulty at which players first meet the level.</summary>
    public static Difficulty FirstTry(LevelData level, int number) =>
        table.GetDifficultyConfigAtLevel(number)?.GetRandomDifficultyConfig(level.normalLevelType, new(seed: 0))?.GetLevelDifficulty(0).d
        ?? Difficulty.None;

    /// <summary>Returns how many of a hundred middling players win the level on their first try.</summary>
    public static int FirstTryWins(ScrewGraph graph, LevelData level, int number) =>
        Wins(Bots.Digger, graph, level, FirstTry(level, number));

    /// <summary>Formats the average of these wins for each mark, as in "first try: Normal 86 %, Hard 44 %".</summary>
    public static string MeanFirstTryWins(IEnumerable<(LevelMark Mark, int Wins)> levels)
    {
        var means = levels.GroupBy(level => level.Mark, level => level.Wins).OrderBy(mark => mark.Key);
        return $"first try: {string.Join(", ", means.Select(mark => $"{mark.Key} {mark.Average():0} %"))}";
    }

    public static int Wins(Bot bot, ScrewGraph graph, LevelData level, Difficulty difficulty, int runs = 100, int firstSeed = 0) =>
        Enumerable.Range(firstSeed, runs).Count(seed => Play(bot, graph, level, difficulty, seed).IsWon);

    /// <summary>Returns whether the bot wins all runs. Stops at the first loss.</summary>
    public static bool AlwaysWins(Bot bot, ScrewGraph graph, LevelData level, Difficulty difficulty, int runs, int firstSeed) =>
        Enumerable.Range(firstSeed, runs).All(seed => Play(bot, graph, level, difficulty, seed).IsWon);

    /// <summary>Plays a level to its end, and returns the board as it is then.</summary>
    public static PlainBoard Play(Bot bot, ScrewGraph graph, LevelData level, Difficulty difficulty, int seed)
    {
        var random = new RandomSource((ulong)seed);
        var board = new PlainBoard(graph, random.Pick([.. LevelColorings.Of(level)]), random);
        (board.Director.difficulty, board.Director.difficultyConfig) = (difficulty, table.dl.LastOrDefault());
        board.Begin(level.boxColorQueue);
        while (!board.IsWon && !board.IsLost) board.Take(bot(board, random));
        return board;
    }
}
