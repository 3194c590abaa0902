namespace Velkora.Game.Analytics;

// Metrics that are no longer collected. Reporting them does nothing.
public sealed partial class WQAnalytic
{
    static readonly string[] retiredProperties =
        ["spendUserType", "golds", "dayFromStart", "returnDate", "returnDay", "instance_id", "lives", "firstOpenDay", "basic_info_2"];

    public enum UserProperties
    {
        UA_Channel,
        UA_Campaign,
        spendUserType,
        maxLevel,
        ab_test_segment,
        ab_test_version,
        point,
        maxCar,
        maxCarAction,
        golds,
        lives,
        returnDay,
        returnDate,
        firstOpenDay,
        user_skill,
        dayFromStart,
        instance_id,
    }

    public static int LastBuyMoveCount
    {
        get => Preferences.GetInt("WQAnalytic_LastBuyMoveCount");
        set => Preferences.Set("WQAnalytic_LastBuyMoveCount", value);
    }

    public static void FirstOpenEvent() { }
    public static void session_event() { }
    public static void g_carDecore(int actionIndex, int actionStar) { }
    public static void DesignTaskComplete(int car, int action) { }
    public static void SetUserPropertyLevel(int level) { }
    public static void SetUserProperties(UserProperties property, object? value) { }
    public static void SetUserIapType() { }
    public static void SetLtvProperties() { }

    /// <summary>Clears the user properties that earlier versions have set. This only happens once.</summary>
    static void ClearRetiredProperties()
    {
        if (Preferences.GetInt("ClearPropertyCount") > 0 || !FirebaseManager.firebaseInitialized) return;
        foreach (string property in retiredProperties) FirebaseManager.ClearUserProperty(property);
        Preferences.Set("ClearPropertyCount", 1);
    }
}
