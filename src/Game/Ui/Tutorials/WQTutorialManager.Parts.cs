namespace Velkora.Game.Ui;

// The building blocks of steps. Tutorials that are written in code use them directly.
public sealed partial class WQTutorialManager
{
    readonly List<LiftedObject> focusingObjects = [];
    Tween? fade;

    /// <summary>The dim layer, which is active while a tutorial runs. <see cref="shade"/> controls how dark it is.</summary>
    public required TouchArea blockRaycast;
    public required CanvasGroup shade;

    /// <summary>Whatever is moved here is above the dim layer.</summary>
    public required RectTransform liftedLayer;

    /// <summary>The hole in the dim layer.</summary>
    public required RectTransform mask;

    public required RectTransform dialogRect, tapToContinueTxt;
    public required Label txtDialog;
    public required Animator dialogAnimation;
    public required Button skipButton;

    public float fadeFactor = 0.7f, fadeDuration = 0.2f;

    public required Canvas Canvas { get; init; }

    /// <summary>Raised for every tap on the dim layer. Listeners are removed at the end of the step.</summary>
    public Event onTapBlockRaycast { get; } = new();

    bool transitioning => fade is { IsDone: false };

    public void ShowStep(TutUI tutUI, bool showHand, bool showBlockImage, bool blockRaycast)
    {
        EnableBlockRaycast(blockRaycast);
        ShowTransparent(showBlockImage, showBlockImage ? fadeDuration : 0);
        Project.OnShowTutUI.SafeInvoke(tutUI, showHand);
    }

    public void EnableBlockRaycast(bool value) => blockRaycast.TakesTouches = value;

    /// <summary>Fades the dim layer in or out completely, whatever its current state.</summary>
    public void ShowTransparent(bool value, float duration, Action? onFinish = null)
    {
        fade?.Kill();
        var (from, to) = value ? (0, fadeFactor) : (fadeFactor, 0f);
        shade.Alpha = duration > 0 ? from : to;
        if (duration > 0) fade = shade.FadeTo(to, duration).Then(() => onFinish.SafeInvoke());
        else onFinish.SafeInvoke();
    }

    public void ShowBlockAndTransparent(bool value, Action? onFinish = null)
    {
        EnableBlockRaycast(value);
        ShowTransparent(value, fadeDuration, onFinish);
    }

    public void ShowMaskRange(Vector2 pos, Vector2 size)
    {
        mask.SetAnchor(currentStep?.focusAnchor ?? Spot.Middle);
        (mask.AnchoredPosition, mask.Size, mask.Object.Active) = (pos, size, true);
    }

    public void ShowMaskRange(RectTransform rect, Vector2 padding) =>
        (mask.Position, mask.Size, mask.Object.Active) = (rect.WorldCenter, rect.Size + padding, true);

    /// <summary>
    /// Dims everything except these objects. They stay visible and can be tapped until <see cref="ReleaseFocusObjects"/>.
    /// </summary>
    public void FocusOnObjects(params SceneObject[] objects)
    {
        blockRaycast.Object.Active = true;
        ShowBlockAndTransparent(true);
        foreach (var each in objects)
            if (!focusingObjects.Exists(lifted => lifted.Thing == each.Transform))
                focusingObjects.Add(LiftedObject.Lift(each.Transform, liftedLayer));
    }

    /// <summary>Puts the objects back, last one first, so that each finds its neighbours where it left them.</summary>
    public void ReleaseFocusObjects()
    {
        for (int i = focusingObjects.Count - 1; i >= 0; i--) focusingObjects[i].PutBack();
        focusingObjects.Clear();
    }

    public void ShowDialog(string content, Vector2 pos)
    {
        Runtime.Tweens.Kill(dialogRect.Object);
        (dialogRect.AnchoredPosition, dialogRect.Object.Active) = (pos, true);
        txtDialog.Write(content);
        dialogAnimation.Play("DialogShow");
        PlaceTapToContinue();
    }

    public void HideDialog(bool immediate)
    {
        if (immediate) Hide();
        else if (dialogAnimation.Play("DialogHide"))
            Runtime.Tweens.After(dialogAnimation.Current!.Length, Hide, dialogRect.Object).InRealTime();

        void Hide() => dialogRect.Object.Active = false;
    }

    public void ShowTapContinueCustom(bool value, Action? onTap = null)
    {
        if (onTap != null) onTapBlockRaycast.AddOnce(onTap);
        tapToContinueTxt.Object.Active = value;
        PlaceTapToContinue();
    }

    public void ShowSkip(bool value) => skipButton.Object.Active = value;

    /// <summary>Hides everything that a step has shown. The step is done once the dim layer has faded out.</summary>
    public void HideEverything()
    {
        HideHand();
        mask.Object.Active = false;
        ShowTapContinueCustom(false);
        HideDialog(immediate: true);
        ResetCanvas();
        skipRoutine?.Stop();
        ShowSkip(false);
        onTapBlockRaycast.Clear();
        ShowTransparent(false, currentStep is { showBlockImage: true } ? fadeDuration : 0, () => stepDone = true);
    }

    public void ResetCanvas() => Canvas.Order = ScreenOrder.Tutorial;

    public void SetCanvasOverlay() => Canvas.Order = ScreenOrder.TutorialOverlay;

    /// <summary>Places the text below the dialog or, without one, near the bottom of the screen.</summary>
    void PlaceTapToContinue() => tapToContinueTxt.AnchoredPosition =
        dialogRect.Object.Active ? dialogRect.AnchoredPosition - new Vector2(0, 200) : new(0, -640);
}
