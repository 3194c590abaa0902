using System.Runtime.CompilerServices;

namespace Velkora.Game.App;

/// <summary>One page of the debug panel.</summary>
public sealed class DebugCategory(string name, string icon, DebugRequirement? requirement)
{
    public delegate ref T Variable<T>();

    public string Name => name;
    public string Icon => icon;
    public List<DebugEntry> Entries { get; } = [];

    /// <param name="label">Defaults to the name of the method that the button calls.</param>
    /// <param name="isActive">For a button that selects a setting: whether that setting is currently active.</param>
    public DebugCategory Button(Action press, [CallerArgumentExpression(nameof(press))] string label = "", Func<bool>? isActive = null) =>
        Add(new DebugButton(label, requirement, press, isActive));

    /// <summary>Adds a field for a bool, a number, a string or an enum value.</summary>
    public DebugCategory Field<T>(string label, Func<T> get, Action<T> set, DebugRange? range = null) where T : notnull =>
        Add(new DebugField(label, requirement, typeof(T), () => get(), value => set((T)value), range ?? new()));

    public DebugCategory Field<T>(string label, Variable<T> variable, DebugRange? range = null) where T : notnull =>
        Field(label, () => variable(), value => variable() = value, range);

    DebugCategory Add(DebugEntry entry)
    {
        Entries.Add(entry);
        return this;
    }
}
