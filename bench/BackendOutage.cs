using System.Diagnostics;
using Velkora.Backend;
using Velkora.Game;

namespace Velkora.Bench;

/// <summary>
/// Measures whether a backend that is down, or that accepts connections but never answers, slows down a game that saves all the time.
/// </summary>
static class BackendOutage
{
    const float Frame = 1 / 60f;

    public static void Measure()
    {
        Play("backend running", isStarted: true, isStopped: false);
        Play("backend stopped in mid-level", isStarted: true, isStopped: true);
        Play("backend silent", isStarted: false, isStopped: false);
    }

    static void Play(string what, bool isStarted, bool isStopped)
    {
        var server = new Server(new SystemClock(), new());
        var http = new NetworkHttp { Server = new(server.Address, IsBuiltIn: true) };
        if (isStarted) server.Start();
        using (var game = new Runtime(new RuntimeOptions { Device = new SystemClock(), Http = http }))
        {
            AppScene.Build();
            SceneLoader.Instance!.LoadScene(SceneName.GameScene);
            Run(game, seconds: 5);
            var stop = isStopped ? Task.Run(server.Dispose) : Task.CompletedTask;
            var frames = Run(game, seconds: 12);
            stop.Wait();
            Figures.Show(what, $"logic {Figures.Percentile(0.99, frames):0.0} ms in 99 % of the frames, the longest {frames.Max():0.0}");
        }
        if (!isStopped) server.Dispose();
    }

    /// <summary>Runs the game at the pace of a real window, and returns how long each frame took, in milliseconds.</summary>
    static List<double> Run(Runtime game, int seconds)
    {
        var frames = new List<double>();
        while (frames.Count * Frame < seconds)
        {
            var watch = Stopwatch.StartNew();
            if (frames.Count % 30 == 0) PlayerStatus.Save();
            game.RunFrame(Frame);
            frames.Add(watch.Elapsed.TotalMilliseconds);
            Thread.Sleep(TimeSpan.FromSeconds(Frame));
        }
        return frames;
    }
}
