using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Velkora.Tests;

/// <summary>A player who starts the game, and plays it with the mouse.</summary>
sealed partial class Player : IDisposable
{
    const int TimeoutSeconds = 30, Width = 540, Height = 960;

    readonly Process game;
    readonly string display;
    readonly Task<string> errorOutput;

    public Player(string display, string[] options, params (string Name, string Value)[] environment)
        : this("Velkora.dll", display, options, environment) { }

    Player(string program, string display, string[] options, (string Name, string Value)[] environment)
    {
        this.display = display;
        program = Path.Combine(AppContext.BaseDirectory, program);
        var start = new ProcessStartInfo(Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet", [program, .. options])
        {
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = display, ["SDL_VIDEO_DRIVER"] = "x11", ["SDL_AUDIO_DRIVER"] = "dummy" },
        };
        foreach (var (name, value) in environment) start.Environment[name] = value;
        game = Process.Start(start)!;
        errorOutput = game.StandardError.ReadToEndAsync();
    }

    /// <summary>Creates a player who needs no instructions: this assembly, run as a program, goes through a scenario by itself.</summary>
    public static Player OfScenario(string display, params string[] scenario) => new("Velkora.Tests.dll", display, scenario, []);

    /// <summary>Runs commands of xdotool as soon as the window shows. They refer to it as %1.</summary>
    public string Do(string actions)
    {
        string command = $"xdotool search --sync --onlyvisible --all --pid {game.Id} --name . {actions.ReplaceLineEndings(" ")}";
        using var hand = Process.Start(new ProcessStartInfo("timeout", $"{TimeoutSeconds} {command}")
        {
            RedirectStandardOutput = true,
            Environment = { ["DISPLAY"] = display },
        })!;
        string answer = hand.StandardOutput.ReadToEnd();
        hand.WaitForExit();
        Assert.True(hand.ExitCode == 0, $"This can't be done: {actions}");
        return answer;
    }

    /// <summary>Watches the window until the first lesson has drawn its ring around a box, however slow this machine is.</summary>
    public void AwaitLesson()
    {
        const int Ring = 0xFFE36A, Enough = 1000;
        nint screen = XOpenDisplay(display), window = nint.Parse(Do(""));
        for (var all = Stopwatch.StartNew(); RingPixels() < Enough; Thread.Sleep(50))
            Assert.True(all.Elapsed.TotalSeconds < TimeoutSeconds, "The lesson doesn't begin.");
        XCloseDisplay(screen);
        Thread.Sleep(1500); // the boxes still slide in

        int RingPixels() => MemoryMarshal.Cast<byte, int>(Look(screen, window)).ToArray().Count(pixel => (pixel & 0xFFFFFF) == Ring);
    }

    /// <summary>Closes the window, as the cross in its corner does.</summary>
    public void CloseWindow()
    {
        nint screen = XOpenDisplay(display);
        var wish = new Message
        {
            Type = 33,
            Window = nint.Parse(Do("")),
            Kind = XInternAtom(screen, "WM_PROTOCOLS", false),
            Format = 32,
            Content = XInternAtom(screen, "WM_DELETE_WINDOW", false),
        };
        XSendEvent(screen, wish.Window, false, 0, wish);
        XCloseDisplay(screen);
    }

    /// <summary>Ends the game as the system does when its user logs out.</summary>
    public void LogOut()
    {
        using var system = Process.Start("kill", $"{game.Id}");
        system.WaitForExit();
    }

    /// <summary>Waits until the game has ended, and returns its exit code and what it has written to the terminal.</summary>
    public (int Code, string Written) WaitForExit(int seconds = TimeoutSeconds)
    {
        bool hasEnded = game.WaitForExit(TimeSpan.FromSeconds(seconds));
        if (!hasEnded) game.Kill(entireProcessTree: true);
        Assert.True(hasEnded, $"The game doesn't end. It wrote: {errorOutput.Result}");
        return (game.ExitCode, errorOutput.Result);
    }

    public void Dispose()
    {
        if (!game.HasExited) game.Kill();
        game.Dispose();
    }

    /// <summary>Returns all pixels of the window as it looks now.</summary>
    static unsafe byte[] Look(nint screen, nint window)
    {
        const int PixelsOfAllColors = 2;
        var seen = XGetImage(screen, window, 0, 0, Width, Height, nuint.MaxValue, PixelsOfAllColors);
        var pixels = new ReadOnlySpan<byte>(seen->Pixels, seen->RowSize * Height).ToArray();
        XDestroyImage(seen);
        return pixels;
    }

    [LibraryImport("libX11.so.6")]
    private static unsafe partial Image* XGetImage(
        nint display, nint window, int x, int y, uint width, uint height, nuint planes, int format);

    [LibraryImport("libX11.so.6")]
    private static unsafe partial int XDestroyImage(Image* image);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string name);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, [MarshalAs(UnmanagedType.Bool)] bool onlyIfExists);

    [LibraryImport("libX11.so.6")]
    private static partial int XSendEvent(
        nint display, nint window, [MarshalAs(UnmanagedType.Bool)] bool propagate, nint mask, in Message message);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    /// <summary>The first fields of an image from Xlib.</summary>
    [StructLayout(LayoutKind.Explicit)]
    unsafe struct Image
    {
        [FieldOffset(16)] public byte* Pixels;
        [FieldOffset(44)] public int RowSize;
    }

    /// <summary>A client message, padded to the size of the largest event.</summary>
    [StructLayout(LayoutKind.Sequential, Size = 192)]
    struct Message
    {
        public int Type;
        public nint Serial;
        public int IsSent;
        public nint Display, Window, Kind;
        public int Format;
        public nint Content;
    }
}
