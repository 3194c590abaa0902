namespace Velkora.Game.App;

/// <summary>Where a purchase began.</summary>
public enum PurchaseLocation { IngameShop, HomeShop, ContinuePopup, RetryPopup, HomeMenu, BoosterBuyPopup }
