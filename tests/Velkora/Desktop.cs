using System.Diagnostics;

[assembly: CollectionBehavior(DisableTestParallelization = true)] // they play in real time, and a busy machine can't keep up with that

namespace Velkora.Tests;

/// <summary>A virtual screen with a mouse, for as long as the tests run. This keeps them from taking over the real ones.</summary>
public sealed class Desktop : IDisposable
{
    readonly Process server;

    public Desktop()
    {
        server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1280x1100x24") { RedirectStandardOutput = true })!;
        Name = ":" + server.StandardOutput.ReadLine();
    }

    public string Name { get; }

    /// <summary>Why there can be no such screen here, or null.</summary>
    public static string? SkipReason { get; } =
        !OperatingSystem.IsLinux() ? "Only on Linux can the tests move a mouse."
        : !Has("xdotool") ? "The tests move the mouse with xdotool, which isn't installed."
        : !Has("Xvfb") ? "The tests show their windows on a screen of Xvfb, which isn't installed."
        : null;

    public void Dispose()
    {
        server.Kill();
        server.Dispose();
    }

    static bool Has(string program) =>
        Environment.GetEnvironmentVariable("PATH")!.Split(':').Any(folder => File.Exists(Path.Combine(folder, program)));
}

/// <summary>A test with a real window and a real mouse.</summary>
public sealed class DesktopFactAttribute : FactAttribute
{
    public DesktopFactAttribute() => Skip = Desktop.SkipReason;
}
