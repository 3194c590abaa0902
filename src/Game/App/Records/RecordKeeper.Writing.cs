namespace Velkora.Game.App;

// Writing is spread over several frames, with one record per frame. A record that is saved again before its turn is written only once.
// While the game is paused, when it closes, and in a transaction, everything is written at once.
partial class RecordKeeper
{
    readonly Dictionary<string, object> saveRequests = [];

    /// <summary>
    /// Records that have to be written in the same transaction. If the disk refuses them, they are included in the next write.
    /// </summary>
    readonly Dictionary<string, object> uncommitted = [];

    PendingTransaction? transaction;
    bool isSaving;

    /// <summary>Queues the current record of this type for writing.</summary>
    public void WriteLater(Type type)
    {
        if (records.TryGetValue(type, out var record)) WriteLater(type.Name, record);
    }

    public void WriteLater(string name, object data)
    {
        if (readingPaths.Contains(name)) return;
        saveRequests[name] = data;
        if (transaction != null) return;
        if (runtime.Application.IsPaused) WriteAll();
        else if (!isSaving) runtime.Routines.Start(ProcessSaveQueue());
    }

    public void Write(string name, object data)
    {
        if (readingPaths.Contains(name)) return;
        if (transaction != null || uncommitted.Count > 0)
        {
            RunInTransaction(() => saveRequests[name] = data);
            return;
        }
        saveRequests.Remove(name);
        if (runtime.Records.Write(name, ChecksummedJson.Bytes(data))) Push(data);
    }

    public void RunInTransaction(Action change, Action? undo = null)
    {
        bool isOutermost = transaction == null;
        transaction ??= new PendingTransaction();
        if (undo != null) transaction.UndoActions.Push(undo);
        if (isOutermost) Commit(transaction, change);
        else change();
    }

    public void RunAfterCommit(Action action)
    {
        if (transaction == null) action();
        else transaction.AfterCommit.Add(action);
    }

    void Commit(PendingTransaction committed, Action change)
    {
        bool isKept;
        try { isKept = runtime.Storage.Transaction(() => ChangeAndWrite(change)); }
        finally
        {
            transaction = null;
            AddQueuedRecords();
        }
        if (!isKept)
        {
            foreach (var undo in committed.UndoActions) undo();
            return;
        }
        object[] written = [.. uncommitted.Values];
        uncommitted.Clear();
        foreach (object data in written) SafeInvokeUtil.SafeInvoke(() => Push(data));
        foreach (var action in committed.AfterCommit) SafeInvokeUtil.SafeInvoke(action);
    }

    /// <summary>
    /// Applies the change and writes all records. That includes records that were already waiting, because the change may build
    /// on them.
    /// </summary>
    void ChangeAndWrite(Action change)
    {
        change();
        AddQueuedRecords();
        foreach (var (name, data) in uncommitted) runtime.Records.Write(name, ChecksummedJson.Bytes(data));
    }

    void AddQueuedRecords()
    {
        foreach (var (name, data) in saveRequests) uncommitted[name] = data;
        saveRequests.Clear();
    }

    void Push(object data)
    {
        if (data is I_ServerData shared && runtime.Http.IsReachable) shared.PushServer();
    }

    IEnumerator ProcessSaveQueue()
    {
        for (isSaving = true; saveRequests.Count > 0;)
        {
            WriteNext();
            yield return null;
        }
        isSaving = false;
    }

    void WriteAll()
    {
        while (saveRequests.Count > 0) WriteNext();
        if (uncommitted.Count > 0) RunInTransaction(() => { });
    }

    void WriteNext()
    {
        var (name, data) = saveRequests.First();
        saveRequests.Remove(name);
        try { Write(name, data); }
        catch (Exception error) { runtime.Log.Error($"Something went wrong while writing data {error.Message}", error); }
    }

    sealed class PendingTransaction
    {
        public List<Action> AfterCommit { get; } = [];
        public Stack<Action> UndoActions { get; } = [];
    }
}
