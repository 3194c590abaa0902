namespace Velkora.Game.Player;

/// <summary>What a player can own or buy, by the numbers that records and configurations know it by.</summary>
public enum ItemID
{
    None = 0,
    DrillBooster = 5,
    BroomBooster = 6,
    MagnetBooster = 7,
    HammerBooster = 8,
    OpenBox = 9,
    Coin = 503,
    life = 504,
    UnlimitedLive = 999,

    // The products of the store, which knows them by these names.
    season_pass = 706,
    com_qorvex_dailyoffer = 735,
    com_qorvex_revive_03 = 736,
    com_qorvex_coin_1 = 737,
    com_qorvex_coin_2 = 738,
    com_qorvex_coin_3 = 739,
    com_qorvex_coin_4 = 740,
    com_qorvex_coin_5 = 741,
    com_qorvex_coin_6 = 742,
    com_qorvex_starterpack = 743,
    com_qorvex_luxury_bundle = 744,
    com_qorvex_super_bundle = 745,
    com_qorvex_mega_bundle = 746,
    com_qorvex_giant_bundle = 747,
    com_qorvex_king_bundle = 748,
    com_qorvex_royal_bundle = 749,
    com_qorvex_piggybank = 750,
    com_qorvex_revive_01 = 751,
    com_qorvex_revive_02 = 752,
    com_qorvex_liveoffer = 753,
    com_qorvex_removeads_02 = 754,
    com_qorvex_removeads_01 = 755,
}
