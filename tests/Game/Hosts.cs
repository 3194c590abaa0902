using System.Runtime.CompilerServices;
using Microsoft.Data.Sqlite;
using Velkora.Services.Remote;

namespace Velkora.Game.Tests;

static class Hosts
{
    /// <summary>Returns the texts in the log. An exception among them fails the test.</summary>
    public static List<string> Messages(this HeadlessHost host)
    {
        Assert.DoesNotContain(host.Lines, line => line.Error != null);
        return host.Lines.ConvertAll(line => line.Text);
    }

    /// <summary>Picks the frame times of a common screen, or those of a busy computer.</summary>
    public static Pace PickPace(this RandomSource chance) =>
        chance.Pick([Pace.Even(48), Pace.Even(55), Pace.Even(60), Pace.Uneven((ulong)chance.Range(0, int.MaxValue))]);

    /// <summary>Returns what the next start would find if the game were killed now.</summary>
    public static T OnDisk<T>(this RunningGame game) where T : class
    {
        game.Runtime.Records.Read(typeof(T).Name, out byte[] kept);
        return Json.Read<T>(kept);
    }

    /// <summary>Makes the disk refuse every change to the saved data, as if it were full, or accept them again.</summary>
    public static void RefuseWrites(this Runtime runtime, bool refuses)
    {
        using var command = ConnectionOf(runtime.Storage).CreateCommand();
        command.CommandText = $"PRAGMA query_only = {refuses}";
        command.ExecuteNonQuery();
    }

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "connection")]
    public static extern ref SqliteConnection ConnectionOf(DataFile file);

    /// <summary>Makes a new player start without unlimited lives. Call this before the first start.</summary>
    public static void SwitchOffUnlimitedLives(this HeadlessHost host)
    {
        var values = new LocalRemoteValues { Server = () => new Dictionary<string, string> { ["start_live_time"] = "0" } };
        values.Fetch(() => values.Activate(() => { }));
        host.Run(0.1f);
    }
}
