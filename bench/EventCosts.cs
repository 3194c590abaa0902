using Velkora.Game;

namespace Velkora.Bench;

/// <summary>
/// Measures how long an analytics event keeps the game's own thread busy, while the real files are written in the background.
/// </summary>
static class EventCosts
{
    const int Calls = 2000;

    public static void Measure()
    {
        var data = Directory.CreateTempSubdirectory();
        using (var runtime = new Runtime(new() { Device = new SystemClock(), DataFolder = data.FullName }))
        {
            AnalyticsManager.sb_CanTrack = true;
            AppScene.Build();
            for (int frame = 0; frame < 60; frame++) runtime.RunFrame(HeadlessHost.Frame);
            Show("classic event", () => WQAnalytic.i_buttonClick("Popup", "Play"));
            Show("data-bucket event", () => WQAnalytic.DataBucketTutorialAction("click", "hint", 0));
            Show("own event", () => AnalyticsManager.GoldUse(90, "Booster"));
        }
        data.Delete(recursive: true);
    }

    static void Show(string what, Action send) => Figures.Show(what, $"{1000 * Figures.Milliseconds(Calls, send):0.0} µs");
}
