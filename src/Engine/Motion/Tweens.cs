namespace Velkora.Engine.Motion;

/// <summary>
/// Runs all tweens. Most are started from the thing that moves (<c>transform.MoveTo(…)</c>, <c>mesh.FadeTo(…)</c>). The
/// methods here are for plain values, delayed calls and sequences.
/// </summary>
public sealed class Tweens(Runtime runtime)
{
    /// <summary>The most steps in which a counter runs. Whatever shows the number has to be repainted for each of them.</summary>
    const int CounterSteps = 24;

    readonly List<Tween> running = [];

    public int Count => running.Count;

    /// <summary>Calls an action once, after this many seconds.</summary>
    public Tween After(float seconds, Action call, IOwner? owner = null) => Start(owner, seconds, static () => static _ => { }).Then(call);

    public Tween Value(float from, float to, float seconds, Action<float> set, IOwner? owner = null) =>
        Start(owner, seconds, () => share => set(from + (to - from) * share));

    /// <summary>Counts in whole numbers, and calls <paramref name="set"/> only when the number changes.</summary>
    public Tween Counter(int from, int to, float seconds, Action<int> set, IOwner? owner = null) => Start(owner, seconds, () =>
    {
        int? shown = null;
        return share =>
        {
            int now = (int)Math.Round(from + ((double)to - from) * Math.Ceiling(share * CounterSteps) / CounterSteps);
            if (now == shown) return;
            shown = now;
            set(now);
        };
    });

    /// <summary>Creates an empty sequence, which has to be filled in this frame.</summary>
    public Sequence Sequence(IOwner? owner = null)
    {
        var sequence = new Sequence(runtime, owner);
        running.Add(sequence);
        return sequence;
    }

    /// <summary>
    /// Starts any other tween. When it begins to move, <paramref name="begin"/> reads the current state, and returns an action
    /// that shows a share of the motion: 0 is the start and 1 the end, but some easing curves go beyond them.
    /// </summary>
    public Tween Start(IOwner? owner, float seconds, Func<Action<float>> begin)
    {
        var tween = new Tween(runtime, owner, seconds, begin, Ease.OutQuad);
        running.Add(tween);
        return tween;
    }

    /// <summary>Ends every tween of this owner where it is.</summary>
    public void Kill(IOwner owner)
    {
        for (int i = 0; i < running.Count; i++)
            if (IsOf(running[i], owner)) running[i].Kill();
    }

    /// <summary>Takes every tween of this owner to its end now, with or without calling the actions that wait for it.</summary>
    public void Finish(IOwner owner, bool withCalls = true)
    {
        for (int i = 0, count = running.Count; i < count; i++)
            if (IsOf(running[i], owner)) running[i].Finish(withCalls);
    }

    /// <summary>Ends every tween of this object, of its components, and of everything below it.</summary>
    internal void KillBelow(SceneObject root)
    {
        for (int i = 0; i < running.Count; i++)
            if (running[i].Owner is { IsDestroyed: false } owner
                && (owner.Transform == root.Transform || owner.Transform.IsBelow(root.Transform)))
                running[i].Kill();
    }

    internal void Run()
    {
        for (int i = 0, count = running.Count; i < count; i++)
            if (!running[i].IsStep) running[i].Advance(runtime.Clock);

        int kept = 0;
        for (int i = 0; i < running.Count; i++)
            if (running[i] is { IsDone: false, IsStep: false } tween) running[kept++] = tween;
        running.RemoveRange(kept, running.Count - kept);
    }

    static bool IsOf(Tween tween, IOwner owner) => tween.Owner == owner && tween is { IsDone: false, IsStep: false };
}
