namespace Velkora.Game.Player;

/// <summary>
/// The things that a player can own or buy. Saved records and configurations refer to them by these numbers, but
/// <see cref="UserData.items"/> is saved under their names.
/// </summary>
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

    // Products. Their names are also their ids in the store.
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

    Booster1 = 900,
    Booster2 = 901,
    Booster3 = 902,
    Booster4 = 903,

    D_Left = 999990,
    D_Top = 999991,
    D_Right = 999992,
    D_Bottom = 999993,
    D_Left_Top = 999901,
    D_Left_Right = 999902,
    D_Left_Bottom = 999903,
    D_Left_Top_Right = 999012,
    D_Left_Top_Bottom = 999013,
    D_Left_Right_Bottom = 999023,
    D_Top_Right = 999912,
    D_Top_Bottom = 999913,
    D_Top_Right_Bottom = 999123,
    D_Right_Bottom = 999923,
}
