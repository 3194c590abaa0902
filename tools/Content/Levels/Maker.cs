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
            string file = Path.Combine(Sources.Content.Folder, "levels", "main", $"level_{number}.json");
            File.WriteAllText(file, Tidy.Write(level));
            Console.WriteLine($"{number,3} {plan.Thing,-12} {knots.Held.Max() + 1,3} plates {knots.Held.Length,3} screws, covered {knots.Blockers.Count(blockers => blockers.Length > 0),3}, digger {Trials.Wins(Bots.Digger, knots, level)}, careless {Trials.Wins(Bots.Careless, knots, level)}");
        }
        return 0;
    }

    static LevelData Make(int number, Plan plan, out Knots knots)
    {
        var random = new RandomSource((ulong)number);
        var blocks = plan.Make();
        using (var space = new Space())
        {
            var tiles = Cladding.Cover(blocks, space, random);
            new Fastening(tiles, space, random).Fasten(plan.Screws);
        }
        var plates = blocks.SelectMany(block => block.plates).ToArray();
        foreach (var plate in plates) plate.colors = new MyColor[plate.screws.Length];
        var level = new LevelData { levelHardMark = plan.Mark, forcePreset = true, model = new() { thing = plan.Thing, parts = blocks } };
        knots = Knots.Of(level.model);
        var coloring = Coloring.Make(knots, [.. plates.Select(plate => plate.tint)], palette[..plan.Colors], plan.Mixing, random);
        int next = 0;
        foreach (var plate in plates) plate.colors = [.. plate.colors.Select(_ => coloring.Colors[next++])];
        level.boxColorQueue = coloring.Boxes;
        return level;
    }
}
