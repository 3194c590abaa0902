namespace Velkora.Game.App;

/// <summary>The debug options of one folder of the game. The folder's setup class registers them.</summary>
public interface IDebugOptions
{
    void AddTo(DebugOptions options);
}

/// <summary>Everything that testers can see and do in the debug panel, grouped into categories.</summary>
public sealed class DebugOptions : ClassSingleton<DebugOptions>
{
    readonly List<Func<IDebugOptions>> registered = [];
    readonly List<DebugCategory> categories = [];
    bool isOn;

    /// <summary>Whether the game was started in debug mode. Otherwise there is no debug panel, and no shortcut or ad cheat works.</summary>
    public static bool IsOn
    {
        get => Instance.isOn;
        set => Instance.isOn = value;
    }

    public static void Register<T>() where T : IDebugOptions, new() => Instance.registered.Add(() => new T());

    /// <summary>Returns whether a tester has just pressed this key, other than to type in a text field.</summary>
    public static bool WentDown(Key key) =>
        IsOn && Runtime.Current.Input.WentDown(key) && Runtime.Current.Pointers.Selected?.Get<TextField>() == null;

    /// <summary>Builds the options of all folders. Categories with the same name are merged, and the result is sorted by name.</summary>
    public List<DebugCategory> Collect()
    {
        foreach (var make in registered) make().AddTo(this);
        return [.. categories.GroupBy(category => category.Name).Select(Join).OrderBy(category => category.Name)];
    }

    /// <summary>Adds a category, and returns it so that entries can be added to it.</summary>
    /// <param name="requirement">What all of its entries need in order to work.</param>
    public DebugCategory Category(string name, string icon, DebugRequirement? requirement = null)
    {
        categories.Add(new(name, icon, requirement));
        return categories[^1];
    }

    static DebugCategory Join(IEnumerable<DebugCategory> namesakes)
    {
        var first = namesakes.First();
        first.Entries.AddRange(namesakes.Skip(1).SelectMany(other => other.Entries));
        return first;
    }
}
