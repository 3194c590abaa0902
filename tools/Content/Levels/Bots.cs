using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Chooses the next screw to take out.</summary>
public delegate IBoardScrew Bot(IBoard board, RandomSource random);

public static class Bots
{
    /// <summary>Takes what its boxes need, and digs for it where it is covered, with as few other screws as it can.</summary>
    public static IBoardScrew Digger(IBoard board, RandomSource random)
    {
        var wanted = Wanted(board);
        var digs = board.Screws.Where(screw => wanted.Contains(screw.Color))
            .Select(screw => (Screw: screw, Above: Above(screw))).ToList();
        if (digs.Count == 0) return random.Pick(Free(board));
        int Cost(HashSet<IBoardScrew> above) => above.Count(screw => !wanted.Contains(screw.Color));
        int least = digs.Min(dig => Cost(dig.Above));
        var (target, over) = random.Pick(digs.FindAll(dig => Cost(dig.Above) == least));
        return random.Pick([.. over.Append(target).Where(screw => screw.Blockers.Count == 0)]);
    }

    /// <summary>Sees a few screws at a time, and takes any of them if none fits.</summary>
    public static IBoardScrew Careless(IBoard board, RandomSource random)
    {
        const int Glance = 5;
        var (free, wanted) = (Free(board), Wanted(board));
        random.Shuffle(free);
        return free.Take(Glance).FirstOrDefault(screw => wanted.Contains(screw.Color)) ?? free[0];
    }

    /// <summary>All screws that must come out before this one can.</summary>
    public static HashSet<IBoardScrew> Above(IBoardScrew screw)
    {
        var above = new HashSet<IBoardScrew>();
        Collect(screw);
        return above;

        void Collect(IBoardScrew from)
        {
            foreach (var piece in from.Blockers)
                foreach (var holder in piece.Screws)
                    if (above.Add(holder)) Collect(holder);
        }
    }

    static List<IBoardScrew> Free(IBoard board) => [.. board.Screws.Where(screw => screw.Blockers.Count == 0)];

    static HashSet<MyColor> Wanted(IBoard board) => [.. board.Boxes.Where(box => box.Room > 0).Select(box => box.Color)];
}
