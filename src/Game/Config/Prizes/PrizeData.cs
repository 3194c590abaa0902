namespace Velkora.Game.Config;

/// <summary>
/// One prize: what, and how much of it. Of unlimited lives that is seconds. With 0 or 1, _1HourLive lasts an hour; _15MinuteLive and
/// _30MinuteLive last as long as they say, whatever the number.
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

    /// <summary>The minutes or hours in its name.</summary>
    public int InfiniteNumber => int.TryParse(string.Concat(itemID.ToString().Where(char.IsAsciiDigit)), out int number) ? number : 0;

    public static bool ContainsCoinPrize(PrizeData[] prizes) => prizes.Any(prize => prize.IsCoinPrize);
    public static bool ContainsLivePrize(PrizeData[] prizes) => prizes.Any(prize => prize.itemID.NameContains("Live"));
    public static int GetCoinReward(PrizeData[] prizes) => prizes.FirstOrDefault(prize => prize.IsCoinPrize)?.number ?? 0;

    /// <summary>The chest that so many prizes come in.</summary>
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

    /// <summary>Lets a text say an amount of time, such as 15m or 1.5h, in the player's language. Others stay as they are.</summary>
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

    /// <summary>The amount as it stands beside the prize's picture: 250, x3, 15m, 1.5h.</summary>
    public string GetPrizeNumber()
    {
        if (!PrizeInfinite) return IsCoinPrize ? $"{number:N0}" : $"x{number}";
        if (number is 0 or 1) return $"{InfiniteNumber}{(IsHourPrize ? "h" : "m")}";
        float hours = number / 3600f;
        return hours < 1 ? $"{hours * 60}m" : hours == (int)hours ? $"{(int)hours}h" : $"{hours:F1}h";
    }
}
