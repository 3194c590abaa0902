namespace Velkora.Game.Ui;

/// <summary>A player's standing in a ranking with prizes.</summary>
public class RankItemData : WQItemDataBase
{
    public string? playerName;
    public int avatarId;
    public string? id, clanName;
    public int clanId, clanIconId;

    /// <summary>The rank, starting at 1.</summary>
    public int rank;
    public int score;
    public bool hasPrize;
    public PrizeData[]? prizeData;

    /// <summary>The chest that the prize comes in. Without one, it depends on the rank.</summary>
    public ChestType chestType = ChestType.None;

    /// <summary>Whether this counts as the player's own entry, whatever its ID is.</summary>
    public bool isFocus;

    public bool IsCurrentUser => isFocus || id == PlayerStatus.Instance.Id;

    public ChestType Chest => chestType != ChestType.None ? chestType : (ChestType)Math.Clamp(rank - 1, 0, (int)ChestType.Brown);

    public void GetChestType(PrizeID prizeID) => chestType = PrizeData.GetChestType(prizeID);
}
