namespace Velkora.Game.App;

/// <summary>The events that the home screen goes by.</summary>
public sealed class MenuEvent : Singleton<MenuEvent>
{
    /// <summary>The player shall see no more ads.</summary>
    public static Event OnRemoveAds => Events.Get<Event>();

    /// <summary>Another player has sent a life.</summary>
    public static Event OnReceivedLive => Events.Get<Event>();

    /// <summary>A popup came, went or changed its place among the others.</summary>
    public static Event changeTransparentCallback => Events.Get<Event>();

    /// <summary>The player has opened a chest, or sent prizes on their way.</summary>
    public static Event ChestPrizeOpen => Events.Get<Event>();
    public static Event ChestPrizeClaim => Events.Get<Event>();

    static AllEvents Events => Runtime.Current.Get<AllEvents>();

    /// <summary>Takes away every listener of every event.</summary>
    public static void ClearDelegates() => Events.Clear();

    protected override void OnDisable()
    {
        if (Existing == this) ClearDelegates();
    }

    sealed class AllEvents : EventHub;
}
