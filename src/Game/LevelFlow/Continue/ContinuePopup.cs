using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>
/// Offers to continue when the board is full. Each attempt to close it warns of one more thing the player would lose; after the last
/// warning, closing it loses the level.
/// </summary>
public sealed class ContinuePopup : ContinueOffer<ContinuePopup>
{
    const string Box = "Box", Broom = nameof(SaveWith.Broom), BroomAndDrill = nameof(SaveWith.BroomAndDrill);

    List<string> continueSequence = [];
    int currentSequenceIndex;

    /// <summary>Shows the current step. The states are named after what a continue does to the board, or after a warning.</summary>
    public required StateChangeManager stateManager;

    public required ContinueSequence sequenceManager;
    public required OfferCarousel offers;

    /// <summary>The name of the state on display.</summary>
    public string Step { get; private set; } = "";

    /// <summary>What a continue would do to the board as it is now.</summary>
    SaveWith EffectiveSaveWith => config.SaveWith switch
    {
        SaveWith.BroomAndDrill => ScrewGameManager.Instance!.freeSpotsController.HasMore ? SaveWith.BroomAndDrill : SaveWith.Broom,
        SaveWith.Broom => SaveWith.Broom,
        _ => ScrewGameManager.Instance!.HasLockBox ? SaveWith.BoxThenBroom : SaveWith.Broom,
    };

    public static ContinuePopup Build()
    {
        const string Title = "continue_popup_text_title";
        var frame = new PriceDialog();
        var steps = new StepPictures(frame);
        AddOption(Box, "continue_popup_text_box").AddNewBox(390, down: 34);
        AddOption(Broom, "continue_popup_text_broom").AddPicture("broom", 350, Place.Middle(350, 350, y: 20));
        var both = AddOption(BroomAndDrill, "continue_popup_text_broomdrill");
        both.AddPicture("broom", 310, Place.Middle(310, 310, x: -160, y: 20));
        both.AddPicture("drill", 310, Place.Middle(310, 310, x: 160, y: 20));
        return frame.Finish(new ContinuePopup
        {
            stateManager = steps.States,
            sequenceManager = ContinueSequence.Build(steps, Title), // not a question: closing would seem to say no, but loses the level
            price = AddPrice(frame),
            offers = OfferCarousel.Build(frame.Stack),
        });

        RectTransform AddOption(string state, string caption)
        {
            var picture = steps.Add(state, Title, caption, ShowcaseLook.Calm);
            LoseReasonHandler.Build((RectTransform)picture.Parent!);
            return picture;
        }
    }

    /// <summary>Opens the popup with the offer that is due for the current board.</summary>
    public static void Open() => PopupManager.CreateNewInstance<ContinuePopup>(PopupID.ContinuePopup)
        ?.Show(ContinueOnConfig.Instance[ScrewGameManager.Instance!.buyMoveCount]);

    public void Show(ContinueOnConfigItem config)
    {
        PrepareSequenceForShow();
        Show(overlay: true, showCompletedCallback: offers.DoFadeIn);
        Offer(config);
        ShowCurrentStep();
        offers.Prepare(EffectiveSaveWith);
        Project.OnOfferPackBought.AddOnce(OnBuySuccess);
    }

    public void PrepareSequenceForShow()
    {
        if (!isShowed) ResetSequence();
    }

    public void ResetSequence() => (continueSequence, currentSequenceIndex) = (sequenceManager.BuildSequence(), 0);

    public void ShowCurrentStep()
    {
        if (continueSequence.ElementAtOrDefault(currentSequenceIndex) is not { } step) return;
        Step = step == ContinueSequence.BaseGame ? PictureOf(EffectiveSaveWith) : step;
        stateManager.ChangeState(Step);
        sequenceManager.TryPrepareWarningUI(step);
    }

    /// <summary>Closes the popup, or moves on to the next warning. A double click counts once, so that it can't skip a warning.</summary>
    public override void OnCloseClick()
    {
        if (!Runtime.Pointers.IsSecondClick) Hide();
    }

    public override void Hide()
    {
        if (!isShowed) return;
        if (++currentSequenceIndex < continueSequence.Count)
        {
            ShowCurrentStep();
            return;
        }
        offers.DoFadeOut();
        Hide(GiveUp);
    }

    public override void OnBuySuccess()
    {
        if (isShowed) offers.DoFadeOut();
        base.OnBuySuccess();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Project.OnOfferPackBought.Remove(OnBuySuccess);
    }

    static string PictureOf(SaveWith saveWith) => saveWith == SaveWith.BoxThenBroom ? Box : $"{saveWith}";

    static void GiveUp()
    {
        var lost = LostStreak.AtStake;
        LostLevel.RecordLossWithEvents(GameResult.Lose, () => LevelFailedPopup.Open(showOnLose: true, lost));
    }
}
