namespace Velkora.Game.Ui;

public enum PrizeState { Locked, Claimed, Unclaim }

/// <summary>A prize, or a chest of them, as an entry of a list.</summary>
public class PrizeItemData : WQItemDataBase
{
    public PrizeID prizeID;
    public PrizeState prizeState;
    public int prizeNum;

    /// <summary>The contents of a chest, or null for a single prize.</summary>
    public Dictionary<PrizeID, int>? chestPrizes;

    public bool IsInfinite => ToPrizeData().PrizeInfinite;
    public bool ContainsX2Reward => ToPrizeData().ContainsX2Reward;
    public bool HasChest => chestPrizes is { Count: > 0 };

    /// <summary>Returns the entry for a single prize, or for the chest that several prizes come in.</summary>
    /// <param name="chestId">The chest for several prizes. By default, it depends on how many there are.</param>
    public static PrizeItemData Of(PrizeData[] prizes, PrizeID chestId = PrizeID.None) => prizes switch
    {
        [] => new(),
        [var only] => new() { prizeID = only.itemID, prizeNum = only.number },
        _ => new()
        {
            prizeID = chestId != PrizeID.None ? chestId : PrizeData.GetChestType(prizes.Length),
            prizeNum = 1,
            chestPrizes = PrizeDataToDict(prizes),
        },
    };

    /// <summary>Converts prizes into a dictionary. If a prize occurs twice, only the later amount is kept.</summary>
    public static Dictionary<PrizeID, int> PrizeDataToDict(PrizeData[] prizes)
    {
        Dictionary<PrizeID, int> amounts = [];
        foreach (var prize in prizes) amounts[prize.itemID] = prize.number;
        return amounts;
    }

    /// <summary>Returns the amount, such as "x250", or the duration in the prize's name, such as "15m" or "1h".</summary>
    public string GetNumberText() => IsInfinite ? new PrizeData(prizeID, 1).GetPrizeNumber() : $"x{prizeNum}";

    public PrizeData[] ChestItemToPrizeData() => PrizeData.FromChestPrize(chestPrizes ?? []);
    public PrizeData ToPrizeData() => new(prizeID, prizeNum);
    public PrizeData[] GetAllPrizes() => HasChest ? ChestItemToPrizeData() : [ToPrizeData()];
    public ChestType IdToChestType() => ChestItem.TypeFromChestId(prizeID);
}
