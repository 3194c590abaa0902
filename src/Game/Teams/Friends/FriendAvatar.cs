namespace Velkora.Game.Teams;

/// <summary>A friend's avatar, with a dot that is green while they are online.</summary>
public sealed class FriendAvatar : Component
{
    static readonly RimmedPlate online = Dot(new(ButtonLook.Green.Top, ButtonLook.Green.Bottom)), offline = Dot(Palette.FrostLip);

    public required AvatarIcon Avatar { get; init; }
    public required Shape StatusDot { get; init; }

    public static FriendAvatar Build(RectTransform parent, float size, Place? place = null)
    {
        var avatar = parent.AddAvatar(size, place);
        var dot = ((RectTransform)avatar.Transform).AddShape(offline, Place.On(Spot.BottomRight, 36, 36, 2, 4));
        return avatar.Object.Add(new FriendAvatar { Avatar = avatar, StatusDot = dot });
    }

    public void Show(FriendListItemData friend)
    {
        Avatar.SetAvatar(friend.avatarId);
        StatusDot.Look = friend.isOnline ? online : offline;
    }

    static RimmedPlate Dot(Shade shade) => new(new(shade, 18), new(5, Color.White));
}
