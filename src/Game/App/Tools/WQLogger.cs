using System.Diagnostics;

namespace Velkora.Game.App;

public enum LogColor { none, black, red, green, blue, white, yellow, orange }

/// <summary>
/// Logs messages for developers. The calls, including the code that builds their texts, are only compiled if DEVELOPER_LOG is
/// defined, so they cost nothing in normal builds.
/// </summary>
public static class WQLogger
{
    const string Switch = "DEVELOPER_LOG";

    public static string ColorString(string log, LogColor color) => $"<color={color}>{log}</color>";

    [Conditional(Switch)]
    public static void Log(object log, LogColor color = LogColor.none) =>
        Runtime.Current.Log.Info(color == LogColor.none ? $"{log}" : ColorString($"{log}", color));

    [Conditional(Switch)]
    public static void LogWarning(string log) => Runtime.Current.Log.Warning(log);

    [Conditional(Switch)]
    public static void LogError(string log) => Runtime.Current.Log.Error(log);
}
