using System.Data.Common;

namespace Velkora.Game.App;

// Writing is spread over several frames, with one record per frame. A record that is saved again before its turn is written only once.
// While the game is paused, when it closes, and in a transaction, everything is written at once.
partial class RecordKeeper
{
    /// <summary>The seconds between two attempts to write what the disk has refused.</summary>
    const float RetryInterval = 5;

    readonly List<Action> afterCommit = [];

    Dictionary<string, object> saveRequests = [];

    /// <summary>
    /// Records that have to be written in the same transaction. If the disk refuses them, they are included in the next write.
    /// </summary>
    Dictionary<string, object> uncommitted = [];

    int openTransactions;
    bool isSaving;

    /// <summary>Whether the disk has refused something, so that the next write has to include it.</summary>
    bool IsBehind => openTransactions == 0 && runtime.Preferences.IsHeld;

    /// <summary>Queues the current record of this type for writing.</summary>
    public void WriteLater(Type type)
    {
        if (records.TryGetValue(type, out var record)) WriteLater(type.Name, record);
    }

    public void WriteLater(string name, object data)
    {
        if (readingPaths.Contains(name)) return;
        saveRequests[name] = data;
        if (openTransactions > 0) return;
        if (runtime.Application.IsPaused) WriteAll();
        else if (!isSaving) runtime.Routines.Start(ProcessSaveQueue());
    }

    public void Write(string name, object data)
    {
        if (readingPaths.Contains(name)) return;
        if (openTransactions > 0) saveRequests[name] = data;
        else
        {
            saveRequests.Remove(name);
            if (!IsBehind && runtime.Records.Write(name, ChecksummedJson.Bytes(data))) Push(data);
            else RunInTransaction(() => saveRequests[name] = data);
        }
    }

    public void RunInTransaction(Action change)
    {
        bool isSaved = runtime.Storage.Transaction(() =>
        {
            var texts = Apply(change);
            if (openTransactions > 0) return;
            runtime.Preferences.WriteHeld();
            foreach (var (name, text) in texts) runtime.Records.Write(name, text);
        });
        if (openTransactions == 0) FinishCommit(isSaved);
    }

    public void RunAfterCommit(Action action)
    {
        if (openTransactions == 0) action();
        else afterCommit.Add(action);
    }

    /// <summary>
    /// Makes a change in memory, or none if it throws. Returns what the outermost transaction has to write. That includes records that
    /// were already waiting, because the change may build on them.
    /// </summary>
    (string Name, byte[] Text)[] Apply(Action change)
    {
        var rollBack = PrepareRollback();
        openTransactions++;
        try
        {
            change();
            if (openTransactions > 1) return [];
            foreach (var (name, data) in saveRequests) uncommitted[name] = data;
            saveRequests.Clear();
            return [.. uncommitted.Select(record => (record.Key, ChecksummedJson.Bytes(record.Value)))];
        }
        catch (Exception error)
        {
            rollBack();
            // As a disk error, it would only be logged, and the caller would take the change for done.
            if (error is DbException) throw new IOException(error.Message, error);
            throw;
        }
        finally { openTransactions--; }
    }

    /// <summary>Remembers the current state of everything in memory, and returns an action that restores it.</summary>
    Action PrepareRollback()
    {
        var contents = new Snapshot(records.Values);
        var restorePreferences = runtime.Preferences.Hold();
        var oldRecords = new Dictionary<Type, object>(records);
        var (oldRequests, oldUncommitted) = (new Dictionary<string, object>(saveRequests), new Dictionary<string, object>(uncommitted));
        int oldActions = afterCommit.Count;
        return () =>
        {
            contents.Restore();
            restorePreferences();
            foreach (object added in records.Values.Except(oldRecords.Values)) (added as I_DataSave)?.OnReplaced();
            (records, saveRequests, uncommitted) = (oldRecords, oldRequests, oldUncommitted);
            afterCommit.RemoveRange(oldActions, afterCommit.Count - oldActions);
            Find<PlayerStatus>()?.OnVariableChange.SafeInvoke(); // counters may already show what has just been undone
        };
    }

    void FinishCommit(bool isSaved)
    {
        var (changed, actions) = (uncommitted.Values.ToArray(), afterCommit.ToArray());
        afterCommit.Clear();
        if (isSaved)
        {
            uncommitted.Clear();
            runtime.Preferences.Release();
            foreach (object data in changed) SafeInvokeUtil.SafeInvoke(() => Push(data));
        }
        foreach (var action in actions) SafeInvokeUtil.SafeInvoke(action);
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

    /// <summary>Retries what the disk has refused, because the player may not change anything else for a while.</summary>
    IEnumerator RetryRegularly()
    {
        while (true)
        {
            yield return Wait.RealSeconds(RetryInterval);
            if (IsBehind) SafeInvokeUtil.SafeInvoke(WriteAll);
        }
    }

    void WriteAll()
    {
        while (saveRequests.Count > 0) WriteNext();
        if (IsBehind) RunInTransaction(() => { });
    }

    void WriteNext()
    {
        var (name, data) = saveRequests.First();
        saveRequests.Remove(name);
        try { Write(name, data); }
        catch (Exception error) { runtime.Log.Error($"Something went wrong while writing data {error.Message}", error); }
    }
}
