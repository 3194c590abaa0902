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

    /// <summary>Returns the boxes packed into an integer, with 15 bits each: state, colour, screws received, screws held.</summary>
    public static long GetPotData()
    {
        long packed = 0;
        for (int i = 0; i < Instance?.boxes.Count; i++)
        {
            var box = Instance.boxes[i];
            Write(ref packed, (int)box.CurrentState, 15 * i, 2);
            Write(ref packed, (int)box.BoxColor, 15 * i + 2, 4);
            Write(ref packed, box.ScrewCount, 15 * i + 6, 2);
            Write(ref packed, box.HoldinScrews.Count, 15 * i + 8, 2);
        }
        return packed;
    }

    /// <summary>Returns the free spots packed into an integer, with 5 bits each: whether it is free, and the colour of its screw.</summary>
    public static long GetFreeSlotData()
    {
        long packed = 0;
        for (int i = 0; i < Instance?.freeSpots.Count; i++)
        {
            var spot = Instance.freeSpots[i];
            Write(ref packed, spot.IsFree ? 1 : 0, 5 * i, 1);
            Write(ref packed, spot.HoldingScrew is { } screw ? (int)screw.ScrewColor : NoScrew, 5 * i + 1, 4);
        }
        return packed;
    }

    /// <summary>Returns how many screws of each colour are in the tray, packed into an integer with 6 bits each.</summary>
    public static long GetScrewStorageData() => CountColors(Instance?.freeSpotStorage.holdingScrew);

    /// <summary>Returns how many screws of each colour are on the model, packed into an integer with 6 bits each.</summary>
    public static long GetScrewData() => CountColors(ScrewsOnModel);

    static long CountColors(List<Screw>? screws)
    {
        long packed = 0;
        foreach (var (color, count) in (screws ?? []).CountBy(screw => screw.ScrewColor)) Write(ref packed, count, 6 * (int)color, 6);
        return packed;
    }

    static void Write(ref long packed, int value, int from, int bits) =>
        packed = BitwiseOperations.UpdateLong(packed, value, from, from + bits - 1);
}
