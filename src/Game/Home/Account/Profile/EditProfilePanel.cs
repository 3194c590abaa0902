namespace Velkora.Game.Home;

/// <summary>The choice of an avatar and a frame, as part of another popup. Unused: the game opens <see cref="EditAvatarPopup"/>.</summary>
public sealed class EditProfilePanel : Component
{
    public required LookPicker picker;
    public required Button saveBtn;

    public Event OnEndEdit { get; } = new();

    public static EditProfilePanel Build(RectTransform parent)
    {
        var column = parent.AddColumn(30);
        column.Object.Get<Column>()!.Stretches = true;
        column.Object.Active = false;
        return column.Object.Add(new EditProfilePanel
        {
            picker = LookPicker.Build(column),
            saveBtn = column.AddButton(ButtonLook.Green, "avatar_popup_button_save"),
        });
    }

    public void Show()
    {
        picker.Open();
        Object.Active = true;
    }

    public void OnSaveClick()
    {
        picker.Save();
        Hide();
    }

    public void Hide()
    {
        Object.Active = false;
        OnEndEdit.SafeInvoke();
    }

    protected override void OnCreate() => Listen(saveBtn.Clicked, OnSaveClick);
}
