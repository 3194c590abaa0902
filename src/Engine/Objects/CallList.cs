namespace Velkora.Engine.Objects;

/// <summary>
/// Items that are called again and again, such as in each frame, in the order in which they were added. Items can be added and
/// removed during the calls: a new one is first called in the next round, and a removed one isn't called any more.
/// </summary>
sealed class CallList<T> where T : class
{
    readonly List<T?> items = [];
    int calling;
    bool hasGaps;

    public void Add(T item) => items.Add(item);

    public void Remove(T item)
    {
        int at = items.IndexOf(item);
        if (at < 0) return;
        if (calling == 0) items.RemoveAt(at);
        else
        {
            items[at] = null;
            hasGaps = true;
        }
    }

    public void Call(Log log, Action<T> call)
    {
        calling++;
        for (int i = 0, count = items.Count; i < count; i++)
        {
            if (items[i] is not { } item) continue;
            try { call(item); }
            catch (Exception error) { log.Exception(error); }
        }
        calling--;
        if (!hasGaps || calling > 0) return;
        items.RemoveAll(static item => item == null);
        hasGaps = false;
    }
}
