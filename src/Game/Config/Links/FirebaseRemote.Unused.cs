using Velkora.Game.Director;

namespace Velkora.Game.Config;

// Records for tuning levels that no game rule uses.
partial class FirebaseRemote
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
        Fallback = Fallback.WhenMissing,
    };

    readonly RemoteRecord<AllCountryBonusPlaytime> bonusPlaytimes = new(
        KeyRemote.CountryBonusPlaytimeConfig, "UpdateAllCountryBonusPlaytimeConfig",
        () => CountryPlusPlaytimeConfig.Instance.allCountryBonusPlaytime)
    {
        Fallback = Fallback.WhenMissing,
        IsEmpty = bonus => bonus.c.Count == 0,
    };

    readonly RemoteRecord<AllCountryPlusPlaytime> remainTimeAdds = new(
        KeyRemote.CountryRemainTimeAddConfig, "UpdateAllCountryRemainMoveAddConfig",
        () => CountryRemainTimeAddConfig.Instance.allCountryRemainTimeAdds)
    {
        Fallback = Fallback.WhenMissing,
    };

    readonly RemoteRecord<AllCountryTestPlaytime> testPlaytimes = new(
        KeyRemote.CountryTestPlaytimeConfig, "UpdateAllCountryTestMoveConfig",
        () => CountryTestPlaytimeConfig.Instance.allCountryPlusPlaytime)
    {
        Fallback = Fallback.WhenMissing,
    };

    readonly RemoteRecord<AllLevelChainConfig> levelChains = new(
        KeyRemote.LevelChainConfig, "UpdateAllLevelChainConfig", () => LevelChainConfig.Instance.allLevelChainConfig)
    {
        Fallback = Fallback.WhenMissing | Fallback.OnError,
    };

    readonly RemoteRecord<AllDifficultyConfig> plansByTarget = DirectorTable(
        KeyRemote.DifficultyConfig, "AllDifficultyConfig", () => DifficultyConfig.Instance.allDifficultyConfig);

    readonly RemoteRecord<AllDifficultyConfigNew> plansByType = DirectorTable(
        KeyRemote.DifficultyConfigNew, "AllDifficultyConfigNew", () => DifficultyConfigNew.Instance.allDifficultyConfigNew);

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
    public static AllDifficultyConfig AllDifficultyConfig => Instance.plansByTarget.Read()!;
    public static AllDifficultyConfigNew AllDifficultyConfigNew => Instance.plansByType.Read()!;

    partial class KeyRemote
    {
        public static readonly RemoteValue<string> CountryTestPlaytimeConfig =
            new("CountryTestPlaytimeConfig", "", KeyAssignConfig.CountryTestMoveConfig);
        public static readonly RemoteValue<string> EarlyLevelWinMoveThreshold =
            new("EarlyLevelWinMoveThreshold", "", KeyAssignConfig.EarlyLevelWinMoveThreshold);
        public static readonly RemoteValue<string> LevelTargetConfig = new("LevelTargetConfig", "", KeyAssignConfig.LevelTargetConfig);
        public static readonly RemoteValue<string> DifficultyConfig = new("DifficultyConfig", "", KeyAssignConfig.DifficultyConfig);
        public static readonly RemoteValue<string> DifficultyConfigNew =
            new("DifficultyConfigNew", "", KeyAssignConfig.DifficultyConfigNew);
    }
}
