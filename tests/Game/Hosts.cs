using Velkora.Services.Remote;

namespace Velkora.Game.Tests;

static class Hosts
{
    /// <summary>The texts in the log. An exception among them fails the test.</summary>
    public static List<string> Messages(this HeadlessHost host)
    {
        Assert.DoesNotContain(host.Lines, line => line.Error != null);
        return host.Lines.ConvertAll(line => line.Text);
    }

    /// <summary>Those of the usual screens, and that of a busy computer.</summary>
    public static Pace PickPace(this RandomSource chance) =>
        chance.Pick([Pace.Even(48), Pace.Even(55), Pace.Even(60), Pace.Uneven((ulong)chance.Range(0, int.MaxValue))]);

    /// <summary>What the next start would find, were the game killed now.</summary>
    public static T OnDisk<T>(this RunningGame game) where T : class
    {
        game.Runtime.Records.Read(typeof(T).Name, out byte[] kept);
        return Json.Read<T>(kept);
    }

    /// <summary>Before the first start: the new player begins without unlimited lives.</summary>
    public static void SwitchOffUnlimitedLives(this HeadlessHost host)
    {
        var values = new LocalRemoteValues { Server = () => new Dictionary<string, string> { ["start_live_time"] = "0" } };
        values.Fetch(() => values.Activate(() => { }));
        host.Run(0.1f);
    }
}
