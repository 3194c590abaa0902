namespace Velkora.Game.App;

/// <summary>
/// Runs coroutines that outlive the object that started them: either until the scene changes, or across scenes. The same
/// function can run only once at a time in each of these two ways.
/// </summary>
public sealed class CoroutineHandler : InstantiateSingleton<CoroutineHandler>
{
    readonly Dictionary<string, Routine> sceneCoroutines = [], persistentCoroutines = [];

    /// <summary>Starts a coroutine. Returns null, without starting anything, if the same function is still running.</summary>
    public Routine? RunCoroutine(IEnumerator routine, bool isSceneCoroutine, Action? failed = null)
    {
        var running = isSceneCoroutine ? sceneCoroutines : persistentCoroutines;
        string name = NameOf(routine);
        if (running.TryGetValue(name, out var other) && !other.IsDone) return null;
        var handle = StartRoutine(routine, failed);
        if (handle != null) running[name] = handle;
        return handle;
    }

    public void Stop(Routine handle) => handle.Stop();

    public void Stop(IEnumerator routine)
    {
        foreach (var running in new[] { sceneCoroutines, persistentCoroutines })
            if (running.Remove(NameOf(routine), out var handle)) handle.Stop();
    }

    public void StopSceneRoutines()
    {
        foreach (var handle in sceneCoroutines.Values.ToArray()) handle.Stop();
        sceneCoroutines.Clear();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (SceneLoader.Instance is { } loader) Listen(loader.OnSceneStartChange, _ => StopSceneRoutines());
    }

    static string NameOf(IEnumerator routine) => routine.ToString()!;
}
