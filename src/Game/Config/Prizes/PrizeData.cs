namespace Velkora.Game.Config;

/// <summary>
/// A prize and its amount. For unlimited lives, the amount is in seconds: _1HourLive lasts an hour if it is 0 or 1, while
/// _15MinuteLive and _30MinuteLive ignore it and last as long as their names say.
/// </summary>
public sealed class PrizeData
{
    public PrizeID itemID;
    public int number;

    public PrizeData() { }

    public PrizeData(PrizeID itemID, int number) => (this.itemID, this.number) = (itemID, number);

    public bool PrizeInfinite => InfiniteNumber > 0;
    public bool IsMinutePrize => itemID.NameContains("Minute");
    public bool IsHourPrize => itemID.NameContains("Hour");
    public bool ContainsX2Reward => itemID.NameContains("CoinDouble");
    public bool IsCoinPrize => itemID == PrizeID.Coin;

    /// <summary>The number of minutes or hours in the prize's name, or 0 if there is none.</summary>
    public int InfiniteNumber => int.TryParse(string.Concat(itemID.ToString().Where(char.IsAsciiDigit)), out int number) ? number : 0;

    public static bool ContainsCoinPrize(PrizeData[] prizes) => prizes.Any(prize => prize.IsCoinPrize);
    public static bool ContainsLivePrize(PrizeData[] prizes) => prizes.Any(prize => prize.itemID.NameContains("Live"));
    public static int GetCoinReward(PrizeData[] prizes) => prizes.FirstOrDefault(prize => prize.IsCoinPrize)?.number ?? 0;

    /// <summary>Returns the chest for this number of prizes.</summary>
    public static PrizeID GetChestType(int number) =>
        number < 2 ? PrizeID.WoodenChest : number < 4 ? PrizeID.SilverChest : PrizeID.GoldenChest;

    public static ChestType GetChestType(PrizeID prizeID) => prizeID switch
    {
        PrizeID.WoodenChest => ChestType.Brown,
        PrizeID.SilverChest => ChestType.Silver,
        PrizeID.GoldenChest => ChestType.Golden,
        PrizeID.LegendChest => ChestType.Legend,
        _ => ChestType.None,
    };

    public static PrizeData[] FromChestPrize(Dictionary<PrizeID, int> chestPrizes) =>
        [.. chestPrizes.Select(prize => new PrizeData(prize.Key, prize.Value))];

    /// <summary>Shows a duration such as 15m or 1.5h in the player's language. Leaves other texts unchanged.</summary>
    public static void CheckTimeLocalize(string? data, LocalizedText txtChangeL)
    {
        string? key = data?.LastOrDefault() switch
        {
            'h' => "shop_text_itembundle_time_hour",
            'm' => "shop_text_itembundle_time_minute",
            _ => null,
        };
        if (key == null) return;
        (txtChangeL.key, txtChangeL.replaceValueFirst) = (key, data![..^1]);
        txtChangeL.OnLanguageChange();
    }

    public PrizeData Clone() => new(itemID, number);

    /// <summary>Returns the amount as shown next to the prize's picture: 250, x3, 15m, 1.5h.</summary>
    public string GetPrizeNumber()
    {
        if (!PrizeInfinite) return IsCoinPrize ? $"{number:N0}" : $"x{number}";
        if (number is 0 or 1) return $"{InfiniteNumber}{(IsHourPrize ? "h" : "m")}";
        float hours = number / 3600f;
        return hours < 1 ? $"{hours * 60}m" : hours == (int)hours ? $"{(int)hours}h" : $"{hours:F1}h";
    }
}
