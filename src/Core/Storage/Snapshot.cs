using System.Collections;
using System.Collections.Concurrent;

namespace Velkora.Core.Storage;

/// <summary>
/// Remembers the contents of objects that are stored as JSON, and of everything stored in them. Restoring it changes the same objects
/// back, so references to them and listeners to their events stay valid.
/// </summary>
public sealed class Snapshot
{
    static readonly Func<object, object> copy =
        typeof(object).GetMethod(nameof(MemberwiseClone), FieldContracts.OwnFields)!.CreateDelegate<Func<object, object>>();

    /// <summary>For each type, the functions that return its stored lists and objects.</summary>
    static readonly ConcurrentDictionary<Type, Func<object, object?>[]> parts = [];

    readonly List<Action> changesBack = [];

    public Snapshot(IEnumerable<object> records) => AddAll(records);

    public void Restore() => changesBack.ForEach(changeBack => changeBack());

    void AddAll(IEnumerable values)
    {
        foreach (object? value in values) Add(value);
    }

    void Add(object? value)
    {
        switch (value)
        {
            case null or string or ValueType: break;
            case Array array:
                var elements = (Array)array.Clone();
                changesBack.Add(() => elements.CopyTo(array, 0));
                AddAll(elements);
                break;
            case IList list:
                object?[] items = [.. list.Cast<object?>()];
                changesBack.Add(() =>
                {
                    list.Clear();
                    foreach (object? item in items) list.Add(item);
                });
                AddAll(items);
                break;
            case IDictionary map:
                (object Key, object? Value)[] entries = [.. map.Keys.Cast<object>().Select(key => (key, map[key]))];
                changesBack.Add(() =>
                {
                    map.Clear();
                    foreach (var (key, item) in entries) map.Add(key, item);
                });
                AddAll(map.Values);
                break;
            default:
                object fields = copy(value);
                changesBack.Add(() => CopyFields(fields, value));
                foreach (var part in parts.GetOrAdd(value.GetType(), FindParts)) Add(part(value));
                break;
        }
    }

    static Func<object, object?>[] FindParts(Type type) => [.. Json.Options.GetTypeInfo(type).Properties
        .Where(member => !member.PropertyType.IsValueType && member.PropertyType != typeof(string)).Select(member => member.Get!)];

    /// <summary>Copies all fields, even those that aren't stored, because some of them cache the values of others.</summary>
    static void CopyFields(object from, object to)
    {
        for (var type = to.GetType(); type != null; type = type.BaseType)
            foreach (var field in type.GetFields(FieldContracts.OwnFields)) field.SetValue(to, field.GetValue(from));
    }
}
