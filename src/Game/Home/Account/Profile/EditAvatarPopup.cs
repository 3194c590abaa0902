namespace Velkora.Game.Home;

/// <summary>Lets the player try on avatars and frames. Closing it without saving keeps the old ones.</summary>
public sealed class EditAvatarPopup : InstantiateSingletonPopup<EditAvatarPopup>
{
    public required AvatarIcon avatar;
    public required Label txtName;
    public required LookPicker picker;
    public required Button btnEditName, saveBtn;

    public static EditAvatarPopup Build()
    {
        var frame = new Dialog("avatar_popup_text_title");
        frame.Body.Object.Get<Column>()!.Spacing = 36;
        var preview = frame.Body.AddShape(ShowcaseLook.Calm).Rect;
        preview.Object.Add(new Sizing { Height = 300 });
        var words = preview.AddColumn(22, Spot.Left, Place.Fill(326, 0, 24, 8));
        return frame.Finish(new EditAvatarPopup
        {
            avatar = preview.AddAvatar(270, Place.On(Spot.Left, 270, 270, x: 30)),
            txtName = words.AddLabel("", Lettering.Plain(56)),
            btnEditName = words.AddButton(ButtonLook.Violet, "avatar_popup_button_rename", "edit", ButtonSize.Small),
            picker = LookPicker.Build(frame.Body),
            saveBtn = frame.AddButton(ButtonLook.Green, "avatar_popup_button_save"),
        });
    }

    public void Show()
    {
        picker.Open();
        Refresh();
        Show(overlay: true);
    }

    public void OnSaveClick()
    {
        picker.Save();
        Hide();
    }

    public void OnEditNameClick() => InputNamePopup.RenamePlayer();

    protected override void OnCreate()
    {
        base.OnCreate();
        saveBtn.Clicked.Add(OnSaveClick);
        btnEditName.Clicked.Add(OnEditNameClick);
        picker.Changed.Add(Refresh);
        Listen(PlayerStatus.Instance.OnVariableChange, Refresh);
    }

    /// <summary>Updates the preview to the selected look, and to the player's name, which can change in the meantime.</summary>
    void Refresh()
    {
        avatar.SetAvatar(picker.selectedAvatarIndex, picker.selectedFrameIndex);
        txtName.Text = PlainName.Of(PlayerStatus.Instance.PlayerName);
    }
}
