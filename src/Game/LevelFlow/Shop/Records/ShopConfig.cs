namespace Velkora.Game.LevelFlow;

/// <summary>What the shop sells.</summary>
public sealed class ShopConfig : RemoteAsset<ShopConfigContent>
{
    public ShopConfigContent c = new();

    public static ShopConfig Instance => ResourceManager.Get<ShopConfig>();
    public static ShopConfigContent Content => FirebaseRemote.ShopConfigRemote ?? Instance.c;

    protected override ref ShopConfigContent Record => ref c;
}

public sealed class ShopConfigContent : IChecked
{
    /// <summary>Everything that the short version of the shop takes from the two lists.</summary>
    static readonly ItemID[] requiredProducts = [ItemID.com_qorvex_coin_1, ItemID.com_qorvex_starterpack, ItemID.com_qorvex_luxury_bundle];

    public BundleData[] bundleItemData = [];
    public CoinItemData[] coinItemData = [];
    public BundleComboVipData bundleComboVipData = new();

    public BundleData? StarterBundle => Array.Find(bundleItemData, bundle => bundle.packID == ItemID.com_qorvex_starterpack);

    public IEnumerable<string> Faults() =>
        requiredProducts.Except(coinItemData.Concat(bundleItemData).Select(item => item.packID)).Select(id => $"the shop must sell {id}");
}
