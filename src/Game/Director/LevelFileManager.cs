using System.Globalization;
using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>Provides all levels. In content/levels, each set has a folder, and each level a file such as level_12.json.</summary>
public sealed class LevelFileManager
{
    /// <summary>The number of a level for trying things out. It may have a file, but isn't part of the normal sequence.</summary>
    public const int TestLevel = 999;

    static readonly string[] sourcePaths =
        ["levels/main", "levels/option_1", "levels/option_2", "levels/option_3", "levels/option_4", "levels/option_5"];

    readonly List<LevelAssetReference>[] sets = [.. sourcePaths.Select(path => PlayerStatus.Instance.FixContent ? [] : Read(path))];
    readonly Dictionary<int, LevelSource> levelSourceDic = [];
    readonly HashSet<int> loadedLevel = [];

    public LevelFileManager()
    {
        foreach (string path in sourcePaths) Runtime.Current.Assets.AddTemplates(path, LevelFile.Load);
    }

    public static LevelFileManager Instance => Runtime.Current.Get<LevelFileManager>();

    /// <summary>The number of the last level.</summary>
    public int maxLevel => this[LevelSource.Main].LastOrDefault(each => each.level != TestLevel)?.level ?? 0;

    /// <summary>The levels of a set, in order.</summary>
    public IReadOnlyList<LevelAssetReference> this[LevelSource source] => sets[IndexOf(source)];

    /// <summary>
    /// The level to play under this number. With <paramref name="onlyLoaded"/>, a level from a set other than the main one is used
    /// only if it is already loaded, so that the player never waits for it. Preloading passes false.
    /// </summary>
    public AssetReference<Template>? this[int level, bool onlyLoaded]
    {
        get
        {
            if (LevelAssistant.IsPlayEditorLevel) return Choose(LevelAssistant.levelSource, level);
            var (route, source) = onlyLoaded && !IsLoadedLevel(level) ? default : GetLevelRemote(level);
            return Choose(route != null && HasLevel(source, level) ? source : LevelSource.Main, level);
        }
    }

    public LevelAssetReference? GetLevelAssetReference(LevelSource source, int level)
    {
        var set = sets[IndexOf(source)];
        return set.ElementAtOrDefault(level - 1) is { } inPlace && inPlace.level == level ? inPlace : set.Find(each => each.level == level);
    }

    public bool HasLevel(LevelSource source, int level) => GetLevelAssetReference(source, level) != null;

    /// <summary>Returns the set from which the player gets the level. Without a route, it is the main set.</summary>
    public (LevelRemote? Route, LevelSource Source) GetLevelRemote(int level)
    {
        if (FirebaseRemote.AllLevelRemoteOption is not { } routes) return default;
        var forAll = routes.GetApplyRemote(level);
        return forAll.Route != null ? forAll : routes.GetRemoteByGroup(level);
    }

    public bool IsLoadedLevel(int level) => loadedLevel.Contains(level);
    public void SetLoadedLevel(int level) => loadedLevel.Add(level);

    /// <summary>Preloads the player's level and the given number of levels after it, all at once.</summary>
    public IEnumerator IE_PreloadLevel(int preLoad)
    {
        foreach (int level in GetLevelsToPreload(preLoad)) CoroutineHandler.Instance.StartRoutine(Preload(level));
        yield break;
    }

    /// <summary>Preloads the same levels as <see cref="IE_PreloadLevel"/> but, despite its name, one after the other.</summary>
    public IEnumerator IE_PreloadLevelConcurrent(int preLoad)
    {
        foreach (int level in GetLevelsToPreload(preLoad)) yield return Preload(level);
    }

    /// <summary>Returns the set that the level was last taken from.</summary>
    public LevelSource GetLevelSource(int level) => levelSourceDic.GetValueOrDefault(level);

    public static string LevelPath(LevelSource source) => sourcePaths[IndexOf(source)];

    /// <summary>Returns the number of the level in a file name, or -1 if it isn't the name of a level.</summary>
    public static int FileNameToLevel(string name)
    {
        string number = name.ToLowerInvariant().Replace("level_", "").Replace(".json", "");
        if (int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out int level)) return level;
        Runtime.Current.Log.Error($"Cannot parse level from file name: {name}");
        return -1;
    }

    /// <summary>Returns the levels to preload. There are none if all levels come from the main set.</summary>
    int[] GetLevelsToPreload(int count)
    {
        int next = PlayerStatus.Instance.Level;
        if (FirebaseRemote.AllLevelRemoteOption == null || next >= maxLevel) return [];
        return [.. Enumerable.Range(next, Math.Min(count, maxLevel - next) + 1).Where(level => !IsLoadedLevel(level))];
    }

    IEnumerator Preload(int level) => AddressableUtil.LoadAssetAsync(this[level, onlyLoaded: false], _ => SetLoadedLevel(level));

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
