using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Content.Levels;

/// <summary>Chooses the next screw to take out. Like the director, it can see what lies under the plates.</summary>
public delegate IBoardScrew Bot(IBoard board, RandomSource random);

public static class Bots
{
    /// <summary>A good player: takes matching screws first, and otherwise digs for the box that needs the fewest free spots.</summary>
    public static IBoardScrew Careful(IBoard board, RandomSource random)
    {
        var (free, wanted) = (Free(board), Wanted(board));
        if (free.FindAll(screw => wanted.Contains(screw.Color)) is { Count: > 0 } fitting) return random.Pick(fitting);
        var ordered = BoxPlan.RoughOrder(board.Screws.Select(screw => screw.Node), noise: 0.4f, random);
        return OneOf(BoxPlan.ForOpenBoxes(board.Boxes, ordered).MinBy(plan => plan.ToSpots.Count)?.Screws ?? [], free, random);
    }

    /// <summary>A middling player: digs for one screw at a time, the one with the fewest non-matching screws above it.</summary>
    public static IBoardScrew Digger(IBoard board, RandomSource random)
    {
        var wanted = Wanted(board);
        var digs = board.Screws.Select(screw => screw.Node).Where(screw => wanted.Contains(screw.screwColor)).ToList();
        if (digs.Count == 0) return random.Pick(Free(board));
        int least = digs.Min(Cost);
        var target = random.Pick(digs.FindAll(screw => Cost(screw) == least));
        return OneOf(target.preScrews.Append(target), Free(board), random);

        int Cost(SScrew screw) => screw.preScrews.Count(above => !wanted.Contains(above.screwColor));
    }

    /// <summary>A careless player: looks at a few screws at a time, and takes any of them if none matches.</summary>
    public static IBoardScrew Careless(IBoard board, RandomSource random)
    {
        const int Glance = 5;
        var (free, wanted) = (Free(board), Wanted(board));
        random.Shuffle(free);
        return free.Take(Glance).FirstOrDefault(screw => wanted.Contains(screw.Color)) ?? free[0];
    }

    public static List<IBoardScrew> Free(IBoard board) => [.. board.Screws.Where(screw => screw.Blockers.Count == 0)];

    /// <summary>Picks one of these screws if any is free, otherwise any free screw.</summary>
    static IBoardScrew OneOf(IEnumerable<SScrew> meant, List<IBoardScrew> free, RandomSource random)
    {
        var nodes = meant.ToHashSet();
        return random.Pick(free.FindAll(screw => nodes.Contains(screw.Node)) is { Count: > 0 } found ? found : free);
    }

    static HashSet<MyColor> Wanted(IBoard board) => [.. board.Boxes.Where(box => box.Room > 0).Select(box => box.Color)];
}
