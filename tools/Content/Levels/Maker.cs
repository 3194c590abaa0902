using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Makes levels from plans, and lets bots judge them.</summary>
public static class Maker
{
    /// <summary>Makes all levels, or those with these numbers: "7 12 20-30".</summary>
    public static int Run(string[] arguments)
    {
        foreach (int number in arguments.Length == 0 ? Enumerable.Range(1, Plan.Count) : arguments.SelectMany(Numbers))
        {
            var level = Make(number);
            string text = Tidy.Write(level);
            File.WriteAllText(Path.Combine(Sources.Content.Folder, FileOf(number)), text);
            Console.WriteLine($"{number,3} {Describe(level)}");
            foreach (string fault in LevelCheck.Faults(text, isFirst: number == 1)) Console.WriteLine($"    {fault}");
        }
        return 0;
    }

    public static string FileOf(int number) => $"levels/main/level_{number}.json";

    static IEnumerable<int> Numbers(string range)
    {
        var ends = range.Split('-')
            .Select(end => int.TryParse(end, out int number) && number > 0
                ? number
                : throw new ArgumentException($"{range} isn't the number of a level"))
            .ToArray();
        return Enumerable.Range(ends[0], ends[^1] - ends[0] + 1);
    }

    static string Describe(LevelData level)
    {
        var (knots, plates) = (Knots.Of(level.model), level.model.parts.SelectMany(part => part.plates).ToList());
        int covered = knots.Blockers.Count(blockers => blockers.Length > 0);
        int wins = Trials.Wins(Bots.Careless, knots, level.model.Colors(), level.boxColorQueue);
        return $"{level.model.thing,-11} {plates.Count,3} plates, {plates.Count(plate => plate.doesRotate)} swing, "
            + $"{knots.Held.Length,3} screws, {covered,2} covered, {wins,2} careless wins";
    }

    /// <summary>A thing that grows too thick to be fair gets fewer shells than planned.</summary>
    public static LevelData Make(int number)
    {
        var plan = Plan.Of(number);
        for (; plan.MoreShells > 0; plan = plan with { MoreShells = plan.MoreShells - 1 })
            if (Make(number, plan) is { } level && !LevelCheck.Faults(Json.Write(level), isFirst: false).Any()) return level;
        return Make(number, plan) ?? throw new InvalidOperationException($"The {plan.Name} can't be taken apart");
    }

    /// <summary>Null when some screws wait for each other.</summary>
    static LevelData? Make(int number, Plan plan)
    {
        var random = new RandomSource((ulong)number);
        var model = Build(plan, hidesScrews: number > 1, random);
        var knots = Knots.Of(model);
        if (knots.HaveRing) return null;
        var plates = model.parts.SelectMany(part => part.plates).ToArray();
        var coloring = Color(knots, [.. plates.Select(plate => plate.tint)], number, plan, random);
        int next = 0;
        foreach (var plate in plates) plate.colors = [.. plate.screws.Select(_ => coloring.Colors[next++])];
        if (number == 1) model.lessonScrew = LessonScrew(model, knots, coloring.Boxes[0]);
        return new() { levelHardMark = plan.Mark, forcePreset = true, boxColorQueue = coloring.Boxes, model = model };
    }

    static LevelRecipe Build(Plan plan, bool hidesScrews, RandomSource random)
    {
        var thing = plan.Make();
        Block[] blocks = thing.Grow(plan.Scale, plan.MoreShells);
        var model = new LevelRecipe { thing = plan.Name, parts = blocks, decorations = thing.Decorations };
        using (var space = new Space()) Cladding.Cover(blocks, space);
        Fastening.Fasten(model, plan.Screws, hidesScrews, random);
        foreach (var plate in blocks.SelectMany(block => block.plates)) plate.colors = new MyColor[plate.screws.Length];
        var screws = new LevelRecipe { parts = blocks }.Build().Screws.Select(screw => screw.Position).ToList();
        foreach (var decoration in model.decorations)
        {
            var middle = Bounds.Of(decoration.parts.SelectMany(part => part.Wood().Hulls.SelectMany(hull => hull))).Center;
            decoration.screws = [screws.IndexOf(screws.MinBy(place => Vector3.Distance(place, middle)))];
        }
        return model;
    }

    /// <summary>Of many ways to colour the screws, the one that comes nearest to the plan.</summary>
    static Coloring Color(Knots knots, Tint[] tints, int number, Plan plan, RandomSource random)
    {
        const int Tries = 40, Mixed = 12;
        var palette = Coloring.Palette(number, plan.Colors, knots, tints);
        return Enumerable.Range(0, Tries)
            .Select(_ => Coloring.Make(knots, tints, palette, random.Range(0, Mixed), random))
            .OrderBy(way => Math.Abs(Trials.Wins(Bots.Careless, knots, way.Colors, way.Boxes) - plan.Luck))
            .First(way => Trials.Wins(Bots.Digger, knots, way.Colors, way.Boxes) == Trials.Runs);
    }

    /// <summary>A free one that looks at the player and fits into the first box.</summary>
    static int LessonScrew(LevelRecipe model, Knots knots, MyColor box)
    {
        var screws = model.Build().Screws;
        return knots.Screws.Where(screw => knots.Blockers[screw].Length == 0 && screws[screw].Up.Z > 0.99f && screws[screw].Color == box)
            .DefaultIfEmpty(-1).First();
    }
}
