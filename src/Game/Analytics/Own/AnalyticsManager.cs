namespace Velkora.Game.Analytics;

/// <summary>The game's own account of how it is played. Nobody takes it yet, so nothing is noted.</summary>
public static class AnalyticsManager
{
    public static void GoldEarn(int coinNum, string sourceId) { }
    public static void GoldUse(int coinNum, string sourceId) { }
    public static void BoosterUse(string boosterName) { }
    public static void AbTestEnter(int abNum, string abGroup) { }
    public static void TutorialEvent(string tutId, int tutStep, string tutState) { }
    public static void AdsEvent(int adsState, double adsValue, string? adsPlacement, string? adsFormat, string? adsNetwork) { }
    public static void LevelEnd(int levelState, int attempCount, int skill, int timeSpent, int uselessMove, int consUseless,
        int useDrillCount, int useBroomCount, int useMagnetCount, int playOnCount)
    {
    }
    public static void SessionEvent(int timeSpent) { }
    public static void LevelStart(
        int attemptCount, int music_volume, int mute_st, int music_active, int sfx_active, int haptic_active, int battery_level)
    {
    }
}
