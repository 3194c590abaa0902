namespace Velkora.Game.LevelFlow;

/// <summary>Shows the contents of a bundle as six tiles: coins, unlimited lives and the four boosters.</summary>
public sealed class Goods
{
    static readonly (ItemID Id, string Icon)[] kinds =
    [
        (ItemID.DrillBooster, "drill"), (ItemID.BroomBooster, "broom"), (ItemID.MagnetBooster, "magnet"), (ItemID.HammerBooster, "hammer"),
    ];

    /// <param name="head">The row for coins and lives.</param>
    /// <param name="rest">The row for the boosters, which may be the same.</param>
    public Goods(RectTransform head, RectTransform rest, float picture)
    {
        Coins = AddTile(head, "coins-pile", picture);
        Lives = AddTile(head, "heart-unlimited", picture);
        Lives.Object.Add<LocalizedText>();
        Boosters = kinds.ToDictionary(kind => kind.Id, kind => AddTile(rest, kind.Icon, picture));
    }

    public Label Coins { get; }
    public Label Lives { get; }
    public Dictionary<ItemID, Label> Boosters { get; }

    /// <summary>Adds a flat tile to a card's row.</summary>
    public static Label AddTile(RectTransform row, string icon, float picture)
    {
        var label = row.AddTile(icon, "", Plates.Tile, picture);
        label.Style = label.Style with { Size = Math.Min(label.Style.Size, picture / 2) };
        return label;
    }

    /// <summary>Writes a duration such as "2 hr" or "30 min" in the player's language.</summary>
    public static void ShowTime(Label label, int seconds)
    {
        var text = label.Get<LocalizedText>()!;
        (text.key, label.Text) = ("", ClockUtil.SecondToHours(seconds));
        PrizeData.CheckTimeLocalize(label.Text, text);
    }

    public void Show(BundleData bundle) => Show(bundle.benefit, bundle.healthTime, bundle.AmountOf);
    public void Show(BundleComboVipData combo) => Show(combo.coin, combo.infLive, combo.AmountOf);

    void Show(int coins, int seconds, Func<ItemID, int?> amountOf)
    {
        Coins.WriteNumber(coins);
        ShowTime(Lives, seconds);
        Lives.Transform.Parent!.Object.Active = seconds != 0;
        foreach (var (booster, label) in Boosters) label.Text = $"x{amountOf(booster)}";
    }
}
