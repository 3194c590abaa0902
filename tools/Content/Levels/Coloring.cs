using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>
/// Colours the screws of a model so that it can be won, and says in which order its boxes come. Screws that come out one
/// after the other get the same colour in threes; the more they are mixed, the harder it gets.
/// </summary>
public sealed class Coloring(Knots knots, Tint[] tints, RandomSource random)
{
    /// <summary>Below this a screw drowns in its plate.</summary>
    const float Clear = 0.55f;

    static readonly MyColor[] lively =
        [MyColor.GREEN, MyColor.RED, MyColor.BLUE, MyColor.YELLOW, MyColor.PURPLE, MyColor.PINK, MyColor.ORANGE];
    static readonly MyColor[] quiet = [MyColor.JADE, MyColor.BROWN, MyColor.GRAY];

    public MyColor[] Colors { get; private set; } = [];
    public List<MyColor> Boxes { get; } = [];

    /// <summary>So many colours that stand out from most of the plates: other ones in each level.</summary>
    public static MyColor[] Palette(int number, int count, Knots knots, Tint[] tints)
    {
        int first = (number - 1) % lively.Length;
        return [.. lively[first..].Concat(lively[..first]).Concat(quiet).OrderBy(IsRare).Take(count)];

        bool IsRare(MyColor color) => 2 * knots.Held.Count(plate => Tints.Contrast(tints[plate], color) > Clear) < knots.Held.Length;
    }

    /// <param name="mixing">How far a screw's colour may move in the order in which they come out.</param>
    public static Coloring Make(Knots knots, Tint[] tints, MyColor[] palette, int mixing, RandomSource random)
    {
        var made = new Coloring(knots, tints, random);
        made.Color(palette, mixing);
        made.Play();
        return made;
    }

    void Color(MyColor[] palette, int mixing)
    {
        int[] order = WayOut();
        Colors = new MyColor[order.Length];
        var bag = new List<MyColor>();
        for (int i = 0; i < order.Length; i++)
        {
            if (i % Box.Capacity == 0)
            {
                if (bag.Count == 0) { bag.AddRange(palette); random.Shuffle(bag); }
                int fits = Math.Max(0, bag.FindIndex(color => order.Skip(i).Take(Box.Capacity).All(screw => Fits(screw, color))));
                (bag[0], bag[fits]) = (bag[fits], bag[0]);
            }
            Colors[order[i]] = bag[0];
            if (i % Box.Capacity == Box.Capacity - 1) bag.RemoveAt(0);
        }
        for (int i = 0; i < order.Length; i++)
        {
            int near = random.Range(Math.Max(0, i - mixing), Math.Min(order.Length - 1, i + mixing));
            if (CanSwap(order[i], order[near])) Swap(order[i], order[near]);
        }
        foreach (int screw in order)
            if (!Fits(screw, Colors[screw]) && order.Where(other => CanSwap(screw, other)).ToList() is { Count: > 0 } others)
                Swap(screw, others.MinBy(other => Math.Abs(Array.IndexOf(order, other) - Array.IndexOf(order, screw))));
    }

    bool Fits(int screw, MyColor color) => Tints.Contrast(tints[knots.Held[screw]], color) > Clear;

    bool CanSwap(int one, int other) => Fits(one, Colors[other]) && Fits(other, Colors[one]);

    void Swap(int one, int other) => (Colors[one], Colors[other]) = (Colors[other], Colors[one]);

    /// <summary>One order in which all screws can come out.</summary>
    int[] WayOut()
    {
        var board = new PlainBoard(knots, new MyColor[knots.Held.Length], _ => default(MyColor));
        var order = new List<int>();
        while (!board.IsWon)
        {
            var next = random.Pick([.. board.Screws.Where(screw => screw.Blockers.Count == 0)]);
            order.Add(next.Index);
            board.Take(next);
        }
        return [.. order];
    }

    /// <summary>Plays once, with the colour for each new box that is easiest to get, and notes these.</summary>
    void Play()
    {
        var board = new PlainBoard(knots, Colors, Easiest);
        while (!board.IsWon && !board.IsLost) board.Take(Bots.Digger(board, random));
        // Boxes for the screws that still waited when the last one came out.
        foreach (var (color, count) in Colors.CountBy(color => color))
            while (Boxes.Count(box => box == color) < count / Box.Capacity) Boxes.Add(color);
    }

    MyColor? Easiest(IBoard board)
    {
        var waiting = board.Spots.Select(spot => spot.Screw).OfType<IBoardScrew>().ToList();
        var left = board.Screws.Concat(waiting)
            .GroupBy(screw => screw.Color)
            .Where(screws => screws.Count() - RoomFor(screws.Key) >= Box.Capacity)
            .ToList();
        if (left.Count == 0) return null;
        var open = board.Boxes.Where(box => box.Room > 0).Select(box => box.Color).ToHashSet();
        var next = left.MinBy(screws => (open.Contains(screws.Key), Effort(screws), random.Value))!.Key;
        Boxes.Add(next);
        return next;

        int RoomFor(MyColor color) => board.Boxes.Where(box => box.Room > 0 && box.Color == color).Sum(box => box.Room);

        int Effort(IEnumerable<IBoardScrew> screws) =>
            screws.Select(screw => Bots.Above(screw).Count).Order().Take(Box.Capacity).Sum() - 2 * screws.Count(waiting.Contains);
    }
}
