namespace Velkora.Game.Home;

/// <summary>Asks the player for a name.</summary>
public sealed class InputNamePopup : InstantiateSingletonPopup<InputNamePopup>, IUpdate
{
    const float Lift = 300, LiftSeconds = 0.2f;

    Action<string>? onFinish;

    public required TextField inputField;
    public required Button confirmBtn;

    /// <summary>Whether an on-screen keyboard is open. The popup moves up to make room for it.</summary>
    public bool KeyboardActive
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            ((RectTransform)Transform).SlideTo(new(0, value ? Lift : 0), LiftSeconds).InRealTime();
        }
    }

    public static InputNamePopup Build()
    {
        var frame = new Dialog("name_popup_text_title");
        frame.AddText("name_popup_text_question");
        var name = frame.Body.AddField("name_popup_text_hint", height: 120, size: 52);
        name.MaxLength = PlainName.MaxLength;
        var confirm = frame.AddButton(ButtonLook.Green, "name_popup_button_ok");
        return frame.Finish(new InputNamePopup { inputField = name, confirmBtn = confirm });
    }

    public static void RenamePlayer() => PopupManager.CreateNewInstance<InputNamePopup>(PopupID.InputNamePopup)!.ShowInput(name =>
    {
        PlayerStatus.Instance.HasRename = true;
        PlayerStatus.Instance.PlayerName = name;
    });

    public void ShowInput(Action<string> onFinishCallback)
    {
        Show(overlay: true);
        onFinish = onFinishCallback;
        inputField.Text = "";
        inputField.Focus();
        HideOthers();
    }

    public void OnConfirmInput()
    {
        if (!isShowed) return;
        if (string.IsNullOrWhiteSpace(inputField.Text))
        {
            TextPopup.Show("text_popup_text_havenotname");
            return;
        }
        onFinish?.Invoke(inputField.Text);
        Hide();
    }

    public override void Hide()
    {
        base.Hide();
        ShowOthers();
    }

    public void Update() => KeyboardActive = Runtime.TextInput.IsKeyboardShown;

    protected override void OnCreate()
    {
        base.OnCreate();
        confirmBtn.Clicked.Add(OnConfirmInput);
        inputField.Submitted.Add(_ => OnConfirmInput());
    }
}
