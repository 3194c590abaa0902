using System.Text.Json;

namespace Velkora.Game.App;

/// <summary>Holds the records that are in use, and reads and writes them.</summary>
sealed partial class RecordKeeper
{
    readonly Runtime runtime = Runtime.Current;
    readonly HashSet<string> readingPaths = [];
    Dictionary<Type, object> records = [];

    public RecordKeeper()
    {
        runtime.Application.PauseChanged.Add(paused => { if (paused) WriteAll(); });
        runtime.Application.Closing.Add(WriteAll);
        runtime.Routines.Start(RetryRegularly());
    }

    /// <summary>Returns the single record of this type, which is saved under the type's name.</summary>
    public T Get<T>() where T : class, new() =>
        records.TryGetValue(typeof(T), out var known) ? (T)known : Read<T>(typeof(T).Name, createNew: true, keep: true)!;

    /// <summary>Returns the record of this type if it is already in use. Never reads from disk.</summary>
    public T? Find<T>() where T : class => (T?)records.GetValueOrDefault(typeof(T));

    public void Replace(object record)
    {
        if (records.TryGetValue(record.GetType(), out var old)) (old as I_DataSave)?.OnReplaced();
        records[record.GetType()] = record;
    }

    /// <summary>Replaces the record of this type with a new one.</summary>
    public void Reset(Type type)
    {
        object fresh = Activator.CreateInstance(type)!;
        Replace(fresh);
        if (fresh is I_DataSave loaded) SafeInvokeUtil.SafeInvoke(loaded.OnLoaded);
        WriteLater(type);
    }

    /// <summary>Reads a record and calls its OnLoaded. Attempts to save the record during that call are ignored.</summary>
    /// <param name="keep">
    /// Whether to register the record as the single one of its type. This happens before OnLoaded, which may look it up.
    /// </param>
    public T? Read<T>(string name, bool createNew, bool keep = false) where T : class, new()
    {
        readingPaths.Add(name);
        try
        {
            var record = ReadStored<T>(name) ?? (createNew ? new T() : null);
            if (keep) Replace(record!);
            if (record is I_DataSave loaded) SafeInvokeUtil.SafeInvoke(loaded.OnLoaded);
            return record;
        }
        finally { readingPaths.Remove(name); }
    }

    public void Forget()
    {
        saveRequests.Clear();
        uncommitted.Clear();
        foreach (var record in records.Values) (record as I_DataSave)?.OnReplaced();
        records.Clear();
    }

    /// <summary>
    /// Reads a record from disk. If a field doesn't fit its type, only that field is lost; if the text isn't JSON, the whole
    /// record is. In both cases the original text is set aside unchanged.
    /// </summary>
    T? ReadStored<T>(string name) where T : class
    {
        if (!runtime.Records.Read(name, out byte[] text))
        {
            if (CountsMissingAsLost) AddLoss<T>(name);
            return null;
        }
        try
        {
            var record = LenientJson.Read<T>(text, out var faults);
            if (!ChecksummedJson.IsIntact(text)) faults.Add("It was damaged.");
            foreach (string fault in faults) runtime.Log.Error($"{name}: {fault}");
            if (faults.Count == 0) return record;
            RecordDamage<T>(name);
            runtime.Storage.Transaction(() =>
            {
                runtime.Records.SetAside(name);
                runtime.Records.Write(name, ChecksummedJson.Bytes(record));
            });
            return record;
        }
        catch (JsonException error)
        {
            runtime.Log.Error($"{name}: {error.Message}");
            RecordDamage<T>(name);
            runtime.Records.SetAside(name);
            return null;
        }
    }
}
