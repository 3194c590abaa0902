using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>A player's avatar in its frame.</summary>
public sealed class AvatarIcon : Component
{
    public const string FileName = "avatar.png";

    Routine? download;

    public required Image icon, frame;

    /// <summary>Whether this is the player's own avatar. If it comes from the web, it is saved for the next start.</summary>
    public bool isMainAvatar;

    /// <summary>Saves a picture as a PNG in the data folder, even if the file name points elsewhere.</summary>
    public static void SaveTextureToFile(SKImage texture, string fileName)
    {
        using var png = texture.Encode(SKEncodedImageFormat.Png, 100);
        DataFiles.Write(Path.GetFileName(fileName), png.ToArray());
    }

    public void SetAvatar(int avatarIndex, int frameIndex)
    {
        icon.Picture = MenuSpriteManager.Instance!.GetAvatarIconSprite(avatarIndex);
        frame.Picture = MenuSpriteManager.Instance.GetFrameIconSprite(frameIndex);
    }

    public void SetAvatar(int avatarFrameIndex) =>
        SetAvatar(avatarFrameIndex % MenuSpriteManager.FrameStep, avatarFrameIndex / MenuSpriteManager.FrameStep);

    /// <summary>Shows a picture from the web. The current one stays until it has loaded.</summary>
    public void SetAvatar(string avatarUrl)
    {
        if (isMainAvatar) LoadTextureFromFile(FileName);
        download?.Stop();
        if (Object.IsLive) download = StartRoutine(ExternalPicture.Fetch(avatarUrl, ShowFetched));
    }

    /// <param name="filePath">A full path, or a file name in the data folder.</param>
    public void LoadTextureFromFile(string filePath)
    {
        if (DataFiles.ReadBytes(filePath) is { } bytes && ExternalPicture.Decode(bytes) is { } kept)
            icon.Picture = ExternalPicture.Of(kept);
    }

    void ShowFetched(SKImage fetched)
    {
        icon.Picture = ExternalPicture.Of(fetched);
        if (isMainAvatar) SaveTextureToFile(fetched, FileName);
    }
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
