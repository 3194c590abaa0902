namespace Velkora.Game.Config;

/// <summary>
/// Everything that can be won or bought. The numbers appear in saved games. The names matter as well, because the game reads
/// the kind of prize from them and, for timed prizes, the duration.
/// </summary>
public enum PrizeID
{
    None = -1,
    Coin = 0,
    DrillBooster = 1,
    BroomBooster = 2,
    MagnetBooster = 3,
    HammerBooster = 4,
    OldDrillBooster = 5,
    BoxingBooster = 6,
    HandBooster = 7,
    _15MinuteLive = 8,
    _30MinuteLive = 9,
    _1HourLive = 10,
    _15MinuteBomb = 11,
    _30MinuteBomb = 12,
    _1HourBomb = 13,
    _15MinuteDisco = 14,
    _30MinuteDisco = 15,
    _1HourDisco = 16,
    _15MinuteRocket = 17,
    _30MinuteRocket = 18,
    _1HourRocket = 19,
    Chest = 20,
    SeasonPassChest = 21,
    WoodenChest = 22,
    SilverChest = 23,
    GoldenChest = 24,
    LegendChest = 25,
    _15MinuteCoinDouble = 26,
    _30MinuteCoinDouble = 27,
    _1HourCoinDouble = 28,
    CustomUnlimitedLive = 29,
}

public static class PrizeIDType
{
    public static bool IsChest(PrizeID id) => id.NameContains("Chest");

    /// <summary>Returns the version of a booster that lasts for a certain time.</summary>
    public static PrizeID ToInfinite(PrizeID id) => id switch
    {
        PrizeID.DrillBooster => PrizeID._15MinuteRocket,
        PrizeID.BroomBooster => PrizeID._15MinuteBomb,
        PrizeID.MagnetBooster => PrizeID._15MinuteDisco,
        _ => id,
    };

    /// <summary>Returns whether the prize's name contains this word.</summary>
    internal static bool NameContains(this PrizeID id, string word) => id.ToString().Contains(word);
}
