namespace Velkora.Game.Analytics;

// The classic events. Each can be switched off, and most end with the player's lifetime counters. The optional details that callers may
// pass don't change what is sent.
public sealed partial class WQAnalytic
{
    public static void i_buttonClick(
        PopupID popupID, ButtonID buttonID, WQParameter[]? details = null, bool containDetailGameState = true)
    {
        LifetimeTrackManager.MappingClick(popupID, buttonID);
        i_buttonClick($"{popupID}", $"{buttonID}", details, containDetailGameState);
    }

    public static void i_buttonClick(string popupID, string buttonID, WQParameter[]? details = null, bool containDetailGameState = true) =>
        SendClassic(EventName.i_button, ("sceneID", $"{SceneLoader.Instance?.curScene}"), ("sourceID", popupID), ("buttonID", buttonID));

    public static void e_inGameCashflow(
        string sourceID, GameCurrency currency, int value, BehaviourType type, WQParameter[]? details = null) =>
        SendClassic(EventName.e_inGameCashflow, ("sourceID", sourceID), ("currencyID", currency), ("valueID", $"{value}"), ("type", type));

    public static void i_offerBox(string offerID, OfferResult offerResult, WQParameter[]? details = null) =>
        SendClassic(EventName.i_offerBox, ("offerID", offerID), ("offerResult", offerResult));

    public static void i_offerBoxCustom(string offerID, OfferResult offerResult, WQParameter[]? details = null) =>
        i_offerBox(offerID, offerResult, details);

    public static void i_offerBoxCustom(OfferType offerType, string offerID, OfferResult offerResult, WQParameter[]? details = null) =>
        i_offerBox(offerID, offerResult, details);

    public static void i_offerBoxIAP(
        string offerID, OfferResult offerResult, string offerSku, float price, WQParameter[]? details = null) =>
        i_offerBox(offerID, offerResult, details);

    public static void i_offerBoxRewardVideo(string offerID, OfferResult offerResult, WQParameter[]? details = null) =>
        i_offerBox(offerID, offerResult, details);

    /// <summary>Reports the first start of the game. Called once per installation, when the player's A/B tests are known.</summary>
    public static void i_firstOpen()
    {
        if (!isDisableCollectData(EventName.i_firstOpen)) SendPlain(nameof(EventName.i_firstOpen), ("user_info_1", GetBasicInfoAll()));
    }

    public static void e_inAppPurchase(string sku, float priceUSD, WQParameter[]? details = null) =>
        SendClassic(EventName.e_inAppPurchase, ("sku", sku), ("price", $"{priceUSD}"));

    public static void e_gameEvent(LiveOpsID eventID, EventState eventState) =>
        SendClassic(EventName.e_gameEvent, ("eventID", eventID), ("eventState", eventState));

    public static void i_tutorialShow(string tutID, int step) => Tutorial(EventName.i_tutorialShow, tutID, step, "Show");
    public static void i_tutorialCompleted(string tutID, int step) => Tutorial(EventName.i_tutorialCompleted, tutID, step, "Done");

    /// <summary>Reports that a scene is on screen, with the seconds it took to load.</summary>
    public static void g_sceneLoaded(SceneName sceneName, int timeLoad) =>
        SendClassic(EventName.g_sceneLoaded, $"{EventName.g_sceneLoaded}{sceneName}", ("elapsedTime", $"{timeLoad}"));

    public static void g_LostConnection(string internetStatus) =>
        SendClassic(EventName.g_lostConnection, ("internet_status", internetStatus));

    public static void i_useAppBehavior(AppBehavior state) => SendClassic(EventName.i_useAppBehavior, ("state", state));

    /// <summary>Reports that the first scene since the start of the game is on screen.</summary>
    public static void g_startDay() => SendClassic(EventName.g_startDay);

    public static void g_feedback(int actionIndex, int starCount, string feedbackText) =>
        SendClassic(EventName.g_feedback, ("feedback_text", $"{starCount}_{feedbackText}"));

    public static void offerAds(AdLocation location)
    {
        LifetimeTrackManager.MappingOfferAds(location);
        SendClassic(EventName.offerAds, ("sourceID", location));
    }

    /// <summary>Reports that an ad has earned something.</summary>
    public static void ad_impression(string adUnitId, AdImpression impression)
    {
        var (placement, network, format, unit, revenue) = impression;
        LifetimeTrackManager.MappingImpAds(placement);
        if (isDisableCollectData(EventName.ad_impression)) return;
        SendPlain($"{EventName.ad_impression}_zek",
            ("placement", $"{placement}#{network}#{format}"), ("valueID", RevenueText(revenue)), ("ad_platform", "AppLovin"),
            ("ad_source", network), ("ad_unit_name", unit), ("ad_format", format), ("value", revenue), ("currency", "USD"));
        try { AnalyticsManager.AdsEvent(1, revenue, placement, format, network); }
        catch (Exception) { } // the ad isn't affected
    }

    /// <summary>Reports the end of an attempt at a level.</summary>
    /// <param name="playDuration">The seconds since the level started.</param>
    /// <param name="dp_lose">The number of screws left on the model.</param>
    /// <param name="busCompleteTime">Any further details. Only the first 198 characters are used.</param>
    public static void g_gamePlayed(
        GameResult result,
        int retryCount,
        int timeUsed,
        int winGold,
        int playDuration,
        int dp_lose,
        int buyMoveCount,
        string busCompleteTime)
    {
        var attempt = gameplay_info.Instance;
        (attempt.retryCount, attempt.use_move, attempt.goldWin) = (retryCount, timeUsed, winGold);
        (attempt.playDuration, attempt.dp_lose, attempt.buyMoveCount) = (playDuration, dp_lose, buyMoveCount);
        var details = Split(busCompleteTime, length: 99, count: 2);
        if (details[0] != "") attempt.boosterOnBoardCount = details[0];
        if (details[1] != "") attempt.dppAfterMoves = details[1];
        if (Enum.IsDefined(result)) attempt.End(result);
    }

    internal static void SendClassic(EventName kind, params (string, object?)[] details) => SendClassic(kind, $"{kind}", details);

    static void SendClassic(EventName kind, string name, params (string, object?)[] details)
    {
        if (isDisableCollectData(kind)) return;
        WQParameter[] tail = [new("user_info_1", GetBasicInfoAll()), .. GetDetailGamestate(), .. GetEventInfo()];
        FirebaseManager.LogEvent(name, InsertCustomParams(WQParameter.Of(details), tail));
    }

    static void SendPlain(string name, params (string, object?)[] details) => FirebaseManager.LogEvent(name, WQParameter.Of(details));

    static void Tutorial(EventName kind, string tutID, int step, string state)
    {
        AnalyticsManager.TutorialEvent(tutID, step, state);
        if (!isDisableCollectData(kind)) SendPlain($"{kind}_{tutID}_{step}", ("state", 1));
    }

    /// <summary>Formats an amount in dollars, such as ".5" for half a dollar. Zero becomes an empty text.</summary>
    static string RevenueText(double dollars) => FormattableString.Invariant($"{dollars:#.########}");
}
