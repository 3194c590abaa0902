using Velkora.Services.Analytics;

namespace Velkora.Game.Analytics;

/// <summary>
/// Sends events, errors and user properties to the analytics service. Until the service is ready, user properties are queued, and
/// everything else is dropped.
/// </summary>
public sealed class FirebaseManager : Singleton<FirebaseManager>
{
    readonly OrderedDictionary<string, object> pendingUserProperty = [];
    bool isReady;

    /// <summary>Whether the service is ready for events.</summary>
    public static bool firebaseInitialized => Instance?.isReady ?? false;

    static IAnalyticsSink Service => ExternalServices.Instance.Analytics;

    public static void LogEvent(string name, IReadOnlyList<WQParameter> parameters) => Send(name, parameters);

    public static void LogEvent(string name, IReadOnlyList<DBParameter> parameters)
    {
        if (!firebaseInitialized) return;
        WQLogger.Log($"[EVENT] : {name}\n{string.Join(",\n", parameters.Select(each => $"{each.name}: {each.value}"))}");
        Send(name, parameters);
    }

    /// <summary>Sets a user property. It keeps its value until it is set again.</summary>
    public static void SetUserProperties(string key, object? value)
    {
        if (value != null) Instance?.Set(key, value);
    }

    public static void ClearUserProperty(string key)
    {
        try { Service.SetUserProperty(key, null); }
        catch (Exception) { } // leaving it there does no harm
    }

    /// <summary>Reports a non-fatal error.</summary>
    public static void RecordError(string text)
    {
        if (!firebaseInitialized) return;
        try { Service.RecordError(text); }
        catch (Exception) { } // there is nowhere left to report this
    }

    protected override void OnStart() => Service.Start(isAvailable =>
    {
        if (isAvailable) Begin();
    });

    void Begin()
    {
        isReady = true;
        Service.UserId = WQAnalytic.DeviceId;
        Service.SessionTimeout = TimeSpan.FromMinutes(30);
        foreach (var (key, value) in pendingUserProperty) Set(key, value);
        pendingUserProperty.Clear();
        FirebaseRemote.Instance.Init();
        FirebaseMessage.Instance!.Init();
        WQAnalytic.Instance.Init();
    }

    void Set(string key, object value)
    {
        if (!isReady)
        {
            pendingUserProperty[key] = value;
            return;
        }
        try
        {
            WQLogger.Log($"[PROP] {key} : {value}");
            Service.SetUserProperty(key, $"{value}");
        }
        catch (Exception) { WQAnalytic.Error("FirebaseManager SetUserProperties"); }
    }

    static void Send(string name, IReadOnlyList<SentParameter> parameters)
    {
        if (!firebaseInitialized) return;
        try { Service.Send(name, [.. parameters.Select(parameter => parameter.Sent)]); }
        catch (Exception error) { RecordError($"{error}"); }
    }
}
