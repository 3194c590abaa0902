using Velkora.Content.Levels;
using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board.Levels;

public sealed class LevelPlayTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_same_sources_make_the_same_level() =>
        Assert.Equal(Tidy.Write(Maker.Make(Plan.Of(6), _ => { })), Tidy.Write(Maker.Make(Plan.Of(6), _ => { })));

    [Theory]
    [InlineData(48, "peel")]
    [InlineData(62, "lid")]
    [InlineData(82, "stack")]
    [InlineData(83, "tour")]
    public void Things_come_apart_in_different_ways(int number, string way)
    {
        var model = Builder.Build(Plan.Of(number), new RandomSource(1), _ => { });
        Assert.Contains(way, $"{Work.Of(model, Knots.Of(model))}");
    }

    [Fact]
    public void A_careful_player_takes_a_whole_level_apart()
    {
        PlayerStatus.Instance.Level = 5;
        host.Runtime.Scenes.Register("Play", scene =>
        {
            scene.Add(new SceneObject("Camera") { Transform = { Position = new(0, 0, 5) } }).Add<Camera>();
            BoardScene.Build(scene);
        });
        host.Runtime.Scenes.Load("Play");
        host.Run(0.5f);
        var board = ScrewGameManager.Instance!;
        string results = "";
        board.OnGameResult.Add((_, isWon) => results += isWon ? "won" : "lost");
        while (results == "")
        {
            if (!board.IsBoxRecycling) ((Screw)Bots.Careful(board, host.Runtime.Random)).RemoveScrew();
            host.Run(0.1f);
        }
        host.Run(8);
        Assert.Equal(("won", 0), (results, board.activeLevelObjects.Count));
    }
}
