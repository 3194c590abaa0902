using Microsoft.Data.Sqlite;

namespace Velkora.Core.Storage;

/// <summary>Small named values. A change is on disk when the setter returns.</summary>
public sealed class Preferences
{
    readonly Dictionary<string, object> values = [];
    readonly DataFile file;
    readonly SqliteCommand write, delete, deleteAll;

    public Preferences(DataFile file)
    {
        this.file = file;
        write = file.Command(
            "INSERT INTO preferences VALUES ($name, $value) ON CONFLICT DO UPDATE SET value = excluded.value", "$name", "$value");
        delete = file.Command("DELETE FROM preferences WHERE name = $name", "$name");
        deleteAll = file.Command("DELETE FROM preferences");
        file.RolledBack = Load;
        Load();
    }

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
        delete.Parameters[0].Value = key;
        file.Change(delete);
    }

    public void DeleteAll()
    {
        values.Clear();
        file.Change(deleteAll);
    }

    void Store(string key, object value)
    {
        values[key] = value;
        write.Parameters[0].Value = key;
        write.Parameters[1].Value = value;
        file.Change(write);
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
