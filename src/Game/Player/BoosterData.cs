namespace Velkora.Game.Player;

/// <summary>One kind of booster.</summary>
public sealed class BoosterData
{
    public ItemID id;
    [Stored] int amount;

    public BoosterData() { }
    public BoosterData(ItemID id, int amount) => (this.id, this.amount) = (id, amount);

    /// <summary>How many the player has.</summary>
    public int Amount
    {
        get => amount;
        set
        {
            amount = value;
            BoosterStatus.Instance.Save();
        }
    }

    /// <summary>The player has been shown that there is such a booster.</summary>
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

    /// <summary>The player has come far enough for it. Where nothing is configured, everybody has.</summary>
    public bool isUnlock => BoosterConfig.Instance.allBoosterConfigs.cl.Count == 0
        || BoosterConfig.Instance[id] is { } booster && PlayerStatus.Instance.Level >= booster.unlockLevel;
}
