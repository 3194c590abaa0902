namespace Velkora.Game.LevelFlow;

/// <summary>The row of the shop for the bundle that also removes ads.</summary>
public sealed class BundleComboVip : CoinItem
{
    public required Goods Goods { get; init; }

    public static BundleComboVip Build(ClaimPrizeSpawner spawner)
    {
        var row = Lists.NewRow(OfferCard.Height);
        var card = new OfferCard(row, PanelLook.Violet, "no-ads", "shop_text_noads_bundle");
        var combo = row.FinishRow(new BundleComboVip
        {
            Goods = new(card.Tiles, card.Tiles, OfferCard.TilePicture),
            costTM = card.Price,
            discountTM = card.AddDiscount(),
            prizeSpawner = spawner,
        });
        card.Buy.Clicked.Add(combo.OnBuyButtonClick);
        return combo;
    }

    public override void SetData(WQItemDataBase data)
    {
        data.isDisable = PlayerStatus.Instance.RemoveAds;
        if (data.isDisable) Object.Active = false;
        else
        {
            base.SetData(data);
            Goods.Show(data.Cast<BundleComboVipData>());
        }
    }

    protected override void Grant(CoinItemData pack)
    {
        PlayerStatus.Instance.RemoveAds = true;
        UserAssistant.ClaimPrizes(pack.ToPrizeData(), $"{pack.packID}");
    }

    protected override void OnBuySuccess(CoinItemData pack)
    {
        var combo = pack.Cast<BundleComboVipData>();
        PresentBundle(combo, Goods.Boosters.Keys.Select(booster => (booster, combo.AmountOf(booster) ?? 0)));
        Project.OnNoAdsBought.SafeInvoke();
    }
}
