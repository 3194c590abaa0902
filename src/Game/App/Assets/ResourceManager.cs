using System.Text.Json;

namespace Velkora.Game.App;

/// <summary>
/// Loads the configuration files that people edit. Each class has a file of the same name in content/config, read on first use.
/// </summary>
public sealed class ResourceManager
{
    readonly Dictionary<string, object> configurations = [];

    /// <summary>
    /// Returns the configuration of this type. Values missing from the file keep the defaults that the constructor sets, as do
    /// all values if the file can't be read.
    /// </summary>
    public static T Get<T>(string? name = null) where T : class, new() =>
        Runtime.Current.Get<ResourceManager>().Find<T>(name ?? typeof(T).Name);

    T Find<T>(string name) where T : class, new()
    {
        if (!configurations.TryGetValue(name, out var known)) configurations[name] = known = Load<T>($"config/{name}.json");
        return (T)known;
    }

    static T Load<T>(string file) where T : class, new()
    {
        var runtime = Runtime.Current;
        try { return Json.Read<T>(runtime.Content.Text(file)); }
        catch (Exception error) when (error is JsonException or IOException)
        {
            runtime.Log.Error($"{file} can't be read, so the defaults apply. {error.Message}");
            return new T();
        }
    }
}
