using Velkora.Game.LevelFlow;

namespace Velkora.Game.Config;

partial class FirebaseRemote
{
    /// <summary>A bundle with this ID means that the record was written for a different shop.</summary>
    const ItemID ForeignBundle = (ItemID)700;

    readonly RemoteRecord<AllCountryAdsConfig> adRules = new(KeyRemote.CountryAdsConfig, "UpdateAllCountryAdsConfig");
    readonly RemoteRecord<RemoveAdsConfigContent> removeAdsOffer = new(KeyRemote.RemoveAdsConfig, "UpdateRemoveAdsConfig");
    readonly RemoteRecord<StarterPackConfigContent> starterOffer = new(KeyRemote.StarterPackConfig, "UpdateStarterPackConfig");
    readonly RemoteRecord<ShopConfigContent> shop = new(KeyRemote.ShopConfig, "UpdateShopConfig");

    readonly RemoteRecord<AllOfferPacksConfig> offerPacks = new(
        KeyRemote.OfferPackConfig, "UpdateOfferPackConfig", () => OfferPackConfig.Instance.content);

    public static AllCountryAdsConfig? allCountryAdsConfig => Instance.adRules.Read();
    public static RemoveAdsConfigContent? RemoveAdsConfig => Instance.removeAdsOffer.Read();
    public static StarterPackConfigContent? StarterPackConfig => Instance.starterOffer.Read();
    public static AllOfferPacksConfig? AllOfferPacksConfig => Instance.offerPacks.Read();

    /// <summary>
    /// The server's shop, or null if the record was written for a different one. Such a record is cached like any other, so the
    /// shop that ships with the game is used for the rest of the run.
    /// </summary>
    public static ShopConfigContent? ShopConfigRemote =>
        Instance.shop.Read() is { } record && record.bundleItemData?.Any(bundle => bundle.packID == ForeignBundle) != true ? record : null;

    partial class KeyRemote
    {
        public static readonly RemoteValue<string> RemoveAdsConfig = new("RemoveAdsConfig", "", KeyAssignConfig.RemoveAdsConfig);
        public static readonly RemoteValue<string> StarterPackConfig = new("StarterPackConfig", "", KeyAssignConfig.StarterPackConfig);
        public static readonly RemoteValue<string> ShopConfig = new("ShopConfig", "", KeyAssignConfig.ShopConfig);
        public static readonly RemoteValue<string> OfferPackConfig = new("OfferPackConfig", "", KeyAssignConfig.OfferPackConfig);
    }
}
