using System.Collections.Concurrent;
using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Makes levels from plans, and lets bots judge them.</summary>
public static class LevelMaker
{
    const string OnlyMeasure = "--measure";

    /// <summary>
    /// Makes all levels, or only those with the given numbers, as in "7 12 20-30". Returns 1 if one of them has a fault. With
    /// --measure, it leaves the files alone and only reports how well the levels can be seen and handled.
    /// </summary>
    public static int Run(string[] arguments)
    {
        var plans = Plan.Named([.. arguments.Except([OnlyMeasure])]);
        if (arguments.Contains(OnlyMeasure)) return Measure(plans);
        var reports = plans.Select(plan => new Report(plan)).ToArray();
        int done = 0;
        var allCores = new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount };
        Parallel.ForEach(Partitioner.Create(reports, loadBalance: true), allCores, report =>
        {
            Write(report);
            Console.Error.WriteLine($"{Interlocked.Increment(ref done)} of {plans.Length}: {report.Plan.Name}");
        });
        Console.WriteLine(Report.Head);
        foreach (string line in reports.SelectMany(report => report.Lines)) Console.WriteLine(line);
        Console.WriteLine(Trials.MeanFirstTryWins(reports.Select(report => (report.Plan.Mark, report.FirstTryWins))));
        return reports.Any(report => report.HasFaults) ? 1 : 0;
    }

    static int Measure(Plan[] plans)
    {
        Console.WriteLine($"level                  {Handling.Head}");
        foreach (var (plan, handling) in plans.AsParallel().AsOrdered().Select(plan => (plan, HandlingOf(plan))))
        {
            Console.WriteLine($"{plan.Number,3} {plan.Name,-18} {handling}");
            foreach (string complaint in handling.Complaints) Console.WriteLine($"      {complaint}");
        }
        return 0;

        static Handling HandlingOf(Plan plan)
        {
            var model = Json.Read<LevelData>(Sources.Content.Bytes(LevelFiles.FileOf(plan.Number))).model;
            return Handling.Of(model, ScrewGraph.Of(model));
        }
    }

    /// <summary>Writes the level even if it has faults, so that people can look at them.</summary>
    static void Write(Report report)
    {
        var plan = report.Plan;
        try
        {
            var level = Make(plan, report.Note);
            string text = TidyJson.Write(level);
            LevelFiles.Save(plan.Number, text);
            report.Measure(level);
            foreach (string fault in LevelCheck.Faults(text, isFirst: plan.Number == 1)) report.Fault(fault);
        }
        catch (Exception error) when (error is InvalidOperationException or InvalidDataException) { report.Fault(error.Message); }
    }

    /// <param name="note">Called for everything that had to be left out.</param>
    public static LevelData Make(Plan plan, Action<string> note)
    {
        var (model, graph) = Build(plan, note);
        if (graph.StuckPlates.Select(plate => Names.OfPlates(model)[plate]).ToList() is { Count: > 0 } ring)
            throw new InvalidOperationException($"these wait for each other: {string.Join("; ", ring)}");
        var level = new LevelData { levelHardMark = plan.Mark, isRealHardLevel = plan.IsRealHard, model = model };
        (level.easyLevelType, level.normalLevelType, level.hardLevelType) = plan.Types;
        Coloring.Finish(level, graph, plan.Number, plan.Colors);
        return level;
    }

    /// <summary>
    /// Builds the model of a level. Screws are placed at random, so if one of them ends up out of sight, all are placed again.
    /// </summary>
    static (LevelRecipe, ScrewGraph) Build(Plan plan, Action<string> note)
    {
        const int Tries = 5, SeedsApart = 1000;
        for (int attempt = 0; ; attempt++)
        {
            var notes = new List<string>();
            var model = Builder.Build(plan, new RandomSource((ulong)(plan.Number + attempt * SeedsApart)), notes.Add);
            var graph = ScrewGraph.Of(model);
            if (attempt < Tries - 1 && LevelCheck.HasFaultsInSpace(model, graph)) continue;
            notes.ForEach(note);
            return (model, graph);
        }
    }
}
