namespace Velkora.Game.Ui;

/// <summary>Runs the menu tutorials, step by step. One that was finished or skipped never comes back.</summary>
public sealed partial class WQTutorialManager : Singleton<WQTutorialManager>, IPointerClick
{
    const string DelayBlocker = "TutDelay";

    /// <summary>
    /// The time until a step can be skipped, and the longest time that it waits for its target to become active, in seconds.
    /// </summary>
    const float SkipAfter = 10, MaxTargetWait = 10;

    readonly Dictionary<TutUI, TutItem> readyTutUI = [];
    TutStepData? currentStep;
    Routine? stepRoutine, skipRoutine;
    bool stepDone, isOff;

    public required TutData tutData;

    public TutID showingTutID { get; private set; } = TutID.None;

    /// <summary>Whether a tutorial is running.</summary>
    public bool IsShowing
    {
        get;
        set
        {
            field = blockRaycast.Object.Active = value;
            if (value) return;
            showingTutID = TutID.None;
            ClickPreventer.Existing?.Hide(DelayBlocker);
            ResetHand();
        }
    }

    /// <summary>Whether tutorials are switched off. This isn't saved.</summary>
    public static bool skipTut
    {
        get => Instance!.isOff;
        set
        {
            Instance!.isOff = value;
            if (value) Instance.End();
        }
    }

    public static void CheckTutorialDone(TutID id) => Runtime.Current.Preferences.Set(DoneFlag(id), 1);

    public bool IsTutorialDone(TutID id) => Runtime.Preferences.GetInt(DoneFlag(id)) == 1;

    public void SetTutorialDataDone(TutID tutID) => Find(tutID)?.Done = true;

    /// <param name="onComplete">Called when the tutorial is finished, but not if it was done before, is skipped, or fails.</param>
    /// <param name="cat">The tutorial's category, for analytics.</param>
    public void ShowTut(TutID id, Action? onComplete = null, string cat = "")
    {
        if (id == showingTutID || isOff || IsTutorialDone(id)) return;
        if (IsShowing) End();
        StartRoutine(IE_ShowTut(id, onComplete, cat), failed: End);
    }

    public void SkipTutorial()
    {
        if (!IsShowing) return;
        CheckTutorialDone(showingTutID);
        End();
    }

    /// <summary>Registers a target. The first one registered under an ID is used for as long as it exists.</summary>
    public void AddReadyTutUI(TutUI tutUI, TutItem tutObject)
    {
        if (tutUI != TutUI.None) readyTutUI.TryAdd(tutUI, tutObject);
    }

    public void RemoveTutUI(TutUI tutUI, TutItem tutObject)
    {
        if (readyTutUI.GetValueOrDefault(tutUI) == tutObject) readyTutUI.Remove(tutUI);
    }

    /// <summary>Ends the current step, because a target is done. It doesn't matter which one.</summary>
    public void OnClickTutUI(TutUI tutUI)
    {
        if (!IsShowing || currentStep == null) return;
        stepRoutine?.Stop();
        ClickPreventer.Instance!.Hide(DelayBlocker);
        HideEverything();
        currentStep = null;
    }

    public void OnPointerClick(Pointer pointer)
    {
        OnBlockRaycastClick();
        onTapBlockRaycast.SafeInvoke();
    }

    public void OnBlockRaycastClick()
    {
        if (!transitioning && currentStep is { skipable: true }) CompleteStep();
    }

    /// <summary>Ends any tutorial, so that nothing of the old scene is left above the dim layer.</summary>
    public void OnSceneChangeCallback(SceneName sceneName)
    {
        if (IsShowing) SkipTutorial();
        else End();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        End();
        skipButton.Clicked.Add(SkipTutorial);
        Listen(Project.OnClickTutUI, OnClickTutUI);
        Listen(SceneLoader.Instance!.OnSceneStartChange, OnSceneChangeCallback);
        Listen(SceneLoader.Instance.OnSceneChange, _ => End()); // whatever began in between wasn't seen, and can come again
    }

    IEnumerator IE_ShowTut(TutID id, Action? onComplete, string action_cate)
    {
        (showingTutID, IsShowing) = (id, true);
        var steps = Find(id)?.steps ?? [];
        for (int i = 0; i < steps.Count; i++)
        {
            WQAnalytic.i_tutorialShow($"{id}", i);
            WQAnalytic.DataBucketTutorialAction(action_cate, $"{id}", 2 * i);
            stepDone = false;
            stepRoutine = StartRoutine(ShowStepData(steps[i]), failed: End);
            yield return Wait.Until(() => stepDone);
            WQAnalytic.DataBucketTutorialAction(action_cate, $"{id}", 2 * i + 1);
            WQAnalytic.i_tutorialCompleted($"{id}", i);
        }
        if (steps.Count > 0) CheckTutorialDone(id);
        End();
        onComplete.SafeInvoke();
    }

    IEnumerator ShowStepData(TutStepData step)
    {
        currentStep = step;
        if (step.tutItem != TutUI.None) yield return WaitForTarget(step);
        skipRoutine?.Stop();
        skipRoutine = StartRoutine(OfferSkip());

        ClickPreventer.Instance!.Show(DelayBlocker);
        yield return WaitForSecondsCache.Get(step.delayTime);
        ClickPreventer.Instance.Hide(DelayBlocker);
        Show(step);

        if (!step.hasDuration) yield break;
        yield return WaitForSecondsCache.Get(step.duration);
        CompleteStep();
    }

    IEnumerator WaitForTarget(TutStepData step)
    {
        while (!readyTutUI.ContainsKey(step.tutItem))
        {
            EnableBlockRaycast(false); // it may never come, and the step can't be skipped yet
            yield return null;
        }
        var target = readyTutUI[step.tutItem].Object;
        if (step.waitActive && !target.IsLive) yield return new WaitForSecondsWhile(() => !target.IsLive, MaxTargetWait);
    }

    IEnumerator OfferSkip()
    {
        yield return WaitForSecondsCache.Get(SkipAfter);
        ShowSkip(true);
    }

    void Show(TutStepData step)
    {
        ShowStep(step.tutItem, step.showHand, step.showBlockImage, step.enableBlockRaycast);
        readyTutUI.GetValueOrDefault(step.tutItem)?.ShowCustom();
        ShowTapContinueCustom(step.skipable);
        if (step.showDialog) ShowDialog(step.dialogText, step.dialogPosition);
        if (step.hasFocusRange) ShowMaskRange(step.focusPosition, step.focusSize);
        if (step.isOverlay) SetCanvasOverlay();
        if (!step.customHand) return;
        hand.SetAnchor(step.handAnchor);
        if (step.handDrag) ShowHandCustom(step.customHandPosition, step.dragPosition);
        else ShowHandCustom(step.customHandPosition);
    }

    /// <summary>Ends the current step. This also tells its target, which goes back to its place.</summary>
    void CompleteStep() => Project.OnClickTutUI.SafeInvoke(currentStep?.tutItem ?? TutUI.None);

    /// <summary>Cleans up after a tutorial, however it has ended.</summary>
    void End()
    {
        if (currentStep != null) CompleteStep();
        currentStep = null;
        StopRoutines();
        HideEverything();
        ReleaseFocusObjects();
        EnableBlockRaycast(false);
        IsShowing = false;
    }

    TutorialData? Find(TutID id) => tutData.dataList.Find(tutorial => tutorial.tutID == id);

    static string DoneFlag(TutID id) => $"{id}_Tut";
}
