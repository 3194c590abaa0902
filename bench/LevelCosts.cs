using System.Diagnostics;
using Velkora.Game;
using Velkora.Game.Board;

namespace Velkora.Bench;

/// <summary>Measures the levels that we ship: how long each takes to load, and what the one with the most screws costs to draw.</summary>
static class LevelCosts
{
    const string Folder = "levels/main";

    public static void Measure()
    {
        var levels = LoadAll();
        var slowest = levels[1..].MaxBy(level => level.Milliseconds);
        Figures.Show("loading a level", $"{levels[0].Milliseconds:0} ms the first, "
            + $"then {levels[1..].Average(level => level.Milliseconds):0} ms, level {slowest.Number} {slowest.Milliseconds:0} ms");
        Draw(levels.MaxBy(level => level.Screws).Number);
    }

    /// <summary>Loads every level, from its file to the model in a scene.</summary>
    static (int Number, double Milliseconds, int Screws)[] LoadAll()
    {
        using var game = new HeadlessHost();
        return [.. Enumerable.Range(1, game.Runtime.Content.List(Folder, "*.json").Count()).Select(Load)];

        (int, double, int) Load(int number)
        {
            var watch = Stopwatch.StartNew();
            var level = Json.Read<LevelData>(game.Runtime.Content.Bytes($"{Folder}/level_{number}.json"));
            var toy = level.model.Build();
            var model = game.Runtime.Scenes.Persistent.Add(LevelModel.Build(toy, level));
            watch.Stop();
            model.DestroyNow();
            return (number, watch.Elapsed.TotalMilliseconds, toy.Screws.Count);
        }
    }

    static void Draw(int number)
    {
        using var game = new HeadlessHost();
        AppScene.Build();
        PlayerStatus.Instance.SetLevel(number);
        PlayerStatus.Instance.RemoveAds = true; // so that no offer covers the toy
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        while (CameraController.Instance is not { CameraIntroCompleted: true }) game.Step();
        game.Run(4);
        using var renderer = new OffscreenRenderer(game.Runtime);
        renderer.Show($"drawn, level {number} turning", 200, () => LargestToy.Turn(game));
        renderer.Show($"drawn, level {number} playing", 400, () => LargestToy.TakeApart(game));
    }
}
