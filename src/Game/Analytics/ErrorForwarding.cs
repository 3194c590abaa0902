namespace Velkora.Game.Analytics;

/// <summary>
/// Reports every error that is logged, whichever thread it comes from. One of the game's own thread counts twice.
/// </summary>
public sealed class ErrorForwarding : Component
{
    protected override void OnCreate() => Runtime.Log.Written += HandleLog;
    protected override void OnDestroy() => Runtime.Log.Written -= HandleLog;

    void HandleLog(LogLine line)
    {
        if (line.Level < LogLevel.Error) return;
        string details = $"{line.Level} : {line.Text}" + (line.Level == LogLevel.Error ? $" : {Environment.StackTrace}" : "");
        for (int count = Runtime.MainThread.IsCurrent ? 2 : 1; count > 0; count--)
        {
            WQAnalytic.Error($"Tembrovan HandleLog {line.Level}", Runtime);
            Runtime.MainThread.Do(() => FirebaseManager.RecordError(details));
        }
    }
}
