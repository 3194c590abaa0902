using System.Collections.Concurrent;

namespace Velkora.Engine.Assets;

/// <summary>
/// Finds what the game needs by its key, and loads it once for all who ask. What nobody holds any more is forgotten
/// here; whatever still shows it keeps it alive.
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

    /// <summary>The keys of all that is loaded, or on its way.</summary>
    public IEnumerable<string> LoadedKeys => loads.Keys.Select(load => load.Item2);

    /// <summary>Says how assets of a type are made from their key.</summary>
    public void AddLoader<T>(Func<string, T> load, bool onMainThread = false) where T : class =>
        loaders[typeof(T)] = new(load, onMainThread);

    /// <summary>Makes objects loadable: they are built, detached, each time the template is asked to.</summary>
    public void AddTemplate(string key, Func<SceneObject> build) => templates[key] = _ => new(key, build);

    /// <summary>Makes the files of a folder loadable as objects. They are read on another thread.</summary>
    public void AddTemplates(string folder, Func<string, Template> load) => templates[folder] = load;

    /// <summary>Begins to load, unless that was done already. The result is there between two later frames.</summary>
    public AssetHandle<T> Load<T>(string key) where T : class
    {
        var place = (typeof(T), key);
        if (loads.TryGetValue(place, out var known)) return new((AssetLoad<T>)known);
        var (load, onMainThread) = loaders[typeof(T)];
        var started = new AssetLoad<T>(() => ((Func<string, T>)load)(key), ended => Forget(place, ended));
        loads[place] = started;
        if (onMainThread) runtime.MainThread.Post(started.Complete);
        else runtime.MainThread.Run(started.Work, _ => started.Complete(), _ => started.Complete());
        return new(started);
    }

    Template LoadTemplate(string key)
    {
        string folder = key[..Math.Max(0, key.LastIndexOf('/'))];
        return templates.TryGetValue(key, out var load) || templates.TryGetValue(folder, out load) ? load(key) : throw Missing(key);
    }

    void Forget((Type, string) place, AssetLoad ended)
    {
        if (loads.GetValueOrDefault(place) == ended) loads.Remove(place);
    }

    static KeyNotFoundException Missing(string key) => new($"There is no {key}");

    sealed record Loader(Delegate Load, bool OnMainThread);
}
