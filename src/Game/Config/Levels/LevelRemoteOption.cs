namespace Velkora.Game.Config;

/// <summary>Which players get which levels from one set.</summary>
public sealed partial class LevelRemoteOption : IChecked
{
    public LevelSource s;
    public List<string> g = [];
    public int f, t;
    public List<LevelRemote> l = [];

    public LevelSource levelSource => s;

    /// <summary>The groups that get all levels from <see cref="DefaultFromLevel"/> to <see cref="DefaultToLevel"/>.</summary>
    public List<string> DefaultGroups => g;

    public int DefaultFromLevel => f;
    public int DefaultToLevel => t;
    public List<LevelRemote> levelRemotes => l;

    public LevelRemote? this[int level] => l.Find(route => route.Level == level);

    /// <summary>Returns the route if one of the player's groups gets the level from this set, otherwise null.</summary>
    public LevelRemote? RouteByGroup(int level)
    {
        if (this[level] is { } route && IsMember(route.Groups)) return route;
        return IsMember(DefaultGroups) && DefaultFromLevel <= level && level <= DefaultToLevel ? LevelRemote.Default(level) : null;
    }

    /// <summary>Returns the groups that an author can choose from.</summary>
    public IReadOnlyList<string> GetGroupName() => FirebaseRemote.AllGroupIDs;

    /// <summary>For authors: lists the set's levels in order, or only those that somebody gets, and removes unknown groups.</summary>
    public void Validate(bool showOnlyTesting)
    {
        l.AddRange([.. LevelsOf(s).Where(level => this[level] == null).Select(LevelRemote.Default)]);
        if (showOnlyTesting) l.RemoveAll(route => !route.IsModified());
        l.RemoveAll(route => !route.ValidateSource(s));
        l = [.. l.OrderBy(route => route.Level)];
    }

    public IEnumerable<string> Faults() =>
    [
        .. g.Concat(l.SelectMany(route => route.Groups)).Except(GetGroupName()).Select(group => $"g: there is no group \"{group}\""),
        .. l.Select(route => route.Level).Except(LevelsOf(s)).Select(level => $"l: the set {s} has no level {level}"),
    ];

    static bool IsMember(List<string> groups) => groups.Exists(group => FirebaseRemote.MyGroupIDs().Contains(group));
}

/// <summary>Which players get a certain level from a set.</summary>
public sealed class LevelRemote(int level)
{
    public int l = level;
    public List<string> g = [];
    public bool a;

    public int Level => l;
    public List<string> Groups => g;

    /// <summary>Whether all players get the level.</summary>
    public bool Apply => a;

    /// <summary>Returns a route that applies to nobody.</summary>
    public static LevelRemote Default(int level) => new(level);

    public bool IsModified() => Apply || Groups.Count > 0;
    public bool IsMatch(string searchString) => $"{Level}" == searchString;
    public IReadOnlyList<string> GetGroupName() => FirebaseRemote.AllGroupIDs;

    /// <summary>Removes groups that don't exist, and returns whether the set contains the level.</summary>
    public bool ValidateSource(LevelSource source)
    {
        Groups.RemoveAll(group => !GetGroupName().Contains(group));
        return LevelRemoteOption.LevelsOf(source).Contains(Level);
    }
}
