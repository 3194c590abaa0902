namespace Velkora.Game.Config;

/// <summary>The rules that the content check applies to prizes that are given together.</summary>
public static class PrizeRules
{
    /// <summary>The most prizes that a chest has room to show.</summary>
    public const int MaxInChest = 4;

    public static IEnumerable<string> Faults(string field, IReadOnlyList<PrizeData> prizes)
    {
        foreach (var prize in prizes.Where(prize => !Pays(prize))) yield return $"{field}: {prize.number} of {prize.itemID} pays nothing";
        foreach (var (id, _) in prizes.CountBy(prize => prize.itemID).Where(same => same.Value > 1))
            yield return $"{field}: {id} appears twice";
        if (prizes.Count > MaxInChest) yield return $"{field}: a chest holds {MaxInChest} prizes at most";
    }

    static bool Pays(PrizeData prize) => prize.itemID switch
    {
        >= PrizeID.Coin and <= PrizeID.HammerBooster or PrizeID.CustomUnlimitedLive => prize.number > 0,
        PrizeID._15MinuteLive or PrizeID._30MinuteLive or PrizeID._1HourLive => true,
        _ => false,
    };
}
