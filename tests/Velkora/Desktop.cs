using System.Diagnostics;

[assembly: CollectionBehavior(DisableTestParallelization = true)] // there is one mouse

namespace Velkora.Tests;

/// <summary>A screen with a mouse: the one that is there, else a virtual one for the time of the tests.</summary>
public sealed class Desktop : IDisposable
{
    readonly Process? server;

    public Desktop()
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } there) Name = there;
        else
        {
            server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1280x1100x24") { RedirectStandardOutput = true })!;
            Name = ":" + server.StandardOutput.ReadLine();
        }
    }

    public string Name { get; }

    /// <summary>Why no test can have such a screen here, or null.</summary>
    public static string? Missing { get; } =
        !OperatingSystem.IsLinux() ? "Only on Linux can the tests move the mouse."
        : !Has("xdotool") ? "The tests move the mouse with xdotool, which isn't installed."
        : Environment.GetEnvironmentVariable("DISPLAY") is null or "" && !Has("Xvfb") ? "There is no display, and no Xvfb to make one."
        : null;

    public void Dispose()
    {
        server?.Kill();
        server?.Dispose();
    }

    static bool Has(string program) =>
        Environment.GetEnvironmentVariable("PATH")!.Split(':').Any(folder => File.Exists(Path.Combine(folder, program)));
}

/// <summary>A test with a real window and a real mouse.</summary>
public sealed class DesktopFactAttribute : FactAttribute
{
    public DesktopFactAttribute() => Skip = Desktop.Missing;
}
