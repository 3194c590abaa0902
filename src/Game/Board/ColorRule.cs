namespace Velkora.Game.Board;

/// <summary>Finds a colour for a new box by counting screws.</summary>
public static class ColorRule
{
    public static MyColor? Next(IBoard board, RandomSource random)
    {
        var aside = board.Spots.Select(spot => spot.Screw).OfType<IBoardScrew>().Concat(board.Tray).ToList();
        var reachable = aside.Concat(board.Boxes.SelectMany(box => box.Screws))
            .Concat(board.Screws.Where(screw => screw.Blockers.Count == 0));
        return Next(board.Boxes, board.Screws.Concat(aside).Select(screw => screw.Color), reachable.Select(screw => screw.Color), random);
    }

    /// <summary>Prefers colours that can be reached and have no box yet. Null when the open boxes have room for all that is left.</summary>
    /// <param name="left">The screws that aren't in a box yet.</param>
    /// <param name="reachable">Those that nothing blocks, wherever they are.</param>
    public static MyColor? Next(IEnumerable<IBoxPlace> row, IEnumerable<MyColor> left, IEnumerable<MyColor> reachable, RandomSource random)
    {
        var open = row.Where(box => box.State == BoxState.ACTIVE).GroupBy(box => box.Color)
            .ToDictionary(boxes => boxes.Key, boxes => boxes.Sum(box => box.Room));
        var waiting = left.CountBy(color => color).ToDictionary();
        var needed = waiting.Where(color => open.TryGetValue(color.Key, out int room) ? room < color.Value : color.Value >= Box.Capacity)
            .Select(color => color.Key).ToList();
        var unopened = needed.FindAll(color => !open.ContainsKey(color));

        if (unopened.FindAll(reachable.Contains) is { Count: > 0 } best) return random.Pick(best);
        if (open.Values.Sum() >= waiting.Values.Sum()) return null;
        return unopened.Count > 0 ? random.Pick(unopened) : needed.Count > 0 ? random.Pick(needed) : null;
    }
}
