using System.Collections.Concurrent;

namespace Velkora.Services.Analytics;

/// <summary>
/// Writes all analytics to a file for people to read, as one JSON object per line. When the file is full, a new one is started,
/// and only the last few are kept. No frame waits for the disk.
/// </summary>
public sealed class EventFile : IAnalyticsSink
{
    const string Details = "parameters";

    readonly Runtime runtime = Runtime.Current;
    readonly RollingFile file;
    readonly ConcurrentQueue<Dictionary<string, object?>> waiting = new();
    readonly Lock writing = new();
    DateTime lastEventTime;
    int session;
    bool isWriting, isBroken;

    public EventFile(string folder)
    {
        file = new(folder, "events");
        AppDomain.CurrentDomain.UnhandledException += WriteCrash;
        runtime.Application.Closing.Add(Close);
    }

    public string UserId { set => Add(("user", value)); }
    public string CrashUserId { set => Add(("crash_user", value)); }
    public TimeSpan SessionTimeout { get; set; } = TimeSpan.FromMinutes(30);

    /// <summary>The size in bytes at which a file is full.</summary>
    public long FullSize { get => file.FullSize; set => file.FullSize = value; }

    public void Start(Action<bool> done) => runtime.MainThread.Post(() => done(true));

    public void Send(string name, IReadOnlyList<AnalyticsParameter> parameters) => Add(("event", name), (Details, parameters.ToArray()));

    public void SetUserProperty(string name, string? value) => Add(("property", name), ("value", value));

    public void RecordError(string text) => Add(("error", text));

    void Add(params ReadOnlySpan<(string Name, object? Value)> content)
    {
        if (isBroken) return;
        var now = runtime.Device.UtcNow;
        if (session == 0 || now - lastEventTime > SessionTimeout) session++;
        lastEventTime = now;
        var line = new Dictionary<string, object?> { ["time"] = now, ["session"] = session };
        foreach (var (name, value) in content) line[name] = value;
        waiting.Enqueue(line);
        if (runtime.Application.IsQuitting) Write();
        else if (!isWriting) WriteInBackground();
    }

    void WriteInBackground()
    {
        isWriting = true;
        runtime.MainThread.RunInBackground(Write, _ =>
        {
            isWriting = false;
            if (!waiting.IsEmpty) WriteInBackground();
        }, runtime.Log.Exception);
    }

    /// <summary>
    /// Writes all waiting lines. Returns false if the disk can't be written, in which case the game continues without this file.
    /// </summary>
    bool Write()
    {
        lock (writing)
        {
            if (waiting.IsEmpty) return true;
            try { file.Append(TakeWaiting()); }
            catch (Exception error)
            {
                isBroken = true;
                waiting.Clear();
                runtime.Log.Warning($"Analytics events are no longer written: {error.Message}");
            }
            return !isBroken;
        }
    }

    IEnumerable<string> TakeWaiting()
    {
        while (waiting.TryDequeue(out var line))
        {
            if (line.GetValueOrDefault(Details) is AnalyticsParameter[] parameters) line[Details] = ByName(parameters);
            yield return Json.Write(line);
        }
    }

    static Dictionary<string, object?> ByName(AnalyticsParameter[] parameters)
    {
        var details = new Dictionary<string, object?>();
        foreach (var parameter in parameters) details[parameter.Name] = parameter.Value;
        return details;
    }

    /// <summary>Writes a crash to the file immediately, because nothing else will run afterwards.</summary>
    void WriteCrash(object sender, UnhandledExceptionEventArgs crash)
    {
        Add(("crash", $"{crash.ExceptionObject}"));
        Write();
    }

    void Close()
    {
        Write();
        AppDomain.CurrentDomain.UnhandledException -= WriteCrash;
    }
}
