namespace Velkora.Game.Ui;

public enum PrizeState { Locked, Claimed, Unclaim }

/// <summary>A prize, or a chest of them, as an entry of a list.</summary>
public class PrizeItemData : WQItemDataBase
{
    public PrizeID prizeID;
    public PrizeState prizeState;
    public int prizeNum;

    /// <summary>What is in the chest; nothing for a single prize.</summary>
    public Dictionary<PrizeID, int>? chestPrizes;

    public bool IsInfinite => ToPrizeData().PrizeInfinite;
    public bool ContainsX2Reward => ToPrizeData().ContainsX2Reward;
    public bool HasChest => chestPrizes is { Count: > 0 };

    /// <summary>The one prize, or the chest that several come in.</summary>
    /// <param name="chestId">Without one, their number chooses it.</param>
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

    /// <summary>Of a prize that comes twice, the later amount holds.</summary>
    public static Dictionary<PrizeID, int> PrizeDataToDict(PrizeData[] prizes)
    {
        Dictionary<PrizeID, int> amounts = [];
        foreach (var prize in prizes) amounts[prize.itemID] = prize.number;
        return amounts;
    }

    /// <summary>x250, or the time in the prize's name: 15m, 1h.</summary>
    public string GetNumberText() => IsInfinite ? new PrizeData(prizeID, 1).GetPrizeNumber() : $"x{prizeNum}";

    public PrizeData[] ChestItemToPrizeData() => PrizeData.FromChestPrize(chestPrizes ?? []);
    public PrizeData ToPrizeData() => new(prizeID, prizeNum);
    public PrizeData[] GetAllPrizes() => HasChest ? ChestItemToPrizeData() : [ToPrizeData()];
    public ChestType IdToChestType() => ChestItem.TypeFromChestId(prizeID);
}
