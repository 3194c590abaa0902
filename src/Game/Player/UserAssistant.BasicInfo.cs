namespace Velkora.Game.Player;

partial class UserAssistant
{
    /// <summary>
    /// The player in short, for the analytics: 2 is what they own, 3 on which days they came. Null where it is not known.
    /// </summary>
    public static string? GetBasicInfo(int type) => type switch
    {
        1 => null,
        2 => string.Join('_', [0, 0, 0, Count(ItemID.DrillBooster), Count(ItemID.BroomBooster), Count(ItemID.MagnetBooster), 0]),
        3 => string.Join('_', [WQAnalytic.DayFromStart, WQAnalytic.ReturnDay, 0, 0, 0, 0]),
        _ => "",
    };

    static int Count(ItemID booster) => BoosterStatus.Instance[booster];
}
