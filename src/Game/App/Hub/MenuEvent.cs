namespace Velkora.Game.App;

/// <summary>The events of the home screen. All their listeners are removed when its scene ends.</summary>
public sealed class MenuEvent : EventHub<MenuEvent>
{
    /// <summary>Raised once the home screen has slid in for the first time.</summary>
    public static Event HomeAnimationIn => Events.Get<Event>();

    /// <summary>Raised each time the coins in the piggy bank are set, with whether there are enough to buy it.</summary>
    public static Event<bool> PiggyBankClaimable => Events.Get<Event<bool>>();

    /// <summary>Never raised. The shop learns about purchases from the events of <see cref="Project"/>.</summary>
    public static Event OnBuySuccess => Events.Get<Event>();

    /// <summary>Raised when the player claims a daily task prize.</summary>
    public static Event OnDailyTaskChangedStatus => Events.Get<Event>();

    /// <summary>Raised when ads are switched off for the player.</summary>
    public static Event OnRemoveAds => Events.Get<Event>();

    /// <summary>Raised when another player has sent a life.</summary>
    public static Event OnReceivedLive => Events.Get<Event>();

    /// <summary>Raised when a popup opens, closes or changes its place in the z-order.</summary>
    public static Event changeTransparentCallback => Events.Get<Event>();

    /// <summary>Raised when the player opens a chest.</summary>
    public static Event ChestPrizeOpen => Events.Get<Event>();

    /// <summary>Raised when the prizes on the screen are collected, whether or not they came in a chest.</summary>
    public static Event ChestPrizeClaim => Events.Get<Event>();
}
