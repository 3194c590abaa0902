namespace Velkora.Game.Player;

partial class UserAssistant
{
    /// <summary>
    /// The player in short, for the analytics: 1 is how far they are, 2 what they own, 3 on which days they came.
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
