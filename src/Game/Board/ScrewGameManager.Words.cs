namespace Velkora.Game.Board;

// The board packed into numbers, as it is reported. Without a board they are 0.
public sealed partial class ScrewGameManager
{
    const int NoScrew = 15;

    /// <summary>A level is won, and reported, just before its last screw leaves the list.</summary>
    static List<Screw>? ScrewsOnModel => Instance is { screwLeftCnt: > 0 } board ? board.activeScrews : null;

    public static int GetCurrScrewCount() => ScrewsOnModel?.Count ?? 0;

    /// <summary>Spots that take a screw now.</summary>
    public static int GetCurrFreeSlotCount() => Instance?.freeSpotLeft ?? 0;

    /// <summary>Not the number of all spots: the reports want those that are free here, too.</summary>
    public static int GetMaxFreeSlotCount() => Instance?.freeSpotLeft ?? 0;

    /// <summary>The screws on the model, not the locked boxes.</summary>
    public int GetActiveLocksCount() => activeScrews.Count;

    /// <summary>15 bits a box: state, colour, screws received, screws held.</summary>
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

    /// <summary>5 bits a free spot: whether it is free, and the colour of its screw.</summary>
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

    /// <summary>The screws in the tray, 6 bits a colour.</summary>
    public static long GetScrewStorageData() => CountColors(Instance?.freeSpotStorage.holdingScrew);

    /// <summary>The screws on the model, 6 bits a colour.</summary>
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
