using Velkora.Game.Home;

namespace Velkora.Game.LevelFlow;

/// <summary>A pack for real money that refills all lives and adds coins and a booster.</summary>
public sealed class RefillLifePack : Component
{
    const string RefillLifePackKey = "RefillLifePack";

    public required RefillLifeConfig config;
    public required Image imgBooster;
    public required Label txtDiscount, txtCoin, txtBooster, txtCost, txtLife;
    public required Button btnBuy;

    public Event OnBuySuccessEvent { get; } = new();

    public static RefillLifePack Build(RectTransform parent)
    {
        var look = PanelLook.Orange;
        var card = parent.AddShape(look.Plate).Rect;
        card.Object.Add(new Sizing { Height = 478 });
        var title = card.AddText("lives_pack_text_title", Lettering.Outlined(58, 7, 5, 1.5f).On(look.Edge), Place.Top(116, 44, 0, 230));
        title.Alignment = Spot.Left;
        var tiles = card.AddRow(spacing: 22, spreads: true, Place.Top(176, 40, 116, 40));
        var (lives, coins, boosters) = (AddTile("heart"), AddTile("coin"), AddTile("hammer"));
        var buy = card.AddButton(ButtonLook.Green, size: ButtonSize.Medium with { Height = 120 }, place: Place.Bottom(120, 220, 38, 220));
        return card.Object.Add(new RefillLifePack
        {
            config = RefillLifeConfig.Instance,
            txtLife = lives,
            txtCoin = coins,
            txtBooster = boosters,
            imgBooster = boosters.Transform.Parent!.Object.GetBelow<Image>(includeInactive: true)!,
            txtDiscount = card.AddSeal("", "lives_pack_text_off", Place.On(Spot.TopRight, Seal.Size, Seal.Size, -30, -84)),
            txtCost = buy.AddLabel(),
            btnBuy = buy.TrackedAs(ButtonID.ShopItem),
        });

        Label AddTile(string icon)
        {
            var amount = tiles.AddTile(icon, "", picture: 96);
            amount.Style = amount.Style.On(look.Edge);
            return amount;
        }
    }

    public void SetData()
    {
        RefillLifeData.Instance.CurrentPack = config.packID;
        txtDiscount.Text = $"{config.discount}%";
        txtCoin.Text = $"+{config.coinNum:N0}";
        txtLife.Text = $"{PlayerStatus.Instance.lifeInfo.MaxLife}";
        imgBooster.Picture = ItemIDtoSprite.Instance.GetSprite(config.booster.itemID);
        txtBooster.Text = $"x{config.booster.number}";
        txtCost.Text = InAppManager.Instance!.GetPriceString(config.packID);
    }

    public void OnBuyClick()
    {
        var where = HomeManager.Instance != null ? PurchaseLocation.HomeMenu : PurchaseLocation.RetryPopup;
        InAppManager.Instance!.PurchaseProduct(RefillLifeData.Instance.CurrentPack, OnBuyDone, where, Grant);
    }

    public void OnBuyDone(bool success)
    {
        if (success) OnBuySuccessEvent.SafeInvoke();
    }

    protected override void OnCreate() => btnBuy.Clicked.Add(OnBuyClick);

    /// <summary>Updates the pack, because the player's maximum number of lives may have changed.</summary>
    protected override void OnEnable() => SetData();

    void Grant()
    {
        UserAssistant.ClaimPrizes([new(PrizeID.Coin, config.coinNum), config.booster], RefillLifePackKey);
        PlayerStatus.Instance.lifeInfo.SetFullLive();
    }
}
