namespace Velkora.Engine.Motion;

/// <summary>
/// Tweens after and beside each other, with pauses and calls, that move as one: they can start over, turn back, be
/// finished and be killed together. Without an owner of its own it belongs to that of its first tween.
/// </summary>
public sealed class Sequence : Tween
{
    readonly Runtime runtime;
    readonly List<(Tween Tween, float Start, float End)> steps = [];
    float latest;
    float at = -1;

    internal Sequence(Runtime runtime, IOwner? owner) : base(runtime, owner, 0, null, Motion.Ease.Linear) => this.runtime = runtime;

    /// <summary>Goes on with this one when all before it has ended.</summary>
    public Sequence Add(Tween next) => Take(next, Length);

    /// <summary>Starts this one together with the one that was added last.</summary>
    public Sequence With(Tween other) => Take(other, latest);

    public Sequence Pause(float seconds)
    {
        Length += seconds;
        return this;
    }

    public Sequence Call(Action call) => Add(new Tween(runtime, null, 0, null, Motion.Ease.Linear).Then(call));

    private protected override void Show(float share)
    {
        float now = Math.Clamp(share, 0, 1) * Length;
        if (now >= at) PlayForward(now);
        else PlayBackward(now);
        at = now;
    }

    private protected override void Rewind()
    {
        PlayBackward(0);
        at = -1;
    }

    void PlayForward(float now)
    {
        for (int i = 0; i < steps.Count && !IsDone; i++)
        {
            var (tween, start, end) = steps[i];
            if (start > now) return;
            if (end <= at || IsGone(tween)) continue;
            tween.IsSilent = IsSilent;
            tween.Seek(end <= now ? tween.Total : now - start);
            if (end <= now) tween.CallAfter();
        }
    }

    void PlayBackward(float now)
    {
        for (int i = steps.Count - 1; i >= 0; i--)
        {
            var (tween, start, end) = steps[i];
            if (start < at && end > now && !IsGone(tween)) tween.Seek(Math.Max(now, start) - start);
        }
    }

    Sequence Take(Tween tween, float start)
    {
        float end = start + tween.Total;
        if (float.IsInfinity(end)) throw new ArgumentException("What never ends can't be a part of a sequence");
        tween.IsStep = true;
        Owner ??= tween.Owner;
        steps.Add((tween, start, end));
        latest = start;
        Length = MathF.Max(Length, end);
        return this;
    }

    static bool IsGone(Tween tween) => tween.IsDone || tween.Owner is { IsDestroyed: true };
}
