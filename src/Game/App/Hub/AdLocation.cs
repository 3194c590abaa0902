namespace Velkora.Game.App;

/// <summary>What the player gets for watching an ad, or where an ad appears by itself.</summary>
public enum AdLocation
{
    None,
    AddMove,
    DailyGold,
    BoosterInGame,
    StartBooster,
    AddLive,
    RewardX2,
    X2GoldWin,
    X2GoldReward,
    InterstitalAds,
    BannerAds,
    Booster10m,
}
