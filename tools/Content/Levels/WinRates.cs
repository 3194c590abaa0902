using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Content.Levels;

/// <summary>
/// Prints how many of a hundred runs the careful and the middling bot win at each difficulty, and how many the middling one wins on a
/// player's first try.
/// </summary>
public static class WinRates
{
    static readonly Difficulty[] columns = [.. Enum.GetValues<Difficulty>().Except([Difficulty.None]).Reverse()];

    /// <summary>Prints all levels, or only those with the given numbers, as in "7 12 20-30".</summary>
    public static int Run(string[] arguments)
    {
        var (rows, firsts) = (new List<Rate[]>(), new List<(LevelMark, int)>());
        Console.WriteLine($"{"careful / middling",-30}{"first try",10}{string.Concat(columns.Select(difficulty => $"{difficulty,13}"))}");
        foreach (var plan in Plan.Named(arguments))
        {
            var level = Json.Read<LevelData>(Sources.Content.Bytes(LevelFiles.FileOf(plan.Number)));
            var graph = ScrewGraph.Of(level.model);
            rows.Add(RatesOf(level, graph));
            firsts.Add((level.levelHardMark, Trials.FirstTryWins(graph, level, plan.Number)));
            Print($"{plan.Number,3} {level.model.thing,-16}{level.levelHardMark,-10}{firsts[^1].Item2,8} %", rows[^1]);
        }
        Print("mean", columns.Select((_, i) => new Rate(rows.Average(row => row[i].Careful), rows.Average(row => row[i].Middling))));
        Console.WriteLine(Trials.MeanFirstTryWins(firsts));
        return 0;
    }

    static Rate[] RatesOf(LevelData level, ScrewGraph graph) =>
    [
        .. columns.AsParallel().AsOrdered().Select(difficulty =>
            new Rate(Trials.Wins(Bots.Careful, graph, level, difficulty), Trials.Wins(Bots.Digger, graph, level, difficulty))),
    ];

    static void Print(string name, IEnumerable<Rate> rates) =>
        Console.WriteLine($"{name,-40}{string.Concat(rates.Select(rate => $"{rate.Careful,7:0} / {rate.Middling,3:0}"))}");

    readonly record struct Rate(double Careful, double Middling);
}
