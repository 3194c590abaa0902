namespace Velkora.Game.Analytics;

/// <summary>
/// Reports every logged error, from any thread, and the exception that ends the program. Errors on the main thread are reported twice.
/// Errors caused by a report are logged, but not reported.
/// </summary>
public sealed class ErrorForwarding : Component
{
    bool isRecording;

    protected override void OnCreate()
    {
        Runtime.Log.Written += HandleLog;
        AppDomain.CurrentDomain.UnhandledException += HandleException;
    }

    protected override void OnDestroy()
    {
        Runtime.Log.Written -= HandleLog;
        AppDomain.CurrentDomain.UnhandledException -= HandleException;
    }

    void HandleLog(LogLine line)
    {
        bool isMainThread = Runtime.MainThread.IsCurrent;
        if (line.Level < LogLevel.Error || isMainThread && (isRecording || WQAnalytic.IsReporting)) return;
        string details = $"{line.Level} : {line.Text}" + (line.Level == LogLevel.Error ? $" : {Environment.StackTrace}" : "");
        for (int count = isMainThread ? 2 : 1; count > 0; count--) Forward($"Tembrovan HandleLog {line.Level}", details);
    }

    void HandleException(object sender, UnhandledExceptionEventArgs crash)
    {
        if (Runtime.MainThread.IsCurrent) Runtime.Current = Runtime;
        Forward("Tembrovan HandleException", $"{crash.ExceptionObject}");
    }

    void Forward(string text, string details)
    {
        WQAnalytic.Error(text, Runtime);
        Runtime.MainThread.RunOrPost(() =>
        {
            isRecording = true;
            FirebaseManager.RecordError(details);
            isRecording = false;
        });
    }
}
