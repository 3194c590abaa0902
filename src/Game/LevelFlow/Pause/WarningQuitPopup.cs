using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>Shows a player who wants to leave the level all that would be lost with it, one thing after the other.</summary>
public sealed class WarningQuitPopup : InstantiateSingletonPopup<WarningQuitPopup>
{
    List<string> stepSequence = [];
    Action? close;
    bool isRescue;

    public required StateChangeManager stateManager;
    public required ContinueSequence continueSequence;
    public required Button quitBtn;

    /// <summary>What it costs to close the window. Who closes it again here never sees the last question, which says so.</summary>
    public required LocalizedText costText;

    public int IndexShow { get; private set; }

    /// <summary>A lost level costs no minutes of unlimited lives.</summary>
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

    /// <summary>With nothing to warn of, it makes way for the last question at once.</summary>
    /// <param name="close">Ends the game, in place of the way home. A closed game costs nothing in the events.</param>
    /// <param name="isRescue">What the player watches or buys now may save a level that is lost.</param>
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

    /// <summary>A double click doesn't skip the warning that it has just brought up.</summary>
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

    /// <summary>It is for the last question to bring back what was faded out here.</summary>
    void AskToQuit()
    {
        // A lost level leaves nothing to ask, unless it may still be saved, and a life with it.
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
