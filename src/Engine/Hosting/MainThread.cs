using System.Collections.Concurrent;

namespace Velkora.Engine.Hosting;

/// <summary>The way back from other threads: what they post runs on the game's own thread, between two frames.</summary>
public sealed class MainThread(Runtime runtime)
{
    readonly ConcurrentQueue<Action> posted = new();

    public void Post(Action action) => posted.Enqueue(action);

    /// <summary>Does the work elsewhere, in the same runtime, and hands over its result between two frames.</summary>
    public void Run<T>(Func<T> work, Action<T> done, Action<Exception> failed) => Task.Run(() =>
    {
        Runtime.Current = runtime;
        try
        {
            var result = work();
            Post(() => done(result));
        }
        catch (Exception error) { Post(() => failed(error)); }
        finally { Runtime.Current = null!; }
    });

    internal void RunPosted()
    {
        for (int left = posted.Count; left > 0 && posted.TryDequeue(out var action); left--)
        {
            try { action(); }
            catch (Exception error) { runtime.Log.Exception(error); }
        }
    }
}
