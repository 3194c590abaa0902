namespace Velkora.Game.LevelFlow;

/// <summary>Coins and boosters for money, which also go on with the lost level.</summary>
public sealed class ContinuePack : Component
{
    const string ContinuePackKey = "ContinuePack";

    ContinuePackVariant variant = new();

    public required Label txtCost, txtGold, txtBroom, txtHammer, txtMagnet;
    public required Button btnBuy;

    /// <summary>Shows how the level would go on, by the names of <see cref="SaveWith"/>.</summary>
    public required StateChangeManager stateManager;

    /// <summary>A text about the brooms beyond the first.</summary>
    public LocalizedText? localTextHealth;

    public Event OnBuySuccessEvent { get; } = new();

    public static ContinuePack Build(RectTransform parent, Place place)
    {
        var card = new PackCard(parent, "continue_pack_text_title", place);
        var corner = card.Rect.Add(Place.On(Spot.TopRight, 170, 100, 44, 12), "Way");
        var (box, broom) = (corner.AddNewBox(104, down: 4).Object, corner.AddPicture("broom", 92, Place.On(Spot.Right, 92, 92)));
        var drill = corner.AddPicture("drill", 92, Place.On(Spot.Left, 92, 92));
        var states = corner.Object.Add<StateChangeManager>();
        states.When(nameof(SaveWith.BoxThenBroom)).Show(box).Hide(broom, drill);
        states.When(nameof(SaveWith.Broom)).Show(broom).Hide(box, drill);
        states.When(nameof(SaveWith.BroomAndDrill)).Show(broom, drill).Hide(box);
        return card.Rect.Object.Add(new ContinuePack
        {
            txtGold = card.AddTile("coin"),
            txtBroom = card.AddTile("broom"),
            txtHammer = card.AddTile("hammer"),
            txtMagnet = card.AddTile("magnet"),
            txtCost = card.Price,
            btnBuy = card.Buy,
            stateManager = states,
        });
    }

    public void Setup(ContinuePackVariant variant)
    {
        this.variant = variant;
        txtCost.Text = InAppManager.Instance!.GetPriceString(variant.id);
        txtGold.Text = $"+{variant.GetRewardAmount(PrizeID.Coin)}";
        txtBroom.Text = $"+{variant.GetRewardAmount(PrizeID.BroomBooster)}";
        txtHammer.Text = $"+{variant.GetRewardAmount(PrizeID.HammerBooster)}";
        txtMagnet.Text = $"+{variant.GetRewardAmount(PrizeID.MagnetBooster)}";
        localTextHealth?.replaceValueFirst = $"{variant.GetRewardAmount(PrizeID.BroomBooster) - 1}";
        localTextHealth?.OnLanguageChange();
    }

    public void ChangeState(string state) => stateManager.ChangeState(state);

    public void OnBuyClick()
    {
        PrizeData[] prizes = [.. variant.Rewards.Select(reward => new PrizeData(reward.PrizeID, reward.Amount))];
        InAppManager.Instance!.PurchaseProduct(
            variant.id, OnBuyDone, PurchaseLocation.ContinuePopup, grant: () => UserAssistant.ClaimPrizes(prizes, ContinuePackKey));
    }

    public void OnBuyDone(bool success)
    {
        if (success) OnBuySuccess();
    }

    protected override void OnCreate() => btnBuy.Clicked.Add(OnBuyClick);

    protected override void OnStart() => Setup(ContinuePackConfig.Instance.GetActiveVariant());

    /// <summary>The prizes have come with the purchase itself.</summary>
    void OnBuySuccess()
    {
        Project.OnBoosterButtonNeedRefresh.SafeInvoke();
        OnBuySuccessEvent.SafeInvoke();
        Project.OnOfferPackBought.SafeInvoke();
        WQAnalytic.LogZEKBoosterEarned(WQAnalytic.GamePlacement.RevivePack, ItemID.BroomBooster, 1);
        WQAnalytic.LogZEKCoinEarn(WQAnalytic.GamePlacement.RevivePack, 100);
    }
}
