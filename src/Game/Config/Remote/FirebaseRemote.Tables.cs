namespace Velkora.Game.Config;

/// <summary>The records that tune levels, by country and skill.</summary>
public sealed partial class FirebaseRemote
{
    readonly RemoteRecord<AllCountryConfig> hardMode = new(KeyRemote.CountryHardModeConfig, "UpdateAllCountryConfig");
    readonly RemoteRecord<AllCountryLevels> playtimes = new(KeyRemote.CountryLevelPlaytimeConfig, "UpdateAllCountryLevelConfig");
    readonly RemoteRecord<AllCountryMoves> earlyWins = new(KeyRemote.EarlyLevelWinMoveThreshold, "UpdateAllEarlyLevelWinThresholdConfig");
    readonly RemoteRecord<AllHardThreshold> hardThresholds = new(KeyRemote.HardThresholdConfig, "UpdateHardThresholdConfig");

    readonly RemoteRecord<AllLevelTargetConfig> levelTargets = new(
        KeyRemote.LevelTargetConfig, "AllLevelTargetConfig", () => LevelTargetConfig.Instance.allLevelTargetConfig);

    readonly RemoteRecord<AllCountryPlusPlaytime> plusPlaytimes = new(
        KeyRemote.CountryPlusPlaytimeConfig, "UpdateAllCountryPlusMoveConfig",
        () => CountryPlusPlaytimeConfig.Instance.allCountryPlusPlaytime)
    {
        StandIn = StandIn.WhenMissing,
    };

    readonly RemoteRecord<AllCountryBonusPlaytime> bonusPlaytimes = new(
        KeyRemote.CountryBonusPlaytimeConfig, "UpdateAllCountryBonusPlaytimeConfig",
        () => CountryPlusPlaytimeConfig.Instance.allCountryBonusPlaytime)
    {
        StandIn = StandIn.WhenMissing,
        IsEmpty = bonus => bonus.c.Count == 0,
    };

    readonly RemoteRecord<AllCountryPlusPlaytime> remainTimeAdds = new(
        KeyRemote.CountryRemainTimeAddConfig, "UpdateAllCountryRemainMoveAddConfig",
        () => CountryRemainTimeAddConfig.Instance.allCountryRemainTimeAdds)
    {
        StandIn = StandIn.WhenMissing,
    };

    readonly RemoteRecord<AllCountryTestPlaytime> testPlaytimes = new(
        KeyRemote.CountryTestPlaytimeConfig, "UpdateAllCountryTestMoveConfig",
        () => CountryTestPlaytimeConfig.Instance.allCountryPlusPlaytime)
    {
        StandIn = StandIn.WhenMissing,
    };

    readonly RemoteRecord<AllLevelChainConfig> levelChains = new(
        KeyRemote.LevelChainConfig, "UpdateAllLevelChainConfig", () => LevelChainConfig.Instance.allLevelChainConfig)
    {
        StandIn = StandIn.WhenMissing | StandIn.OnError,
    };

    public static AllCountryConfig? allCountryConfig => Instance.hardMode.Read();
    public static AllCountryLevels? allCountryLevels => Instance.playtimes.Read();
    public static AllCountryMoves? GetAllEarlyLevelWinThreshold() => Instance.earlyWins.Read();
    public static AllHardThreshold? allHardThreshold => Instance.hardThresholds.Read();
    public static AllLevelTargetConfig? AllLevelTargetConfig => Instance.levelTargets.Read();
    public static AllCountryPlusPlaytime? allCountryPlusPlaytime => Instance.plusPlaytimes.Read();
    public static AllCountryBonusPlaytime? allCountryBonusPlaytime => Instance.bonusPlaytimes.Read();
    public static AllCountryPlusPlaytime? allCountryRemainTimeAddConfig => Instance.remainTimeAdds.Read();
    public static AllCountryTestPlaytime? allCountryTestPlaytime => Instance.testPlaytimes.Read();
    public static AllLevelChainConfig? allLevelChainConfig => Instance.levelChains.Read();

    partial class KeyRemote
    {
        public static readonly RemoteValue<string> CountryTestPlaytimeConfig =
            new("CountryTestPlaytimeConfig", "", KeyAssignConfig.CountryTestMoveConfig);
        public static readonly RemoteValue<string> EarlyLevelWinMoveThreshold =
            new("EarlyLevelWinMoveThreshold", "", KeyAssignConfig.EarlyLevelWinMoveThreshold);
        public static readonly RemoteValue<string> LevelTargetConfig = new("LevelTargetConfig", "", KeyAssignConfig.LevelTargetConfig);
    }
}
