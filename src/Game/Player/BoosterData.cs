namespace Velkora.Game.Player;

/// <summary>A number of boosters of one kind, which the player owns or a bundle contains.</summary>
public sealed class BoosterData
{
    public ItemID id;
    [Stored] int amount;

    public BoosterData() { }
    public BoosterData(ItemID id, int amount) => (this.id, this.amount) = (id, amount);

    public int Amount
    {
        get => amount;
        set
        {
            amount = value;
            BoosterStatus.Instance.Save();
        }
    }

    /// <summary>Whether the player has been told that the booster is unlocked.</summary>
    [field: Stored]
    public bool UnlockShowed
    {
        get;
        set
        {
            field = value;
            BoosterStatus.Instance.Save();
        }
    }

    /// <summary>Whether the player's level unlocks the booster. Without a configuration, all boosters are unlocked.</summary>
    public bool isUnlock => BoosterConfig.Instance.allBoosterConfigs.cl.Count == 0
        || BoosterConfig.Instance[id] is { } booster && PlayerStatus.Instance.Level >= booster.unlockLevel;
}
