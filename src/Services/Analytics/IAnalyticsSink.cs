namespace Velkora.Services.Analytics;

/// <summary>Takes what the game has to tell about how it is played, and where it failed.</summary>
public interface IAnalyticsSink
{
    /// <summary>Names the installation that all the rest comes from.</summary>
    string UserId { set; }

    /// <summary>Names the player that faults and crashes happen to.</summary>
    string CrashUserId { set; }

    /// <summary>After so long without an event, the next one begins another session.</summary>
    TimeSpan SessionTimeout { set; }

    /// <summary>Finds out whether the service works here. The answer comes between two frames.</summary>
    void Start(Action<bool> done);

    void Send(string name, IReadOnlyList<AnalyticsParameter> parameters);

    /// <summary>Notes something that stays true of the player until it is set anew. Null takes it back.</summary>
    void SetUserProperty(string name, string? value);

    /// <summary>Reports a fault that the game lived through.</summary>
    void RecordError(string text);
}
