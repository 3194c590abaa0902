using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;

namespace Velkora.Game.Analytics;

/// <summary>A row of counters, each reached by a key. Keys are equal by type and value: no number finds an enumeration's member.</summary>
public class IntBaseBuffer
{
    readonly List<int[]> BaseBuffer = [];
    readonly Dictionary<object, Action<int>> mappDict = [];

    /// <summary>All counters in their order, with # between them.</summary>
    public string StrBuffer => Write(new()).ToString();

    public void AddArray(int[] counters) => BaseBuffer.Add(counters);

    /// <summary>The first action of a key stays.</summary>
    public void AddAction(object key, Action<int> count)
    {
        if (!mappDict.TryAdd(key, count)) LifetimeTrackManager.Log($"[IntBaseBuffer] Duplicate key {{{key}}} for some actions");
    }

    public virtual void AddAllArray() { }
    public virtual void AddAllAction() { }

    /// <summary>Counts the amount under a key. One that it doesn't know counts nothing; none at all is an error.</summary>
    public virtual void Mapping(object? key, int amount)
    {
        ArgumentNullException.ThrowIfNull(key);
        if (mappDict.TryGetValue(key, out var count)) count(amount);
        else LifetimeTrackManager.Log($"[IntBaseBuffer] Mapping Fail : {GetType().Name}, Key : {key}");
    }

    /// <summary>Reads a text over the counters; what is no number is 0. False when it ends before they do.</summary>
    public bool SyncString(string text)
    {
        var pieces = new Queue<string>(text.Split('#'));
        foreach (int[] counters in BaseBuffer)
            for (int slot = 0; slot < counters.Length; slot++)
            {
                if (!pieces.TryDequeue(out string? piece)) return false;
                counters[slot] = int.TryParse(piece, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
            }
        return true;
    }

    public override string ToString() => string.Join(", ", BaseBuffer.SelectMany(counters => counters));

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // events are too rare for it to be optimised by itself
    internal StringBuilder Write(StringBuilder text)
    {
        int start = text.Length;
        foreach (int[] counters in BaseBuffer)
            foreach (int number in counters)
            {
                if (text.Length > start) text.Append('#');
                if (number == 0) text.Append('0'); // most are, and each event writes them all
                else text.Append(CultureInfo.InvariantCulture, $"{number}");
            }
        return text;
    }
}
