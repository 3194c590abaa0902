using System.Diagnostics;

namespace Velkora.Game.App;

public enum LogColor { none, black, red, green, blue, white, yellow, orange }

/// <summary>
/// Notes for developers. The calls cost nothing: they, and the building of their texts, are left out of the program
/// unless it is built with DEVELOPER_LOG.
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
