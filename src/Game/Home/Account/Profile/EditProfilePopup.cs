namespace Velkora.Game.Home;

/// <summary>The player's own profile, from where they can change their name and their look.</summary>
public sealed class EditProfilePopup : InstantiateSingletonPopup<EditProfilePopup>
{
    public required ProfileCard card;
    public required Button editProfileBtn, editNameBtn;
    public required EditProfilePanel editProfilePanel;

    public static EditProfilePopup Build()
    {
        var frame = new Dialog("profile_popup_text_title");
        var card = new ProfileCard(frame.Body);
        return frame.Finish(new EditProfilePopup
        {
            card = card,
            editNameBtn = card.NameRow.AddButton(ButtonLook.Violet, icon: "edit", size: ButtonSize.Round(88)),
            editProfileBtn = frame.AddButton(ButtonLook.Green, "profile_popup_button_edit"),
            editProfilePanel = EditProfilePanel.Build(frame.Body),
        });
    }

    public void ShowPopup()
    {
        var player = PlayerStatus.Instance;
        Refresh();
        card.ShowFacts(player.Level, player.FirstTryWin, player.FirstSignInTime);
        Show(overlay: true, hideCompletedCallback: SlideHomeIn);
    }

    public void OnEditProfileClick() => PopupManager.CreateNewInstance<EditAvatarPopup>(PopupID.EditAvatarPopup)!.Show();

    protected override void OnCreate()
    {
        base.OnCreate();
        editProfileBtn.Clicked.Add(OnEditProfileClick);
        editNameBtn.Clicked.Add(InputNamePopup.RenamePlayer);
        Listen(PlayerStatus.Instance.OnVariableChange, Refresh);
    }

    void Refresh() => card.ShowPlayer(PlayerStatus.Instance.PlayerName, PlayerStatus.Instance.FrameAvatar);
}
