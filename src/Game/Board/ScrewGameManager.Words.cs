namespace Velkora.Game.Board;

// The board, packed into integers for analytics. They are 0 if there is no board.
public sealed partial class ScrewGameManager
{
    const int NoScrew = 15;

    /// <summary>
    /// The screws on the model, or null when none are left. When a win is reported, <see cref="activeScrews"/> still contains the
    /// last one.
    /// </summary>
    static List<Screw>? ScrewsOnModel => Instance is { screwLeftCnt: > 0 } board ? board.activeScrews : null;

    public static int GetCurrScrewCount() => ScrewsOnModel?.Count ?? 0;

    public static int GetCurrFreeSlotCount() => Instance?.freeSpotLeft ?? 0;

    /// <summary>Returns the number of free spots, not of all spots, because that is what the reports expect.</summary>
    public static int GetMaxFreeSlotCount() => Instance?.freeSpotLeft ?? 0;

    /// <summary>Returns the number of screws on the model, not of locked boxes.</summary>
    public int GetActiveLocksCount() => activeScrews.Count;

    /// <summary>Returns the boxes, with 15 bits each: state, colour, screws received, screws held.</summary>
    public static long GetPotData()
    {
        long word = 0;
        for (int i = 0; i < Instance?.boxes.Count; i++)
        {
            var box = Instance.boxes[i];
            Write(ref word, (int)box.CurrentState, 15 * i, 2);
            Write(ref word, (int)box.BoxColor, 15 * i + 2, 4);
            Write(ref word, box.ScrewCount, 15 * i + 6, 2);
            Write(ref word, box.HoldinScrews.Count, 15 * i + 8, 2);
        }
        return word;
    }

    /// <summary>Returns the free spots, with 5 bits each: whether the spot is free, and the colour of its screw.</summary>
    public static long GetFreeSlotData()
    {
        long word = 0;
        for (int i = 0; i < Instance?.freeSpots.Count; i++)
        {
            var spot = Instance.freeSpots[i];
            Write(ref word, spot.IsFree ? 1 : 0, 5 * i, 1);
            Write(ref word, spot.HoldingScrew is { } screw ? (int)screw.ScrewColor : NoScrew, 5 * i + 1, 4);
        }
        return word;
    }

    /// <summary>Returns the number of screws in the tray, with 6 bits for each colour.</summary>
    public static long GetScrewStorageData() => CountColors(Instance?.freeSpotStorage.holdingScrew);

    /// <summary>Returns the number of screws on the model, with 6 bits for each colour.</summary>
    public static long GetScrewData() => CountColors(ScrewsOnModel);

    static long CountColors(List<Screw>? screws)
    {
        long word = 0;
        foreach (var (color, count) in (screws ?? []).CountBy(screw => screw.ScrewColor)) Write(ref word, count, 6 * (int)color, 6);
        return word;
    }

    static void Write(ref long word, int value, int from, int bits) =>
        word = BitwiseOperations.UpdateLong(word, value, from, from + bits - 1);
}
