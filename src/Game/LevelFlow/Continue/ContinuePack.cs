namespace Velkora.Game.LevelFlow;

/// <summary>A pack of coins and boosters for real money that also continues the lost level.</summary>
public sealed class ContinuePack : Component
{
    const string ContinuePackKey = "ContinuePack";

    ContinuePackVariant variant = new();

    public required Label txtCost, txtGold, txtBroom, txtHammer, txtMagnet;
    public required Button btnBuy;

    /// <summary>Shows how the level would continue. The states are named after <see cref="SaveWith"/>.</summary>
    public required StateChangeManager stateManager;

    /// <summary>A text with the number of brooms beyond the first.</summary>
    public LocalizedText? localTextHealth;

    public Event OnBuySuccessEvent { get; } = new();

    public static bool IsOffered => ContinuePackConfig.Instance.GetActiveVariant().HasRewards;

    public static ContinuePack Build(RectTransform parent, Place place)
    {
        var root = parent.Add(place, "ContinuePack");
        var card = new OfferCard(root, PanelLook.Orange, "broom", "continue_pack_text_title");
        var box = root.Add(Place.At(26, 10, 124, 124), "Box").AddNewBox(106, down: 6).Object;
        var drill = root.AddPicture("drill", 74, Place.At(80, 68, 74, 74));
        var states = root.Object.Add<StateChangeManager>();
        states.When(nameof(SaveWith.BoxThenBroom)).Show(box).Hide(card.Icon, drill);
        states.When(nameof(SaveWith.Broom)).Show(card.Icon).Hide(box, drill);
        states.When(nameof(SaveWith.BroomAndDrill)).Show(card.Icon, drill).Hide(box);
        return root.Object.Add(new ContinuePack
        {
            txtGold = AddTile("coin"),
            txtBroom = AddTile("broom"),
            txtHammer = AddTile("hammer"),
            txtMagnet = AddTile("magnet"),
            txtCost = card.Price,
            btnBuy = card.Buy,
            stateManager = states,
        });

        Label AddTile(string icon) => Goods.AddTile(card.Tiles, icon, 96);
    }

    public void Setup(ContinuePackVariant variant)
    {
        this.variant = variant;
        txtCost.Text = InAppManager.Instance!.GetPriceString(variant.id);
        txtGold.Text = $"+{variant.GetRewardAmount(PrizeID.Coin):N0}";
        txtBroom.Text = $"+{variant.GetRewardAmount(PrizeID.BroomBooster)}";
        txtHammer.Text = $"+{variant.GetRewardAmount(PrizeID.HammerBooster)}";
        txtMagnet.Text = $"+{variant.GetRewardAmount(PrizeID.MagnetBooster)}";
        localTextHealth?.replaceValueFirst = $"{variant.GetRewardAmount(PrizeID.BroomBooster) - 1}";
        localTextHealth?.OnLanguageChange();
    }

    public void ChangeState(string state) => stateManager.ChangeState(state);

    public void OnBuyClick()
    {
        if (!variant.HasRewards) return;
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

    /// <summary>Announces the purchase. The prizes themselves were granted with it.</summary>
    void OnBuySuccess()
    {
        Project.OnBoosterButtonNeedRefresh.SafeInvoke();
        OnBuySuccessEvent.SafeInvoke();
        Project.OnOfferPackBought.SafeInvoke();
        WQAnalytic.LogZEKBoosterEarned(WQAnalytic.GamePlacement.RevivePack, ItemID.BroomBooster, 1);
        WQAnalytic.LogZEKCoinEarn(WQAnalytic.GamePlacement.RevivePack, 100);
    }
}
