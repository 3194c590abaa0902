namespace Velkora.Game.App;

/// <summary>What an ad is watched for, or where it shows by itself.</summary>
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
