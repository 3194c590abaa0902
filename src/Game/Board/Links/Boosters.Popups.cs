using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class BoosterButton
{
    void Offer(int buyCount, Action onBought) => BoosterBuyPopup.Open(boosterID, buyCount, _ => onBought());
}

partial class Box
{
    static void Offer(int buyCount, Action onBought) => BoosterBuyPopup.Open(ItemID.OpenBox, buyCount, _ => onBought());

    static void WithdrawOffer()
    {
        if (BoosterBuyPopup.Existing is not { IsSellingBox: true } offer) return;
        offer.Hide();
        TextPopup.Show("text_popup_text_enoughboxes");
    }
}

partial class TutorialManager
{
    static void Announce(ItemID booster) =>
        PopupManager.CreateNewInstance<UnlockBoosterPopup>(PopupID.UnlockBoosterPopup)!.Show(booster);
}
