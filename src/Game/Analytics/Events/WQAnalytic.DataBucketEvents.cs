using static Velkora.Game.Analytics.WQAnalytic.DataBucketEventName;

namespace Velkora.Game.Analytics;

// The data-bucket events. They are always sent, and only with their own parameters. Durations are in milliseconds.
public sealed partial class WQAnalytic
{
    (string Placement, ShowType Show, TriggerType Trigger) lastOffer = ("", ShowType.shop, TriggerType.click);

    /// <summary>The placement of the store offer that was shown last. Purchases are attributed to that offer.</summary>
    public static string iapPlacement => Instance.lastOffer.Placement;
    public static ShowType iapShowType => Instance.lastOffer.Show;
    public static TriggerType iapTriggerType => Instance.lastOffer.Trigger;

    /// <summary>The id of every live event is -1, because they are told apart by their names alone.</summary>
    static (string, object?) NoLiveOpsId => ("liveops_id", -1);

    /// <param name="placement">Where in the game the resource came from.</param>
    /// <param name="resource_balance">How much of the resource the player has now.</param>
    public static void DataBucketResourceEarn(
        ResourceType resource_type, string resource_name, int resource_amount, string placement, string reason, int resource_balance) =>
        SendBucket(resource_earn, Resource(resource_type, resource_name, resource_amount, placement, reason, resource_balance));

    public static void DataBucketResourceSpend(
        ResourceType resource_type, string resource_name, int resource_amount, string placement, string reason, int resource_balance) =>
        SendBucket(resource_spend, Resource(resource_type, resource_name, resource_amount, placement, reason, resource_balance));

    public static void DataBucketIapShow(string placement, ShowType show_type, TriggerType trigger_type, string pack_name)
    {
        Instance.lastOffer = (placement, show_type, trigger_type);
        SendBucket(iap_show, Offer(placement, show_type, trigger_type, pack_name));
    }

    public static void DataBucketIapClick(string placement, ShowType show_type, TriggerType trigger_type, string pack_name) =>
        SendBucket(iap_click, Offer(placement, show_type, trigger_type, pack_name));

    public static void DataBucketIapPurchase(
        string placement, ShowType show_type, TriggerType trigger_type, string pack_name, double price, string currency) =>
        SendBucket(iap_purchase, [.. Offer(placement, show_type, trigger_type, pack_name), ("price", price), ("currency", currency)]);

    /// <summary>Reports that an ad has loaded or failed to load.</summary>
    public static void DataBucketAdRequest(AdFormat ad_format, string ad_platform, string ad_network, string placement,
        bool is_load, int load_time, double rev_value, string pre_rev_value) =>
        SendBucket(ad_request, [.. Ad(ad_format, ad_platform, ad_network, placement),
            ("is_load", is_load), ("load_time", load_time), ("rev_value", rev_value), ("pre_rev_value", pre_rev_value)]);

    public static void DataBucketAdImpression(
        AdFormat ad_format, string ad_platform, string ad_network, string placement, bool is_show, double value) =>
        SendBucket(DataBucketEventName.ad_impression, [.. Ad(ad_format, ad_platform, ad_network, placement),
            ("is_show", is_show), ("value", value), ("valueID", RevenueText(value)), ("ad_source", ad_network), ("currency", "USD")]);

    public static void DataBucketAdClick(AdFormat ad_format, string ad_platform, string ad_network, string placement) =>
        FirebaseManager.LogEvent($"{ad_click}_", DBParameter.Of(Ad(ad_format, ad_platform, ad_network, placement)));

    public static void DataBucketAdComplete(
        AdFormat ad_format, string ad_platform, string ad_network, string placement, EndType end_type, int ad_duration) =>
        SendBucket(ad_complete, [.. Ad(ad_format, ad_platform, ad_network, placement),
            ("end_type", end_type), ("ad_duration", ad_duration)]);

    /// <summary>Reports that a scene starts to load.</summary>
    public static void DataBucketLoadingStart(string placement) => SendBucket(loading_start, ("placement", placement));

    public static void DataBucketLoadingFinish(string placement, bool is_load, int load_time) =>
        SendBucket(loading_finish, ("placement", placement), ("is_load", is_load), ("load_time", load_time));

    public static void DataBucketTutorialAction(string action_cate, string action_name, int action_index) =>
        SendBucket(tutorial_action, ("action_cate", action_cate), ("action_name", action_name), ("action_index", action_index));

    public static void DataBucketFeatureFirstShow(string action_cate, string action_name, int action_index) =>
        SendBucket(feature_first_show, ("feature_name", action_cate), ("show_placement", action_name));

    public static void DataBucketFeatureOpen(string feature_name, string placement, TriggerType open_type, int open_index) =>
        SendBucket(feature_open,
            ("feature_name", feature_name), ("placement", placement), ("open_type", open_type), ("open_index", open_index));

    public static void DataBucketFeatureClose(string feature_name, string placement, int open_index, int duration) =>
        SendBucket(feature_close,
            ("feature_name", feature_name), ("placement", placement), ("open_index", open_index), ("feature_duration", duration));

    public static void DataBucketButtonClick(string button_name, string screen_name) =>
        SendBucket(button_click, ("button_name", button_name), ("screen_name", screen_name));

    public static void DataBucketScreenGo(string screen_name, string button_name, string prev_screen_name, int prev_screen_duration) =>
        SendBucket(screen_go, ("screen_name", screen_name), ("button_name", button_name),
            ("prev_screen_name", prev_screen_name), ("prev_screen_duration", prev_screen_duration));

    public static void DataBucketScreenExit(string prev_screen_name, int prev_screen_duration) =>
        SendBucket(screen_exit, ("prev_screen_name", prev_screen_name), ("prev_screen_duration", prev_screen_duration));

    public static void LiveOpsImpression(string liveops_id_name, string placement_show, string type_show) =>
        SendBucket(liveops_impression,
            NoLiveOpsId, ("liveops_name", liveops_id_name), ("ui_placement", placement_show), ("impression_type", type_show));

    public static void LiveOpsEnter(string liveops_name, int is_first_join)
    {
        double sinceStart = is_first_join == 1 ? ((float)Runtime.Current.Clock.RealTime - StartSessionTime) * 1000 : -1;
        SendBucket(liveops_enter, NoLiveOpsId, ("liveops_name", liveops_name), ("ui_placement", IsAtHome ? "home_screen" : "win_screen"),
            ("is_first_join", is_first_join), ("time_to_first_entry_ms", sinceStart));
    }

    public static void LiveOpsAction(string liveops_name, string liveops_action, string step_info_current) =>
        SendBucket(DataBucketEventName.liveops_action,
            NoLiveOpsId, ("liveops_name", liveops_name), ("liveops_action", liveops_action), ("liveops_step_info", step_info_current));

    public static void LiveOpsFinish(string liveops_name) => SendBucket(liveops_finish, NoLiveOpsId, ("liveops_name", liveops_name));

    internal static void SendBucket(DataBucketEventName name, params (string, object?)[] details) =>
        FirebaseManager.LogEvent($"{name}", DBParameter.Of(details));

    static (string, object?)[] Resource(ResourceType type, string name, int amount, string placement, string reason, int balance) =>
    [
        ("resource_type", type), ("resource_name", name), ("resource_amount", amount),
        ("placement", placement), ("reason", reason), ("resource_balance", balance),
    ];

    static (string, object?)[] Offer(string placement, ShowType show, TriggerType trigger, string pack) =>
        [("placement", placement), ("show_type", show), ("trigger_type", trigger), ("pack_name", pack)];

    static (string, object?)[] Ad(AdFormat format, string platform, string network, string placement) =>
        [("ad_format", format), ("ad_platform", platform), ("ad_network", network), ("placement", placement)];
}
