using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class BoosterButton
{
    void Offer(int buyCount, Action onBought) => BoosterBuyPopup.Open(boosterID, buyCount, _ => onBought());
}

partial class Box
{
    static void Offer(int buyCount, Action onBought) => BoosterBuyPopup.Open(ItemID.OpenBox, buyCount, _ => onBought());

    /// <summary>
    /// Withdraws the offer of a box that is no longer needed. A player who is already watching an ad for the box still gets it.
    /// </summary>
    static IEnumerator WithdrawOffer()
    {
        while (AdsManager.Instance is { IsBusy: true }) yield return null;
        if (BoosterBuyPopup.Existing is not { IsSellingBox: true } offer) yield break;
        offer.Hide();
        TextPopup.Show("text_popup_text_enoughboxes");
    }
}

partial class TutorialManager
{
    static void Announce(ItemID booster) =>
        PopupManager.CreateNewInstance<UnlockBoosterPopup>(PopupID.UnlockBoosterPopup)!.Show(booster);
}
