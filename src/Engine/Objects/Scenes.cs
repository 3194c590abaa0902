namespace Velkora.Engine.Objects;

/// <summary>The open scenes, the functions that build new ones, and the update calls of all their components.</summary>
public sealed class Scenes
{
    readonly Runtime runtime;
    readonly Dictionary<string, Action<Scene>> builders = [];
    readonly List<Scene> open = [];
    readonly List<SceneLoad> waiting = [];
    readonly List<Component> unstarted = [];
    readonly CallList<IPhysicsUpdate> physicsUpdates = new();
    readonly CallList<IUpdate> updates = new();
    readonly CallList<ILateUpdate> lateUpdates = new();
    readonly List<IOwner> ending = [];

    public Scenes(Runtime runtime)
    {
        this.runtime = runtime;
        Persistent = new Scene("Persistent");
        Active = Persistent;
        open.Add(Persistent);
        Persistent.Open();
    }

    /// <summary>The scene whose objects survive every change of scene.</summary>
    public Scene Persistent { get; }

    /// <summary>The scene that new objects should be added to.</summary>
    public Scene Active { get; set; }

    public IReadOnlyList<Scene> Open => open;

    /// <summary>Registers the function that builds the scene of this name.</summary>
    public void Register(string name, Action<Scene> build) => builders[name] = build;

    public bool Knows(string name) => builders.ContainsKey(name);

    /// <summary>
    /// Opens a scene at the end of this frame and makes it the active one. If <paramref name="alone"/> is true, all other
    /// scenes except the persistent one are closed first.
    /// </summary>
    public SceneLoad Load(string name, bool alone = true)
    {
        if (!builders.TryGetValue(name, out var build)) throw new ArgumentException($"There is no scene named {name}");
        return Queue(new SceneLoad(name, () =>
        {
            if (alone)
                foreach (var scene in open.ToArray()) Unload(scene);
            var next = new Scene(name);
            build(next);
            open.Add(next);
            Active = next;
            next.Open();
            return next;
        }));
    }

    /// <summary>Returns the first T in the open scenes.</summary>
    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var scene in open)
            if (scene.Find<T>(includeInactive) is { } found) return found;
        return null;
    }

    internal void DestroyLater(IOwner target) => ending.Add(target);

    internal void StartUpdating(Component component)
    {
        if (!component.IsStarted) unstarted.Add(component);
        if (component is IPhysicsUpdate physicsUpdate) physicsUpdates.Add(physicsUpdate);
        if (component is IUpdate update) updates.Add(update);
        if (component is ILateUpdate lateUpdate) lateUpdates.Add(lateUpdate);
    }

    internal void StopUpdating(Component component)
    {
        if (component is IPhysicsUpdate physicsUpdate) physicsUpdates.Remove(physicsUpdate);
        if (component is IUpdate update) updates.Remove(update);
        if (component is ILateUpdate lateUpdate) lateUpdates.Remove(lateUpdate);
    }

    internal void RunPhysicsUpdates()
    {
        StartNew();
        physicsUpdates.Call(runtime.Log, static each => each.PhysicsUpdate());
    }

    internal void RunUpdates()
    {
        StartNew();
        updates.Call(runtime.Log, static each => each.Update());
    }

    internal void RunLateUpdates()
    {
        StartNew();
        lateUpdates.Call(runtime.Log, static each => each.LateUpdate());
    }

    /// <summary>Ends a frame: first destroys everything that is due, then changes scenes.</summary>
    internal void EndFrame()
    {
        for (int i = 0; i < ending.Count; i++) ending[i].DestroyNow();
        ending.Clear();
        if (waiting.Count == 0) return;
        var loads = waiting.ToArray();
        waiting.Clear();
        foreach (var load in loads) load.Run(runtime.Log);
    }

    internal void CloseAll()
    {
        for (int i = open.Count - 1; i >= 0; i--) open[i].Close();
        open.Clear();
    }

    /// <summary>Starts all components that have been enabled since the last updates, and any that these enable in turn.</summary>
    void StartNew()
    {
        for (int i = 0; i < unstarted.Count; i++) unstarted[i].Start();
        unstarted.Clear();
    }

    SceneLoad Queue(SceneLoad load)
    {
        waiting.Add(load);
        return load;
    }

    void Unload(Scene scene)
    {
        if (scene == Persistent || !open.Remove(scene)) return;
        scene.Close();
        if (Active == scene) Active = open[^1];
    }
}

/// <summary>A change of scene that takes place at the end of a frame. Routines can wait for it.</summary>
public sealed class SceneLoad : IWait
{
    readonly Func<Scene> work;

    internal SceneLoad(string name, Func<Scene> work) => (Name, this.work) = (name, work);

    public string Name { get; }
    public bool IsDone { get; private set; }
    public Scene? Scene { get; private set; }
    public Exception? Error { get; private set; }

    internal void Run(Log log)
    {
        try { Scene = work(); }
        catch (Exception error)
        {
            Error = error;
            log.Exception(error);
        }
        IsDone = true;
    }
}
