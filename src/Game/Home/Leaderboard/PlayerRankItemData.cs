namespace Velkora.Game.Home;

/// <summary>A player's place in the world or country ranking.</summary>
public sealed class PlayerRankItemData : WQItemDataBase
{
    public string? playerName, id, countryId;

    /// <summary>The frame and the avatar, combined into one number.</summary>
    public int playerAvatar;

    /// <summary>The player's rank, from 1.</summary>
    public int rank;
    public int level;

    /// <summary>Not shown in the row.</summary>
    public string? avatarUrl, facebookId;
    public int playerFrame, clanImgId, score, totalTimeComplete;

    public Picture? iconSprite { get; private set; }
    public Event OnSpriteLoaded { get; } = new();

    public bool IsCurrentUser => id == PlayerStatus.Instance.Id;

    public void LoadSprite(Picture? sprite)
    {
        iconSprite = sprite;
        OnSpriteLoaded.SafeInvoke();
    }
}
