using System.Diagnostics.CodeAnalysis;
using static Velkora.Game.Config.PrizeID;

namespace Velkora.Game.Player;

/// <summary>Prizes, added up by kind. Those that last for a time are counted in minutes.</summary>
public sealed class Invt
{
    public const int MAX = 17;

    public const byte
        g = 0, s = 1, l = 2, ul = 3, r = 4, ur = 5, b = 6, ub = 7, d = 8, ud = 9,
        dr = 10, bx = 11, hm = 12, hn = 13, cd = 14, tk = 15, at = 16;

    /// <summary>The prize that each slot counts. The slots for stars, single lives, tokens and tickets are unused.</summary>
    static readonly PrizeID?[] kinds =
    [
        Coin, null, null, _1HourLive, DrillBooster, _1HourRocket, BroomBooster, _1HourBomb, MagnetBooster, _1HourDisco,
        OldDrillBooster, BoxingBooster, HammerBooster, HandBooster, _1HourCoinDouble, null, null,
    ];

    public int[] data = new int[MAX];

    public Invt() { }
    public Invt(IEnumerable<PrizeData> prizeDatas) => data = GetAllPrizeData(prizeDatas);

    public int this[byte slot] { get => data[slot]; set => data[slot] = value; }

    public static int[] GetAllPrizeData(IEnumerable<PrizeData> prizeDatas)
    {
        int[]? sum = new int[MAX];
        foreach (var prize in prizeDatas) FromPrizeData(prize, ref sum);
        return sum;
    }

    /// <summary>Adds a prize to its slot. If the array lacks slots, it is replaced by a complete one.</summary>
    public static void FromPrizeData(PrizeData prizeData, [NotNull] ref int[]? arr)
    {
        if (arr == null || arr.Length < MAX) Array.Resize(ref arr, MAX);
        int slot = Array.IndexOf(kinds, HourKind(prizeData.itemID));
        if (slot >= 0) arr[slot] += AmountOf(prizeData);
    }

    /// <summary>Converts the totals back into prizes.</summary>
    public PrizeData[] ToPrizeData() =>
        [.. kinds.Zip(data)
            .Where(slot => slot is { First: not null, Second: > 0 })
            .Select(slot => new PrizeData(slot.First!.Value, slot.Second))
            .Select(prize => prize.IsHourPrize ? new PrizeData(prize.itemID, prize.number * 60) : prize)];

    /// <summary>Returns the total value, in coins.</summary>
    public float GetInventoryValue() => data.Select((amount, slot) => amount * PrizeValueConfig.Instance[slot]).Sum();

    public bool IsWithinMaxValue() => GetInventoryValue() <= PrizeValueConfig.Instance.maxValue;

    /// <summary>Returns the one-hour version of a prize. The 15- and 30-minute versions come right before it in the enum.</summary>
    static PrizeID HourKind(PrizeID prize) => prize.NameContains("Minute") ? HourKind(prize + 1) : prize;

    static int AmountOf(PrizeData prize) =>
        prize.IsMinutePrize ? prize.InfiniteNumber : !prize.IsHourPrize ? prize.number : prize.number < 2 ? 60 : prize.number / 60;
}
