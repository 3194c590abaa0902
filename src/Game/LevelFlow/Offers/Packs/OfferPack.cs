namespace Velkora.Game.LevelFlow;

/// <summary>The label that shows how much of a prize a pack contains.</summary>
public sealed record RewardDisplayItem(PrizeID prizeID, Label? txtAmount);

/// <summary>A card that sells one pack of <see cref="OfferPackConfig"/>, any number of times.</summary>
public class OfferPack : Component
{
    public const string SaveKey = "OfferPack";

    public ItemID packID = ItemID.com_qorvex_dailyoffer;
    public PurchaseLocation purchaseLocation;
    public required Label txtCost;
    public required Button btnBuy;

    /// <summary>Shows how long lives stay unlimited.</summary>
    public LocalizedText? localTextHealth;

    public ClaimPrizeSpawner? prizeSpawner;
    public List<RewardDisplayItem> rewardDisplays = [];

    public Event OnBuySuccessEvent { get; } = new();
    public string PackSaveKey => $"{SaveKey}_{packID}";

    /// <summary>Whether the pack is on sale. It isn't if the server has left it empty.</summary>
    public virtual bool IsOffered => Content.HasRewards;

    OfferPackContent Content => OfferPackConfig.Instance.GetContent(packID);

    public void Refresh()
    {
        if (!IsOffered)
        {
            Object.Active = false;
            return;
        }
        var content = Content;
        txtCost.Text = InAppManager.Instance!.GetPriceString(content.id);
        foreach (var (prize, label) in rewardDisplays)
        {
            if (label == null) continue;
            int amount = content.GetRewardAmount(prize);
            if (prize.NameContains("Live")) ShowLives(prize, amount);
            else if (prize.NameContains("Coin")) label.WriteNumber(amount);
            else label.Text = $"x{amount}";
        }
    }

    public virtual void OnBuyClick()
    {
        if (!IsOffered) return;
        var prizes = Content.ToPrizeData();
        InAppManager.Instance!.PurchaseProduct(Content.id, OnBuyDone, purchaseLocation, grant: () => Grant(prizes));

        void OnBuyDone(bool success)
        {
            if (success) OnBuySuccess(prizes);
        }
    }

    protected override void OnCreate() => btnBuy.Clicked.AddOnce(OnBuyClick);
    protected override void OnEnable() => Refresh();

    /// <summary>Grants the prizes, in the transaction that records the purchase.</summary>
    protected virtual void Grant(PrizeData[] prizes) => UserAssistant.ClaimPrizes(prizes, PackSaveKey);

    protected virtual void OnSpawnPrizeDone() { }

    void OnBuySuccess(PrizeData[] prizes)
    {
        prizeSpawner?.SpawnClaimPrize(prizes, OnSpawnPrizeDone);
        Project.OnBoosterButtonNeedRefresh.SafeInvoke();
        Project.OnOfferPackBought.SafeInvoke();
        OnBuySuccessEvent.SafeInvoke();
    }

    void ShowLives(PrizeID prize, int seconds)
    {
        if (localTextHealth == null) return;
        localTextHealth.key = $"prize_{prize}";
        PrizeData.CheckTimeLocalize(ClockUtil.SecondToHours(seconds), localTextHealth);
    }
}
