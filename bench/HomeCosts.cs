using System.Diagnostics;
using Velkora.Game;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using Velkora.Services.Analytics;
using static Velkora.Bench.Figures;

namespace Velkora.Bench;

/// <summary>Measures what the home screen costs: at rest, while its pages slide, and on the way to a level and back.</summary>
static class HomeCosts
{
    const int FramesPerPage = 18, Changes = 100;

    public static void Measure()
    {
        using var game = new HeadlessHost();
        AppScene.Build();
        PlayerStatus.Instance.SetLevel(20);
        StarterPackData.Instance.LastShowTime = AsynDateTime.GoogleNow; // its icon should be there, but not its popup
        Load(game, SceneName.MenuScene);
        game.Run(2);
        Show("logic, home", $"{Milliseconds(1000, () => game.Step()):0.000} ms a frame");

        using var renderer = new OffscreenRenderer(game.Runtime);
        renderer.Show("drawn, home", 300, () => game.Step());
        renderer.Show("drawn, pages sliding", 20 * FramesPerPage, () => Slide(game));
        ToAndFro(game);
    }

    /// <summary>Runs one frame of sliding from page to page and back, without a pause.</summary>
    static void Slide(HeadlessHost game)
    {
        var (slide, frame) = Math.DivRem(game.Runtime.Clock.Frame, FramesPerPage);
        if (frame == 0) HomeManager.Instance!.ActiveMenuTab((MenuTabID)Math.Abs(slide % 6 - 3));
        game.Step();
    }

    static void ToAndFro(HeadlessHost game)
    {
        List<double> toLevel = [], toHome = [];
        for (int i = 0; i < 3; i++) Visit();
        Show("home to the first level", $"{toLevel[0]:0} ms, with nothing compiled ahead");
        toLevel.Clear();
        var before = Memory();
        for (int i = 0; i < Changes / 2; i++) Visit();
        var after = Memory();
        Show("home to level", $"{Percentile(0.5, toLevel):0} ms, {toLevel.Max():0} ms at most");
        Show("level to home", $"{Percentile(0.5, toHome):0} ms, {toHome.Max():0} ms at most");
        Show($"{Changes} changes of scene", $"objects {before.Objects:0.0} to {after.Objects:0.0} MB, all {before.All} to {after.All} MB");

        void Visit()
        {
            toLevel.Add(Load(game, SceneName.GameScene));
            game.Run(0.1f);
            toHome.Add(Load(game, SceneName.MenuScene));
            game.Run(0.6f);
        }
    }

    /// <summary>Returns how long it takes until the new scene's first frame is drawn, in milliseconds.</summary>
    static double Load(HeadlessHost game, SceneName scene)
    {
        var watch = Stopwatch.StartNew();
        SceneLoader.Instance!.LoadScene(scene);
        while (SceneLoader.Instance.IsLoading) game.Step();
        game.Step();
        return watch.Elapsed.TotalMilliseconds;
    }

    /// <summary>Returns the memory in use, without the recorded analytics events, which only a headless game keeps.</summary>
    static (double Objects, long All) Memory()
    {
        ((RecordingAnalytics)ExternalServices.Instance.Analytics).Events.Clear();
        return (GC.GetTotalMemory(forceFullCollection: true) / 1048576.0, Environment.WorkingSet >> 20);
    }
}
