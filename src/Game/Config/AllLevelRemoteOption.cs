namespace Velkora.Game.Config;

/// <summary>Which players get single levels from another set than all do.</summary>
public sealed class AllLevelRemoteOption
{
    public List<LevelRemoteCountry> l = [];

    /// <summary>The set that every player of this country gets the level from. Without one there is no route.</summary>
    public (LevelRemote? Route, LevelSource Source) GetApplyRemote(int level) =>
        Find(country => country.GetApplyRemote(level), nameof(GetApplyRemote));

    /// <summary>The same for the player's groups.</summary>
    public (LevelRemote? Route, LevelSource Source) GetRemoteByGroup(int level) =>
        Find(country => country.GetRemoteByGroup(level), nameof(GetRemoteByGroup));

    /// <summary>Only the first entry that serves the player's country counts.</summary>
    (LevelRemote?, LevelSource) Find(Func<LevelRemoteCountry, (LevelRemote?, LevelSource)> look, string name)
    {
        try { return l.Find(country => country.IsRightCountry()) is { } own ? look(own) : default; }
        catch (Exception)
        {
            WQAnalytic.Error($"LevelRemoteConfig {name}");
            return default;
        }
    }
}

public sealed class LevelRemoteCountry
{
    /// <summary>The countries; none means all.</summary>
    public List<string>? f;

    public LevelRemoteOption? m, a, b, c, d, e;

    IEnumerable<LevelRemoteOption> Options => new[] { m, a, b, c, d, e }.OfType<LevelRemoteOption>();

    public bool IsRightCountry() => f is not { Count: > 0 } || f.Contains(PlayerStatus.Instance.Country);

    public (LevelRemote? Route, LevelSource Source) GetApplyRemote(int level)
    {
        foreach (var option in Options)
            if (option[level] is { a: true } route) return (route, option.s);
        return default;
    }

    public (LevelRemote? Route, LevelSource Source) GetRemoteByGroup(int level)
    {
        foreach (var option in Options)
        {
            if (option[level] is { } route && IsMember(route.g)) return (route, option.s);
            if (IsMember(option.g) && option.f <= level && level <= option.t) return (new LevelRemote { l = level }, option.s);
        }
        return default;
    }

    static bool IsMember(List<string>? groups) => groups?.Exists(FirebaseRemote.MyGroupIDs().Contains) ?? false;
}

/// <summary>What comes from one set.</summary>
public sealed class LevelRemoteOption
{
    public LevelSource s;

    /// <summary>These groups get all levels from f to t.</summary>
    public List<string>? g;

    public int f, t;

    public List<LevelRemote>? l;

    public LevelRemote? this[int level] => l?.Find(each => each.l == level);
}

public sealed class LevelRemote
{
    /// <summary>The level's number.</summary>
    public int l;

    /// <summary>The groups that get it.</summary>
    public List<string>? g;

    /// <summary>Everybody gets it.</summary>
    public bool a;
}
