namespace Velkora.Game.Config;

/// <summary>How often a player should lose a level, by country and skill. No game rule uses it.</summary>
public sealed class CountryHardModeConfig : RemoteAsset<AllCountryConfig>
{
    public AllCountryConfig allCountryConfig = new();

    /// <summary>The content file with the countries that authors can choose from in all tables.</summary>
    public string dataFlag = "world/dataFlag.json";

    public static CountryHardModeConfig Instance => ResourceManager.Get<CountryHardModeConfig>();
    public static string remoteConfig => FirebaseRemote.KeyRemote.CountryHardModeConfig.Key;

    public List<CodeInfo> countryNameCode => field ??=
        Json.Read<List<CodeInfo>>(Runtime.Current.Content.Text(dataFlag)).FindAll(country => country.name != "" && country.code != "");

    public List<string> countryCodes => countryNameCode.ConvertAll(country => country.code);
    public List<string> countryNames => countryNameCode.ConvertAll(country => country.name);

    protected override ref AllCountryConfig Record => ref allCountryConfig;

    /// <summary>Returns the target number of losses for each level, for this player.</summary>
    public Dictionary<int, int> GetHarModeConfig()
    {
        var losses = new Dictionary<int, int>();
        if (PlayerStatus.Instance.Country == "") return losses;
        if ((FirebaseRemote.allCountryConfig ?? allCountryConfig)[PlayerSkill.Rank] is not { } config) return losses;

        foreach (var usual in config.DefaultTargetLoses) losses.TryAdd(usual.level, usual.targetLose);
        var group = config.CountryTargetLoses.FirstForCountry(emptyMatches: false);
        foreach (var own in group?.TargetLose ?? []) losses[own.level] = own.targetLose;
        return losses;
    }

    public void Validate() => allCountryConfig.Validate();

    public override void Generate()
    {
        Validate();
        base.Generate();
    }
}

public sealed class AllCountryConfig
{
    public List<CountryConfig> c = [];

    public List<CountryConfig> CountryConfigs { get => c; set => c = value; }

    public CountryConfig? this[UserSkillLevel skill] => c.Find(config => config.SkillLevel == skill);

    /// <summary>Sorts the entries by level.</summary>
    public void Validate()
    {
        foreach (var config in c)
        {
            config.d = [.. config.d.OrderBy(row => row.level)];
            foreach (var group in config.c) group.t = [.. group.t.OrderBy(row => row.level)];
        }
    }
}

/// <summary>The target losses for one skill: the defaults, and the countries that differ from them.</summary>
public sealed class CountryConfig
{
    public UserSkillLevel s;
    public List<LevelTargetLose> d = [];
    public List<CountryTargetLoseGroup> c = [];

    public UserSkillLevel SkillLevel { get => s; set => s = value; }
    public List<LevelTargetLose> DefaultTargetLoses { get => d; set => d = value; }
    public List<CountryTargetLoseGroup> CountryTargetLoses { get => c; set => c = value; }
}

public sealed class CountryTargetLoseGroup : CountryConfigBase
{
    public List<LevelTargetLose> t = [];

    public List<LevelTargetLose> TargetLose { get => t; set => t = value; }
}

public sealed class LevelTargetLose
{
    public int l, t;

    public int level { get => l; set => l = value; }
    public int targetLose { get => t; set => t = value; }
}
