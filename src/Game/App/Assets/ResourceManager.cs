using System.Text.Json;

namespace Velkora.Game.App;

/// <summary>The configuration that people edit: for each class a file of its name in content/config, read on first use.</summary>
public sealed class ResourceManager
{
    readonly Dictionary<string, object> configurations = [];

    /// <summary>What the file leaves out, or all of it when it can't be read, is as the constructor says.</summary>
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
            runtime.Log.Error($"{file} can't be read, so its usual values hold. {error.Message}");
            return new T();
        }
    }
}
