namespace Velkora.Game.Ui;

/// <summary>A player's picture in its frame.</summary>
public sealed class AvatarIcon : Component
{
    public required Image icon, frame;

    public void SetAvatar(int avatarIndex, int frameIndex)
    {
        icon.Picture = MenuSpriteManager.Instance!.GetAvatarIconSprite(avatarIndex);
        frame.Picture = MenuSpriteManager.Instance.GetFrameIconSprite(frameIndex);
    }

    public void SetAvatar(int avatarFrameIndex) =>
        SetAvatar(avatarFrameIndex % MenuSpriteManager.FrameStep, avatarFrameIndex / MenuSpriteManager.FrameStep);
}

public static class AvatarIcons
{
    public static AvatarIcon AddAvatar(this RectTransform parent, float size, Place? place = null)
    {
        const float InFrame = 0.72f;
        var face = parent.Put(place ?? Place.Middle(size, size), new Sizing { MinWidth = size });
        var rect = (RectTransform)face.Transform;
        return face.Object.Add(new AvatarIcon { icon = rect.AddImage(size * InFrame), frame = rect.AddImage(size) });
    }
}
