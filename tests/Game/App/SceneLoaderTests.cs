namespace Velkora.Game.Tests.App;

public sealed class SceneLoaderTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly List<string> calls = [];
    readonly SceneLoader loader;

    public SceneLoaderTests()
    {
        AppScene.Build();
        loader = SceneLoader.Instance!;
        loader.OnSceneStartChange.Add(scene => calls.Add($"start {scene}"));
        loader.OnSceneChange.Add(scene => calls.Add($"change {scene}"));
        foreach (var name in new[] { SceneName.MenuScene, SceneName.GameScene })
            host.Runtime.Scenes.Register($"{name}", scene => scene.Add(new SceneObject("Root")).Add(new Witness(calls, $"{name}")));
    }

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_cover_hides_the_change_until_the_new_scene_is_ready(bool isReadyEarly)
    {
        Load(SceneName.MenuScene);
        calls.Clear();

        loader.LoadScene(SceneName.GameScene, () => calls.Add("done"));
        Assert.True(loader.IsLoading && loader.Cover.IsOn);
        host.Step();
        Assert.True(host.Runtime.Pointers.IsInterface(new(270, 480)));
        if (isReadyEarly) loader.OnSceneLoadReadyEvent();
        host.Run(1);
        Assert.Equal(["start GameScene", "MenuScene ends", "GameScene begins", "done", "change GameScene"], calls);
        Assert.Equal((!isReadyEarly, false, isReadyEarly), (loader.IsLoading, loader.realLoading, loader.IsGameScene));

        loader.OnSceneLoadReadyEvent();
        host.Step();
        Assert.Equal((true, SceneName.MenuScene), (loader.IsGameScene, loader.prevScene));
        host.Step();
        Assert.False(host.Runtime.Pointers.IsInterface(new(270, 480)));
    }

    [Fact]
    public void A_load_during_another_is_dropped_and_only_the_newest_lifts_the_cover()
    {
        loader.LoadScene(SceneName.MenuScene);
        loader.LoadScene(SceneName.GameScene);
        host.Run(0.1f);
        Assert.Equal(SceneName.MenuScene, loader.curScene);

        loader.LoadScene(SceneName.GameScene);
        loader.OnSceneLoadReadyEvent();
        Assert.True(loader.realLoading && loader.IsLoading);
        Assert.True(SceneLoader.firstLoad);
        host.Run(0.1f);
        Assert.True(loader.IsGameScene);
        Assert.False(SceneLoader.firstLoad);
    }

    [Fact]
    public void A_scene_that_is_missing_or_broken_does_not_lock_the_game()
    {
        loader.LoadScene(SceneName.LevelDesignScene);
        Assert.False(loader.IsLoading);

        host.Runtime.Scenes.Register("LevelDesignScene", _ => throw new InvalidOperationException("broken"));
        loader.LoadScene(SceneName.LevelDesignScene);
        host.Run(0.1f);
        Assert.Equal(2, host.Lines.Count);
        Load(SceneName.MenuScene);
        Assert.True(loader.IsMenuScene);
    }

    void Load(SceneName name)
    {
        loader.LoadScene(name);
        loader.OnSceneLoadReadyEvent();
        host.Run(0.1f);
    }

    sealed class Witness(List<string> calls, string name) : Component
    {
        protected override void OnCreate() => calls.Add($"{name} begins");
        protected override void OnDestroy() => calls.Add($"{name} ends");
    }
}
