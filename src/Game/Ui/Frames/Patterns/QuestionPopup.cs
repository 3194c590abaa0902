namespace Velkora.Game.Ui;

/// <summary>Asks a yes-or-no question.</summary>
public sealed class QuestionPopup : InstantiateSingletonPopup<QuestionPopup>
{
    public required Label title, message;
    public required Button btnYes, btnNo;

    /// <summary>Called with the answer: true for yes.</summary>
    public Action<bool>? OnButtonClickCallback;

    public static QuestionPopup Build()
    {
        var frame = new Dialog(canClose: false);
        var message = frame.AddText();
        var answers = frame.Body.AddRow(spreads: true);
        return frame.Finish(new QuestionPopup
        {
            title = frame.Title,
            message = message,
            btnNo = answers.AddButton(ButtonLook.Plain, "confirm_popup_button_no"),
            btnYes = answers.AddButton(ButtonLook.Green, "confirm_popup_button_yes"),
        });
    }

    public void Show(string title, string message, bool overlay, Action<bool>? callback)
    {
        OnButtonClickCallback = callback;
        (this.title.Text, this.message.Text) = (title, message);
        Show(overlay);
    }

    public void OnYesClick() => Answer(true);
    public void OnNoClick() => Answer(false);

    protected override void OnCreate()
    {
        base.OnCreate();
        btnYes.Clicked.Add(OnYesClick);
        btnNo.Clicked.Add(OnNoClick);
    }

    void Answer(bool yes)
    {
        OnButtonClickCallback?.Invoke(yes);
        Hide();
    }
}
