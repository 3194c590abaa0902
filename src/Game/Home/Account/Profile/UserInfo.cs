namespace Velkora.Game.Home;

/// <summary>The player's avatar on the home screen. Tapping it opens the profile.</summary>
public sealed class UserInfo : Component
{
    public required AvatarIcon avatarIcon;
    public required Button avatarBtn;

    public static UserInfo Build(RectTransform parent, float size, Place? place = null)
    {
        var button = parent.Put(place ?? Place.Middle(size, size), new SingleTouchButton { btnID = ButtonID.UserInfo });
        button.Object.Add<ButtonScaler>();
        var avatar = button.Rect.AddAvatar(size);
        avatar.isMainAvatar = true;
        return button.Object.Add(new UserInfo { avatarIcon = avatar, avatarBtn = button });
    }

    public void OnAvatarClick()
    {
        PopupManager.CreateNewInstance<EditProfilePopup>(PopupID.EditProfilePopup)!.ShowPopup(); // first, because if it fails, home stays
        HomeManager.Instance?.PlayHomeOutAnimation();
    }

    protected override void OnCreate()
    {
        Listen(avatarBtn.Clicked, OnAvatarClick);
        Listen(PlayerStatus.Instance.OnVariableChange, Refresh);
    }

    protected override void OnStart() => Refresh();

    void Refresh() => avatarIcon.SetAvatar(PlayerStatus.Instance.FrameAvatar);
}
