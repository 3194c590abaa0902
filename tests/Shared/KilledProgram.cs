using System.Diagnostics;

namespace Velkora.Tests;

/// <summary>The tests themselves, started as a program that counts what it has done until it is killed.</summary>
static class KilledProgram
{
    /// <summary>
    /// Starts the program, and kills it some time after it has written this many lines. Returns the last number that it wrote.
    /// </summary>
    /// <param name="work">What the program should do, if it knows more than one thing.</param>
    public static int Run(string folder, int lines, string work = "")
    {
        string dotnet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        var start = new ProcessStartInfo(dotnet, [typeof(KilledProgram).Assembly.Location, folder, work])
        {
            RedirectStandardOutput = true,
            Environment = { ["DOTNET_EnableDiagnostics"] = "0" }, // a killed program would leave its debugger's files behind
        };
        using var program = Process.Start(start)!;
        string last = "";
        while (lines-- > 0) last = program.StandardOutput.ReadLine()!;
        Thread.SpinWait(Random.Shared.Next(100_000));
        program.Kill();
        string rest = program.StandardOutput.ReadToEnd();
        program.WaitForExit();
        return int.Parse(rest.Split('\n').SkipLast(1).LastOrDefault(last));
    }
}
