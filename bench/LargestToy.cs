using Velkora.Game;
using Velkora.Game.Board;

namespace Velkora.Bench;

/// <summary>A toy about as large as they get, with 126 plates and 252 screws, in the complete play scene.</summary>
static class LargestToy
{
    public static HeadlessHost Play()
    {
        var plates =
            from face in Enumerable.Range(-2, 6)
            from shell in new[] { 0, 1 }
            from place in Enumerable.Range(0, shell == 0 ? 12 : 9)
            let low = shell == 0
                ? new Vector2(-0.8f + 0.4f * (place % 4), -0.8f + 0.53f * (place / 4))
                : new Vector2(-0.8f + 0.53f * (place % 3), -0.8f + 0.53f * (place / 3))
            let high = low + new Vector2(shell == 0 ? 0.38f : 0.51f, 0.51f)
            select new PlateRecipe
            {
                face = face,
                shell = shell,
                tint = Tint.Cream,
                corners = [low, high],
                screws = [low + new Vector2(0.1f), high - new Vector2(0.1f)],
                colors = [MyColor.RED, (MyColor)(place % 10)],
            };
        var cube = new PartRecipe { outline = Polygon.Rectangle(1.6f, 1.6f), depth = 1.6f, plates = [.. plates] };
        var toy = new LevelRecipe { parts = [cube] }.Build();
        var game = new HeadlessHost();
        AppScene.Build();
        PlayerStatus.Instance.SetLevel(20); // all boosters are unlocked, and no lesson holds the toy still
        game.Runtime.Scenes.Register("Toy", scene =>
        {
            PlayScene.Build(scene);
            var model = LevelModel.Build(toy, new LevelData { forcePreset = true });
            model.Transform.SetParent(scene.Find<ScrewGameManager>(includeInactive: true)!.TheWorld.Transform);
        });
        game.Runtime.Scenes.Load("Toy");
        game.Run(4);
        return game;
    }

    public static void Turn(HeadlessHost game)
    {
        var at = new Vector2(game.Runtime.Clock.Frame % 540, 500);
        var phase = game.Runtime.Input.Pressed.Count == 0 ? PointerPhase.Down : PointerPhase.Move;
        game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, phase, at));
        game.Step();
    }

    /// <summary>Turns the model for one frame, and takes out six screws a second, which is faster than any hand.</summary>
    public static void TakeApart(HeadlessHost game)
    {
        var board = ScrewGameManager.Instance!;
        if (game.Runtime.Clock.Frame % 10 == 0) board.activeScrews[^1].RemoveToStorage(board.freeSpotStorage);
        Turn(game);
    }
}
