using Velkora.Game;
using Velkora.Game.Board;

// What the game costs on this machine: dotnet run --project bench
using System.Diagnostics;
using Velkora.Engine.Drawing.OpenGl;

Show("start, first frame, end", $"{StartSeconds():0.00} s");

using (var game = Play())
using (var window = GlWindow.Offscreen(540, 960))
using (var renderer = new GlRenderer(window.Gl))
{
    Show("logic, turning", $"{Milliseconds(2000, () => Turn(game)):0.000} ms a frame");
    game.Runtime.Renderer = renderer;
    Show("drawn, turning", $"{1000 / Milliseconds(300, () => Draw(Turn)):0} frames a second");
    long before = GC.GetAllocatedBytesForCurrentThread();
    Milliseconds(100, () => Draw(Idle));
    Show("drawn, idle", $"{GC.GetAllocatedBytesForCurrentThread() - before} bytes allocated in 100 frames");
    Show("memory", $"{Environment.WorkingSet >> 20} MB");
    Show("drawn, playing", $"{1000 / Milliseconds(600, () => Draw(TakeApart)):0} frames a second");
    game.Runtime.Renderer = null;
    Show("logic, playing", $"{Milliseconds(600, () => TakeApart(game)):0.000} ms a frame");

    void Draw(Action<HeadlessHost> frame)
    {
        frame(game);
        window.Gl.Finish();
    }
}
using (var game = new HeadlessHost())
using (var window = GlWindow.Offscreen(540, 960))
using (var renderer = new GlRenderer(window.Gl))
{
    AppScene.Build();
    SceneLoader.Instance!.LoadScene(SceneName.GameScene);
    while (SceneLoader.Instance.IsLoading) game.Step();
    InfoPopup.Instance!.Show("", "", "info_popup_text_title_win", "info_popup_text_content_win");
    game.Run(1);
    Show("logic, popup", $"{Milliseconds(1000, () => game.Step()):0.000} ms a frame");
    game.Runtime.Renderer = renderer;
    Show("drawn, popup", $"{1000 / Milliseconds(300, Draw):0} frames a second");

    void Draw()
    {
        game.Step();
        window.Gl.Finish();
    }
}
using (var game = new HeadlessHost())
{
    for (int i = 0; i < 10_000; i++) game.Runtime.Tweens.Value(0, 1, 1000, _ => { });
    Show("10,000 tweens", $"{Milliseconds(500, () => game.Step()):0.000} ms a frame");
}
using (var game = new HeadlessHost())
{
    for (int i = 0; i < 10_000; i++) game.Runtime.Routines.Start(Forever());
    Show("10,000 routines", $"{Milliseconds(500, () => game.Step()):0.000} ms a frame");
}

static void Show(string what, string cost) => Console.WriteLine($"{what,-28}{cost}");

static double StartSeconds()
{
    var data = Directory.CreateTempSubdirectory();
    var watch = Stopwatch.StartNew();
    string[] arguments = [Path.Combine(AppContext.BaseDirectory, "Velkora.dll"), "--seconds", "0.001", "--data", data.FullName];
    using var run = Process.Start(new ProcessStartInfo("dotnet", arguments)
    {
        Environment = { ["SDL_VIDEO_DRIVER"] = "offscreen" },
        RedirectStandardError = true,
    })!;
    run.StandardError.ReadToEnd();
    run.WaitForExit();
    data.Delete(recursive: true);
    return watch.Elapsed.TotalSeconds;
}

// A toy as large as they get.
static HeadlessHost Play()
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
    var toy = new LevelRecipe { parts = [new() { outline = Polygon.Rectangle(1.6f, 1.6f), depth = 1.6f, plates = [.. plates] }] }.Build();
    Show("toy", $"{toy.Plates.Count} plates, {toy.Screws.Count} screws");
    var game = new HeadlessHost();
    AppScene.Build();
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

static void Turn(HeadlessHost game)
{
    var at = new Vector2(game.Runtime.Clock.Frame % 540, 500);
    var phase = game.Runtime.Input.Pressed.Count == 0 ? PointerPhase.Down : PointerPhase.Move;
    game.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, phase, at));
    game.Step();
}

// Six screws a second, faster than any hand, while the model turns.
static void TakeApart(HeadlessHost game)
{
    var board = ScrewGameManager.Instance!;
    if (game.Runtime.Clock.Frame % 10 == 0) board.activeScrews[^1].RemoveToStorage(board.freeSpotStorage);
    Turn(game);
}

static void Idle(HeadlessHost game) => game.Step();

static double Milliseconds(int frames, Action frame)
{
    for (int i = 0; i < 30; i++) frame();
    var watch = Stopwatch.StartNew();
    for (int i = 0; i < frames; i++) frame();
    return watch.Elapsed.TotalMilliseconds / frames;
}

static IEnumerator Forever()
{
    while (true) yield return null;
}
