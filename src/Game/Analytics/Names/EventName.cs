namespace Velkora.Game.Analytics;

public sealed partial class WQAnalytic
{
    /// <summary>
    /// The events that can be switched off for a player. Their values are their bit positions in
    /// <see cref="PlayerStatus.CollectDataBlock"/>.
    /// </summary>
    public enum EventName
    {
        g_gamePlayed,
        g_gamePlayed_2,
        i_button,
        e_inGameCashflow,
        i_offerBox,
        i_firstOpen,
        e_inAppPurchase,
        e_gameEvent,
        i_tutorialShow,
        i_tutorialCompleted,
        g_sceneLoaded,
        g_lostConnection,
        DoneTask,
        i_useAppBehavior,
        g_carDecore,
        g_startDay,
        g_feedback,
        offerAds,
        ad_impression,
        Error,
        first_register,
    }
}
