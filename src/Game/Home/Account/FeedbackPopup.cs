namespace Velkora.Game.Home;

/// <summary>Asks the player for a star rating. A high rating leads to the store, and a low one needs a comment.</summary>
public sealed class FeedbackPopup : InstantiateSingletonPopup<FeedbackPopup>
{
    const int Stars = 5, MaxStarsNeedingComment = 3, MaxCommentLength = 500;

    int currentRatingScore;

    public required StarRateItem[] stars;
    public required TextField inputFeedback;

    /// <summary>The submit button, and a grey one that replaces it until there is a rating. The grey one says what is missing.</summary>
    public required Button btnSubmit, fakeBtnSubmit;
    public required StateChangeManager stateBtn;

    public static FeedbackPopup Build()
    {
        var frame = new Dialog("feedback_popup_text_title");
        frame.AddText("feedback_popup_text_question");
        var row = frame.Body.AddRow(16);
        var popup = new FeedbackPopup
        {
            stars = [.. Enumerable.Range(0, Stars).Select(_ => StarRateItem.Build(row))],
            inputFeedback = frame.Body.AddField("feedback_popup_text_hint", height: 310, isMultiline: true),
            btnSubmit = frame.AddButton(ButtonLook.Green, "feedback_popup_button_submit"),
            fakeBtnSubmit = frame.AddButton(ButtonLook.Disabled, "feedback_popup_button_submit"),
            stateBtn = frame.Root.Object.Add<StateChangeManager>(),
        };
        popup.inputFeedback.MaxLength = MaxCommentLength;
        popup.stateBtn.When("Enable").Show(popup.btnSubmit).Hide(popup.fakeBtnSubmit);
        popup.stateBtn.When("Disable").Show(popup.fakeBtnSubmit).Hide(popup.btnSubmit);
        return frame.Finish(popup);
    }

    /// <summary>Coroutine that asks for feedback once, right after the level configured for it, and ends when no popup is open.</summary>
    public static IEnumerator AskIfDue()
    {
        var player = PlayerStatus.Instance;
        if (player.Level != FirebaseRemote.ShowFeedbackLevel + 1 || player.ShowedFeedback) yield break;
        player.ShowedFeedback = true;
        PopupManager.CreateNewInstance<FeedbackPopup>(PopupID.FeedbackPopup)!.ShowPopup();
        yield return Wait.Until(() => PopupManager.Instance!.CurrentPopupNumber == 0);
    }

    public void ShowPopup()
    {
        SetRatingScore(0);
        inputFeedback.Text = "";
        Show(overlay: true);
        HideOthers();
    }

    public void OnRateItemClick(int index) => SetRatingScore(index + 1);

    public void SetRatingScore(int score)
    {
        currentRatingScore = score;
        stateBtn.ChangeState(score != 0 ? "Enable" : "Disable");
        foreach (var (index, star) in stars.Index()) star.ActiveStar(index < score);
    }

    public void OnSubmitFeedback()
    {
        if (currentRatingScore == 0) TextPopup.Show("text_popup_text_plsfillthestar");
        else if (currentRatingScore <= MaxStarsNeedingComment && inputFeedback.Text == "") TextPopup.Show("text_popup_text_plsfilltheform");
        else
        {
            if (currentRatingScore > MaxStarsNeedingComment) ExternalServices.Instance.Links.Open(AppSettings.Instance.storeUrl);
            SendFeedback();
            Hide();
        }
    }

    public void SendFeedback()
    {
        WQAnalytic.g_feedback(0, currentRatingScore, inputFeedback.Text);
        TextPopup.Show("text_popup_text_feedbacksent");
    }

    public override void Hide()
    {
        base.Hide();
        ShowOthers();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        btnSubmit.Clicked.Add(OnSubmitFeedback);
        fakeBtnSubmit.Clicked.Add(OnSubmitFeedback);
        foreach (var (index, star) in stars.Index())
        {
            star.Setup(index);
            star.E_OnItemClick.Add(OnRateItemClick);
        }
    }
}
