using Velkora.Game.Home;

namespace Velkora.Game.LevelFlow;

/// <summary>All lives for money, with coins and a booster.</summary>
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
        var card = new PackCard(parent, "lives_pack_text_title");
        var (lives, coins, boosters) = (card.AddTile("heart"), card.AddTile("coin"), card.AddTile("hammer"));
        return card.Rect.Object.Add(new RefillLifePack
        {
            config = RefillLifeConfig.Instance,
            txtLife = lives,
            txtCoin = coins,
            txtBooster = boosters,
            imgBooster = boosters.Transform.Parent!.Object.GetBelow<Image>(includeInactive: true)!,
            txtDiscount = card.Rect.AddSeal("", "lives_pack_text_off", Place.On(Spot.TopRight, Seal.Size, Seal.Size, -30, -84)),
            txtCost = card.Price,
            btnBuy = card.Buy,
        });
    }

    public void SetData()
    {
        RefillLifeData.Instance.CurrentPack = config.packID;
        txtDiscount.Text = $"{config.discount}%";
        txtCoin.Text = $"+{config.coinNum}";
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

    /// <summary>The popup outlives scenes, and a booster's picture doesn't.</summary>
    protected override void OnEnable() => SetData();

    void Grant()
    {
        UserAssistant.ClaimPrizes([new(PrizeID.Coin, config.coinNum), config.booster], RefillLifePackKey);
        PlayerStatus.Instance.lifeInfo.SetFullLive();
    }
}
