namespace Velkora.Game.Config;

/// <summary>
/// The tables of <see cref="PipelineConfig"/>. Each contains entries by country, which contain rows by level, which contain the
/// values.
/// </summary>
public sealed class PipelineConfigManager
{
    public List<CountryConfigByLevelType> rlc = [];
    public List<CountryConfigByLevel> pbtc = [], betc = [], eltc = [], pbpc = [], betpc = [];
    public List<CountryConfigByBoosterType> bupc = [];

    public List<CountryConfigByLevelType> ResultLeftConfigs => rlc;
    public List<CountryConfigByLevel> PowerupBoxTimeConfigs => pbtc;
    public List<CountryConfigByLevel> BuyExtendTimeConfigs => betc;
    public List<CountryConfigByLevel> ExLoseThresholdConfigs => eltc;
    public List<CountryConfigByLevel> PowerupBoxPercentConfigs => pbpc;
    public List<CountryConfigByLevel> BuyExtendTimePercentConfigs => betpc;
    public List<CountryConfigByBoosterType> BoosterUsePercentConfigs => bupc;
}

public abstract class CountryRows<TRow> : CountryConfigBase
{
    public List<TRow> l = [];

    public List<TRow> Levels => l;
}

public sealed class CountryConfigByLevelType : CountryRows<ListValueByLevelType>;

public sealed class CountryConfigByLevel : CountryRows<ListValueByLevelIndex>;

public sealed class CountryConfigByBoosterType : CountryRows<ListValueByBoosterType>;

/// <summary>The values for all levels up to <see cref="Level"/>.</summary>
public abstract class LevelRow<TValue>(int level)
{
    public int l = level;
    public List<TValue> vL = [];

    public int Level => l;
    public List<TValue> ValueList => vL;
}

public sealed class ListValueByLevelType() : LevelRow<ValueByLevelType>(1);

public sealed class ListValueByLevelIndex() : LevelRow<ValueByLevelIndex>(1);

public sealed class ListValueByBoosterType() : LevelRow<ValueByBoosterType>(0);

public sealed class ValueByLevelType
{
    public LevelMark t;
    public int v;

    public LevelMark LevelType => t;
    public int Value => v;
}

public sealed class ValueByLevelIndex
{
    public int l, v;

    public int LevelIndex => l;
    public int Value => v;
}

public sealed class ValueByBoosterType
{
    public ItemID t;
    public int v;

    public ItemID BoosterType => t;
    public int Value => v;
}
