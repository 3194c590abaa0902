using System.Diagnostics;

namespace Velkora.Bench;

/// <summary>How long the program takes to start, show its first frame, and end.</summary>
static class Start
{
    public static void Measure() => Figures.Show("start, first frame, end", $"{Seconds():0.00} s");

    static double Seconds()
    {
        var data = Directory.CreateTempSubdirectory();
        var watch = Stopwatch.StartNew();
        string[] arguments = [Path.Combine(AppContext.BaseDirectory, "Velkora.dll"), "--seconds", "0.001", "--data", data.FullName];
        using var run = Process.Start(new ProcessStartInfo("dotnet", arguments)
        {
            Environment = { ["SDL_VIDEO_DRIVER"] = "offscreen" },
            RedirectStandardError = true,
        })!;
        run.StandardError.ReadToEnd();
        run.WaitForExit();
        data.Delete(recursive: true);
        return watch.Elapsed.TotalSeconds;
    }
}
