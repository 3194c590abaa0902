using System.Text.Json;

namespace Velkora.Game.App;

/// <summary>
/// Holds the records that are in use, and spreads their writing over the frames, one in each. A record that is saved
/// again before its turn is written once. While the game is put away, and when it closes, all is written at once.
/// </summary>
sealed class RecordKeeper
{
    readonly Runtime runtime = Runtime.Current;
    readonly Dictionary<Type, object> records = [];
    readonly HashSet<string> readingPaths = [];
    readonly Dictionary<string, object> saveRequests = [];
    bool isSaving;

    public RecordKeeper()
    {
        runtime.Application.PauseChanged.Add(paused => { if (paused) WriteAll(); });
        runtime.Application.Closing.Add(WriteAll);
    }

    /// <summary>The one record of this type, which is named after it.</summary>
    public T Get<T>() where T : class, new() =>
        records.TryGetValue(typeof(T), out var known) ? (T)known : Read<T>(typeof(T).Name, createNew: true, keep: true)!;

    /// <summary>The same, if it is in use already: nothing is read.</summary>
    public T? Find<T>() where T : class => (T?)records.GetValueOrDefault(typeof(T));

    public void Replace(object record)
    {
        if (records.TryGetValue(record.GetType(), out var old)) (old as I_DataSave)?.OnReplaced();
        records[record.GetType()] = record;
    }

    /// <summary>Starts the record of this type anew.</summary>
    public void Renew(Type type)
    {
        object fresh = Activator.CreateInstance(type)!;
        Replace(fresh);
        if (fresh is I_DataSave loaded) SafeInvokeUtil.SafeInvoke(loaded.OnLoaded);
        WriteLater(type);
    }

    /// <summary>
    /// The record is known before it hears that it is loaded, for it may well ask for itself then. What it saves
    /// meanwhile is dropped.
    /// </summary>
    public T? Read<T>(string name, bool createNew, bool keep = false) where T : class, new()
    {
        readingPaths.Add(name);
        try
        {
            var record = Stored<T>(name) ?? (createNew ? new T() : null);
            if (keep) Replace(record!);
            if (record is I_DataSave loaded) SafeInvokeUtil.SafeInvoke(loaded.OnLoaded);
            return record;
        }
        finally { readingPaths.Remove(name); }
    }

    /// <summary>Writes the record of this type that is in use, when its turn comes.</summary>
    public void WriteLater(Type type)
    {
        if (records.TryGetValue(type, out var record)) WriteLater(type.Name, record);
    }

    public void WriteLater(string name, object data)
    {
        if (readingPaths.Contains(name)) return;
        saveRequests[name] = data;
        if (runtime.Application.IsPaused) WriteAll();
        else if (!isSaving) runtime.Routines.Start(ProcessSaveQueue());
    }

    public void Write(string name, object data)
    {
        if (readingPaths.Contains(name)) return;
        saveRequests.Remove(name);
        if (runtime.Records.Write(name, Json.Bytes(data)) && data is I_ServerData shared && runtime.Http.IsReachable) shared.PushServer();
    }

    public void Forget()
    {
        saveRequests.Clear();
        foreach (var record in records.Values) (record as I_DataSave)?.OnReplaced();
        records.Clear();
    }

    T? Stored<T>(string name) where T : class
    {
        if (!runtime.Records.Read(name, out byte[] text)) return null;
        try { return Json.Read<T>(text); }
        catch (JsonException error)
        {
            runtime.Log.Error($"{name}: {error.Message}");
            runtime.Records.SetAside(name);
            return null;
        }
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
    }

    void WriteNext()
    {
        var (name, data) = saveRequests.First();
        saveRequests.Remove(name);
        try { Write(name, data); }
        catch (Exception error) { runtime.Log.Error($"Something went wrong while writing data {error.Message}", error); }
    }
}
