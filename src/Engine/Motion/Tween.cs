namespace Velkora.Engine.Motion;

/// <summary>
/// A motion over some time. It runs by itself: it stands at its beginning in the frame that made it and moves from the
/// next one on, from wherever things are by then. When its owner is destroyed it ends without a word; while the owner
/// is merely switched off it goes on, so that whoever waits for the end gets it. Routines can wait for it.
/// </summary>
public class Tween : IWait
{
    readonly Log log;
    readonly long born;
    readonly Func<Action<float>>? begin;
    Action<float>? show;
    Action? after;
    Ease ease;
    float delay;
    double elapsed;
    bool inRealTime, turnsBack;
    int rounds = 1, round;

    internal Tween(Runtime runtime, IOwner? owner, float seconds, Func<Action<float>>? begin, Ease ease)
    {
        log = runtime.Log;
        born = runtime.Clock.Frame;
        Owner = owner;
        Length = MathF.Max(seconds, 0);
        this.begin = begin;
        this.ease = ease;
    }

    public IOwner? Owner { get; protected set; }

    /// <summary>True once it has come to its end, or was killed.</summary>
    public bool IsDone { get; private set; }

    /// <summary>Seconds of one round.</summary>
    internal float Length { get; private protected set; }

    /// <summary>Seconds from the start to the end.</summary>
    internal float Total => rounds == 0 ? float.PositiveInfinity : delay + rounds * Length;

    /// <summary>A part of a sequence, which moves it.</summary>
    internal bool IsStep { get; set; }

    /// <summary>Comes to its end without calling anybody.</summary>
    internal bool IsSilent { get; set; }

    /// <summary>Without it, a motion ends gently by <see cref="Motion.Ease.OutQuad"/>, and a sequence runs evenly.</summary>
    public Tween Ease(Ease ease) { this.ease = ease; return this; }
    public Tween Delay(float seconds) { delay = seconds; return this; }

    /// <summary>Runs on while the game's time is slowed or stopped.</summary>
    public Tween InRealTime() { inRealTime = true; return this; }

    /// <summary>Starts over so many times in all; 0 is for ever.</summary>
    public Tween Loop(int times = 0) { rounds = times; return this; }

    /// <summary>Goes there and back again: so many ways in all; 0 is for ever.</summary>
    public Tween YoYo(int ways = 0) { (rounds, turnsBack) = (ways, true); return this; }

    /// <summary>Calls when it has come to its end, not when it is killed.</summary>
    public Tween Then(Action call) { after += call; return this; }

    /// <summary>Ends it where it is.</summary>
    public void Kill() => IsDone = true;

    /// <summary>
    /// Jumps to the end now. What would go on for ever ends with its round, and what goes there and back ends where it
    /// came from.
    /// </summary>
    public void Finish(bool withCalls = true)
    {
        if (IsDone) return;
        if (rounds == 0) rounds = round + (turnsBack && round % 2 == 0 ? 2 : 1);
        IsSilent = !withCalls;
        MoveTo(Total);
    }

    internal void Advance(Clock clock)
    {
        if (Owner is { IsDestroyed: true }) Kill();
        if (IsDone || clock.Frame == born) return;
        elapsed += inRealTime ? clock.RealDelta : clock.Delta;
        MoveTo(elapsed);
    }

    /// <summary>Shows how things stand so many seconds after the start, with the delay counted in.</summary>
    internal void Seek(double time)
    {
        if (time < delay && show == null) return;
        show ??= begin?.Invoke() ?? Show;

        bool isOver = (float)time >= Total;
        double way = Length > 0 ? Math.Max(time - delay, 0) / Length : 0;
        int now = isOver ? rounds - 1 : rounds > 0 ? Math.Min((int)way, rounds - 1) : (int)way;
        for (; round < now && !IsDone; round++)
        {
            show(EasedShare(1));
            if (!turnsBack || round % 2 == 1) Rewind();
        }
        round = now;
        if (!IsDone) show(EasedShare(isOver ? 1 : (float)(way - now)));
    }

    /// <summary>Calls those who wait for the end.</summary>
    internal void CallAfter()
    {
        if (!IsSilent && after != null) log.Guard(after);
    }

    private protected virtual void Show(float share) { }

    /// <summary>A new round begins where the first one did.</summary>
    private protected virtual void Rewind() { }

    float EasedShare(float time) => ease.At(turnsBack && round % 2 == 1 ? 1 - time : time);

    void MoveTo(double time)
    {
        try { Seek(time); }
        catch (Exception error)
        {
            log.Exception(error);
            Kill();
        }
        if (IsDone || (float)time < Total) return;
        IsDone = true;
        CallAfter();
    }
}
