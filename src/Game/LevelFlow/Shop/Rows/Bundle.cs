namespace Velkora.Game.LevelFlow;

/// <summary>A row of the shop that sells a bundle of coins, boosters and unlimited lives.</summary>
public sealed class Bundle : CoinItem
{
    static readonly string[] icons = ["star", "gift", "coins-pile", "chest-wood", "chest-silver", "chest-gold", "safe"];

    /// <summary>The titles of the bundles. The first entry whose word occurs in the product's id applies.</summary>
    static readonly (string Word, string Text, string Key)[] titles =
    [
        ("luxury", "Small Pack", "small_pack_shop"),
        ("giant", "Super Pack", "shop_text_itembundle_superbundle"),
        ("mega", "Large Pack", "large_pack_shop"),
        ("super", "Medium Pack", "medium_pack_shop"),
        ("starter", "Starter Pack", "starter_bundle_title"),
        ("king", "Mega Pack", "shop_text_itembundle_megabundle"),
        ("royal", "Ultra Pack", "Ultra_pacp_shop"),
    ];

    public required OfferCard Card { get; init; }
    public required Goods Goods { get; init; }
    public required SceneObject bestValueObj, decorImg;

    public static Bundle Build(ClaimPrizeSpawner spawner)
    {
        var row = Lists.NewRow(OfferCard.Height);
        var card = new OfferCard(row, PanelLook.Blue, icons[0]);
        var bundle = row.FinishRow(new Bundle
        {
            Card = card,
            Goods = new(card.Tiles, card.Tiles, OfferCard.TilePicture),
            costTM = card.Price,
            discountTM = card.AddDiscount(),
            bestValueObj = card.AddFlag("shop_text_bestvalue"),
            decorImg = card.Icon.Rect.AddShape(Sparkles.Others, Place.Fill(-14)).Object,
            icon = IconOf(card.Icon, icons),
            prizeSpawner = spawner,
        });
        card.Buy.Clicked.Add(bundle.OnBuyButtonClick);
        return bundle;
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var bundle = data.Cast<BundleData>();
        Goods.Show(bundle);
        Card.ApplyLook(bundle.isSpecial ? PanelLook.Orange : bundle.isLuxury ? PanelLook.Pink : PanelLook.Blue);
        (decorImg.Active, bestValueObj.Active) = (bundle.isSpecial, bundle.isBestValue);
        ShowTitle(bundle);
    }

    protected override void Grant(CoinItemData pack)
    {
        if (pack.packID == ItemID.com_qorvex_starterpack) PlayerStatus.Instance.StartBundleBought = true;
        UserAssistant.ClaimPrizes(pack.ToPrizeData(), $"{pack.packID}");
    }

    protected override void OnBuySuccess(CoinItemData pack)
    {
        PresentBundle(pack, pack.Cast<BundleData>().boosterDatas.Select(booster => (booster.id, booster.Amount)));
        if (pack.packID == ItemID.com_qorvex_starterpack) Project.OnStarterBought.SafeInvoke();
    }

    void ShowTitle(BundleData bundle)
    {
        string id = $"{bundle.packID}".ToLowerInvariant();
        var (word, text, key) = titles.FirstOrDefault(title => id.Contains(title.Word));
        Card.Title.Write(word == null ? bundle.title : LocalizationManager.Instance.HasText(key) ? key : text);
    }
}
