namespace Velkora.Services.Analytics;

/// <summary>Receives the game's analytics events and error reports.</summary>
public interface IAnalyticsSink
{
    /// <summary>The ID of this installation, under which everything is reported.</summary>
    string UserId { set; }

    /// <summary>The ID of the player, for error and crash reports.</summary>
    string CrashUserId { set; }

    /// <summary>The time without events after which the next one starts a new session.</summary>
    TimeSpan SessionTimeout { set; }

    /// <summary>Finds out whether the service works here. The callback comes between two frames.</summary>
    void Start(Action<bool> done);

    void Send(string name, IReadOnlyList<AnalyticsParameter> parameters);

    /// <summary>Sets a property of the player, which stays until it is set again. Null removes it.</summary>
    void SetUserProperty(string name, string? value);

    /// <summary>Reports an error that the game has survived.</summary>
    void RecordError(string text);
}
