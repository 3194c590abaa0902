using System.Collections.Concurrent;

namespace Velkora.Engine.Hosting;

/// <summary>The game's own thread. Other threads can post actions to it, which run between two frames.</summary>
public sealed class MainThread(Runtime runtime, bool isSingleThreaded)
{
    readonly ConcurrentQueue<Action> posted = new();
    int thread = Environment.CurrentManagedThreadId;

    public bool IsCurrent => Environment.CurrentManagedThreadId == thread;

    /// <summary>Whether no other thread may do any work, so that runs are reproducible.</summary>
    public bool IsSingleThreaded => isSingleThreaded;

    public void Post(Action action) => posted.Enqueue(action);

    /// <summary>Runs an action at once if this is the game's own thread, otherwise between two frames.</summary>
    public void RunOrPost(Action action)
    {
        if (IsCurrent) action();
        else Post(action);
    }

    /// <summary>
    /// Does work on another thread, in the same runtime, and passes its result or exception to the game's own thread. If the game
    /// is single-threaded, the work is done there as well, between two frames.
    /// </summary>
    public void RunInBackground<T>(Func<T> work, Action<T> done, Action<Exception> failed)
    {
        if (isSingleThreaded) Post(Work);
        else Task.Run(() =>
        {
            Runtime.Current = runtime;
            try { Work(); }
            finally { Runtime.Current = null; }
        });

        void Work()
        {
            try
            {
                var result = work();
                Post(() => done(result));
            }
            catch (Exception error) { Post(() => failed(error)); }
        }
    }

    internal void RunPosted()
    {
        thread = Environment.CurrentManagedThreadId;
        for (int left = posted.Count; left > 0 && posted.TryDequeue(out var action); left--) runtime.Log.Guard(action);
    }
}
