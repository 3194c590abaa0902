namespace Velkora.Game.App;

/// <summary>
/// The writing is spread over the frames, one record in each. A record that is saved again before its turn is written once.
/// While the game is put away, when it closes, and when changes belong together, all is written at once.
/// </summary>
partial class RecordKeeper
{
    readonly Dictionary<string, object> saveRequests = [];

    /// <summary>Records that may only be written together. Where the disk has refused them, they go with the next write.</summary>
    readonly Dictionary<string, object> tied = [];

    JointChange? joint;
    bool isSaving;

    /// <summary>Writes the record of this type that is in use, when its turn comes.</summary>
    public void WriteLater(Type type)
    {
        if (records.TryGetValue(type, out var record)) WriteLater(type.Name, record);
    }

    public void WriteLater(string name, object data)
    {
        if (readingPaths.Contains(name)) return;
        saveRequests[name] = data;
        if (joint != null) return;
        if (runtime.Application.IsPaused) WriteAll();
        else if (!isSaving) runtime.Routines.Start(ProcessSaveQueue());
    }

    public void Write(string name, object data)
    {
        if (readingPaths.Contains(name)) return;
        if (joint != null || tied.Count > 0)
        {
            Together(() => saveRequests[name] = data);
            return;
        }
        saveRequests.Remove(name);
        if (runtime.Records.Write(name, GuardedJson.Bytes(data))) Push(data);
    }

    public void Together(Action change, Action? takeBack = null)
    {
        bool isOutermost = joint == null;
        joint ??= new JointChange();
        if (takeBack != null) joint.IfRefused.Push(takeBack);
        if (isOutermost) Commit(joint, change);
        else change();
    }

    public void WhenKept(Action action)
    {
        if (joint == null) action();
        else joint.IfKept.Add(action);
    }

    void Commit(JointChange outcome, Action change)
    {
        bool isKept;
        try { isKept = runtime.Storage.Transaction(() => ChangeAndWrite(change)); }
        finally
        {
            joint = null;
            TieWaitingRecords();
        }
        if (!isKept)
        {
            foreach (var takeBack in outcome.IfRefused) takeBack();
            return;
        }
        object[] written = [.. tied.Values];
        tied.Clear();
        foreach (object data in written) SafeInvokeUtil.SafeInvoke(() => Push(data));
        foreach (var action in outcome.IfKept) SafeInvokeUtil.SafeInvoke(action);
    }

    /// <summary>Also the records that waited before are written: they may hold what the change builds on.</summary>
    void ChangeAndWrite(Action change)
    {
        change();
        TieWaitingRecords();
        foreach (var (name, data) in tied) runtime.Records.Write(name, GuardedJson.Bytes(data));
    }

    void TieWaitingRecords()
    {
        foreach (var (name, data) in saveRequests) tied[name] = data;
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
        if (tied.Count > 0) Together(() => { });
    }

    void WriteNext()
    {
        var (name, data) = saveRequests.First();
        saveRequests.Remove(name);
        try { Write(name, data); }
        catch (Exception error) { runtime.Log.Error($"Something went wrong while writing data {error.Message}", error); }
    }

    sealed class JointChange
    {
        public List<Action> IfKept { get; } = [];
        public Stack<Action> IfRefused { get; } = [];
    }
}
