namespace Velkora.Game.Director;

/// <summary>The earliest version of <see cref="DifficultyWithSegmentConfig"/>, with plans by target. No level uses it any more.</summary>
public sealed class DifficultyConfig : RemoteAsset<AllDifficultyConfig>
{
    public AllDifficultyConfig allDifficultyConfig = new();

    public static DifficultyConfig Instance => ResourceManager.Get<DifficultyConfig>();

    public AllDifficultyConfig AllDifficultyConfig => allDifficultyConfig;

    protected override ref AllDifficultyConfig Record => ref allDifficultyConfig;

    public void CloneLastConfig() => Record.CloneLastConfig();
}

public sealed class AllDifficultyConfig : LevelBands<DifficultyConfigAtLevel, DifficultyAtTarget>
{
    const int LastLevel = 999999;

    /// <summary>Adds a band for all further levels. It is a copy of the last one without its hard plans.</summary>
    public void CloneLastConfig()
    {
        if (dl is not [.., var last]) return;
        var copy = Json.Read<DifficultyConfigAtLevel>(Json.Write(last));
        (copy.ml, copy.hh, copy.hd) = (LastLevel, false, []);
        dl.Add(copy);
    }
}

public sealed class DifficultyConfigAtLevel : LevelBand<DifficultyAtTarget>
{
    public DifficultyInstance? GetRandomDifficultyConfig(int targetRetry) =>
        d.Find(plans => plans.t == targetRetry)?.GetRandomDifficultyConfig();

    public DifficultyInstance? GetRandomHardDifficultyConfig(int targetRetry) =>
        hd.Find(plans => plans.t == targetRetry) is { } hard ? hard.GetRandomDifficultyConfig() : GetRandomDifficultyConfig(targetRetry);

    public void CloneToHard() => hd = d.ConvertAll(plans => plans.Clone());
}

public sealed class DifficultyAtTarget
{
    public int t;
    public List<DifficultyInstance> d = [];

    public int TargetRetry { get => t; set => t = value; }
    public List<DifficultyInstance> DifficultyInstances { get => d; set => d = value; }

    public DifficultyInstance? GetRandomDifficultyConfig() => WeightedPattern.Draw(d, random: null);

    public DifficultyAtTarget Clone() => new() { t = t, d = d.ConvertAll(plan => plan.Clone()) };
}

public sealed class DifficultyInstance : WeightedPattern
{
    /// <summary>Returns the difficulty of an attempt. Past the end of the first list, it is a random entry of the second.</summary>
    public LevelDifficulty GetLevelDifficulty(int retry) =>
        retry < ld.Count ? ld[retry] : df.Count > 0 ? Runtime.Current.Random.Pick(df) : LevelDifficulty.Neutral;

    public DifficultyInstance Clone() =>
        new() { Percentage = Percentage, ld = ld.ConvertAll(step => step.Clone()), df = df.ConvertAll(step => step.Clone()) };
}
