using System.Reflection;
using Velkora.Game.Board;
using Velkora.Services.Remote;

namespace Velkora.Game.Tests.Config;

public sealed class BrokenRecordTests
{
    [Fact]
    public void With_every_remote_record_broken_a_level_can_still_be_played()
    {
        using var game = RunningGame.Start(level: 12, arrange: _ =>
            ((LocalRemoteValues)ExternalServices.Instance.RemoteValues).Server = () => Keys().ToDictionary(key => key, _ => "{\"cl\":"));
        Assert.Contains(game.Host.Lines, line => line.Text.StartsWith("FirebaseRemote OnFetchedSuccess"));
        game.Restart(); // now they are already there in the first frame

        int screws = ScrewGameManager.GetCurrScrewCount();
        ScrewGameManager.Instance!.activeScrews.First(screw => screw.CanRemove()).RemoveScrew();
        game.Run(2);
        Assert.Equal(screws - 1, ScrewGameManager.GetCurrScrewCount());
        Assert.DoesNotContain(game.Host.Lines, line => line.Level == LogLevel.Exception);
    }

    static IEnumerable<string> Keys() =>
        typeof(FirebaseRemote).GetFields(BindingFlags.Instance | BindingFlags.NonPublic)
            .Select(field => field.GetValue(FirebaseRemote.Instance)).OfType<IRemoteRecord>().Select(record => record.Key);
}
