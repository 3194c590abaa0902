using Velkora.Game.Home;

namespace Velkora.Game.LevelFlow;

/// <summary>A row of the shop that sells a pack of coins, and the base of the rows for bundles.</summary>
public class CoinItem : WQItemBase
{
    public const float Height = 320;

    static readonly string[] icons = ["coin", "coins-pile", "chest-wood", "chest-silver", "chest-gold", "safe"];

    public required Label costTM, discountTM;
    public Label? benefitTM;
    public StateChange? icon;

    /// <summary>
    /// Shows the prizes. Bundles use one that belongs to the page, so that it continues when the purchase removes their row.
    /// </summary>
    public ClaimPrizeSpawner? prizeSpawner;

    /// <summary>The spawner, or null if the shop has closed in the meantime.</summary>
    ClaimPrizeSpawner? OpenSpawner => prizeSpawner is { IsOn: true } ? prizeSpawner : null;

    public static PurchaseLocation Location => HomeManager.Instance != null ? PurchaseLocation.HomeShop : PurchaseLocation.IngameShop;

    public static CoinItem Build()
    {
        var row = Lists.NewRow(Height);
        row.Object.Add<Canvas>();
        row.AddShape(Plates.Card, Place.Fill());
        row.AddShape(new Halo(Palette.Gold), Place.On(Spot.Top, 200, 200));
        var picture = row.AddImage(150, Place.On(Spot.Top, 150, 150, y: 6));
        var amount = row.AddLabel("", Lettering.Heading with { Size = 54 }, Place.Top(64, 16, 128, 16));
        var buy = row.AddButton(ButtonLook.Green, size: ButtonSize.Small, place: Place.Bottom(92, 24, 26, 24)).TrackedAs(ButtonID.ShopItem);
        var item = row.FinishRow(new CoinItem
        {
            benefitTM = amount,
            costTM = buy.AddLabel(),
            discountTM = OfferCard.AddDiscount(row, fromRight: 0),
            icon = IconOf(picture, icons),
            prizeSpawner = row.AddClaimSpawner(),
        });
        buy.Clicked.Add(item.OnBuyButtonClick);
        return item;
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var pack = data.Cast<CoinItemData>();
        benefitTM?.WriteNumber(pack.benefit);
        discountTM.Text = $"-{pack.discount}%";
        discountTM.Transform.Parent!.Object.Active = pack.discount > 0;
        costTM.Text = InAppManager.Instance!.GetPriceString(pack.packID);
        icon?.ChangeState(pack.icon);
    }

    /// <summary>
    /// Buys the pack on display. The player gets this pack even if the row shows another one by the time the store answers.
    /// </summary>
    public void OnBuyButtonClick()
    {
        var pack = data!.Cast<CoinItemData>();
        InAppManager.Instance!.PurchaseProduct(pack.packID, OnBuyDone, Location, grant: () => Grant(pack));

        void OnBuyDone(bool success)
        {
            if (success) OnBuySuccess(pack);
            else OnBuyFail();
        }
    }

    public static void OnBuyFail() => Runtime.Current.Log.Error("Buy fail");

    protected static StateChange IconOf(Image picture, string[] names) =>
        picture.Object.Add(new SpriteChange { image = picture, sprites = [.. names.Select(Art.Find)] });

    /// <summary>Grants the goods, in the transaction that records the purchase.</summary>
    protected virtual void Grant(CoinItemData pack)
    {
        PlayerStatus.Instance.EarnCoin($"{pack.packID}", pack.benefit, "purchase");
        LifetimeTrackManager.MappingEarnGold(pack.benefit, EarnType.from_purc, source: 0);
    }

    /// <summary>Shows and reports what was granted.</summary>
    protected virtual void OnBuySuccess(CoinItemData pack)
    {
        OpenSpawner?.SpawnClaimPrize(PrizeID.Coin, pack.benefit);
        WQAnalytic.LogZEKCoinEarn(WQAnalytic.GamePlacement.Shop, pack.benefit);
    }

    /// <summary>Shows and reports the contents of a bundle, with the given boosters.</summary>
    protected void PresentBundle(CoinItemData bundle, IEnumerable<(ItemID Id, int Amount)> boosters)
    {
        OpenSpawner?.SpawnClaimPrize(bundle.ToPrizeData(), null);
        Project.OnBoosterButtonNeedRefresh.SafeInvoke();
        foreach (var (id, amount) in boosters) WQAnalytic.LogZEKBoosterEarned(WQAnalytic.GamePlacement.Bundle, id, amount);
        if (bundle.benefit > 0) WQAnalytic.LogZEKCoinEarn(WQAnalytic.GamePlacement.Bundle, bundle.benefit);
    }
}
