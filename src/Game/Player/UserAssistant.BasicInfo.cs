namespace Velkora.Game.Player;

partial class UserAssistant
{
    /// <summary>
    /// Returns a short description of the player for the analytics. Type 1 is their progress, 2 what they own, and 3 for how long and on
    /// how many days they have played.
    /// </summary>
    public static string GetBasicInfo(int type) => type switch
    {
        1 => string.Join('_', [PlayerStatus.Instance.Level, PlayerStatus.Instance.Coin, PlayerStatus.Instance.lifeInfo.Number,
            gameplay_info.SkillLetter, WQAnalytic.GetTotalPlayTime(), Runtime.Current.Preferences.GetInt("sessionCount"),
            WQAnalytic.GetTotalSessionPlayTime()]),
        2 => string.Join('_', [0, 0, 0, Count(ItemID.DrillBooster), Count(ItemID.BroomBooster), Count(ItemID.MagnetBooster), 0]),
        3 => string.Join('_', [WQAnalytic.DayFromStart, WQAnalytic.ReturnDay, 0, 0, 0, 0]),
        _ => "",
    };

    static int Count(ItemID booster) => BoosterStatus.Instance[booster];
}
