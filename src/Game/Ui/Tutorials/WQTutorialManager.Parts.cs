namespace Velkora.Game.Ui;

// What steps are made of. A tutorial that is written in code uses them directly.
public sealed partial class WQTutorialManager
{
    readonly List<LiftedObject> focusingObjects = [];
    Tween? fade;

    /// <summary>The dim layer, which is switched on while a tutorial runs, and how dark it is.</summary>
    public required TouchArea blockRaycast;
    public required CanvasGroup shade;

    /// <summary>What is put here lies over the dim layer.</summary>
    public required RectTransform liftedLayer;

    /// <summary>The hole in the dim layer.</summary>
    public required RectTransform mask;

    public required RectTransform dialogRect, tapToContinueTxt;
    public required Label txtDialog;
    public required Animator dialogAnimation;
    public required Button skipButton;

    public float fadeFactor = 0.7f, fadeDuration = 0.2f;

    public required Canvas Canvas { get; init; }

    /// <summary>Raised by every tap on the dim layer, until the step ends.</summary>
    public Event onTapBlockRaycast { get; } = new();

    bool transitioning => fade is { IsDone: false };

    public void ShowStep(TutUI tutUI, bool showHand, bool showBlockImage, bool blockRaycast)
    {
        EnableBlockRaycast(blockRaycast);
        ShowTransparent(showBlockImage, showBlockImage ? fadeDuration : 0);
        Project.OnShowTutUI.SafeInvoke(tutUI, showHand);
    }

    public void EnableBlockRaycast(bool value) => blockRaycast.TakesTouches = value;

    /// <summary>Fades the dim layer in or out, the whole way.</summary>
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

    /// <summary>Dims all else, and lets these be seen and tapped until they are released.</summary>
    public void FocusOnObjects(params SceneObject[] objects)
    {
        blockRaycast.Object.Active = true;
        ShowBlockAndTransparent(true);
        foreach (var each in objects)
            if (!focusingObjects.Exists(lifted => lifted.Thing == each.Transform))
                focusingObjects.Add(LiftedObject.Lift(each.Transform, liftedLayer));
    }

    /// <summary>The last one goes back first, so that each finds its neighbours as it left them.</summary>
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

    /// <summary>The step is over when the dim layer has faded.</summary>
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

    /// <summary>Below the dialog, or low on the screen without one.</summary>
    void PlaceTapToContinue() => tapToContinueTxt.AnchoredPosition =
        dialogRect.Object.Active ? dialogRect.AnchoredPosition - new Vector2(0, 200) : new(0, -640);
}
