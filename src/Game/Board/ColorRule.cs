namespace Velkora.Game.Board;

/// <summary>Finds a colour for a new box by counting screws.</summary>
public static class ColorRule
{
    /// <summary>Prefers colours that can be reached and have no box yet. Null when the open boxes have room for all that is left.</summary>
    public static MyColor? Next(IBoard board, RandomSource random)
    {
        var open = board.Boxes.Where(box => box.State == BoxState.ACTIVE).GroupBy(box => box.Color)
            .ToDictionary(boxes => boxes.Key, boxes => boxes.Sum(box => box.Room));
        var waiting = board.Screws.Concat(Aside(board)).CountBy(screw => screw.Color).ToDictionary();
        var needed = waiting.Where(color => open.TryGetValue(color.Key, out int room) ? room < color.Value : color.Value >= Box.Capacity)
            .Select(color => color.Key).ToList();
        var unopened = needed.FindAll(color => !open.ContainsKey(color));

        if (unopened.FindAll(color => IsReachable(board, color)) is { Count: > 0 } best) return random.Pick(best);
        if (open.Values.Sum() >= waiting.Values.Sum()) return null;
        return unopened.Count > 0 ? random.Pick(unopened) : needed.Count > 0 ? random.Pick(needed) : null;
    }

    /// <summary>Whether nothing blocks some screw of this colour, wherever it is.</summary>
    static bool IsReachable(IBoard board, MyColor color) =>
        Aside(board).Concat(board.Boxes.SelectMany(box => box.Screws)).Any(screw => screw.Color == color)
        || board.Screws.Any(screw => screw.Color == color && screw.Blockers.Count == 0);

    /// <summary>The screws that wait for a box, first those in the free spots.</summary>
    static IEnumerable<IBoardScrew> Aside(IBoard board) => board.Spots.Select(spot => spot.Screw).OfType<IBoardScrew>().Concat(board.Tray);
}
