namespace Velkora.Game.Analytics;

/// <summary>
/// The layout of the words that a board is packed into: the number of bits per item, and the first and last bit of each field.
/// Pots are boxes, and free slots are free spots.
/// </summary>
public static class AnalyticsBitConst
{
    public const int k_PotSpacing = 15;
    public const int k_PotStateMin = 0, k_PotStateMax = 1;
    public const int k_PotColorMin = 2, k_PotColorMax = 5;
    public const int k_PotFilledCountMin = 6, k_PotFilledCountMax = 7;
    public const int k_PotHoldCountMin = 8, k_PotHoldCountMax = 9;

    public const int k_FreeSlotSpacing = 5;
    public const int k_FreeSlotStateIndex = 0;
    public const int k_FreeSlotColorMin = 1, k_FreeSlotColorMax = 4;

    public const int k_ScrewColorSpacing = 6;
    public const int k_ScrewColorCountMin = 0, k_ScrewColorCountMax = 5;
}
