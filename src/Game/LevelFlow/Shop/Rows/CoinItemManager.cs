namespace Velkora.Game.LevelFlow;

public sealed class CoinItemManager : WQItemManagerBase
{
    public ItemBuyEvent? itemBuyEvent;

    public void RegisterBuyItemListener(ItemBuyEvent listener) => itemBuyEvent = listener;

    /// <summary>Moves each row in turn to second place.</summary>
    public void ReverseItems()
    {
        foreach (var row in Rows) row.Transform.SiblingIndex = 1;
    }
}

public sealed class BundleManager : WQItemManagerBase;
