namespace Velkora.Game.Tests.App;

public sealed class SceneLoaderTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();
    readonly List<string> calls = [];
    readonly SceneLoader loader;

    public SceneLoaderTests()
    {
        loader = SceneLoader.Instance!;
        loader.OnSceneStartChange.Add(scene => calls.Add($"start {scene}"));
        loader.OnSceneChange.Add(scene => calls.Add($"change {scene}"));
        foreach (var name in new[] { SceneName.MenuScene, SceneName.GameScene })
            game.Runtime.Scenes.Register($"{name}", scene => scene.Add(new SceneObject("Root")).Add(new Witness(calls, $"{name}")));
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_cover_hides_the_change_until_the_new_scene_is_ready(bool isReadyEarly)
    {
        Load(SceneName.MenuScene);
        calls.Clear();

        loader.LoadScene(SceneName.GameScene, () => calls.Add("done"));
        Assert.True(loader.IsLoading && loader.Cover.IsOn);
        game.Step();
        Assert.True(game.Runtime.Pointers.BelongsToUi(new(270, 480)));
        if (isReadyEarly) loader.OnSceneLoadReadyEvent();
        game.Run(1);
        Assert.Equal(["start GameScene", "MenuScene ends", "GameScene begins", "done", "change GameScene"], calls);
        Assert.Equal((!isReadyEarly, false, isReadyEarly), (loader.IsLoading, loader.realLoading, loader.IsGameScene));

        loader.OnSceneLoadReadyEvent();
        game.Step();
        Assert.Equal((true, SceneName.MenuScene), (loader.IsGameScene, loader.prevScene));
        game.Step();
        Assert.False(game.Runtime.Pointers.BelongsToUi(new(270, 480)));
    }

    [Fact]
    public void A_load_during_another_is_dropped_and_only_the_newest_lifts_the_cover()
    {
        loader.LoadScene(SceneName.MenuScene);
        loader.LoadScene(SceneName.GameScene);
        game.Run(0.1f);
        Assert.Equal(SceneName.MenuScene, loader.curScene);

        loader.LoadScene(SceneName.GameScene);
        loader.OnSceneLoadReadyEvent();
        Assert.True(loader.realLoading && loader.IsLoading);
        Assert.True(SceneLoader.firstLoad);
        game.Run(0.1f);
        Assert.True(loader.IsGameScene);
        Assert.False(SceneLoader.firstLoad);
    }

    [Fact]
    public void A_scene_that_is_missing_or_broken_does_not_lock_the_game()
    {
        loader.LoadScene(SceneName.LevelDesignScene);
        Assert.False(loader.IsLoading);

        game.Runtime.Scenes.Register("LevelDesignScene", _ => throw new InvalidOperationException("broken"));
        loader.LoadScene(SceneName.LevelDesignScene);
        game.Run(0.1f);
        Assert.Equal(2, game.Host.Lines.Count(line => line.Level >= LogLevel.Error));
        loader.OnSceneLoadReadyEvent();
        game.Step();
        Assert.True(loader.IsMenuScene);

        game.Runtime.Scenes.Register("MenuScene", _ => throw new InvalidOperationException("broken"));
        loader.LoadScene(SceneName.MenuScene);
        game.Run(0.1f);
        Assert.Equal((false, 3), (loader.IsLoading, game.Host.Lines.Count(line => line.Level >= LogLevel.Error)));
    }

    [Theory, InlineData(0, 1), InlineData(3, 3)]
    public void A_pause_ends_with_its_scene_while_any_other_time_scale_stays(float before, float after)
    {
        game.Runtime.Clock.Scale = before;
        Load(SceneName.MenuScene);
        Assert.Equal(after, game.Runtime.Clock.Scale);
    }

    void Load(SceneName name)
    {
        loader.LoadScene(name);
        loader.OnSceneLoadReadyEvent();
        game.Run(0.1f);
    }

    sealed class Witness(List<string> calls, string name) : Component
    {
        protected override void OnCreate() => calls.Add($"{name} begins");
        protected override void OnDestroy() => calls.Add($"{name} ends");
    }
}
