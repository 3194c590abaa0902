using System.Collections.Concurrent;

namespace Velkora.Engine.Hosting;

/// <summary>The way back from other threads: what they post runs on the game's own thread, between two frames.</summary>
public sealed class MainThread(Runtime runtime, bool isSingleThreaded)
{
    readonly ConcurrentQueue<Action> posted = new();
    int thread = Environment.CurrentManagedThreadId;

    public bool IsCurrent => Environment.CurrentManagedThreadId == thread;

    /// <summary>No other thread may work, so that every run takes the same course.</summary>
    public bool IsSingleThreaded => isSingleThreaded;

    public void Post(Action action) => posted.Enqueue(action);

    /// <summary>Runs it at once where this is the game's own thread already, else between two frames.</summary>
    public void RunOrPost(Action action)
    {
        if (IsCurrent) action();
        else Post(action);
    }

    /// <summary>Does the work elsewhere, in the same runtime, and hands over its result between two frames.</summary>
    public void Run<T>(Func<T> work, Action<T> done, Action<Exception> failed)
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
