using Velkora.Game;
using static Velkora.Bench.Figures;

namespace Velkora.Bench;

/// <summary>Measures what a frame costs, with and without drawing it.</summary>
static class Frames
{
    public static void OfLargestToy()
    {
        using var game = LargestToy.Play();
        Show("logic, turning", $"{Milliseconds(2000, () => LargestToy.Turn(game)):0.000} ms a frame");
        using (var renderer = new OffscreenRenderer(game.Runtime))
        {
            renderer.Show("drawn, turning", 300, () => LargestToy.Turn(game));
            Show("drawn, idle", $"{IdleBytes(game)} bytes allocated in 100 frames");
            Show("memory", $"{Environment.WorkingSet >> 20} MB");
            renderer.Show("drawn, playing", 600, () => LargestToy.TakeApart(game));
        }
        Show("logic, playing", $"{Milliseconds(600, () => LargestToy.TakeApart(game)):0.000} ms a frame");
    }

    public static void OfPopup()
    {
        using var game = new HeadlessHost();
        AppScene.Build();
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        while (SceneLoader.Instance.IsLoading) game.Step();
        InfoPopup.Instance!.Show("", "", "internet_popup_text_title", "internet_popup_text_wait");
        game.Run(1);
        Show("logic, popup", $"{Milliseconds(1000, () => game.Step()):0.000} ms a frame");
        using var renderer = new OffscreenRenderer(game.Runtime);
        renderer.Show("drawn, popup", 300, () => game.Step());
    }

    public static void OfCrowds()
    {
        Of("10,000 tweens", runtime => runtime.Tweens.Value(0, 1, 1000, _ => { }));
        Of("10,000 routines", runtime => runtime.Routines.Start(Forever()));

        static void Of(string what, Action<Runtime> addOne)
        {
            using var game = new HeadlessHost();
            for (int i = 0; i < 10_000; i++) addOne(game.Runtime);
            Show(what, $"{Milliseconds(500, () => game.Step()):0.000} ms a frame");
        }
    }

    static long IdleBytes(HeadlessHost game)
    {
        game.Run(2);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) game.Step();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    static IEnumerator Forever()
    {
        while (true) yield return null;
    }
}
