namespace Velkora.Game.Analytics;

public sealed partial class WQAnalytic
{
    /// <summary>The names of the parameters of classic events.</summary>
    public static class EventParameter
    {
        public const string
            ltvRev = "ltvRev", gameType = "gameType", progressionValue = "progressionValue", result = "result", isFirstWin = "isFirstWin",
            totalLoseOnFistWin = "totalLoseOnFistWin", sceneID = "sceneID", sourceID = "sourceID", buttonID = "buttonID",
            currencyID = "currencyID", valueID = "valueID", type = "type", offerType = "offerType", offerSku = "offerSku",
            offerPrice = "offerPrice", offerID = "offerID", offerResult = "offerResult", sku = "sku", price = "price",
            currencyCode = "currencyCode", gs_softCurrency = "gs_softCurrency", gs_level = "gs_level",
            gs_onGoingEvent = "gs_onGoingEvent", gs_joiningEvent = "gs_joiningEvent", gs_onGoingSale = "gs_onGoingSale",
            gs_IAPTotal = "gs_IAPTotal", gs_IAPCount = "gs_IAPCount", gs_FirstIAPLevel = "gs_FirstIAPLevel", gs_lives = "gs_lives",
            onlineTimestamp = "onlineTimestamp", sessionCount = "sessionCount", car = "car", remainMove = "remainMove", dpp = "dpp",
            progressType = "progressType", powerupBoxLevel = "powerupBoxLevel", eventID = "eventID", eventState = "eventState",
            elapsedTime = "elapsedTime", abTestVersion = "abTestVersion", sessionLengh = "sessionLengh",
            userSkillPoint = "userSkillPoint", userSkillPointS = "userSkillPointS", preChainPoint = "preChainPoint",
            preChainPointS = "preChainPointS", pipeline = "pipeline", state = "state", winGold = "winGold", playDuration = "playDuration",
            startBomb = "startBomb", startDisco = "startDisco", startRocket = "startRocket", useHammerCount = "useHammerCount",
            useHandCount = "useHandCount", useDrillCount = "useDrillCount", useBoxingCount = "useBoxingCount",
            buyMoveCount = "buyMoveCount", retryCount = "retryCount", gs_returnDay = "gs_returnDay", gs_returnDates = "gs_returnDates",
            gs_dayFromStart = "gs_dayFromStart", g_returnDate = "g_returnDate", pID = "pID", pMode = "pMode", carIndex = "carIndex",
            carActionIndex = "carActionIndex", actionStars = "actionStars", stars = "stars", progression = "progression",
            eventStatus = "event_status", feedbackText = "feedback_text", deviceId = "deviceId", eventInfo_0 = "event_info_0",
            eventInfo_1 = "event_info_1", eventInfo_2 = "event_info_2", eventInfo_3 = "event_info_3", basicInfo_1 = "basic_info_1",
            basicInfo_2 = "basic_info_2", basicInfo_3 = "basic_info_3", gameplay_info_1 = "gameplay_info_1",
            gameplay_info_2 = "gameplay_info_2", gameplay_info_3 = "gameplay_info_3", gameplay_info_4 = "gameplay_info_4",
            gameplay_info_5 = "gameplay_info_5", gameplay_info_6 = "gameplay_info_6", user_info_1 = "user_info_1",
            internet_status = "internet_status", prArray_0 = "prArray_0", prArray_1 = "prArray_1", prArray_2 = "prArray_2",
            prArray_3 = "prArray_3", prArray_4 = "prArray_4", prArray_5 = "prArray_5", prArray_6 = "prArray_6", prArray_7 = "prArray_7",
            prArray_8 = "prArray_8", prArray_9 = "prArray_9", prArray_10 = "prArray_a", prArray_11 = "prArray_b",
            prArray_12 = "prArray_c", prArray_13 = "prArray_d", prArray_14 = "prArray_e", prArray_15 = "prArray_f",
            prArray_16 = "prArray_g", prArray_17 = "prArray_h", prArray_18 = "prArray_i", prArray_19 = "prArray_j",
            adFormat = "ad_format", adSource = "ad_source", placement = "placement", waterfallInfo = "waterfallInfo";
    }
}
