namespace Velkora.Content.Levels;

/// <summary>Makes levels from plans, and lets bots judge them.</summary>
public static class Maker
{
    static readonly MyColor[] palette =
    [
        MyColor.GREEN, MyColor.RED, MyColor.BLUE, MyColor.YELLOW, MyColor.PURPLE, MyColor.ORANGE, MyColor.PINK, MyColor.BROWN, MyColor.JADE, MyColor.GRAY,
    ];

    public static int Run(string[] arguments)
    {
        for (int number = 1; number <= Plan.Levels.Length; number++)
        {
            if (arguments.Length > 0 && !arguments.Contains($"{number}")) continue;
            var plan = Plan.Levels[number - 1];
            var level = Make(number, plan, out var knots);
            string text = Tidy.Write(level);
            File.WriteAllText(Path.Combine(Sources.Content.Folder, FileOf(number)), text);
            Console.WriteLine($"{number,3} {plan.Thing,-12} {knots.Held.Max() + 1,3} plates {knots.Held.Length,3} screws, covered {knots.Blockers.Count(blockers => blockers.Length > 0),3}, swinging {level.model.parts.Sum(part => part.plates.Count(plate => plate.doesRotate)),2}, digger {Trials.Wins(Bots.Digger, knots, level)}, careless {Trials.Wins(Bots.Careless, knots, level)}");
            foreach (string fault in LevelCheck.Faults(text, isFirst: number == 1)) Console.WriteLine($"    {fault}");
        }
        return 0;
    }

    public static string FileOf(int number) => $"levels/main/level_{number}.json";

    /// <summary>A free one that looks at the player and fits into the first box.</summary>
    static int LessonScrew(LevelData level, Knots knots)
    {
        var screws = level.model.Build().Screws;
        return knots.Screws.Where(screw => knots.Blockers[screw].Length == 0 && screws[screw].Up.Z > 0.99f && screws[screw].Color == level.boxColorQueue[0])
            .DefaultIfEmpty(-1).First();
    }

    static LevelData Make(int number, Plan plan, out Knots knots)
    {
        var random = new RandomSource((ulong)number);
        var blocks = plan.Make();
        var model = new LevelRecipe { thing = plan.Thing, parts = blocks };
        using (var space = new Space()) Cladding.Cover(blocks, space, random);
        Fastening.Fasten(model, plan.Screws, random);
        var plates = blocks.SelectMany(block => block.plates).ToArray();
        foreach (var plate in plates) plate.colors = new MyColor[plate.screws.Length];
        var level = new LevelData { levelHardMark = plan.Mark, forcePreset = true, model = model };
        knots = Knots.Of(level.model);
        var coloring = Coloring.Make(knots, [.. plates.Select(plate => plate.tint)], palette[..plan.Colors], plan.Mixing, random);
        int next = 0;
        foreach (var plate in plates) plate.colors = [.. plate.colors.Select(_ => coloring.Colors[next++])];
        level.boxColorQueue = coloring.Boxes;
        if (number == 1) level.model.lessonScrew = LessonScrew(level, knots);
        return level;
    }
}
