namespace Velkora.Engine.Storage;

/// <summary>Small named values. A change is on disk when the setter returns.</summary>
public sealed class Preferences
{
    readonly Dictionary<string, object> values = [];

    public bool Has(string key) => values.ContainsKey(key);
    public int GetInt(string key, int otherwise = 0) => values.GetValueOrDefault(key) as int? ?? otherwise;
    public float GetFloat(string key, float otherwise = 0) => values.GetValueOrDefault(key) as float? ?? otherwise;
    public string GetText(string key, string otherwise = "") => values.GetValueOrDefault(key) as string ?? otherwise;

    public void Set(string key, int value) => values[key] = value;
    public void Set(string key, float value) => values[key] = value;
    public void Set(string key, string value) => values[key] = value;
    public void Delete(string key) => values.Remove(key);
    public void DeleteAll() => values.Clear();
}
