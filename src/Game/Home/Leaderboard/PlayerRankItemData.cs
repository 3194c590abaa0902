namespace Velkora.Game.Home;

/// <summary>A player's standing in the world or in a country.</summary>
public sealed class PlayerRankItemData : WQItemDataBase
{
    public string? playerName, id, countryId;

    /// <summary>Frame and avatar in one number.</summary>
    public int playerAvatar;

    /// <summary>From 1.</summary>
    public int rank;
    public int level;

    /// <summary>The row shows none of these.</summary>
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
