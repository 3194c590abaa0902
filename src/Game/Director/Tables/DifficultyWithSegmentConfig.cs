namespace Velkora.Game.Director;

/// <summary>How hard each attempt is, depending on the player's segment, the number of the level and its type.</summary>
public sealed class DifficultyWithSegmentConfig : RemoteAsset<AllDifficultyWithSegmentConfig>
{
    public AllDifficultyWithSegmentConfig allDifficultyWithSegmentConfig = new();

    public static DifficultyWithSegmentConfig Instance => ResourceManager.Get<DifficultyWithSegmentConfig>();

    public AllDifficultyWithSegmentConfig AllDifficultyWithSegmentConfig => allDifficultyWithSegmentConfig;

    protected override ref AllDifficultyWithSegmentConfig Record => ref allDifficultyWithSegmentConfig;

    public void ValidateAndGenerate()
    {
        foreach (var band in Record.ds.SelectMany(segment => segment.dl)) band.Validate();
        Generate();
    }
}

public sealed class AllDifficultyWithSegmentConfig : IChecked
{
    public List<DifficultyConfigAtSegment> ds = [];

    public List<DifficultyConfigAtSegment> DifficultyConfigAtSegments { get => ds; set => ds = value; }

    public DifficultyConfigAtSegment? GetDifficultyConfigAtSegment(SegmentType segment) => ds.Find(entry => entry.sg == segment);

    public IEnumerable<string> Faults() =>
        from segment in Enum.GetValues<SegmentType>().Except([SegmentType.None])
        from fault in GetDifficultyConfigAtSegment(segment) is { dl.Count: > 0 } entry ? entry.Faults() : ["there are no plans"]
        select $"segment {segment}: {fault}";
}

public sealed class DifficultyConfigAtSegment : LevelBands<DifficultyConfigAtLevelNew, DifficultyAtLevelType>
{
    public SegmentType sg;

    public SegmentType SegmentType => sg;

    public IEnumerable<string> Faults() =>
    [
        .. dl.Zip(dl.Skip(1)).Where(pair => pair.First.ml >= pair.Second.ml)
            .Select(pair => $"the band up to level {pair.Second.ml} must come earlier"),
        .. dl.SelectMany(band => band.Faults().Select(fault => $"up to level {band.ml}, {fault}")),
    ];
}

public sealed class DifficultyConfigAtLevelNew : LevelBand<DifficultyAtLevelType>
{
    public DifficultyInstanceNew? GetRandomDifficultyConfig(LevelType levelType, RandomSource? random = null) =>
        d.Find(plans => plans.t == levelType)?.GetRandomDifficultyConfig(random);

    public DifficultyInstanceNew? GetRandomHardDifficultyConfig(LevelType levelType, RandomSource? random = null) =>
        hd.Find(plans => plans.t == levelType) is { } hard
            ? hard.GetRandomDifficultyConfig(random)
            : GetRandomDifficultyConfig(levelType, random);

    public void Validate()
    {
        foreach (var plans in d.Concat(hd)) plans.Validate();
    }

    public IEnumerable<string> Faults() =>
    [
        .. Enum.GetValues<LevelType>().Except([LevelType.None, .. d.Select(plans => plans.t)]).Select(type => $"type {type} has no plan"),
        .. d.Concat(hd).SelectMany(plans => plans.Faults()),
    ];
}
