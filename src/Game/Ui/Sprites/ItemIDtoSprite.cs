namespace Velkora.Game.Ui;

/// <summary>The pictures of all prizes. If a prize occurs twice, its first entry counts.</summary>
public sealed class ItemIDtoSprite
{
    public SpriteID[] spriteIDs = [];

    public static ItemIDtoSprite Instance => ResourceManager.Get<ItemIDtoSprite>();

    public static Picture? GetSprite(SpriteID entry) => Art.Load(entry.spriteRef);
    public Picture? GetSprite(PrizeID id) => Find(id) is { } entry ? GetSprite(entry) : null;
    public float GetScale(PrizeID id) => Find(id)?.scale ?? 1;
    public Vector2 GetPivot(PrizeID id) => Find(id)?.customPivot ?? new(0.5f);

    SpriteID? Find(PrizeID id) => Array.Find(spriteIDs, entry => entry.ItemID == id);
}

public sealed class SpriteID
{
    public PrizeID ItemID;
    public AssetReference<Picture> spriteRef = new();
    public float scale;
    public Vector2 customPivot = new(0.5f);
}
