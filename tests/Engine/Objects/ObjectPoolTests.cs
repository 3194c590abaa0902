namespace Velkora.Engine.Tests.Objects;

public sealed class ObjectPoolTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly List<string> calls = [];
    readonly SceneObject list;
    readonly ObjectPool pool;
    int built;

    public ObjectPoolTests()
    {
        list = host.Runtime.Scenes.Active.Add(new SceneObject("List"));
        pool = new ObjectPool(() =>
        {
            var row = new SceneObject($"Row {++built}");
            row.Transform.LocalScale = new(2);
            row.Add(new Row(calls));
            return row;
        });
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_object_returned_last_is_reused_first_and_forgets_its_tweens()
    {
        var first = pool.Spawn(list.Transform);
        var second = pool.Spawn(list.Transform);
        first.Transform.ScaleTo(0, 0.1f);
        host.Run(0.05f);
        second.Despawn();
        first.Despawn();
        first.Despawn();
        Assert.Empty(list.Transform.Children);
        Assert.Equal(
            ["Row 1 on", "Row 1 spawned", "Row 2 on", "Row 2 spawned", "Row 2 despawned", "Row 2 off", "Row 1 despawned", "Row 1 off"],
            calls);

        Assert.Same(first, pool.Spawn(list.Transform));
        host.Run(0.1f);
        Assert.Equal(new(2), first.Transform.LocalScale);
        Assert.Same(second, pool.Spawn());
        Assert.Equal("Row 3", pool.Spawn().Name);
    }

    [Fact]
    public void Spare_objects_that_were_destroyed_or_switched_on_by_hand_are_skipped()
    {
        pool.Prepare(3);
        Assert.Empty(calls);
        var (revived, destroyed, spare) = (pool.Spawn(), pool.Spawn(), pool.Spawn());
        pool.DespawnAll();
        revived.Active = true;
        destroyed.DestroyNow();
        Assert.Same(spare, pool.Spawn());
        Assert.Equal("Row 4", pool.Spawn().Name);
        revived.Despawn();
        Assert.Same(revived, pool.Spawn());
    }

    [Fact]
    public void Rows_can_leave_while_their_list_is_being_switched_off()
    {
        for (int i = 0; i < 4; i++) pool.Spawn(list.Transform);
        list.Active = false;
        Assert.Equal(4, calls.Count(call => call.EndsWith(" off", StringComparison.Ordinal)));
        Assert.Empty(list.Transform.Children);
    }

    sealed class Row(List<string> calls) : Component, IPooled
    {
        protected override void OnEnable() => calls.Add($"{Name} on");
        protected override void OnDisable()
        {
            calls.Add($"{Name} off");
            Object.Despawn();
        }
        public void OnSpawn() => calls.Add($"{Name} spawned");
        public void OnDespawn() => calls.Add($"{Name} despawned");
    }
}
