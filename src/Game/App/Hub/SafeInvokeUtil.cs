using System.Reflection;
using System.Runtime.ExceptionServices;

namespace Velkora.Game.App;

/// <summary>
/// Raises events and calls callbacks so that exceptions don't reach the caller. An exception is logged, and the remaining
/// listeners are skipped. Null events and callbacks are ignored.
/// </summary>
public static class SafeInvokeUtil
{
    static Log Log => Runtime.Current.Log;

    public static void SafeInvoke(this Event? ev) => Log.Guard(ev, static ev => ev?.Invoke());

    public static void SafeInvoke<T>(this Event<T>? ev, T value) =>
        Log.Guard((ev, value), static raised => raised.ev?.Invoke(raised.value));

    public static void SafeInvoke<T1, T2>(this Event<T1, T2>? ev, T1 first, T2 second) =>
        Log.Guard((ev, first, second), static raised => raised.ev?.Invoke(raised.first, raised.second));

    public static void SafeInvoke(this Action? callback) => Log.Guard(callback, static callback => callback?.Invoke());

    public static void SafeInvoke(this Delegate? ev, object?[] args) => Log.Guard(() =>
    {
        try { ev?.DynamicInvoke(args); }
        catch (TargetInvocationException error) { ExceptionDispatchInfo.Throw(error.InnerException!); }
    });
}
