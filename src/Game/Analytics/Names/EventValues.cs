namespace Velkora.Game.Analytics;

// Values that events send by name.
public enum GameCurrency { Golds }
public enum BehaviourType { Earn, Spend }
public enum OfferType { IAP, RewardVideo, Gold, Free }

/// <summary>The user properties for the publisher.</summary>
public enum ZEKUserProperties { Level, Retention_day, group_5, group_10, group_20, group_50, winstreak }

public sealed partial class WQAnalytic
{
    public enum GamePlacement { BuyInGame, AdsInGame, Bundle, RevivePack, Win, BuyBooster, Shop, Revive, Lives }
    public enum EventState { None, Started, Joining, Rewarding, Finished }
    public enum AppBehavior { Pause, Quit, Resume }
    public enum ResourceType { currency, item, booster }
    public enum ShowType { shop, pack }
    public enum TriggerType { popup, click }
    public enum AdFormat { interstitial, video_rewarded }
    public enum EndType { quit, done }
}
