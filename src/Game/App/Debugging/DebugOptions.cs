namespace Velkora.Game.App;

/// <summary>What a folder lets testers do. Its setup registers it.</summary>
public interface IDebugOptions
{
    void AddTo(DebugOptions options);
}

/// <summary>All that testers can see and do in the debug panel, by categories.</summary>
public sealed class DebugOptions : ClassSingleton<DebugOptions>
{
    readonly List<Func<IDebugOptions>> registered = [];
    readonly List<DebugCategory> categories = [];
    bool isOn;

    /// <summary>The game was started for a tester. Otherwise there is no panel, no shortcut and no cheating with ads.</summary>
    public static bool IsOn
    {
        get => Instance.isOn;
        set => Instance.isOn = value;
    }

    public static void Register<T>() where T : IDebugOptions, new() => Instance.registered.Add(() => new T());

    /// <summary>A tester has pressed this key, and not to write with it.</summary>
    public static bool WentDown(Key key) =>
        IsOn && Runtime.Current.Input.WentDown(key) && Runtime.Current.Pointers.Selected?.Get<TextField>() == null;

    /// <summary>Makes the options of all folders. Categories of one name come as one, in the order of the alphabet.</summary>
    public List<DebugCategory> Collect()
    {
        foreach (var make in registered) make().AddTo(this);
        return [.. categories.GroupBy(category => category.Name).Select(Join).OrderBy(category => category.Name)];
    }

    /// <summary>Begins a list of entries.</summary>
    /// <param name="need">What all of them need.</param>
    public DebugCategory Category(string name, string icon, DebugNeed? need = null)
    {
        categories.Add(new(name, icon, need));
        return categories[^1];
    }

    static DebugCategory Join(IEnumerable<DebugCategory> namesakes)
    {
        var first = namesakes.First();
        first.Entries.AddRange(namesakes.Skip(1).SelectMany(other => other.Entries));
        return first;
    }
}
