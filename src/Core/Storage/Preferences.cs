using Microsoft.Data.Sqlite;

namespace Velkora.Core.Storage;

/// <summary>Small named values. A change is on disk when the setter returns, unless changes are <see cref="IsHeld">held</see>.</summary>
public sealed class Preferences
{
    readonly DataFile file;
    readonly SqliteCommand write, delete;
    Dictionary<string, object> values = [];

    /// <summary>The keys of changes that are only in memory.</summary>
    HashSet<string> unsaved = [];

    public Preferences(DataFile file)
    {
        this.file = file;
        write = file.Command(
            "INSERT INTO preferences VALUES ($name, $value) ON CONFLICT DO UPDATE SET value = excluded.value", "$name", "$value");
        delete = file.Command("DELETE FROM preferences WHERE name = $name", "$name");
        file.RolledBack = () => { if (!IsHeld) Load(); };
        Load();
    }

    /// <summary>
    /// Whether changes stay in memory until <see cref="WriteHeld"/> writes them in one transaction, and <see cref="Release"/> confirms it.
    /// This starts with <see cref="Hold"/>, or when the disk refuses a change.
    /// </summary>
    public bool IsHeld { get; private set; }

    public bool Has(string key) => values.ContainsKey(key);
    public int GetInt(string key, int otherwise = 0) => values.GetValueOrDefault(key) as int? ?? otherwise;
    public float GetFloat(string key, float otherwise = 0) => values.GetValueOrDefault(key) as float? ?? otherwise;
    public string GetText(string key, string otherwise = "") => values.GetValueOrDefault(key) as string ?? otherwise;

    public void Set(string key, int value) => Store(key, value);
    public void Set(string key, float value) => Store(key, value);
    public void Set(string key, string value) => Store(key, value);

    public void Delete(string key)
    {
        values.Remove(key);
        Save(key);
    }

    public void DeleteAll()
    {
        foreach (string key in values.Keys.ToArray()) Delete(key);
    }

    /// <summary>Keeps all changes in memory from now on. Returns an action that undoes them.</summary>
    public Action Hold()
    {
        var (wasHeld, oldValues, oldUnsaved) = (IsHeld, new Dictionary<string, object>(values), new HashSet<string>(unsaved));
        IsHeld = true;
        return () => (IsHeld, values, unsaved) = (wasHeld, oldValues, oldUnsaved);
    }

    public void WriteHeld()
    {
        foreach (string key in unsaved) Write(key);
    }

    public void Release()
    {
        IsHeld = false;
        unsaved.Clear();
    }

    void Store(string key, object value)
    {
        values[key] = value;
        Save(key);
    }

    void Save(string key)
    {
        if (!IsHeld && Write(key)) return;
        IsHeld = true;
        unsaved.Add(key);
    }

    bool Write(string key)
    {
        bool isKept = values.TryGetValue(key, out object? value);
        var command = isKept ? write : delete;
        command.Parameters[0].Value = key;
        if (isKept) command.Parameters[1].Value = value;
        return file.Change(command);
    }

    void Load()
    {
        values.Clear();
        using var all = file.Command("SELECT name, value FROM preferences");
        using var row = all.ExecuteReader();
        while (row.Read()) values[row.GetString(0)] = row.GetValue(1) switch
        {
            long number => (int)number,
            double number => (float)number,
            var text => text,
        };
    }
}
