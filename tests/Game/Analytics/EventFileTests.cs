using System.Text.Json;
using Velkora.Services.Analytics;

namespace Velkora.Game.Tests.Analytics;

public sealed class EventFileTests : IDisposable
{
    readonly TestFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Each_event_is_written_as_a_line_of_json()
    {
        using (var host = new HeadlessHost(data: folder))
        {
            AppScene.Build();
            host.Run(0.1f);
            FirebaseManager.LogEvent("tap",
                [new WQParameter("text", "a \"quote\"\nand more"), new WQParameter("whole", 2), new WQParameter("real", 0.5)]);
            host.Run(0.1f);
            var tap = Lines().Single(line => Is(line, "tap"));
            Assert.Equal("""{"text":"a \"quote\"\nand more","whole":2,"real":0.5}""", tap.GetProperty("parameters").GetRawText());

            host.Device.Advance(TimeSpan.FromMinutes(31));
            WQAnalytic.g_startDay();
        }
        var events = Lines().Where(line => Is(line, "tap") || Is(line, "g_startDay"));
        Assert.Equal([1, 2], events.Select(line => line.GetProperty("session").GetInt32()));
    }

    [Fact]
    public void Full_files_make_room_for_new_ones()
    {
        using var host = new HeadlessHost(data: folder);
        var file = new EventFile(folder) { FullSize = 1000 };
        for (int i = 0; i < 200; i++)
        {
            file.Send($"event {i}", []);
            host.Step();
        }
        host.Step();
        var files = Directory.GetFiles(folder, "events*");
        Assert.Equal(5, files.Length);
        Assert.All(files, each => Assert.InRange(new FileInfo(each).Length, 1, 1200));
        Assert.True(Is(Lines()[^1], "event 199"));
    }

    [Fact]
    public void A_disk_that_cannot_be_written_only_loses_the_events()
    {
        using var host = new HeadlessHost(data: folder);
        Directory.CreateDirectory(Path.Combine(folder, "events.jsonl"));
        var file = new EventFile(folder);
        for (int i = 0; i < 3; i++)
        {
            file.Send("lost", []);
            host.Step();
        }
        Assert.Equal(LogLevel.Warning, host.Lines.Single().Level);
    }

    JsonElement[] Lines() => [.. File.ReadLines(Path.Combine(folder, "events.jsonl")).Select(line => JsonElement.Parse(line))];

    static bool Is(JsonElement line, string name) => line.TryGetProperty("event", out var value) && value.GetString() == name;
}
