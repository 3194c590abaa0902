using System.Text.Json;
using Velkora.Protocol;
using Velkora.Services.Analytics;

namespace Velkora.Game.Tests.Analytics;

public sealed class KilledWriterTests
{
    [Fact]
    public void Every_event_that_a_killed_program_had_in_a_chunk_arrives_in_a_later_run()
    {
        using var folder = new TestFolder();
        string collector = Directory.CreateDirectory(CollectorIn(folder)).FullName;
        int[] written = [.. Enumerable.Range(0, 8).Select(_ => KilledProgram.Run(folder, Random.Shared.Next(1, 40), nameof(WriteChunks)))];

        var writer = new EventWriter(folder, new SystemClock(), (message, _) => Keep(message, collector));
        Register(writer);
        writer.RunCycle();
        writer.SendMultifile();
        Assert.Empty(Directory.GetFileSystemEntries(Path.Combine(folder, "Events")));

        var arrived = Directory.GetFiles(collector, "*.json")
            .SelectMany(file => JsonElement.Parse(File.ReadAllText(file)).EnumerateArray())
            .Select(sent => sent.GetProperty("event_string"))
            .ToLookup(details => details.GetProperty("run").GetInt64(), details => details.GetProperty("number").GetInt32());
        Assert.Equal(written.Length, arrived.Count);
        foreach (var (last, run) in written.Zip(arrived.OrderBy(run => run.Key))) Assert.Empty(Enumerable.Range(1, last).Except(run));
    }

    /// <summary>
    /// Writes events until it is killed. Some chunks are filled, others end early. The user is unknown at first, and the collector is
    /// offline, fails or works at random. Prints the number of the last event that has reached a file.
    /// </summary>
    internal static void WriteChunks(string folder)
    {
        long run = DateTime.UtcNow.Ticks;
        var writer = new EventWriter(folder, new SystemClock(), (message, _) => Random.Shared.Next(3) switch
        {
            0 => 0,
            1 => 500,
            _ => Keep(message, CollectorIn(folder)),
        });
        writer.Start();
        writer.Pause();
        for (int turn = 0, number = 0; ; turn++)
        {
            if (turn == 10) Register(writer);
            for (int left = Random.Shared.Next(1, 20); left > 0; left--)
                writer.AddEventData(new("Test", [new("run", run), new("number", ++number), new("text", new string('"', 400))], "set"));
            writer.RunCycle();
            Console.WriteLine(number);
        }
    }

    static string CollectorIn(string folder) => Path.Combine(folder, "collector");

    static void Register(EventWriter writer)
    {
        writer.UpdateIdAndFirstOpen(12, 1_700_000_000_000);
        writer.CallSendAfterRegisted();
    }

    /// <summary>
    /// Accepts a message like the collector would. It is killed along with the program, so a file only counts once it has its final name.
    /// </summary>
    static int Keep(byte[] message, string collector)
    {
        string file = Path.Combine(collector, $"{Guid.NewGuid()}");
        File.WriteAllText(file, CollectorMessages.ReadRequests(message)!.Single().JsonData);
        File.Move(file, $"{file}.json");
        return 200;
    }
}
