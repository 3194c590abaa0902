namespace Velkora.Game.Config;

/// <summary>Numbers for playing against the clock, by country and level, or 0 where a table has none. No game rule uses them.</summary>
public sealed class PipelineConfig : RemoteAsset<PipelineConfigManager>
{
    public PipelineConfigManager c = new();

    public static PipelineConfig Instance => ResourceManager.Get<PipelineConfig>();

    public PipelineConfigManager Config => c;

    protected override ref PipelineConfigManager Record => ref c;

    public int GetResultLeftOverTime(int level, LevelMark levelType) => GetConfigValueByLevelType(c.ResultLeftConfigs, level, levelType);
    public int GetPowerupBoxTime(int level, int levelIndex) => GetConfigValueByLevelIndex(c.PowerupBoxTimeConfigs, level, levelIndex);
    public int GetBuyExtendTime(int level, int levelIndex) => GetConfigValueByLevelIndex(c.BuyExtendTimeConfigs, level, levelIndex);
    public int GetExLoseThreshold(int level, int levelIndex) => GetConfigValueByLevelIndex(c.ExLoseThresholdConfigs, level, levelIndex);
    public int GetPowerupBoxPercent(int level, int levelIndex) => GetConfigValueByLevelIndex(c.PowerupBoxPercentConfigs, level, levelIndex);

    public int GetBuyExtendTimePercent(int level, int levelIndex) =>
        GetConfigValueByLevelIndex(c.BuyExtendTimePercentConfigs, level, levelIndex);

    public int GetBoosterUsePercent(int level, ItemID boosterType) =>
        GetConfigValueByBoosterType(c.BoosterUsePercentConfigs, level, boosterType);

    public static int GetConfigValueByLevelType(List<CountryConfigByLevelType> entries, int level, LevelMark levelType) =>
        ValuesOf(Own(entries)?.Levels, level).Find(value => value.LevelType == levelType)?.Value ?? 0;

    public static int GetConfigValueByLevelIndex(List<CountryConfigByLevel> entries, int level, int levelIndex) =>
        ValuesOf(Own(entries)?.Levels, level).Find(value => value.LevelIndex == levelIndex)?.Value ?? 0;

    public static int GetConfigValueByBoosterType(List<CountryConfigByBoosterType> entries, int level, ItemID boosterType) =>
        ValuesOf(Own(entries)?.Levels, level).Find(value => value.BoosterType == boosterType)?.Value ?? 0;

    static T? Own<T>(List<T> entries) where T : CountryConfigBase => entries.FirstForCountry(emptyMatches: false);

    /// <summary>
    /// Returns the values of the first row whose level is at least this one. Past the last row, returns those of the first row
    /// again.
    /// </summary>
    static List<T> ValuesOf<T>(IReadOnlyList<LevelRow<T>>? rows, int level) =>
        rows is [var first, ..] ? (rows.FirstOrDefault(row => row.Level >= level) ?? first).ValueList : [];
}
