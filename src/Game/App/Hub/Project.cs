namespace Velkora.Game.App;

/// <summary>Global events for levels, boosters and purchases, which connect the parts of the game.</summary>
public sealed partial class Project : EventHub<Project>
{
    /// <summary>Raised when the in-level interface has faded in.</summary>
    public static Event OnUIShowComplete => Events.Get<Event>();

    /// <summary>Raised when a level has been built.</summary>
    public static Event OnLevelLoaded => Events.Get<Event>();

    // These five are never raised. Code that has to run after a win belongs in GameManager.OnLevelComplete.
    public static Event onLevelCreate => Events.Get<Event>();
    public static Event onLevelStart => Events.Get<Event>();
    public static Event onLevelWin => Events.Get<Event>();
    public static Event onLevelFailed => Events.Get<Event>();
    public static Event onLevelEnd => Events.Get<Event>();

    /// <summary>Raised just before a booster takes effect or a locked box opens.</summary>
    public static Event<ItemID> OnBoosterUse => Events.Get<Event<ItemID>>();

    /// <summary>Raised when the player presses a booster button, whether or not the booster is then used.</summary>
    public static Event<ItemID> OnBoosterButtonClick => Events.Get<Event<ItemID>>();

    /// <summary>Raised when the player's number of boosters may have changed.</summary>
    public static Event OnBoosterButtonNeedRefresh => Events.Get<Event>();

    /// <summary>Raised when the amount of an item changes, with the new amount.</summary>
    public static Event<ItemID, int> OnItemChanged => Events.Get<Event<ItemID, int>>();

    /// <summary>Raised when the player spends coins, with the number of coins.</summary>
    public static Event<int> OnSpendCoin => Events.Get<Event<int>>();

    /// <summary>Raised when an ad has been watched to the end and its reward is due.</summary>
    public static Event<AdLocation> OnRewardAdsSuccess => Events.Get<Event<AdLocation>>();

    public static Event<AdLocation> OnRewardAdsFail => Events.Get<Event<AdLocation>>();

    public static Event OnStarterBought => Events.Get<Event>();
    public static Event OnNoAdsBought => Events.Get<Event>();
    public static Event OnRemoveAdsBuyComplete => Events.Get<Event>();
    public static Event OnOfferPackBought => Events.Get<Event>();

    /// <summary>Raised when a step of a menu tutorial highlights this target, with whether the hand points at it.</summary>
    public static Event<TutUI, bool> OnShowTutUI => Events.Get<Event<TutUI, bool>>();

    /// <summary>Raised when the player has done what a tutorial step asks for with this target.</summary>
    public static Event<TutUI> OnClickTutUI => Events.Get<Event<TutUI>>();
}
