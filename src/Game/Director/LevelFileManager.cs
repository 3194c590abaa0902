using System.Globalization;

namespace Velkora.Game.Director;

/// <summary>All levels that there are: in content/levels each set has a folder, and each level a file, such as level_12.json.</summary>
public sealed class LevelFileManager
{
    static readonly string[] sourcePaths =
        ["levels/main", "levels/option_1", "levels/option_2", "levels/option_3", "levels/option_4", "levels/option_5"];

    readonly List<LevelAssetReference>[] sets = [.. sourcePaths.Select(path => PlayerStatus.Instance.FixContent ? [] : Read(path))];
    readonly Dictionary<int, LevelSource> levelSourceDic = [];

    public static LevelFileManager Instance => Runtime.Current.Get<LevelFileManager>();

    /// <summary>The number of the last level.</summary>
    public int maxLevel => this[LevelSource.Main] is [.., var last] ? last.level : 0;

    /// <summary>The levels of a set, in order.</summary>
    public IReadOnlyList<LevelAssetReference> this[LevelSource source] => sets[IndexOf(source)];

    /// <summary>The level to play under this number.</summary>
    public AssetReference<Template>? this[int level, bool onlyLoaded]
    {
        get
        {
            if (LevelAssistant.IsPlayEditorLevel) return Choose(LevelAssistant.levelSource, level);
            return Choose(LevelSource.Main, level);
        }
    }

    public LevelAssetReference? GetLevelAssetReference(LevelSource source, int level)
    {
        var set = sets[IndexOf(source)];
        return set.ElementAtOrDefault(level - 1) is { } inPlace && inPlace.level == level ? inPlace : set.Find(each => each.level == level);
    }

    public bool HasLevel(LevelSource source, int level) => GetLevelAssetReference(source, level) != null;

    /// <summary>The set that the level was last taken from.</summary>
    public LevelSource GetLevelSource(int level) => levelSourceDic.GetValueOrDefault(level);

    public static string LevelPath(LevelSource source) => sourcePaths[IndexOf(source)];

    /// <summary>-1 when the name isn't that of a level.</summary>
    public static int FileNameToLevel(string name)
    {
        string number = name.ToLowerInvariant().Replace("level_", "").Replace(".json", "");
        if (int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out int level)) return level;
        Runtime.Current.Log.Error($"Cannot parse level from file name: {name}");
        return -1;
    }

    AssetReference<Template>? Choose(LevelSource source, int level)
    {
        levelSourceDic[level] = source;
        return GetLevelAssetReference(source, level)?.asset;
    }

    static List<LevelAssetReference> Read(string folder) =>
        [.. Runtime.Current.Content.List(folder, "*.json")
            .Select(file => new LevelAssetReference(FileNameToLevel(Path.GetFileName(file)), file))
            .Where(level => level.level > 0)
            .OrderBy(level => level.level)];

    static int IndexOf(LevelSource source) => source is > LevelSource.Main and < LevelSource.OPTION_MAX ? (int)source : 0;
}
