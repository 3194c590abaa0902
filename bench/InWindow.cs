using System.Diagnostics;
using SDL;
using Velkora.Backend;
using Velkora.Game;
using Velkora.Game.Board;

namespace Velkora.Bench;

/// <summary>
/// Measures what only shows in a fresh process with a real window: the hitches when something happens for the first time, and the
/// processor load while nobody plays. The window opens on the display or, on Linux without a display, off screen.
/// </summary>
static class InWindow
{
    public const string Command = "in-window";

    static Runtime Game => Runtime.Current;
    static ScrewGameManager Board => ScrewGameManager.Instance!;

    /// <summary>
    /// Measures two starts. The very first has neither the driver's shader cache nor the profile of what to compile ahead.
    /// </summary>
    public static void Measure() => Launch("first start", "later start");

    /// <summary>Runs one process after another, all with the same data.</summary>
    public static void Launch(params string[] runs)
    {
        var home = Directory.CreateTempSubdirectory();
        foreach (string which in runs)
        {
            string[] arguments = [typeof(InWindow).Assembly.Location, Command, which, Path.Combine(home.FullName, "data")];
            var start = new ProcessStartInfo("dotnet", arguments)
            {
                Environment = { ["MESA_SHADER_CACHE_DIR"] = Path.Combine(home.FullName, "shaders"), ["SDL_AUDIO_DRIVER"] = "dummy" },
            };
            if (OperatingSystem.IsLinux() && !start.Environment.ContainsKey("DISPLAY")) start.Environment["SDL_VIDEO_DRIVER"] = "offscreen";
            using var run = Process.Start(start)!;
            run.WaitForExit();
        }
        home.Delete(recursive: true);
    }

    public static void Play(string which, string data)
    {
        bool isLongSession = which == LongSession.Name;
        using var backend = isLongSession ? new Server(new SystemClock(), new()) : null;
        var options = new RuntimeOptions
        {
            Device = new SystemClock(),
            DataFolder = data,
            Http = backend == null ? null : new NetworkHttp { Server = new(backend.Address, IsBuiltIn: true) },
        };
        using var window = new WindowHost("Bench", (540, 960), options, _ =>
        {
            AppScene.Build();
            PlayerStatus.Instance.SetLevel(2);
            PlayerStatus.Instance.WinStreak = 1; // so that every win pays the same prizes
            SceneLoader.Instance!.Init();
            Task.Run(PhysicsWorld.WarmUp);
        });
        backend?.Start();
        Game.Routines.Start(isLongSession ? LongSession.Steps() : Steps(which));
        window.Run();
    }

    static IEnumerator Steps(string which)
    {
        while (CameraController.Instance is not { CameraIntroCompleted: true }) yield return null;
        yield return Wait.Seconds(1.5f);
        yield return Hitch($"{which}, first tap", () => Board.activeScrews.Find(screw => screw.CanRemove())!.RemoveScrew());
        yield return Hitch($"{which}, first popup", GameManager.Instance!.OnPause);
        Game.Input.Feed(new KeyEvent(Key.Escape));
        if (which == "later start") yield return Rest();

        while (Board.activeScrews.Count > 1)
        {
            TakeOne();
            yield return Wait.Seconds(0.1f);
        }
        yield return Wait.Seconds(3);
        TakeOne();
        while (!Board.IsGameEnd) yield return null; // screws may still be on their way from the storage
        yield return Hitch($"{which}, win", () => { });
        Game.Application.Quit();

        static void TakeOne() => Board.activeScrews.Find(screw => screw.CanRemove())?.RemoveToStorage(Board.freeSpotStorage);
    }

    /// <summary>
    /// Measures the load while nobody plays: first with nothing moving, then in a window without focus, where the model turns by
    /// itself.
    /// </summary>
    static IEnumerator Rest()
    {
        UserInteractions.Instance!.lockRotation = true;
        yield return Wait.RealSeconds(4);
        yield return MeasureLoad("nothing moves");
        UserInteractions.Instance.lockRotation = false;
        PushEvent(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        yield return Wait.RealSeconds(2);
        yield return MeasureLoad("turning, without focus");
        PushEvent(SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);
    }

    static IEnumerator Hitch(string what, Action cause)
    {
        var (longest, frame, all) = (TimeSpan.Zero, Stopwatch.StartNew(), Stopwatch.StartNew());
        cause();
        for (; all.Elapsed.TotalSeconds < 3; frame.Restart())
        {
            yield return null;
            if (frame.Elapsed > longest) longest = frame.Elapsed;
        }
        Figures.Show(what, $"{longest.TotalMilliseconds:0} ms the longest frame");
    }

    static IEnumerator MeasureLoad(string what)
    {
        var (before, watch) = (Environment.CpuUsage.TotalTime, Stopwatch.StartNew());
        yield return Wait.RealSeconds(4);
        Figures.Show(what, $"{(Environment.CpuUsage.TotalTime - before) / watch.Elapsed * 100:0.0} % of one core");
    }

    static unsafe void PushEvent(SDL_EventType what)
    {
        var happened = new SDL_Event { type = (uint)what };
        SDL3.SDL_PushEvent(&happened);
    }
}
