namespace Velkora.Game.Config;

/// <summary>The number of coins for winning a level.</summary>
public sealed class WinRewardConfig : RemoteAsset<AllWinRewardConfigs>
{
    public const int DefaultCoinWin = 10;

    public AllWinRewardConfigs allWinRewardConfigs = new();

    public static WinRewardConfig Instance => ResourceManager.Get<WinRewardConfig>();

    protected override ref AllWinRewardConfigs Record => ref allWinRewardConfigs;

    public int this[LevelMark levelMark] =>
        (FirebaseRemote.allWinRewardConfigs ?? allWinRewardConfigs).configList.Find(item => item.LevelMark == levelMark)?.Coin
        ?? DefaultCoinWin;
}

public sealed class AllWinRewardConfigs
{
    public List<WinRewardConfigItem> cl = [];

    public List<WinRewardConfigItem> configList => cl;
}

public sealed class WinRewardConfigItem
{
    public LevelMark m;
    public int c;

    public LevelMark LevelMark => m;
    public int Coin => c;
}
