namespace Velkora.Game.App;

/// <summary>The events that the home screen goes by. When its scene ends, they lose all their listeners.</summary>
public sealed class MenuEvent : EventHub<MenuEvent>
{
    /// <summary>Home has slid in for the first time.</summary>
    public static Event HomeAnimationIn => Events.Get<Event>();

    /// <summary>The piggy bank holds another number of coins: enough to be bought (true), or not.</summary>
    public static Event<bool> PiggyBankClaimable => Events.Get<Event<bool>>();

    /// <summary>Nobody raises it: the shop hears of purchases by the events of <see cref="Project"/>.</summary>
    public static Event OnBuySuccess => Events.Get<Event>();

    /// <summary>A prize of the daily tasks was claimed.</summary>
    public static Event OnDailyTaskChangedStatus => Events.Get<Event>();

    /// <summary>The player shall see no more ads.</summary>
    public static Event OnRemoveAds => Events.Get<Event>();

    /// <summary>Another player has sent a life.</summary>
    public static Event OnReceivedLive => Events.Get<Event>();

    /// <summary>A popup came, went or changed its place among the others.</summary>
    public static Event changeTransparentCallback => Events.Get<Event>();

    /// <summary>The player has opened a chest, or sent prizes on their way.</summary>
    public static Event ChestPrizeOpen => Events.Get<Event>();
    public static Event ChestPrizeClaim => Events.Get<Event>();
}
