using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;

namespace Velkora.Game.Analytics;

/// <summary>A row of counters, each reached by a key. Keys match by type and value, so a number never matches an enum value.</summary>
public class IntBaseBuffer
{
    readonly List<int[]> BaseBuffer = [];
    readonly Dictionary<object, Action<int>> mappDict = [];

    /// <summary>All counters in order, separated by #.</summary>
    public string StrBuffer => Write(new()).ToString();

    public void AddArray(int[] counters) => BaseBuffer.Add(counters);

    /// <summary>Sets the action of a key. If the key already has one, that stays.</summary>
    public void AddAction(object key, Action<int> count)
    {
        if (!mappDict.TryAdd(key, count)) LifetimeTrackManager.Log($"[IntBaseBuffer] Duplicate key {{{key}}} for some actions");
    }

    public virtual void AddAllArray() { }
    public virtual void AddAllAction() { }

    /// <summary>Adds an amount to the counter of a key. Unknown keys are ignored, but null is an error.</summary>
    public virtual void Mapping(object? key, int amount)
    {
        ArgumentNullException.ThrowIfNull(key);
        if (mappDict.TryGetValue(key, out var count)) count(amount);
        else LifetimeTrackManager.Log($"[IntBaseBuffer] Mapping Fail : {GetType().Name}, Key : {key}");
    }

    /// <summary>
    /// Loads the counters from a text. Anything that isn't a number becomes 0. Returns false if the text ends before the counters do.
    /// </summary>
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

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // called too rarely for the JIT to optimise it by itself
    internal StringBuilder Write(StringBuilder text)
    {
        int start = text.Length;
        foreach (int[] counters in BaseBuffer)
            foreach (int number in counters)
            {
                if (text.Length > start) text.Append('#');
                if (number == 0) text.Append('0'); // a fast path, as most are 0 and every event writes them all
                else text.Append(CultureInfo.InvariantCulture, $"{number}");
            }
        return text;
    }
}
