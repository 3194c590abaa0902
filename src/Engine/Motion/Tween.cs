namespace Velkora.Engine.Motion;

/// <summary>
/// An animation. It runs by itself, beginning in the frame after the one that created it, and starts from wherever things
/// are by then. If its owner is destroyed, it is killed. If the owner is only inactive, it carries on, so that the actions
/// that wait for its end are still called. Routines can wait for it.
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

    /// <summary>True once the tween has ended or been killed.</summary>
    public bool IsDone { get; private set; }

    /// <summary>The length of one round, in seconds.</summary>
    internal float Length { get; private protected set; }

    /// <summary>Seconds from the start to the end, with the delay and all rounds.</summary>
    internal float Total => rounds == 0 ? float.PositiveInfinity : delay + rounds * Length;

    /// <summary>Whether the tween is part of a sequence, which then moves it.</summary>
    internal bool IsStep { get; set; }

    /// <summary>Whether the tween ends without calling the actions that wait for it.</summary>
    internal bool IsSilent { get; set; }

    /// <summary>Sets the easing. The default is <see cref="Motion.Ease.OutQuad"/>, or linear for a sequence.</summary>
    public Tween Ease(Ease ease) { this.ease = ease; return this; }
    public Tween Delay(float seconds) { delay = seconds; return this; }

    /// <summary>Makes the tween run in real time, even while the game's time is slowed down or stopped.</summary>
    public Tween InRealTime() { inRealTime = true; return this; }

    /// <summary>Runs the tween this many times in all, each time from the start; 0 means for ever.</summary>
    public Tween Loop(int times = 0) { rounds = times; return this; }

    /// <summary>Runs the tween alternately forwards and backwards, this many times in all; 0 means for ever.</summary>
    public Tween YoYo(int ways = 0) { (rounds, turnsBack) = (ways, true); return this; }

    /// <summary>Adds an action to call when the tween ends, but not when it is killed.</summary>
    public Tween Then(Action call) { after += call; return this; }

    /// <summary>Ends the tween where it is.</summary>
    public void Kill() => IsDone = true;

    /// <summary>
    /// Jumps to the end now. A tween that would run for ever ends with the current round or, if it runs forwards
    /// and backwards, at its start.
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

    /// <summary>Shows the state at this many seconds after the start, including the delay.</summary>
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

    /// <summary>Calls the actions that wait for the end.</summary>
    internal void CallAfter()
    {
        if (!IsSilent && after != null) log.Guard(after);
    }

    private protected virtual void Show(float share) { }

    /// <summary>Called before each further round that runs forwards, to go back to the start.</summary>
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
