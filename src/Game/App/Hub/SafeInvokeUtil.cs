using System.Reflection;

namespace Velkora.Game.App.Hub;

/// <summary>
/// Raises events and callbacks without trusting them: a failure is reported, ends that raising, and the caller goes on.
/// What isn't there is not called.
/// </summary>
public static class SafeInvokeUtil
{
    public static void SafeInvoke(this Event? ev)
    {
        try { ev?.Invoke(); }
        catch (Exception error) { Report(error); }
    }

    public static void SafeInvoke<T>(this Event<T>? ev, T value)
    {
        try { ev?.Invoke(value); }
        catch (Exception error) { Report(error); }
    }

    public static void SafeInvoke<T1, T2>(this Event<T1, T2>? ev, T1 first, T2 second)
    {
        try { ev?.Invoke(first, second); }
        catch (Exception error) { Report(error); }
    }

    public static void SafeInvoke(this Action? callback)
    {
        try { callback?.Invoke(); }
        catch (Exception error) { Report(error); }
    }

    public static void SafeInvoke(this Delegate? ev, object?[] args)
    {
        try { ev?.DynamicInvoke(args); }
        catch (TargetInvocationException error) { Report(error.InnerException!); }
        catch (Exception error) { Report(error); }
    }

    static void Report(Exception error) => Runtime.Current.Log.Exception(error);
}
