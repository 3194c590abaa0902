namespace Velkora.Game.Tests.App;

public sealed class AssetTests : IDisposable
{
    static readonly AssetReference<Cup> reference = new("cup");

    readonly RunningGame game = RunningGame.Launch();
    readonly List<string> calls = [];

    public AssetTests()
    {
        game.Runtime.Assets.AddLoader(key =>
        {
            calls.Add($"load {key}");
            return key == "cup" ? new Cup() : throw new FileNotFoundException($"There is no {key}");
        });
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_asset_is_loaded_once_however_many_ask_for_it_and_unloaded_after_one_release()
    {
        Start(AddressableUtil.LoadAssetAsync(reference, _ => calls.Add("first")));
        Start(AddressableUtil.LoadAssetAsync(reference, _ => calls.Add("second")));
        var cup = AddressableUtil.LoadAsset(reference);
        game.Run(0.1f);
        Assert.Same(cup, AddressableUtil.LoadAsset(reference));
        Assert.Equal(["load cup", "first", "second"], calls);

        AddressableUtil.ReleaseAddressableIfNoUses(reference);
        AddressableUtil.ReleaseAddressableIfNoUses(reference);
        Assert.Empty(game.Runtime.Assets.LoadedKeys);
        Assert.NotSame(cup, AddressableUtil.LoadAsset(reference));
    }

    [Fact]
    public void An_asset_released_during_a_change_of_scenes_is_still_there_for_the_next_scene()
    {
        game.Runtime.Scenes.Register("GameScene", scene => scene.Add(new SceneObject("Cleaner")).Add<AddressableCleaner>().Add(reference));
        game.Runtime.Scenes.Register("MenuScene", _ => calls.Add(AddressableUtil.LoadAsset(reference) == null ? "none" : "got it"));
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        game.Run(0.1f);
        AddressableUtil.LoadAsset(reference);

        SceneLoader.Instance.LoadScene(SceneName.MenuScene);
        game.Run(0.1f);
        Assert.Equal(["load cup", "got it"], calls);
        Assert.Equal(["cup"], game.Runtime.Assets.LoadedKeys);
    }

    [Fact]
    public void A_failed_load_is_reported_and_tried_again()
    {
        var missing = new AssetReference<Cup>("jug");
        Assert.Null(AddressableUtil.LoadAsset(missing));
        Start(AddressableUtil.LoadAssetAsync(missing, _ => calls.Add("got it"), () => calls.Add("failed")));
        Start(AddressableUtil.LoadAssetAsync<Cup>(null, _ => calls.Add("got it"), () => calls.Add("nothing to load")));
        game.Run(0.1f);
        Assert.Equal(["load jug", "nothing to load", "load jug", "failed"], calls);
        const string Report = "Addressable file for could not be located. Exception: There is no jug";
        Assert.Equal(2, game.Host.Messages().Count(text => text == Report));
    }

    [Fact]
    public void A_broken_configuration_is_reported_with_its_location_and_the_defaults_apply()
    {
        using var content = new TestFolder();
        content.Write("config/Bad.json", "{\n  \"size\": \"big\"\n}");
        content.Write("config/Good.json", "{ \"size\": 3 }");
        using var own = new HeadlessHost(content: content);

        Assert.Equal((1, 3), (ResourceManager.Get<Sizes>("Bad").size, ResourceManager.Get<Sizes>("Good").size));
        Assert.Same(ResourceManager.Get<Sizes>("Bad"), ResourceManager.Get<Sizes>("Bad"));
        string line = Assert.Single(own.Lines).Text;
        Assert.Contains("config/Bad.json", line);
        Assert.Contains("Line 2, field size", line);
    }

    void Start(IEnumerator steps) => CoroutineHandler.Instance.StartRoutine(steps);

    sealed class Cup;

    sealed class Sizes { public int size = 1; }
}
