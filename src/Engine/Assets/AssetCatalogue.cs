using System.Collections.Concurrent;

namespace Velkora.Engine.Assets;

/// <summary>
/// Finds assets by their keys, and loads each of them once for everyone who asks. The catalogue forgets an asset when its last
/// handle is released, but whatever still shows the asset keeps it alive.
/// </summary>
public sealed class AssetCatalogue
{
    readonly Runtime runtime;
    readonly Dictionary<Type, Loader> loaders = [];
    readonly ConcurrentDictionary<string, Func<string, Template>> templates = [];
    readonly Dictionary<(Type, string), AssetLoad> loads = [];

    public AssetCatalogue(Runtime runtime)
    {
        this.runtime = runtime;
        var content = runtime.Content;
        AddLoader(key => Sound.Read(key, content.Bytes($"sounds/{key}.ogg")));
        AddLoader(key => content.Has($"art/{key}.svg") ? runtime.Get<Pictures>()[key] : throw Missing(key), onMainThread: true);
        AddLoader(LoadTemplate);
    }

    /// <summary>The keys of all assets that are loaded or being loaded.</summary>
    public IEnumerable<string> LoadedKeys => loads.Keys.Select(load => load.Item2);

    /// <summary>Registers how assets of a type are created from their keys.</summary>
    public void AddLoader<T>(Func<string, T> load, bool onMainThread = false) where T : class =>
        loaders[typeof(T)] = new(load, onMainThread);

    /// <summary>Registers a template, which builds a new, detached object each time.</summary>
    public void AddTemplate(string key, Func<SceneObject> build) => templates[key] = _ => new(key, build);

    /// <summary>Registers the files of a folder as templates. They are read on another thread.</summary>
    public void AddTemplates(string folder, Func<string, Template> load) => templates[folder] = load;

    /// <summary>Starts to load an asset, unless it is in the catalogue already. The result arrives between two later frames.</summary>
    public AssetHandle<T> Load<T>(string key) where T : class
    {
        var id = (typeof(T), key);
        if (loads.TryGetValue(id, out var known)) return new((AssetLoad<T>)known);
        var (load, onMainThread) = loaders[typeof(T)];
        var started = new AssetLoad<T>(() => ((Func<string, T>)load)(key), ended => Forget(id, ended));
        loads[id] = started;
        if (onMainThread) runtime.MainThread.Post(started.Complete);
        else runtime.MainThread.RunInBackground(started.Load, _ => started.Complete(), _ => started.Complete());
        return new(started);
    }

    Template LoadTemplate(string key)
    {
        string folder = key[..Math.Max(0, key.LastIndexOf('/'))];
        return templates.TryGetValue(key, out var load) || templates.TryGetValue(folder, out load) ? load(key) : throw Missing(key);
    }

    void Forget((Type, string) id, AssetLoad ended)
    {
        if (loads.GetValueOrDefault(id) == ended) loads.Remove(id);
    }

    static KeyNotFoundException Missing(string key) => new($"There is no {key}");

    sealed record Loader(Delegate Load, bool OnMainThread);
}
