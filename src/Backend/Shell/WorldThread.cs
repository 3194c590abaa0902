using System.Collections.Concurrent;

namespace Velkora.Backend;

/// <summary>The only thread that has access to the world. All other threads queue their work here, and wait for the result.</summary>
sealed class WorldThread(Func<World> open, Log log) : IDisposable
{
    readonly BlockingCollection<Action<World>> queue = [];
    Thread? thread;

    public Log Log => log;

    /// <summary>Starts the thread. The task completes when the world is ready.</summary>
    public Task Start()
    {
        var opened = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        thread = new(() => Run(opened)) { Name = "Backend", IsBackground = true };
        thread.Start();
        return opened.Task;
    }

    public Task<T> Ask<T>(Func<World, T> question)
    {
        var answer = new TaskCompletionSource<T>(TaskCreationOptions.RunContinuationsAsynchronously);
        queue.Add(world =>
        {
            try { answer.SetResult(question(world)); }
            catch (Exception error) { answer.SetException(error); }
        });
        return answer.Task;
    }

    public Task Do(Action<World> work) => Ask(world =>
    {
        work(world);
        return true;
    });

    /// <summary>Finishes the queued work, then ends the thread.</summary>
    public void Dispose()
    {
        queue.CompleteAdding();
        thread?.Join();
    }

    void Run(TaskCompletionSource opened)
    {
        try
        {
            using var world = open();
            opened.SetResult();
            foreach (var work in queue.GetConsumingEnumerable()) work(world);
        }
        catch (Exception error)
        {
            if (!opened.TrySetException(error)) log.Exception(error);
        }
    }
}
