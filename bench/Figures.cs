using System.Diagnostics;

namespace Velkora.Bench;

/// <summary>Takes figures and prints them. They are for comparing: nothing here passes or fails.</summary>
static class Figures
{
    const int WarmUp = 30;

    public static void Show(string what, string cost) => Console.WriteLine($"{what,-32}{cost}");

    /// <summary>What one call takes by the clock.</summary>
    public static double Milliseconds(int calls, Action call) => Cost(calls, call).Clock;

    /// <summary>Milliseconds of one call: by the clock, and of all cores together.</summary>
    public static (double Clock, double Processor) Cost(int calls, Action call)
    {
        for (int i = 0; i < WarmUp; i++) call();
        var (watch, before) = (Stopwatch.StartNew(), Environment.CpuUsage.TotalTime);
        for (int i = 0; i < calls; i++) call();
        return (watch.Elapsed.TotalMilliseconds / calls, (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / calls);
    }

    /// <summary>The value that so large a share of them stays within.</summary>
    public static double Share(double share, IEnumerable<double> values)
    {
        double[] sorted = [.. values.Order()];
        return sorted[(int)(share * sorted.Length)];
    }
}
