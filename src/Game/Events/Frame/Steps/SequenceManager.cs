using Velkora.Game.Home;

namespace Velkora.Game.Events;

/// <summary>
/// Plays the steps that follow a won level or greet the player at home, in groups by their priority. A change of scenes or a
/// failure skips all that is left.
/// </summary>
public sealed class SequenceManager : InstantiateSingleton<SequenceManager>
{
    /// <summary>The priorities that are still to play, the lowest on top.</summary>
    readonly Stack<int> priorityStack = [];

    /// <summary>The caller's own list, from which the steps leave.</summary>
    List<SeqAction> actions = [];

    /// <summary>The group that plays.</summary>
    List<SeqAction>? sequenceList;

    Routine? playback;

    /// <summary>The player may tap on while a step plays.</summary>
    public static bool Skipable => true;

    /// <summary>No popup is open and no reward is flying.</summary>
    public static bool IsScreenFree => !SpawnerManager.Instance!.IsSpawning && PopupManager.Instance!.CurrentPopupNumber == 0;

    public bool IsPlayingSequence => actions.Count > 0;

    /// <summary>Ends when the screen is free and home, if the player is there, has slid in.</summary>
    public static IEnumerator WaitPopupReady()
    {
        while (!IsScreenFree || HomeManager.Existing is { IsShowing: false }) yield return null;
    }

    public void StartSequence(SeqAction action) => StartSequence([action]);

    /// <summary>Takes the place of a sequence that still plays, once the group that has begun is through.</summary>
    public void StartSequence(List<SeqAction>? steps)
    {
        if (steps is not { Count: > 0 }) return;
        actions = steps;
        foreach (int priority in steps.Select(step => step.priority).Distinct().OrderDescending()) priorityStack.Push(priority);
        if (playback is null or { IsDone: true }) playback = StartRoutine(Play(), failed: SkipSequence);
    }

    /// <summary>Completes the steps that are left without playing them.</summary>
    public void SkipSequence()
    {
        if (!IsPlayingSequence && sequenceList == null) return;
        foreach (var step in actions.FindAll(step => step.state != SeqActionState.Completed))
            SafeInvokeUtil.SafeInvoke(step.OnEventCompleted);
        StopRoutines();
        End();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listen(SceneLoader.Instance!.OnSceneStartChange, _ => SkipSequence());
    }

    IEnumerator Play()
    {
        while (sequenceList != null || TakeNextGroup()) yield return AdvanceGroup(sequenceList!);
        End();
    }

    bool TakeNextGroup()
    {
        if (priorityStack.TryPop(out int priority)) sequenceList = actions.FindAll(step => step.priority == priority);
        return sequenceList != null;
    }

    /// <summary>Does what is due in the group, and answers what to wait for before the next look at it.</summary>
    object? AdvanceGroup(List<SeqAction> group)
    {
        var parallel = group.FindAll(step => step.seqType == SeqType.Parallel);
        foreach (var step in parallel.Where(step => step.state == SeqActionState.None)) Start(step);
        actions.RemoveAll(step => step.state == SeqActionState.Completed && group.Contains(step));
        if (parallel.Exists(step => step.state != SeqActionState.Completed)) return Wait.EndOfFrame;

        if (group.Find(step => step.state == SeqActionState.None) is { } next)
        {
            ClickPreventer.Instance!.Hide();
            return Start(next);
        }
        sequenceList = null;
        return null;
    }

    Routine? Start(SeqAction step)
    {
        step.UpdateState(SeqActionState.Start);
        return StartRoutine(step.DoAction());
    }

    /// <summary>Whoever began the sequence may have blocked the screen for it.</summary>
    void End()
    {
        actions.Clear();
        priorityStack.Clear();
        sequenceList = null;
        ClickPreventer.Instance!.Hide();
    }
}
