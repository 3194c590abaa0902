using System.Diagnostics;

namespace Velkora.Bench;

/// <summary>Takes measurements and prints them. They are only for comparison: nothing here passes or fails.</summary>
static class Figures
{
    const int WarmUp = 30;

    public static void Show(string what, string cost) => Console.WriteLine($"{what,-32}{cost}");

    /// <summary>Returns how long one call takes on average, in milliseconds.</summary>
    public static double Milliseconds(int calls, Action call) => Cost(calls, call).Clock;

    /// <summary>Returns the average milliseconds of one call: by the clock, and as processor time on all cores.</summary>
    public static (double Clock, double Processor) Cost(int calls, Action call)
    {
        for (int i = 0; i < WarmUp; i++) call();
        var (watch, before) = (Stopwatch.StartNew(), Environment.CpuUsage.TotalTime);
        for (int i = 0; i < calls; i++) call();
        return (watch.Elapsed.TotalMilliseconds / calls, (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / calls);
    }

    /// <summary>Returns the value that this share of all values stays below, such as 0.99 for the 99th percentile.</summary>
    public static double Percentile(double share, IEnumerable<double> values)
    {
        double[] sorted = [.. values.Order()];
        return sorted[(int)(share * sorted.Length)];
    }
}
