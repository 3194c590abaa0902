using Velkora.Game.LevelFlow;

namespace Velkora.Game.Board;

partial class BoosterButton
{
    void Offer(int buyCount, Action onBought) => BoosterBuyPopup.ShowPopup(boosterID, buyCount, onBought);
}

partial class Box
{
    static void Offer(int buyCount, Action onBought) => BoosterBuyPopup.ShowPopup(ItemID.OpenBox, buyCount, onBought);
}

partial class TutorialManager
{
    static void Announce(ItemID booster) => UnlockBoosterPopup.Show(booster);
}
