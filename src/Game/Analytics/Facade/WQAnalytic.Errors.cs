using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Velkora.Game.Analytics;

// Error reports with their call stacks. Errors from before the analytics have started are reported once they have.
public sealed partial class WQAnalytic
{
    const int MaxEarlyErrors = 20;

    readonly List<(string Text, string[] Calls)> beforeInit = [];
    bool isReporting;

    /// <summary>Whether an error is being reported right now.</summary>
    internal static bool IsReporting => Existing is { isReporting: true };

    /// <summary>
    /// Reports what failed, by class and method. Any thread may call this, but one that belongs to no runtime has to pass one.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void Error(string text, Runtime? runtime = null)
    {
        string[] calls = [.. new StackTrace().GetFrames().Select(NameOf)];
        (runtime ?? Runtime.Current).MainThread.RunOrPost(() => Report(text, calls));
    }

    public static void Error(Exception exception) => Error(exception.Message);

    /// <summary>Reports an error, unless it occurred within another report, because that could go on forever.</summary>
    static void Report(string text, string[] calls)
    {
        bool hasServices = FirebaseRemote.Existing != null && FirebaseManager.Instance != null;
        if (!hasServices || Instance is not { isReporting: false } analytics || isDisableCollectData(EventName.Error))
        {
            WQLogger.LogWarning("Khong cho phep log Error / Exception !!!");
            return;
        }
        analytics.isReporting = true;
        try
        {
            if (analytics.isInitilization) SendError(text, calls);
            else if (analytics.beforeInit.Count < MaxEarlyErrors) analytics.beforeInit.Add((text, calls));
        }
        finally { analytics.isReporting = false; }
    }

    static void SendError(string text, string[] calls)
    {
        if (isDisableCollectData(EventName.Error)) return;
        var chunks = GetConcatenatedStringsList(calls);
        FirebaseManager.LogEvent(nameof(EventName.Error),
        [
            new("trace", text),
            new("user_info_1", GetBasicInfoAll()),
            new("deviceId", DeviceId),
            new("abTestVersion", Player?.AbTestVersion ?? ""),
            .. Enumerable.Range(0, 8).Select(key => new WQParameter($"prArray_{key}", chunks[key])),
            .. GetEventInfo(),
        ]);
    }

    void SendEarlyErrors()
    {
        foreach (var (text, calls) in beforeInit) SendError($"BeforeInit{text}", calls);
        beforeInit.Clear();
    }

    static string NameOf(StackFrame frame) => frame.GetMethod() is { } method ? $"{method.DeclaringType?.Name}.{method.Name}" : "";
}
