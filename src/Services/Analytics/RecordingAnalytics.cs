namespace Velkora.Services.Analytics;

/// <summary>Records all analytics instead of sending them.</summary>
public sealed class RecordingAnalytics : IAnalyticsSink
{
    readonly Runtime runtime = Runtime.Current;

    /// <summary>Whether the simulated service works here.</summary>
    public bool IsAvailable { get; set; } = true;

    /// <summary>If set, every further event throws this exception.</summary>
    public Exception? Fault { get; set; }

    public List<(string Name, IReadOnlyList<AnalyticsParameter> Parameters)> Events { get; } = [];
    public List<(string Name, string? Value)> UserProperties { get; } = [];
    public List<string> Errors { get; } = [];
    public string UserId { get; set; } = "";
    public string CrashUserId { get; set; } = "";
    public TimeSpan SessionTimeout { get; set; }

    public void Start(Action<bool> done) => runtime.MainThread.Post(() => done(IsAvailable));

    public void Send(string name, IReadOnlyList<AnalyticsParameter> parameters)
    {
        if (Fault != null) throw Fault;
        Events.Add((name, parameters));
    }

    public void SetUserProperty(string name, string? value) => UserProperties.Add((name, value));

    public void RecordError(string text) => Errors.Add(text);
}
