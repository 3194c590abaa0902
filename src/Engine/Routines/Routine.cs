using System.Collections;

namespace Velkora.Engine.Routines;

/// <summary>A coroutine, whose steps run over many frames. Another routine can wait for it to end.</summary>
public sealed class Routine : IWait
{
    readonly Stack<IEnumerator> steps = new();
    readonly Component? owner;
    readonly Action? failed;

    internal Routine(IEnumerator first, Component? owner, Action? failed)
    {
        Name = first.ToString() ?? "";
        (this.owner, this.failed) = (owner, failed);
        steps.Push(first);
        if (owner != null) (owner.Routines ??= []).Add(this);
    }

    /// <summary>The iterator's type name, which identifies the function that the steps come from.</summary>
    public string Name { get; }
    public bool IsDone { get; private set; }

    internal object? WaitsFor { get; private set; }
    internal double Due { get; private set; }

    /// <summary>
    /// The frame in which the current wait began. No wait ends in the same frame, except one for the frame's end or for a physics step.
    /// </summary>
    internal long Since { get; private set; }

    public void Stop()
    {
        if (IsDone) return;
        IsDone = true;
        owner?.Routines?.Remove(this);
        while (steps.TryPop(out var step)) (step as IDisposable)?.Dispose();
    }

    /// <summary>Runs the steps up to the next wait.</summary>
    internal void Advance(Clock clock, Log log)
    {
        while (!IsDone)
        {
            var step = steps.Peek();
            bool more;
            try { more = step.MoveNext(); }
            catch (Exception error)
            {
                Fail(error, log);
                return;
            }
            if (IsDone) return;
            if (!more)
            {
                steps.Pop();
                (step as IDisposable)?.Dispose();
                if (steps.Count == 0) Stop();
                continue;
            }
            if (step.Current is IEnumerator inner)
            {
                steps.Push(inner);
                continue;
            }
            WaitsFor = step.Current;
            Since = clock.Frame;
            Due = WaitsFor switch
            {
                Wait.GameSeconds wait => clock.Time + wait.Length,
                Wait.WallSeconds wait => clock.RealTime + wait.Length,
                _ => 0,
            };
            return;
        }
    }

    void Fail(Exception error, Log log)
    {
        log.Exception(error);
        Stop();
        if (failed != null) log.Guard(failed);
    }
}
