using Velkora.Content.Levels;

namespace Velkora.Game.Tests.Board.Levels;

public sealed class LevelFileTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Every_level_can_be_won_by_digging()
    {
        Assert.Equal(12, LevelFileManager.Instance.maxLevel);
        foreach (var level in LevelFileManager.Instance[LevelSource.Main])
        {
            var data = Json.Read<LevelData>(host.Runtime.Content.Bytes(level.asset.key));
            Assert.Equal((level.level, Trials.Runs), (level.level, Trials.Wins(Bots.Digger, Knots.Of(data.model), data)));
        }
    }
}
