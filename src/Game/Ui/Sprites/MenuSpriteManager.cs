using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>
/// The pictures that players and teams can choose from, by index. Saved games contain these indexes, so only add pictures at the end.
/// </summary>
public sealed class MenuSpriteManager : Singleton<MenuSpriteManager>
{
    /// <summary>A frame and an avatar are stored as one number: frame × this + avatar.</summary>
    public const int FrameStep = 1000;

    const int WebAvatarSize = 100;

    readonly Dictionary<string, Picture> avatarUrlDict = [];

    /// <summary>The emblems of teams.</summary>
    public List<AssetReference<Picture>> spriteRefs = In("icons", [.. Enumerable.Range(1, 12).Select(number => $"team-{number:00}")]);

    public List<AssetReference<Picture>> avatarSpriteRefs =
        In("avatars", "fox", "bear", "cat", "dog", "frog", "koala", "lion", "owl", "panda", "penguin", "pig", "rabbit");

    public List<AssetReference<Picture>> frameSpriteRefs = In("frames", "wood", "silver", "gold", "season");

    public List<Picture?> AvatarSpriteList => GetSpriteList(avatarSpriteRefs);
    public List<Picture?> FrameSpriteList => GetSpriteList(frameSpriteRefs);

    public static Picture? GetSprite(int index, List<AssetReference<Picture>> list) =>
        index >= 0 && index < list.Count ? Art.Load(list[index]) : null;

    public static List<Picture?> GetSpriteList(List<AssetReference<Picture>> list) => list.ConvertAll(Art.Load);

    /// <summary>Resizes a picture so that its longer side has the given size.</summary>
    public static SKImage ResizeTextureWithAspect(SKImage source, int targetSize)
    {
        float aspect = (float)source.Width / source.Height;
        return aspect > 1
            ? ResizeTexture(source, targetSize, (int)MathF.Round(targetSize / aspect))
            : ResizeTexture(source, (int)MathF.Round(aspect * targetSize), targetSize);
    }

    public static SKImage ResizeTexture(SKImage source, int width, int height)
    {
        var size = new SKImageInfo(Math.Max(1, width), Math.Max(1, height));
        using var surface = SKSurface.Create(size);
        surface.Canvas.DrawImage(source, size.Rect, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return surface.Snapshot();
    }

    public Picture? GetAvatarIconSprite(int index) => GetSprite(index, avatarSpriteRefs);
    public Picture? GetFrameIconSprite(int index) => GetSprite(index, frameSpriteRefs);
    public Picture? GetClanIconSprite(int index) => GetSprite(index, spriteRefs);

    public int GetRandomFrameAvatar()
    {
        int frame = Runtime.Random.Range(0, frameSpriteRefs.Count - 1);
        return frame * FrameStep + Runtime.Random.Range(0, avatarSpriteRefs.Count - 1);
    }

    /// <summary>Returns a picture that has been downloaded before. Any other is downloaded now and passed to the callback.</summary>
    public Picture? LoadAvatarUrl(string url, Action<Picture>? onLoadDone)
    {
        if (avatarUrlDict.TryGetValue(url, out var known)) return known;
        StartRoutine(LoadAvatar(url, onLoadDone));
        return null;
    }

    public IEnumerator LoadAvatar(string url, Action<Picture>? onLoadDone)
    {
        yield return ExternalPicture.Fetch(url, fetched =>
        {
            var picture = avatarUrlDict[url] = ExternalPicture.Of(ResizeTextureWithAspect(fetched, WebAvatarSize));
            Runtime.Log.Guard(() => onLoadDone?.Invoke(picture));
        });
    }

    static List<AssetReference<Picture>> In(string folder, params string[] names) =>
        [.. names.Select(name => new AssetReference<Picture>($"{folder}/{name}"))];
}
