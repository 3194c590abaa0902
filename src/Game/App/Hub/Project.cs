namespace Velkora.Game.App;

/// <summary>The events of play, boosters and purchases, over which the parts of the game hear of each other.</summary>
public sealed partial class Project : EventHub<Project>
{
    /// <summary>The in-level interface has faded in.</summary>
    public static Event OnUIShowComplete => Events.Get<Event>();

    /// <summary>A level is built.</summary>
    public static Event OnLevelLoaded => Events.Get<Event>();

    // Nobody raises these five. What follows a win goes into GameManager.OnLevelComplete.
    public static Event onLevelCreate => Events.Get<Event>();
    public static Event onLevelStart => Events.Get<Event>();
    public static Event onLevelWin => Events.Get<Event>();
    public static Event onLevelFailed => Events.Get<Event>();
    public static Event onLevelEnd => Events.Get<Event>();

    /// <summary>A booster is about to do its work, or a locked box to open.</summary>
    public static Event<ItemID> OnBoosterUse => Events.Get<Event<ItemID>>();

    /// <summary>The button of a booster was pressed, whatever comes of it.</summary>
    public static Event<ItemID> OnBoosterButtonClick => Events.Get<Event<ItemID>>();

    /// <summary>The player may have more or fewer boosters now.</summary>
    public static Event OnBoosterButtonNeedRefresh => Events.Get<Event>();

    /// <summary>The player has so many of an item now.</summary>
    public static Event<ItemID, int> OnItemChanged => Events.Get<Event<ItemID, int>>();

    /// <summary>So many coins were spent.</summary>
    public static Event<int> OnSpendCoin => Events.Get<Event<int>>();

    /// <summary>An ad was watched to its end, and what it was watched for is due.</summary>
    public static Event<AdLocation> OnRewardAdsSuccess => Events.Get<Event<AdLocation>>();

    public static Event<AdLocation> OnRewardAdsFail => Events.Get<Event<AdLocation>>();

    public static Event OnStarterBought => Events.Get<Event>();
    public static Event OnNoAdsBought => Events.Get<Event>();
    public static Event OnRemoveAdsBuyComplete => Events.Get<Event>();
    public static Event OnOfferPackBought => Events.Get<Event>();

    /// <summary>A step of a menu's tutorial shows this target, with the hand on it or without.</summary>
    public static Event<TutUI, bool> OnShowTutUI => Events.Get<Event<TutUI, bool>>();

    /// <summary>The player has done with this target what the step asks.</summary>
    public static Event<TutUI> OnClickTutUI => Events.Get<Event<TutUI>>();
}
