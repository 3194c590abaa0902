using Velkora.Game.Home;

namespace Velkora.Game.Events;

/// <summary>
/// Plays the steps that follow a won level or greet the player on the home screen, grouped by priority. A scene change skips
/// all remaining steps, and so does a step that can't be started.
/// </summary>
public sealed class SequenceManager : InstantiateSingleton<SequenceManager>
{
    /// <summary>The priorities that are still to be played, with the lowest on top.</summary>
    readonly Stack<int> priorityStack = [];

    /// <summary>The caller's own list. Completed steps are removed from it.</summary>
    List<SeqAction> actions = [];

    /// <summary>The group that is currently playing.</summary>
    List<SeqAction>? sequenceList;

    Routine? playback;

    /// <summary>Whether the player can keep tapping while a step plays.</summary>
    public static bool Skipable => true;

    /// <summary>Whether no popup is open and no reward is flying.</summary>
    public static bool IsScreenFree => !SpawnerManager.Instance!.IsSpawning && PopupManager.Instance!.CurrentPopupNumber == 0;

    public bool IsPlayingSequence => actions.Count > 0;

    /// <summary>Waits until the screen is free and the home screen, if it is there, has slid in.</summary>
    public static IEnumerator WaitPopupReady()
    {
        while (!IsScreenFree || HomeManager.Existing is { IsShowing: false }) yield return null;
    }

    public void StartSequence(SeqAction action) => StartSequence([action]);

    /// <summary>Starts a sequence. If another one is playing, replaces it once its current group has finished.</summary>
    public void StartSequence(List<SeqAction>? steps)
    {
        if (steps is not { Count: > 0 }) return;
        actions = steps;
        foreach (int priority in steps.Select(step => step.priority).Distinct().OrderDescending()) priorityStack.Push(priority);
        if (playback is null or { IsDone: true }) playback = StartRoutine(Play(), failed: SkipSequence);
    }

    /// <summary>Marks the remaining steps as completed without playing them.</summary>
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

    /// <summary>Starts whatever is due in the group. Returns what to wait for before checking the group again.</summary>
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
        return StartRoutine(step.DoAction(), failed: () => step.UpdateState(SeqActionState.Completed));
    }

    /// <summary>Ends the sequence and unblocks the screen, which the caller may have blocked for it.</summary>
    void End()
    {
        actions.Clear();
        priorityStack.Clear();
        sequenceList = null;
        ClickPreventer.Instance!.Hide();
    }
}
