using System.Diagnostics;
using static Velkora.Bench.Figures;

namespace Velkora.Bench;

/// <summary>
/// Measures how soon the program shows its first frame and how much memory it uses, with its own backend and without any.
/// </summary>
static class Start
{
    const int Starts = 7;

    public static void Measure()
    {
        string[] nowhere = ["--server", "127.0.0.1:1"];
        var starts = Enumerable.Range(0, Starts).Select(_ => (With: Play(0.01f), Without: Play(0.01f, nowhere))).ToList();
        double with = Percentile(0.5, starts.Select(start => start.With.FirstFrame));
        double without = Percentile(0.5, starts.Select(start => start.Without.FirstFrame));
        Show("first frame", $"{with:0.00} s with the backend, {without:0.00} s without");
        Show("the game's memory", $"{Play(6).Megabytes} MB with the backend, {Play(6, nowhere).Megabytes} MB without");
    }

    /// <summary>Starts one of our programs. On Linux it has no visible window; only there can the game draw without one.</summary>
    public static Process Launch(string program, string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, program), .. arguments])
        {
            Environment = { ["DOTNET_EnableDiagnostics"] = "0" },
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        if (OperatingSystem.IsLinux()) start.Environment["SDL_VIDEO_DRIVER"] = "offscreen";
        return Process.Start(start)!;
    }

    /// <summary>Starts the game and times its first frame, which is when it logs the address of its backend.</summary>
    static (double FirstFrame, long Megabytes) Play(float seconds, params string[] options)
    {
        var data = Directory.CreateTempSubdirectory();
        var watch = Stopwatch.StartNew();
        using var game = Launch("Velkora.dll", ["--seconds", $"{seconds}", "--data", data.FullName, .. options]);
        while (!game.StandardError.ReadLine()!.Contains("The backend is at")) { }
        double firstFrame = watch.Elapsed.TotalSeconds;

        var rest = game.StandardError.ReadToEndAsync();
        long peak = 0;
        while (!rest.Wait(200))
        {
            game.Refresh();
            try { peak = Math.Max(peak, game.PeakWorkingSet64); }
            catch (InvalidOperationException) { } // it has just exited
        }
        game.WaitForExit();
        data.Delete(recursive: true);
        return (firstFrame, peak >> 20);
    }
}
