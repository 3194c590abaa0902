using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Content.Levels;

/// <summary>
/// Colours the screws of a model. Screws that come out one after another get the same colour in threes; the more these are mixed, the
/// harder the director can make the level.
/// </summary>
public sealed partial class Coloring(ScrewGraph graph, Tint[] backdrops, RandomSource random)
{
    /// <summary>The number of colourings to try, with the colours more and more mixed.</summary>
    const int Tries = 16;

    /// <summary>The number of colourings that are then tested more thoroughly.</summary>
    const int Finalists = 4;

    /// <summary>
    /// The first seed of the test runs here, so that a colouring isn't chosen by the same runs that judge it afterwards.
    /// </summary>
    const int FirstTestSeed = 1000;

    /// <summary>The level that gives players their first real choice.</summary>
    const int ChoiceLevel = 5;

    /// <summary>The colours that stand out from nearly all tints.</summary>
    static readonly MyColor[] contrastingColors = [MyColor.RED, MyColor.PURPLE, MyColor.BLUE, MyColor.GREEN, MyColor.ORANGE];

    MyColor[] colors = [];

    /// <summary>
    /// Colours a level that already has its model, mark and types. Among the colourings that a careful player always wins when meant
    /// to, it picks the one whose first-try win rate is closest to what the mark promises. A hard level may use one colour fewer.
    /// </summary>
    public static void Finish(LevelData level, ScrewGraph graph, int number, int colorCount)
    {
        var plates = level.model.parts.SelectMany(part => part.plates).ToArray();
        var coloring = new Coloring(graph, Backdrops.Of(level.model), new((ulong)number));
        var palette = coloring.Palette(number, colorCount);
        MyColor[][] palettes = level.levelHardMark == LevelMark.Normal ? [palette] : [palette, palette[..^1]];
        var candidates = palettes
            .SelectMany(colors => Enumerable.Range(0, Tries).Select(attempt => coloring.Color(colors, mixing: attempt * attempt / 4)))
            .OrderBy(candidate => Deviation(candidate, runs: 40))
            .ToList();
        // Some of the closest were only lucky.
        candidates = [.. candidates[..Finalists].OrderBy(candidate => Deviation(candidate, runs: 200)), .. candidates[Finalists..]];
        var best = candidates.Find(IsFair) ?? candidates.MaxBy(candidate => Wins(candidate, Bots.Careful, Difficulty.Win, runs: 200))!;
        Paint(best);
        if (number == ChoiceLevel) coloring.RequireFreeSpots(level, palette, Paint);
        else if (!level.forcePreset) level.levelPresets = [.. coloring.Preset(best)];

        void Paint(MyColor[] candidate)
        {
            int next = 0;
            foreach (var plate in plates) plate.colors = [.. plate.screws.Select(_ => candidate[next++])];
            if (number == 1) Script(level, graph);
        }

        int Wins(MyColor[] candidate, Bot bot, Difficulty difficulty, int runs)
        {
            Paint(candidate);
            return Trials.Wins(bot, graph, level, difficulty, runs, firstSeed: FirstTestSeed);
        }

        // The first levels must forgive even players who don't look.
        float Deviation(MyColor[] candidate, int runs)
        {
            var difficulty = Trials.FirstTry(level, number);
            var bot = difficulty == Difficulty.EarlyLevel ? Bots.Careless : (Bot)Bots.Digger;
            return Math.Abs(TargetWinRate(level.levelHardMark, difficulty) - (float)Wins(candidate, bot, difficulty, runs) / runs);
        }

        bool IsFair(MyColor[] candidate)
        {
            Paint(candidate);
            return (number > 1 || level.model.lessonScrew >= 0)
                && Trials.AlwaysWins(Bots.Careful, graph, level, Difficulty.Win, runs: 200, FirstTestSeed)
                && Trials.AlwaysWins(Bots.Careful, graph, level, Difficulty.EarlyLevel, runs: 200, FirstTestSeed);
        }
    }

    /// <summary>The share of first tries that a middling player should win.</summary>
    static float TargetWinRate(LevelMark mark, Difficulty firstTry) => (mark, firstTry) switch
    {
        (LevelMark.SuperHard, _) => 0.25f,
        (LevelMark.Hard, _) => 0.45f,
        (_, Difficulty.EarlyLevel) => 1,
        (_, Difficulty.Easy) => 0.92f,
        _ => 0.83f,
    };

    /// <summary>
    /// Returns this many colours. They differ from those of the neighbouring levels, because each level lacks one colour that both
    /// neighbours have.
    /// </summary>
    MyColor[] Palette(int number, int count)
    {
        MyColor[] shared = [Missing(number - 1), Missing(number + 1)];
        var others = Enum.GetValues<MyColor>().Except([.. shared, Missing(number), MyColor.GRAY]).ToArray();
        int first = number % others.Length;
        // Purple and brown both look dark from a distance, so one of them is only chosen after all others that fit as well.
        var last = shared.Contains(MyColor.PURPLE) || number % 2 == 0 ? MyColor.BROWN : MyColor.PURPLE;
        others = [MyColor.GRAY, .. others[first..], .. others[..first]];
        return [.. shared, .. others.OrderByDescending(RoomFor).ThenBy(color => color == last).Take(count - shared.Length)];

        static MyColor Missing(int level) => contrastingColors[level % contrastingColors.Length];

        // The number of screws that the colour would stand out on, relative to its share of them. Twice as many are enough to choose
        // from.
        float RoomFor(MyColor color) =>
            Math.Min(2, (float)count * graph.Screws.Count(screw => StandsOut(screw, color)) / graph.HeldPlates.Length);
    }

    /// <summary>
    /// Returns a preset that lets as many colours as possible trade places while all screws still stand out, so that each run looks
    /// new.
    /// </summary>
    IEnumerable<LevelPreset> Preset(MyColor[] candidate)
    {
        MyColor[] palette = [.. candidate.Distinct()];
        var most = Enumerable.Range(0, 1 << palette.Length)
            .Select(chosen => palette.Where((_, i) => (chosen >> i & 1) == 1).ToArray())
            .Where(colors => ScrewsIn(colors).All(screw => colors.All(color => StandsOut(screw, color))))
            .MaxBy(colors => colors.Length)!;
        if (most.Length > 1)
            yield return new() { screwColors = [.. ScrewsIn(most).Select(screw => new IntColorPair(screw, candidate[screw]))] };

        IEnumerable<int> ScrewsIn(MyColor[] colors) => graph.Screws.Where(screw => colors.Contains(candidate[screw]));
    }

    /// <param name="mixing">How far a screw's colour may move within the order in which the screws come out.</param>
    MyColor[] Color(MyColor[] palette, int mixing)
    {
        int[] order = RemovalOrder();
        colors = new MyColor[order.Length];
        var bag = new List<MyColor>();
        for (int i = 0; i < order.Length; i++)
        {
            if (i % Box.Capacity == 0)
            {
                if (bag.Count == 0) { bag.AddRange(palette); random.Shuffle(bag); }
                int fits = Math.Max(0, bag.FindIndex(color => order.Skip(i).Take(Box.Capacity).All(screw => StandsOut(screw, color))));
                (bag[0], bag[fits]) = (bag[fits], bag[0]);
            }
            colors[order[i]] = bag[0];
            if (i % Box.Capacity == Box.Capacity - 1) bag.RemoveAt(0);
        }
        for (int i = 0; i < order.Length; i++)
        {
            int near = random.Range(Math.Max(0, i - mixing), Math.Min(order.Length - 1, i + mixing));
            if (CanSwap(order[i], order[near])) Swap(order[i], order[near]);
        }
        foreach (int screw in order)
            if (!StandsOut(screw, colors[screw]) && order.Where(other => CanSwap(screw, other)).ToList() is { Count: > 0 } others)
                Swap(screw, others.MinBy(other => Math.Abs(Array.IndexOf(order, other) - Array.IndexOf(order, screw))));
        return colors;
    }

    bool StandsOut(int screw, MyColor color) => Tints.StandsOut(color, backdrops[screw]);

    bool CanSwap(int one, int other) => StandsOut(one, colors[other]) && StandsOut(other, colors[one]);

    void Swap(int one, int other) => (colors[one], colors[other]) = (colors[other], colors[one]);

    /// <summary>Returns one order in which all screws can come out.</summary>
    int[] RemovalOrder()
    {
        var board = new PlainBoard(graph, new MyColor[graph.HeldPlates.Length], random);
        board.Begin(queue: Enumerable.Repeat(default(MyColor), graph.HeldPlates.Length));
        var order = new List<int>();
        while (!board.IsWon)
        {
            var next = random.Pick(Bots.Free(board));
            order.Add(next.Index);
            board.Take(next);
        }
        return [.. order];
    }
}
