namespace Velkora.Game.Board;

/// <summary>Finds a colour for a new box by counting screws.</summary>
public static class ColorRule
{
    /// <summary>Prefers colours that can be reached and have no box yet. Null when the open boxes have room for all that is left.</summary>
    public static MyColor? Next(IBoard board, RandomSource random)
    {
        var open = board.Boxes.Where(box => box.State == BoxState.ACTIVE).GroupBy(box => box.Color)
            .ToDictionary(boxes => boxes.Key, boxes => boxes.Sum(box => box.Room));
        var aside = board.Spots.Select(spot => spot.Screw).OfType<IBoardScrew>().Concat(board.Tray).ToList();
        var waiting = board.Screws.Concat(aside).CountBy(screw => screw.Color);
        var needed = waiting.Where(color => open.TryGetValue(color.Key, out int room) ? room < color.Value : color.Value >= Box.Capacity)
            .Select(color => color.Key).ToList();

        var reachable = board.Screws.Where(screw => screw.Blockers.Count == 0).Concat(aside).Select(screw => screw.Color).ToHashSet();
        var preferred = needed.Where(color => !open.ContainsKey(color) && reachable.Contains(color)).ToList();
        if (preferred.Count > 0) return random.Pick(preferred);
        if (open.Values.Sum() >= board.Screws.Count + aside.Count) return null;

        var others = needed.Where(color => !open.ContainsKey(color)).ToList();
        return others.Count > 0 ? random.Pick(others) : needed.Count > 0 ? random.Pick(needed) : null;
    }
}
