namespace Velkora.Game.Config;

/// <summary>The level routes for certain countries, with a slot for each set of levels.</summary>
public sealed class LevelRemoteCountry : IChecked
{
    const string SlotNames = "mabcde";

    public List<string> f = [];
    public LevelRemoteOption? m, a, b, c, d, e;

    /// <summary>The countries that the routes apply to. An empty list means all countries.</summary>
    public List<string> countryCodes => f;

    public LevelRemoteOption? main => m;
    public LevelRemoteOption? option1 => a;
    public LevelRemoteOption? option2 => b;
    public LevelRemoteOption? option3 => c;
    public LevelRemoteOption? option4 => d;
    public LevelRemoteOption? option5 => e;

    LevelRemoteOption?[] Slots => [m, a, b, c, d, e];
    IEnumerable<LevelRemoteOption> Options => Slots.OfType<LevelRemoteOption>();

    public LevelRemote? this[LevelSource source, int level] => Options.FirstOrDefault(option => option.levelSource == source)?[level];

    public bool IsRightCountry() => f.Count == 0 || f.Contains(PlayerStatus.Instance.Country);

    public (LevelRemote? Route, LevelSource Source) GetApplyRemote(int level) =>
        FirstRoute(option => option[level] is { Apply: true } route ? route : null, nameof(GetApplyRemote));

    public (LevelRemote? Route, LevelSource Source) GetRemoteByGroup(int level) =>
        FirstRoute(option => option.RouteByGroup(level), nameof(GetRemoteByGroup));

    /// <summary>Returns the countries that an author can choose from.</summary>
    public List<CodeInfo> GetCountryName() => CountryHardModeConfig.Instance.countryNameCode;

    /// <summary>
    /// For authors: assigns each slot its own set, and lists that set's levels. A level that everyone gets from one slot is
    /// removed from the others.
    /// </summary>
    public void Validate(bool showOnlyTesting)
    {
        foreach (var (slot, option) in Slots.Index())
        {
            option?.s = (LevelSource)slot;
            option?.Validate(showOnlyTesting);
        }
        foreach (var owner in Options)
            foreach (var other in Options.Where(option => option != owner))
                other.levelRemotes.RemoveAll(route => owner[route.Level] is { Apply: true });
    }

    public IEnumerable<string> Faults()
    {
        foreach (string fault in CountryTables.FaultsOf(f, nameof(f))) yield return fault;
        foreach (var (slot, option) in Slots.Index())
        {
            if (option == null) continue;
            if (option.levelSource != (LevelSource)slot) yield return $"{SlotNames[slot]}.s: this slot is for the set {slot}";
            foreach (var route in option.levelRemotes.Where(route => route.IsModified()))
                if (Options.FirstOrDefault(each => each[route.Level] is { Apply: true }) is { } owner && owner != option)
                    yield return $"{SlotNames[slot]}.l: all get level {route.Level} from {owner.levelSource} already";
        }
    }

    (LevelRemote?, LevelSource) FirstRoute(Func<LevelRemoteOption, LevelRemote?> look, string name)
    {
        try
        {
            foreach (var option in Options)
                if (look(option) is { } route) return (route, option.levelSource);
        }
        catch (Exception) { WQAnalytic.Error($"LevelRemoteConfig {name}"); }
        return default;
    }
}
