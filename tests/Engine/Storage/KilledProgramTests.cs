using System.Text;

namespace Velkora.Engine.Tests.Storage;

public sealed class KilledProgramTests
{
    [Fact]
    public void A_program_killed_while_it_saves_leaves_the_old_or_the_new_state()
    {
        using var folder = new TestFolder();
        for (int round = 0; round < 6; round++)
        {
            int reported = KilledProgram.Run(folder, lines: Random.Shared.Next(1, 300));
            using var host = new HeadlessHost(data: folder);
            int number = host.Runtime.Preferences.GetInt("number");
            Assert.True(host.Runtime.Records.Read("Player", out byte[] record));
            Assert.Equal(Record(number), record);
            Assert.InRange(number, reported, int.MaxValue);
            Assert.Empty(host.Lines);
        }
    }

    /// <summary>Saves without end. The tests start themselves as a program that does this.</summary>
    static void Main(string[] arguments)
    {
        using var host = new HeadlessHost(data: arguments[0]);
        var (storage, preferences, records) = (host.Runtime.Storage, host.Runtime.Preferences, host.Runtime.Records);
        for (int number = preferences.GetInt("number") + 1; ; number++)
        {
            storage.Transaction(() =>
            {
                preferences.Set("number", number);
                records.Write("Player", Record(number));
            });
            Console.WriteLine(number);
        }
    }

    static byte[] Record(int number) => Encoding.ASCII.GetBytes(string.Concat(Enumerable.Repeat($"{number} ", number % 50 * 100 + 1)));
}
