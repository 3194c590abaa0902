namespace Velkora.Engine.Motion;

/// <summary>
/// Tweens that run one after another or side by side, with pauses and calls in between. They act as a single tween, which
/// can be repeated, reversed, finished and killed. A sequence without an owner gets the owner of its first tween that has one.
/// </summary>
public sealed class Sequence : Tween
{
    readonly Runtime runtime;
    readonly List<(Tween Tween, float Start, float End)> steps = [];
    float latest;
    float at = -1;

    internal Sequence(Runtime runtime, IOwner? owner) : base(runtime, owner, 0, null, Motion.Ease.Linear) => this.runtime = runtime;

    /// <summary>Adds a tween that starts when everything before it has ended.</summary>
    public Sequence Add(Tween next) => Take(next, Length);

    /// <summary>Adds a tween that starts together with the one added last.</summary>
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
        if (float.IsInfinity(end)) throw new ArgumentException("A tween that never ends can't be part of a sequence");
        tween.IsStep = true;
        Owner ??= tween.Owner;
        steps.Add((tween, start, end));
        latest = start;
        Length = MathF.Max(Length, end);
        return this;
    }

    static bool IsGone(Tween tween) => tween.IsDone || tween.Owner is { IsDestroyed: true };
}
