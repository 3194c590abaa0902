namespace Velkora.Game.Teams;

/// <summary>A friend's avatar, with a light that is green while they are online.</summary>
public sealed class FriendFace : Component
{
    static readonly RimmedPlate online = Light(new(ButtonLook.Green.Top, ButtonLook.Green.Bottom)), offline = Light(Palette.FrostLip);

    public required AvatarIcon Avatar { get; init; }
    public required Shape Lamp { get; init; }

    public static FriendFace Build(RectTransform parent, float size, Place? place = null)
    {
        var avatar = parent.AddAvatar(size, place);
        var lamp = ((RectTransform)avatar.Transform).AddShape(offline, Place.On(Spot.BottomRight, 36, 36, 2, 4));
        return avatar.Object.Add(new FriendFace { Avatar = avatar, Lamp = lamp });
    }

    public void Show(FriendListItemData friend)
    {
        Avatar.SetAvatar(friend.avatarId);
        Lamp.Look = friend.isOnline ? online : offline;
    }

    static RimmedPlate Light(Shade shade) => new(new(shade, 18), new(5, Color.White));
}
