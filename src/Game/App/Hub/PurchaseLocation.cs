namespace Velkora.Game.App;

public enum PurchaseLocation { IngameShop, HomeShop, ContinuePopup, RetryPopup, HomeMenu, BoosterBuyPopup }
