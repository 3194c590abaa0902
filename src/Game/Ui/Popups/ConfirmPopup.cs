namespace Velkora.Game.Ui;

/// <summary>Asks the player to confirm something.</summary>
public sealed class ConfirmPopup : InstantiateSingletonPopup<ConfirmPopup>
{
    Action? onConfirm;
    bool hideToHome;

    public required Label title, content;
    public required Button btnConfirm, btnCancel;

    public static ConfirmPopup Build()
    {
        var frame = new Dialog();
        var content = frame.AddText();
        var choice = frame.Body.AddRow(spreads: true);
        return frame.Finish(new ConfirmPopup
        {
            title = frame.Title,
            content = content,
            btnCancel = choice.AddButton(ButtonLook.Plain, "confirm_popup_button_no").TrackedAs(ButtonID.Close),
            btnConfirm = choice.AddButton(ButtonLook.Green, "confirm_popup_button_yes").TrackedAs(ButtonID.Confirm),
        });
    }

    /// <param name="title">A text key or the text itself. The same goes for the content.</param>
    public void Show(string title, string content, Action? onConfirm, bool hideToHome = false)
    {
        this.title.Write(title);
        this.content.Write(content);
        (this.onConfirm, this.hideToHome) = (onConfirm, hideToHome);
        Show(overlay: true);
    }

    public void OnConfirmClick()
    {
        onConfirm.SafeInvoke();
        Hide();
    }

    public override void Hide()
    {
        base.Hide();
        if (hideToHome) SlideHomeIn();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        btnConfirm.Clicked.Add(OnConfirmClick);
        btnCancel.Clicked.Add(Hide);
    }
}
