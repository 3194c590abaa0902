namespace Velkora.Game.LevelFlow;

/// <summary>The shop's packs of coins.</summary>
public sealed class CoinItemManager : WQItemManagerBase
{
    public ItemBuyEvent? itemBuyEvent;

    public void RegisterBuyItemListener(ItemBuyEvent listener) => itemBuyEvent = listener;

    /// <summary>Each row in turn becomes the second of them.</summary>
    public void ReverseItems()
    {
        foreach (var row in Rows) row.Transform.SiblingIndex = 1;
    }
}

/// <summary>The shop's bundles.</summary>
public sealed class BundleManager : WQItemManagerBase;
