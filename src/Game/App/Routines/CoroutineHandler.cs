namespace Velkora.Game.App;

/// <summary>
/// Home of the routines that outlive whoever started them. Of each function that gives steps, one routine at a time
/// runs for the scene, and one for good.
/// </summary>
public sealed class CoroutineHandler : InstantiateSingleton<CoroutineHandler>
{
    readonly Dictionary<string, Routine> sceneCoroutines = [], persistentCoroutines = [];

    /// <summary>Null, and nothing has started, while another run of the same function goes on.</summary>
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
