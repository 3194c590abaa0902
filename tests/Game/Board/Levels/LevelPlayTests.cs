using Velkora.Content.Levels;
using Velkora.Game.Board;
using Velkora.Game.Director;

namespace Velkora.Game.Tests.Board.Levels;

public sealed class LevelPlayTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_same_sources_make_the_same_level() =>
        Assert.Equal(TidyJson.Write(LevelMaker.Make(Plan.Of(6), _ => { })), TidyJson.Write(LevelMaker.Make(Plan.Of(6), _ => { })));

    [Theory]
    [InlineData(48, "peel")]
    [InlineData(62, "lid")]
    [InlineData(82, "stack")]
    [InlineData(83, "tour")]
    public void Toys_come_apart_in_different_ways(int number, string way)
    {
        var model = Builder.Build(Plan.Of(number), new RandomSource(1), _ => { });
        Assert.Contains(way, $"{Disassembly.Of(model, ScrewGraph.Of(model))}");
    }

    /// <summary>This toy's tub alone has room for ninety plates, and its screw heads would look like beads.</summary>
    [Fact]
    public void A_large_toy_gets_large_plates_and_heads_and_shows_all_its_screws()
    {
        var model = Builder.Build(Plan.Of(177), new RandomSource(1), _ => { });
        Assert.True(model.hasWideHeads);
        Assert.Empty(Handling.Of(model, ScrewGraph.Of(model)).Complaints);
    }

    [Fact]
    public void Neighbouring_levels_have_different_colours_and_nearly_all_levels_have_several_colourings()
    {
        var levels = Plan.Numbers.Select(number => Json.Read<LevelData>(Sources.Content.Bytes(LevelFiles.FileOf(number)))).ToList();
        var colors = levels.ConvertAll(level => level.model.Colors().ToHashSet());
        Assert.DoesNotContain(colors.Zip(colors.Skip(1)), pair => pair.First.IsSubsetOf(pair.Second) || pair.Second.IsSubsetOf(pair.First));
        Assert.InRange(levels.Count(level => LevelColorings.Of(level).Count() > 1), 0.95f * levels.Count, levels.Count);
    }

    [Fact]
    public void Every_player_fills_three_spots_of_level_5_and_still_wins_it()
    {
        var level = Json.Read<LevelData>(Sources.Content.Bytes(LevelFiles.FileOf(5)));
        var graph = ScrewGraph.Of(level.model);
        foreach (int seed in Enumerable.Range(0, 200))
            foreach (var bot in new Bot[] { Bots.Careful, Bots.Careless })
                Assert.True(Trials.Play(bot, graph, level, Difficulty.EarlyLevel, seed) is { IsWon: true, MostInSpots: >= 3 });
    }

    [Fact]
    public void A_lantern_sways_along_its_wall_and_falls_with_its_second_screw()
    {
        var board = Begin(level: 55);
        var lantern = board.decorateObjects[0];
        var (first, last) = (lantern.HingeScrews[0], lantern.HingeScrews[1]);
        var start = lantern.Transform.Right;
        first.RemoveScrew();
        host.Run(2);
        Assert.InRange(Vector3.Dot(lantern.Transform.Right, start), 0.5f, 0.99f);
        Assert.InRange(Vector3.Dot(lantern.Transform.Front, last.Transform.Up), 0.999f, 1.001f);
        Assert.InRange(Vector3.Distance(lantern.Transform.Position, last.Transform.Position), 0.1f, 0.5f);
        last.RemoveScrew();
        host.Run(1);
        Assert.InRange(lantern.Transform.Position.Y, -50, -3);
    }

    [Fact]
    public void A_careful_player_takes_a_whole_level_apart()
    {
        var board = Begin(level: 5);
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

    ScrewGameManager Begin(int level)
    {
        PlayerStatus.Instance.Level = level;
        host.Runtime.Scenes.Register("Play", scene =>
        {
            scene.Add(new SceneObject("Camera") { Transform = { Position = new(0, 0, 5) } }).Add<Camera>();
            BoardScene.Build(scene);
        });
        host.Runtime.Scenes.Load("Play");
        host.Run(0.5f);
        return ScrewGameManager.Instance!;
    }
}
