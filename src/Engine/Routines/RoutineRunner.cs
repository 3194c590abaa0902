using System.Collections;

namespace Velkora.Engine.Routines;

/// <summary>Resumes the routines whose wait is over, in the order in which they were started.</summary>
public sealed class RoutineRunner(Clock clock, Log log)
{
    readonly List<Routine> routines = [];

    public int Count => routines.Count;

    /// <summary>Runs the steps up to their first wait at once. Without an owner, they run until they end.</summary>
    public Routine Start(IEnumerator steps, Component? owner = null, Action? failed = null)
    {
        var routine = new Routine(steps, owner, failed);
        routine.Advance(clock, log);
        if (!routine.IsDone) routines.Add(routine);
        return routine;
    }

    internal void RunFrame()
    {
        int count = routines.Count;
        for (int i = 0; i < count; i++)
        {
            var routine = routines[i];
            if (!routine.IsDone && IsReady(routine)) routine.Advance(clock, log);
        }
        Sweep();
    }

    internal void RunPhysicsStep() => RunMoment(Wait.PhysicsStep);

    internal void RunEndOfFrame() => RunMoment(Wait.EndOfFrame);

    void RunMoment(Wait moment)
    {
        int count = routines.Count;
        for (int i = 0; i < count; i++)
            if (!routines[i].IsDone && routines[i].WaitsFor == moment) routines[i].Advance(clock, log);
    }

    bool IsReady(Routine routine) => routine.Since != clock.Frame && routine.WaitsFor switch
    {
        null => true,
        Wait.GameSeconds => clock.Time >= routine.Due,
        Wait.WallSeconds => clock.RealTime >= routine.Due,
        Wait.Moment => false,
        IWait wait => wait.IsDone,
        _ => true,
    };

    void Sweep()
    {
        int kept = 0;
        for (int i = 0; i < routines.Count; i++)
            if (!routines[i].IsDone) routines[kept++] = routines[i];
        routines.RemoveRange(kept, routines.Count - kept);
    }
}
