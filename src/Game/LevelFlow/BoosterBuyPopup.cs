namespace Velkora.Game.LevelFlow;

/// <summary>Sells a booster or a box within a level. It isn't open yet and says so: nothing is bought.</summary>
public static class BoosterBuyPopup
{
    /// <param name="buyCount">How often the item was bought in this attempt.</param>
    public static void ShowPopup(ItemID boosterID, int buyCount, Action onBought) => TextPopup.Show("designPopup_text_item_comingsoon");
}
