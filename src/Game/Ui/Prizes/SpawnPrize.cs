namespace Velkora.Game.Ui;

/// <summary>A prize on the screen, with its data.</summary>
public sealed class SpawnPrize : Component
{
    public required PrizeValue prizeValue;
    public PrizeData prizeData = new();

    public PrizeID PrizeID => prizeData.itemID;
    public int PrizeNum => prizeData.number;

    public static bool IsInfinitePrize(PrizeData prize) => prize.PrizeInfinite;
    public static string GetPrizeNumber(PrizeData prize) => prize.PrizeInfinite ? prize.GetPrizeNumber() : $"x{prize.number}";

    public void SetData(PrizeID id, int value) => SetData(new PrizeData(id, value));

    public void SetData(PrizeData prize)
    {
        prizeData = prize;
        prizeValue.SetData(prize.itemID, prize.number, singleItem: true);
    }

    /// <summary>Does nothing: a doubled prize is paid twice, but still shows its single amount.</summary>
    public void MultiplyPrizeData(int factor) { }
}
