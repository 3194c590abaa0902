using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>Shows players who want to leave a level everything they would lose with it, one thing at a time.</summary>
public sealed class WarningQuitPopup : InstantiateSingletonPopup<WarningQuitPopup>
{
    List<string> stepSequence = [];
    Action? close;
    bool isRescue;

    public required StateChangeManager stateManager;
    public required ContinueSequence continueSequence;
    public required Button quitBtn;

    /// <summary>
    /// The cost of closing the window. It is shown here because players who close the window again never see the final confirmation.
    /// </summary>
    public required LocalizedText costText;

    public int IndexShow { get; private set; }

    /// <summary>Whether leaving is free. A lost level doesn't cost any minutes of unlimited lives.</summary>
    static bool IsFree => ScrewGameManager.Instance!.IsGameEnd && PlayerStatus.Instance.lifeInfo.isInfinite;

    public static WarningQuitPopup Build()
    {
        var frame = new Dialog();
        var steps = new StepPictures(frame);
        return frame.Finish(new WarningQuitPopup
        {
            stateManager = steps.States,
            continueSequence = ContinueSequence.Build(steps),
            costText = frame.AddText().Get<LocalizedText>()!,
            quitBtn = frame.AddButton(ButtonLook.Red, "pause_popup_button_leave", size: ButtonSize.Large).TrackedAs(ButtonID.Menu),
        });
    }

    /// <summary>Shows the warnings, or goes straight to the final confirmation if there are none.</summary>
    /// <param name="close">
    /// Closes the game. If given, this replaces going home, and the events aren't mentioned, because closing the game costs nothing in
    /// them.
    /// </param>
    /// <param name="isRescue">Whether the player is watching or buying something that may save a lost level.</param>
    public void ShowPopup(Action? close = null, bool isRescue = false)
    {
        (this.close, this.isRescue) = (close, isRescue);
        (stepSequence, IndexShow) = (continueSequence.BuildWarningSequence(int.MaxValue), 0);
        if (close != null) stepSequence.RemoveAll(step => step != nameof(WarningType.WinStreak));
        if (stepSequence.Count == 0)
        {
            Kill();
            AskToQuit();
            return;
        }
        ShowCurrentStep();
        ShowCost();
        Show(overlay: true);
        HideOthers();
    }

    public override void Hide()
    {
        if (!isShowed) return;
        base.Hide();
        ShowOthers();
    }

    /// <summary>
    /// Moves on to the next warning, or to the final confirmation. A double click counts once, so that it can't skip a warning.
    /// </summary>
    public void OnQuitBtnClick()
    {
        if (!isShowed || Runtime.Pointers.IsSecondClick) return;
        if (++IndexShow < stepSequence.Count) ShowCurrentStep();
        else Hide(AskToQuit);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        quitBtn.Clicked.Add(OnQuitBtnClick);
        Listen(AsynDateTime.Instance.OnTick, _ =>
        {
            if (isShowed) ShowCost(); // the unlimited lives may end while the player reads
        });
    }

    /// <summary>Opens the final confirmation, which takes over restoring the popups that were hidden here.</summary>
    void AskToQuit()
    {
        // There is nothing left to confirm on a lost level, unless it can still be saved, and a life with it.
        if (close != null && ScrewGameManager.Instance!.IsGameEnd && (!isRescue || IsFree))
        {
            close();
            return;
        }
        if (PopupManager.CreateNewInstance<QuitPopup>(PopupID.QuitPopup) is not { } question) return;
        question.Show(isRetry: false, close);
        question.hideByThis!.AddRange(hideByThis ?? []);
        hideByThis = null;
    }

    void ShowCost()
    {
        costText.Object.Active = close != null && !IsFree;
        QuitPopup.WriteCost(costText);
    }

    void ShowCurrentStep()
    {
        stateManager.ChangeState(stepSequence[IndexShow]);
        continueSequence.TryPrepareWarningUI(stepSequence[IndexShow]);
    }
}
