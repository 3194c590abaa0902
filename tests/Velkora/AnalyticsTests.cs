using System.Text.Json;

namespace Velkora.Tests;

public sealed class AnalyticsTests(Desktop desktop) : IClassFixture<Desktop>
{
    [DesktopFact]
    public void A_level_won_with_the_mouse_is_logged_locally_and_reaches_the_collector_after_the_next_start()
    {
        using var data = new TestFolder();
        using (var winner = Player.OfScenario(desktop.Name, "1", data))
            Assert.EndsWith("won", winner.WaitForExit(seconds: 120).Written.Trim());
        var start = First("events.jsonl", "\"level_start\"").GetProperty("parameters");
        var end = First("events.jsonl", "\"level_end\"").GetProperty("parameters");
        Assert.Equal((1, "win"), (Number(start, "level"), end.GetProperty("result").GetString()));

        using (var next = new Player(desktop.Name, ["--data", data, "--seconds", "8"])) Assert.Equal(0, next.WaitForExit().Code);
        var own = First("backend/collected.jsonl", "\"LevelEnd\"").GetProperty("event").GetProperty("event_string");
        Assert.Equal((Number(end, "cleared_items"), 0), (Number(own, "max_screw"), Number(own, "curr_screw")));
        Assert.Equal(Number(end, "play_duration") / 1000.0, Number(own, "time_spent"), tolerance: 3);
        Assert.Contains($"\"max_screw\":{Number(end, "total_items")}", $"{First("backend/collected.jsonl", "\"LevelStart\"")}");

        JsonElement First(string file, string word) =>
            JsonElement.Parse(File.ReadLines(Path.Combine(data, file)).First(line => line.Contains(word)));
    }

    static int Number(JsonElement details, string name) => details.GetProperty(name).GetInt32();
}
