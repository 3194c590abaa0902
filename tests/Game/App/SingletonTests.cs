namespace Velkora.Game.Tests.App;

public sealed class SingletonTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("", null, "OnDemand")]
    [InlineData("off", "off", "OnDemand")]
    [InlineData("on", "on", "on")]
    [InlineData("template on", "on", "template")]
    [InlineData("list template on", "list", "list")]
    public void A_singleton_that_is_not_known_yet_is_looked_for_where_its_kind_can_be(string places, string? placed, string onDemand)
    {
        List<string?> found = [];
        host.Runtime.Assets.AddTemplate("Manager", () => Manager("template"));
        host.Runtime.Scenes.Register("Scene", scene =>
        {
            var asker = new Asker(() => found.AddRange(OfBoard.Instance?.Name, Placed.Instance?.Name, OnDemand.Instance.Name));
            scene.Add(new SceneObject("Asker")).Add(asker);
            if (places.Contains("off")) scene.Add(Manager("off")).Active = false;
            if (places.Contains("on")) scene.Add(Manager("on"));
            if (places.Contains("list"))
                scene.Add(new SceneObject("")).Add(new SceneSingletonManager { singletons = [null, scene.Add(Manager("list"))] });
            if (places.Contains("template"))
                scene.Add(new SceneObject(""))
                    .Add(new SpawnSingletonManager { spawnSingletonList = [null, new("Missing"), new("Manager")] });
        });
        host.Runtime.Scenes.Load("Scene");
        host.Step();
        Assert.Equal([null, placed, onDemand], found);
    }

    [Fact]
    public void The_first_singleton_stays_and_a_later_one_is_removed()
    {
        var first = host.Runtime.Scenes.Active.Add(Manager("first"));
        var second = host.Runtime.Scenes.Active.Add(Manager("second"));
        host.Step();
        Assert.True(second.IsDestroyed);
        Assert.Equal(("first", "first", "first"), (Placed.Instance?.Name, OnDemand.Instance.Name, OfBoard.Instance?.Name));
        Assert.Single(host.Messages(), text => text == "second is being destroyed because a singelton reference was already set!");

        first.DestroyNow();
        Assert.Null(Placed.Instance);
        Assert.Null(OnDemand.Existing);
        Assert.NotSame(first, OnDemand.Instance.Object);
    }

    [Fact]
    public void A_second_singleton_outside_the_board_is_removed_without_its_neighbours()
    {
        host.Runtime.Scenes.Active.Add(new SceneObject("first")).Add<Placed>();
        var second = host.Runtime.Scenes.Active.Add(new SceneObject("second"));
        second.Add<Placed>();
        var neighbour = second.Add<OnDemand>();
        host.Step();
        Assert.Null(second.Get<Placed>());
        Assert.Same(neighbour, OnDemand.Instance);
    }

    [Fact]
    public void Each_game_has_its_own_singletons()
    {
        var here = OnDemand.Instance;
        using (var other = new HeadlessHost()) Assert.NotSame(here, OnDemand.Instance);
        Runtime.Current = host.Runtime;
        Assert.Same(here, OnDemand.Instance);
    }

    [Fact]
    public void Objects_marked_to_be_kept_survive_a_change_of_scenes_while_marked_fields_are_cleared()
    {
        host.Runtime.Scenes.Register("Next", _ => { });
        host.Runtime.Scenes.Load("Next");
        host.Step();
        var kept = host.Runtime.Scenes.Active.Add(new SceneObject("Kept"));
        kept.Add<DontDestroy>();
        var clean = host.Runtime.Scenes.Active.Add(new SceneObject("Clean")).Add(new Holder { held = kept, number = 3 });
        host.Runtime.Scenes.Load("Next");
        host.Step();
        Assert.False(kept.IsDestroyed);
        Assert.Equal((null, 0), (clean.held, clean.number));
    }

    static SceneObject Manager(string name)
    {
        var manager = new SceneObject(name);
        manager.Add<Placed>();
        manager.Add<OnDemand>();
        manager.Add<OfBoard>();
        return manager;
    }

    sealed class Placed : Singleton<Placed>;
    sealed class OnDemand : InstantiateSingleton<OnDemand>;
    sealed class OfBoard : ScrewPuzzleTemplate.Singleton<OfBoard>;

    sealed class Holder : FieldCleaner
    {
        public SceneObject? held;
        public int number;
    }

    sealed class Asker(Action ask) : Component
    {
        protected override void OnCreate() => ask();
    }
}
