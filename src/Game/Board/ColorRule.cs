namespace Velkora.Game.Board;

/// <summary>Picks the colour of a new box by counting screws.</summary>
public static class ColorRule
{
    public static MyColor? Next(IBoard board, RandomSource random)
    {
        var waitingScrews = GetWaitingScrews(board);
        var reachable = waitingScrews.Concat(board.Boxes.SelectMany(box => box.Screws))
            .Concat(board.Screws.Where(screw => screw.Blockers.Count == 0));
        return Next(
            board.Boxes, board.Screws.Concat(waitingScrews).Select(screw => screw.Color), reachable.Select(screw => screw.Color), random);
    }

    /// <summary>
    /// Picks a colour, preferably one without a box and with a screw within reach. Returns null when the open boxes have room for every
    /// screw that is left, or when no other colour has enough screws to fill a box.
    /// </summary>
    /// <param name="left">The colours of the screws that aren't in a box yet.</param>
    /// <param name="reachable">The colours of the screws that nothing blocks, wherever they are.</param>
    public static MyColor? Next(IEnumerable<IBoxPlace> row, IEnumerable<MyColor> left, IEnumerable<MyColor> reachable, RandomSource random)
    {
        var open = GetRoomByColor(row);
        var waiting = left.CountBy(color => color).ToDictionary();
        var needed = waiting.Where(color => open.TryGetValue(color.Key, out int room) ? room < color.Value : color.Value >= Box.Capacity)
            .Select(color => color.Key).ToList();
        var unopened = needed.FindAll(color => !open.ContainsKey(color));

        if (unopened.FindAll(reachable.Contains) is { Count: > 0 } best) return random.Pick(best);
        if (open.Values.Sum() >= waiting.Values.Sum()) return null;
        return unopened.Count > 0 ? random.Pick(unopened) : needed.Count > 0 ? random.Pick(needed) : null;
    }

    /// <summary>
    /// Whether the boxes in play have room for every screw that isn't in one yet. A full box counts too, because it will return in a
    /// colour that is needed.
    /// </summary>
    public static bool HasRoomForAll(IBoard board)
    {
        var open = GetRoomByColor(board.Boxes);
        int needed = board.Screws.Concat(GetWaitingScrews(board)).CountBy(screw => screw.Color)
            .Sum(color => (Math.Max(0, color.Value - open.GetValueOrDefault(color.Key)) + Box.Capacity - 1) / Box.Capacity);
        return needed <= board.Boxes.Count(box => box.State == BoxState.DISABLED);
    }

    /// <summary>
    /// Whether the open boxes have too little room for the remaining screws of this colour. If they have enough, another box of the
    /// colour would stay empty for good.
    /// </summary>
    public static bool IsNeeded(IBoard board, MyColor color) =>
        board.Screws.Concat(GetWaitingScrews(board)).Count(screw => screw.Color == color)
            > GetRoomByColor(board.Boxes).GetValueOrDefault(color);

    static List<IBoardScrew> GetWaitingScrews(IBoard board) =>
        [.. board.Spots.Select(spot => spot.Screw).OfType<IBoardScrew>(), .. board.Tray];

    static Dictionary<MyColor, int> GetRoomByColor(IEnumerable<IBoxPlace> row) => row.Where(box => box.State == BoxState.ACTIVE)
        .GroupBy(box => box.Color).ToDictionary(boxes => boxes.Key, boxes => boxes.Sum(box => box.Room));
}
