namespace Velkora.Game.Analytics;

/// <summary>The data-bucket events: always sent, with their own details alone.</summary>
public sealed partial class WQAnalytic
{
    public enum ResourceType { currency, item, booster }

    /// <param name="placement">Where in the game it came from.</param>
    /// <param name="resource_balance">How much of it the player has now.</param>
    public static void DataBucketResourceEarn(
        ResourceType resource_type, string resource_name, int resource_amount, string placement, string reason, int resource_balance) =>
        SendResource("resource_earn", resource_type, resource_name, resource_amount, placement, reason, resource_balance);

    public static void DataBucketResourceSpend(
        ResourceType resource_type, string resource_name, int resource_amount, string placement, string reason, int resource_balance) =>
        SendResource("resource_spend", resource_type, resource_name, resource_amount, placement, reason, resource_balance);

    /// <summary>The load of a scene begins.</summary>
    public static void DataBucketLoadingStart(string placement) =>
        FirebaseManager.LogEvent("loading_start", [new DBParameter("placement", placement)]);

    /// <param name="load_time">In milliseconds.</param>
    public static void DataBucketLoadingFinish(string placement, bool is_load, int load_time) =>
        FirebaseManager.LogEvent("loading_finish",
        [
            new DBParameter("placement", placement),
            new DBParameter("is_load", is_load ? 1 : 0),
            new DBParameter("load_time", load_time),
        ]);

    static void SendResource(string name, ResourceType type, string resource, int amount, string placement, string reason, int balance) =>
        FirebaseManager.LogEvent(name,
        [
            new DBParameter("resource_type", $"{type}"),
            new DBParameter("resource_name", resource),
            new DBParameter("resource_amount", amount),
            new DBParameter("placement", placement),
            new DBParameter("reason", reason),
            new DBParameter("resource_balance", balance),
        ]);
}
