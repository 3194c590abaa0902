namespace Velkora.Game.Analytics;

/// <summary>A counter, with its name in the reports and the key that adds to it, if there is one.</summary>
public readonly record struct CounterSlot(string Name, object? Key = null);

/// <summary>A row of counters with one of the <see cref="CounterLayouts"/>.</summary>
public class Counters : IntBaseBuffer
{
    protected readonly int[] arr;
    readonly CounterSlot[] layout;

    public Counters(CounterSlot[] layout)
    {
        (this.layout, arr) = (layout, new int[layout.Length]);
        AddAllArray();
        AddAllAction();
    }

    public int this[string name] => arr[Array.FindIndex(layout, slot => slot.Name == name)];

    public sealed override void AddAllArray() => AddArray(arr);

    public sealed override void AddAllAction()
    {
        foreach (var (index, slot) in layout.Index())
            if (slot.Key != null) AddAction(slot.Key, amount => arr[index] += amount);
    }
}

/// <summary>Counts what came from an unknown source. Every key adds to its only slot.</summary>
public sealed class UnDetectSource() : Counters([new("un_detect_source", 0)])
{
    public override void Mapping(object? key, int amount) => base.Mapping(0, amount);
}
