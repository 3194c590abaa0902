namespace Velkora.Game.Analytics;

/// <summary>The game's own events, which go to its collector.</summary>
public enum AnalyticsEventName
{
    None, InstallEvent, LocationEvent, AbTestEnter, BoosterUse, GoldUse, SessionEvent,
    LevelStart, LevelEnd, TutorialEvent, IapEvent, AdsEvent, GoldEarn,
}
