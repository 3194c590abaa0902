using System.Text.Json;
using Velkora.Protocol;
using Velkora.Services.Analytics;

namespace Velkora.Game.Tests.Analytics;

public sealed class EventCollectorTests : IDisposable
{
    readonly RunningGame game = RunningGame.Start(level: 3, arrange: _ => AnalyticsManager.sb_CanTrack = true);

    static EventWriter Writer => AnalyticsManager.s_Current!.Sender!.Writer;
    static string Folder => Path.Combine(FileHelper.s_ApplicationDataPath!, "Events");

    public void Dispose() => game.Dispose();

    [Fact]
    public void Events_left_over_from_one_run_arrive_unchanged_in_the_next()
    {
        const string Odd = "a \"b\" \\\" \\ \n ü";
        long user = AnalyticsManager.uid;
        AnalyticsManager.GoldEarn(7, Odd);
        WQAnalytic.g_gamePlayed(GameResult.Lose, 2, 0, 0, 95, 9, 1, "");
        game.Restart();
        Deliver();

        Assert.Equal(user, AnalyticsManager.uid);
        Assert.Equal(user, Assert.Single(Collected("InstallEvent")).GetProperty("basic_info").GetProperty("user_id").GetInt64());
        Assert.Equal(2, Assert.Single(Collected("LocationEvent")).GetProperty("geo_country").GetString()!.Length);
        Assert.Equal(Odd, Assert.Single(Collected("GoldEarn")).GetProperty("source_id").GetString());
        Assert.Contains("\"level_state\":1,\"attemp_count\":2,\"skill\":1,\"time_spent\":95", $"{Assert.Single(Collected("LevelEnd"))}");
        Assert.Empty(Directory.GetFiles(Folder));
    }

    [Fact]
    public void A_failing_collector_or_disk_loses_nothing()
    {
        Deliver();
        Directory.Delete(Folder);
        File.WriteAllText(Folder, "in the way");
        for (int i = 0; i < 50; i++) AnalyticsManager.GoldEarn(i, "Test");
        Writer.RunCycle();
        File.Delete(Folder);
        game.Backend.World.Switches.CollectorStatus = 500;
        foreach (int seconds in (int[])[2, 4, 8, 16, 32, 32])
        {
            Deliver();
            Assert.Equal(seconds, Writer.BetweenPasses.TotalSeconds);
        }
        game.Backend.World.Switches.CollectorStatus = null;
        File.WriteAllText(Path.Combine(Folder, $"tempevent{Guid.NewGuid()}"), "[{\"dataset_id\":");
        game.Restart();
        Deliver();
        Assert.Equal(Enumerable.Range(0, 50), Collected("GoldEarn").Select(sent => sent.GetProperty("cash_num").GetInt32()).Order());
        Assert.Empty(Directory.GetFileSystemEntries(Folder));
    }

    [Fact]
    public void Events_that_the_collector_cannot_read_are_refused_and_set_aside()
    {
        Deliver();
        File.WriteAllText(Path.Combine(Folder, "12_3__45"), "[{");
        Writer.SendMultifile();
        Assert.True(File.Exists(Path.Combine(Folder, "refused", "12_3__45")));

        byte[] whole = EventWriter.FinalAnalyticRequest(12, 3, "[]");
        Assert.Equal([new(3, 12, "[]")], CollectorMessages.ReadRequests(whole));
        var random = new Random(1);
        for (int i = 0; i < 500; i++)
        {
            byte[] mangled = [.. whole];
            mangled[random.Next(mangled.Length)] = (byte)random.Next(256);
            Assert.Contains(game.Host.Http.PostAndWait(Paths.Collector, mangled, default).Status, (int[])[200, 400]);
        }
    }

    [Fact]
    public void Quitting_does_not_wait_for_a_collector_that_hangs()
    {
        using var folder = new TestFolder();
        using var asked = new ManualResetEventSlim();
        var writer = new EventWriter(folder, new SystemClock(), (_, cancel) =>
        {
            asked.Set();
            return cancel.WaitHandle.WaitOne(TimeSpan.FromSeconds(30)) ? 0 : 200;
        });
        writer.UpdateIdAndFirstOpen(12, 1_700_000_000_000);
        writer.CallSendAfterRegisted();
        writer.AddEventData(new("First", [], "set"));
        writer.Start();
        Assert.True(asked.Wait(TimeSpan.FromSeconds(20)));
        writer.AddEventData(new("Last", [new("n", 0.125)], "set"));
        writer.Stop();
        Assert.Equal(
        [
            """[{"dataset_id":"set","event_name":"First","event_string":{}}]""",
            """[{"dataset_id":"set","event_name":"Last","event_string":{"n":0.125}}]""",
        ], Directory.GetFiles(Path.Combine(folder, "Events")).Select(File.ReadAllText).Order());
    }

    [Fact]
    public void Play_time_is_reported_every_three_minutes_and_when_the_player_leaves_but_not_for_a_glance_away()
    {
        foreach (float seconds in (float[])[0, 4, 200.5f])
        {
            game.Host.Restore();
            game.Run(seconds);
            game.Host.Minimize();
        }
        Deliver();
        Assert.Equal([0, 180, 20], Collected("SessionEvent").Select(sent => sent.GetProperty("time_spent").GetInt32()));
    }

    [Fact]
    public void The_server_can_switch_off_all_events()
    {
        game.Restart(arrange: host =>
        {
            AnalyticsManager.sb_CanTrack = true;
            host.SetRemote("AnalyticsEnable", "false");
        });
        AnalyticsManager.GoldEarn(7, "Test");
        Deliver();
        Assert.Empty(Collected("GoldEarn"));
    }

    static void Deliver()
    {
        Writer.Pause();
        Writer.RunCycle();
        Writer.SendMultifile();
    }

    IEnumerable<JsonElement> Collected(string name) =>
        from line in game.Backend.World.Collector.Lines
        let sent = JsonElement.Parse(line).GetProperty("event")
        where sent.GetProperty("event_name").GetString() == name
        select sent.GetProperty("event_string");
}
