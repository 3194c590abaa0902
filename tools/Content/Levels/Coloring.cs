using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Content.Levels;

/// <summary>
/// Colours the screws of a model. Screws that come out one after the other get the same colour in threes; the more they are
/// mixed, the harder the director can make it.
/// </summary>
public sealed class Coloring(Knots knots, Tint[] tints, RandomSource random)
{
    /// <summary>Below this a screw drowns in its plate.</summary>
    const float Clear = 0.55f;

    /// <summary>So many colourings are tried, each mixed more than the one before.</summary>
    const int Tries = 16;

    /// <summary>Colourings are chosen by other runs than those by which they are judged afterwards.</summary>
    const int OwnSeeds = 1000;

    static readonly MyColor[] lively =
        [MyColor.GREEN, MyColor.RED, MyColor.BLUE, MyColor.YELLOW, MyColor.PURPLE, MyColor.PINK, MyColor.ORANGE];
    static readonly MyColor[] quiet = [MyColor.JADE, MyColor.BROWN, MyColor.GRAY];

    MyColor[] colors = [];

    /// <summary>
    /// Colours a level that has its model, mark and types. Of the colourings that a careful player always wins when meant to, it
    /// takes the one whose first try is nearest to what the mark promises.
    /// </summary>
    public static void Finish(LevelData level, Knots knots, int number, int colorCount)
    {
        var plates = level.model.parts.SelectMany(part => part.plates).ToArray();
        var coloring = new Coloring(knots, [.. plates.Select(plate => plate.tint)], new((ulong)number));
        var palette = coloring.Palette(number, colorCount);
        var ways = Enumerable.Range(0, Tries).Select(way => coloring.Color(palette, mixing: way * way / 4)).OrderBy(Miss).ToList();
        Paint(ways.Find(IsFair) ?? ways.MaxBy(way => Wins(way, Bots.Careful, Difficulty.Win, runs: 200))!);

        void Paint(MyColor[] way)
        {
            int next = 0;
            foreach (var plate in plates) plate.colors = [.. plate.screws.Select(_ => way[next++])];
            if (number == 1) Script(level, knots);
        }

        int Wins(MyColor[] way, Bot bot, Difficulty difficulty, int runs)
        {
            Paint(way);
            return Trials.Wins(bot, knots, level, difficulty, runs, firstSeed: OwnSeeds);
        }

        // The first levels forgive even those who don't look.
        float Miss(MyColor[] way)
        {
            const int Runs = 40;
            var difficulty = Trials.FirstTry(level, number);
            var bot = difficulty == Difficulty.EarlyLevel ? Bots.Careless : (Bot)Bots.Digger;
            return Math.Abs(Aim(level.levelHardMark, difficulty) - (float)Wins(way, bot, difficulty, Runs) / Runs);
        }

        bool IsFair(MyColor[] way)
        {
            Paint(way);
            return (number > 1 || level.model.lessonScrew >= 0)
                && Trials.AlwaysWins(Bots.Careful, knots, level, Difficulty.Win, runs: 200, OwnSeeds)
                && Trials.AlwaysWins(Bots.Careful, knots, level, Difficulty.EarlyLevel, runs: 200, OwnSeeds);
        }
    }

    /// <summary>The share of first tries that a middling player should win.</summary>
    static float Aim(LevelMark mark, Difficulty firstTry) => (mark, firstTry) switch
    {
        (LevelMark.SuperHard, _) => 0.25f,
        (LevelMark.Hard, _) => 0.45f,
        (_, Difficulty.EarlyLevel) => 1,
        (_, Difficulty.Easy) => 0.92f,
        _ => 0.83f,
    };

    /// <summary>The first level is always the same: it keeps the boxes of one gentle play, and points at a screw for the first.</summary>
    static void Script(LevelData level, Knots knots)
    {
        (level.forcePreset, level.boxColorQueue) = (true, []);
        level.boxColorQueue = Trials.Play(Bots.Careful, knots, level, Difficulty.EarlyLevel, seed: 0).Opened;
        var screws = level.model.Build().Screws;
        level.model.lessonScrew = knots.Screws.FirstOrDefault(IsInFront, defaultValue: -1);

        bool IsInFront(int screw) =>
            knots.Blockers[screw].Length == 0 && screws[screw].Up.Z > 0.99f && screws[screw].Color == level.boxColorQueue[0];
    }

    /// <summary>So many colours that stand out from most of the plates: other ones in each level.</summary>
    MyColor[] Palette(int number, int count)
    {
        int first = (number - 1) % lively.Length;
        return [.. lively[first..].Concat(lively[..first]).Concat(quiet).OrderBy(IsRare).Take(count)];

        bool IsRare(MyColor color) => 2 * knots.Held.Count(plate => Tints.Contrast(tints[plate], color) > Clear) < knots.Held.Length;
    }

    /// <param name="mixing">How far a screw's colour may move in the order in which they come out.</param>
    MyColor[] Color(MyColor[] palette, int mixing)
    {
        int[] order = WayOut();
        colors = new MyColor[order.Length];
        var bag = new List<MyColor>();
        for (int i = 0; i < order.Length; i++)
        {
            if (i % Box.Capacity == 0)
            {
                if (bag.Count == 0) { bag.AddRange(palette); random.Shuffle(bag); }
                int fits = Math.Max(0, bag.FindIndex(color => order.Skip(i).Take(Box.Capacity).All(screw => Fits(screw, color))));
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
            if (!Fits(screw, colors[screw]) && order.Where(other => CanSwap(screw, other)).ToList() is { Count: > 0 } others)
                Swap(screw, others.MinBy(other => Math.Abs(Array.IndexOf(order, other) - Array.IndexOf(order, screw))));
        return colors;
    }

    bool Fits(int screw, MyColor color) => Tints.Contrast(tints[knots.Held[screw]], color) > Clear;

    bool CanSwap(int one, int other) => Fits(one, colors[other]) && Fits(other, colors[one]);

    void Swap(int one, int other) => (colors[one], colors[other]) = (colors[other], colors[one]);

    /// <summary>One order in which all screws can come out.</summary>
    int[] WayOut()
    {
        var board = new PlainBoard(knots, new MyColor[knots.Held.Length], random);
        board.Begin(queue: Enumerable.Repeat(default(MyColor), knots.Held.Length));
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
