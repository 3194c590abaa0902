using Velkora.Game.LevelFlow;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>Shows how full the piggy bank is, and sells it.</summary>
public sealed partial class PiggyBankPopup : EventPopup<PiggyBankPopup>
{
    /// <summary>The positions on the bar for an empty bank, for one that can just be broken, and for a full one.</summary>
    static readonly List<float> marks = [0, 0.5f, 1];

    /// <summary>The price, as a percentage of the original price that is struck through.</summary>
    public float discountPercent = 60;

    /// <summary>Switches between "Full" and "NotFull", and between "Claimable" and "Unclaimable".</summary>
    public required StateChangeManager stateChange;

    public required Button breakPiggyBtn;
    public required Label originalPriceTxt, discountPriceTxt, goldNumTxt, claimableTxt, capacityTxt;
    public required List<Label> currentCoinNumTxt;
    public required ProgressControl pigCoinProgress;
    public required ClaimPrizeSpawner prizeSpawner;
    public required Pig pig;

    /// <summary>The two halves of the popup that the tutorial explains.</summary>
    public required RectTransform upperPart, lowerPart;

    PiggyBankStatus piggyBankStatus => (PiggyBankStatus)status!;

    public static PiggyBankPopup Open(PiggyBankStatus status)
    {
        var popup = PopupManager.CreateNewInstance<PiggyBankPopup>(PopupID.PiggyBankPopup)!;
        popup.Show(status);
        return popup;
    }

    public void Show(PiggyBankStatus status)
    {
        ShowPopup(status, null, null);
        SetShowData(status);
    }

    public void SetShowData(PiggyBankStatus status)
    {
        int coins = status.CoinNum;
        RefreshPigState();
        ShowPrices();
        foreach (var label in currentCoinNumTxt) label.WriteNumber(coins);
        goldNumTxt.Text = $"+{(status.Claimable ? coins : status.capacity):N0}";
        goldNumTxt.Transform.Parent!.Object.Active = !status.IsFinished;
        (claimableTxt.Text, capacityTxt.Text) = ($"{status.claimablePoint:N0}", $"{status.capacity:N0}");
        Fill(status);
        InitTimer();
        string description = status.IsFinished ? "piggybank_popup_text_descript_end" : "piggybank_popup_text_descript";
        txtDescriptChangeL?.Show(description, $"{status.claimablePoint:N0}");
    }

    public void RefreshPigState()
    {
        stateChange.ChangeState(piggyBankStatus.isFull ? "Full" : "NotFull");
        stateChange.ChangeState(piggyBankStatus.Claimable ? "Claimable" : "Unclaimable");
    }

    public void OnBreakPiggyBank()
    {
        var bank = piggyBankStatus;
        var (coins, roundEnd) = (bank.CoinNum, bank.EndTime);
        if (!bank.Claimable) TextPopup.Show("text_popup_text_collectatleast", size: 60, $"{bank.claimablePoint:N0}");
        else InAppManager.Instance!.PurchaseProduct(PiggyBankStatus.Product, Celebrate, PurchaseLocation.HomeMenu, Grant);

        void Grant() => PiggyBankStatus.Instance.Break(coins, roundEnd);

        void Celebrate(bool isBought)
        {
            if (!isBought || IsDestroyed || !isShowed) return;
            pig.Burst();
            prizeSpawner.SpawnClaimPrize(PrizeID.Coin, coins);
        }
    }

    public override void Hide()
    {
        base.Hide();
        SlideHomeInSoon();
    }

    /// <summary>Updates the popup when the bank is bought, or its week ends.</summary>
    protected override void OnStateChange(EventState state)
    {
        if (isShowed) SetShowData(piggyBankStatus);
    }

    void ShowPrices()
    {
        var store = InAppManager.Instance!;
        float original = store.GetPriceNum(PiggyBankStatus.Product) * 100 / discountPercent;
        discountPriceTxt.Text = store.GetPriceString(PiggyBankStatus.Product);
        originalPriceTxt.Text = $"{original:0.##} {store.GetCurrency(PiggyBankStatus.Product)}";
    }

    /// <summary>Fills the bar, starting from where it was at the last visit.</summary>
    void Fill(PiggyBankStatus bank)
    {
        pigCoinProgress.StopRoutines();
        Runtime.Tweens.Kill(pigCoinProgress.Object);
        pig.Swallow(bank.isFull ? 0 : bank.CoinNum - bank.LastCoin);
        if (bank.isFull)
        {
            pigCoinProgress.SetProgress(1f);
            return;
        }
        List<float> counts = [0, bank.claimablePoint, bank.capacity];
        pigCoinProgress.ShowProgressCustomRange(bank.LastCoin, bank.CoinNum, counts, marks, null, null, null);
        bank.LastCoin = bank.CoinNum;
    }
}
