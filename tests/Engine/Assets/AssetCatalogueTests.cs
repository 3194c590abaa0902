namespace Velkora.Engine.Tests.Assets;

public sealed class AssetCatalogueTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly AssetCatalogue assets;
    readonly List<string> loaded = [];

    public AssetCatalogueTests()
    {
        assets = host.Runtime.Assets;
        assets.AddLoader(Load);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void An_asset_is_loaded_once_and_forgotten_with_its_last_handle()
    {
        var first = assets.Load<Thing>("cup");
        var second = assets.Load<Thing>("cup");
        Assert.Equal((AssetStatus.Loading, null), (first.Status, first.Result));
        host.Run(0.1f);
        Assert.Equal(AssetStatus.Succeeded, second.Status);
        Assert.Same(first.Result, second.Result);

        first.Release();
        first.Release();
        Assert.Equal((AssetStatus.Released, null), (first.Status, first.Result));
        Assert.Same(second.Result, assets.Load<Thing>("cup").Result);
        Assert.Equal(["cup"], loaded);
    }

    [Fact]
    public void A_new_load_is_not_disturbed_by_an_earlier_one_of_the_same_key()
    {
        assets.Load<Thing>("broken").Release();
        var later = assets.Load<Thing>("broken");
        later.Complete();
        Assert.Equal((AssetStatus.Failed, "It is broken"), (later.Status, later.Error!.Message));

        var again = assets.Load<Thing>("broken");
        host.Run(0.1f);
        later.Release();
        Assert.Equal(AssetStatus.Failed, again.Status);
        Assert.Empty(assets.LoadedKeys);
    }

    [Fact]
    public void A_load_that_must_complete_at_once_uses_what_another_thread_is_already_loading()
    {
        using var runtime = new Runtime(new RuntimeOptions { Device = new ManualClock() });
        using var begun = new ManualResetEventSlim();
        int threads = 0;
        runtime.Assets.AddLoader(key =>
        {
            threads += Runtime.Current == runtime ? 1 : 0;
            begun.Set();
            return new Thing(key);
        });
        var handle = runtime.Assets.Load<Thing>("cup");
        begun.Wait();
        handle.Complete();
        Assert.Equal(("cup", 1), (handle.Result!.Key, threads));
    }

    [Fact]
    public void Content_and_templates_have_their_loaders()
    {
        using var content = new TestFolder();
        content.Write("art/cup.svg", "<svg/>");
        using var runtime = new Runtime(new RuntimeOptions { Device = new ManualClock(), Content = new(content) });
        runtime.Assets.AddTemplate("Door", () => new SceneObject("Door"));

        var door = Load<Template>("Door").Result!;
        Assert.NotSame(door.Build(), door.Build());
        Assert.NotNull(Load<Picture>("cup").Result);
        foreach (var error in (Exception?[])[Load<Picture>("jug").Error, Load<Template>("jug").Error, Load<Sound>("jug").Error])
            Assert.Contains("jug", error!.Message);

        AssetHandle<T> Load<T>(string key) where T : class
        {
            var handle = runtime.Assets.Load<T>(key);
            handle.Complete();
            return handle;
        }
    }

    Thing Load(string key)
    {
        loaded.Add(key);
        return key == "broken" ? throw new InvalidDataException("It is broken") : new Thing(key);
    }

    sealed record Thing(string Key);
}
