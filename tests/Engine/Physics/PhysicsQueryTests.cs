namespace Velkora.Engine.Tests.Physics;

public sealed class PhysicsQueryTests : IDisposable
{
    const int Plates = 3, Loose = 4;

    readonly HeadlessHost host = new();
    readonly List<Collider> found = [];

    public void Dispose() => host.Dispose();

    PhysicsWorld Physics => host.Runtime.Physics;

    [Fact]
    public void A_ray_hits_the_nearest_collider_of_its_layers_where_it_is_now()
    {
        var near = Plate(new(0, 0, 2));
        var far = Plate(new(0, 0, 1));
        Assert.Equal((near, 7.975f), Hit());

        near.Object.Layer = Loose;
        Assert.Equal((far, 8.975f), Hit());
        near.Object.Layer = Plates;
        near.Transform.Position += Vector3.UnitX * 2;
        Assert.Equal((far, 8.975f), Hit());
        near.Transform.Position -= Vector3.UnitX * 2;
        near.Object.Active = false;
        Assert.Equal((far, 8.975f), Hit());
        far.Transform.LocalScale = new(1, 1, 3);
        Assert.Equal((far, 8.925f), Hit());
        far.Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 2);
        Assert.Equal((far, 8.75f), Hit());

        Assert.False(Physics.Raycast(new(0, 0, 10), -Vector3.UnitZ, out _, length: 8.7f));
        Assert.False(Physics.Raycast(far.Transform.Position, Vector3.UnitZ, out _));

        (Collider, float) Hit()
        {
            Assert.True(Physics.Raycast(new(0, 0, 10), -Vector3.UnitZ * 3, out var hit, 20, 1 << Plates));
            Assert.True(Vector3.Distance(Vector3.UnitZ, hit.Normal) < 1e-3f);
            Assert.Equal(10 - hit.Point.Z, hit.Distance, 1e-3f);
            return (hit.Collider, MathF.Round(hit.Distance, 3));
        }
    }

    [Theory]
    [InlineData(0f, 0.05f, true)]       // lies over the head
    [InlineData(0f, 0.10f, true)]       // the far end just reaches it
    [InlineData(0f, 0.11f, false)]
    [InlineData(0.255f, 0.05f, true)]   // beside the way out, nearer than the probe is thick
    [InlineData(0.265f, 0.05f, false)]
    public void A_thin_probe_along_a_screw_finds_the_plates_in_its_way(float beside, float above, bool isBlocked)
    {
        foreach (var turn in new[] { Quaternion.Identity, Quaternion.CreateFromYawPitchRoll(1, 2, 3) })
        {
            var plate = Plate(Vector3.Transform(new(beside, 0, above), turn));
            plate.Transform.Rotation = turn;
            Physics.OverlapCapsule(Vector3.Zero, Vector3.Transform(new(0, 0, 0.07f), turn), 0.01f, found, 1 << Plates);
            Assert.Equal(isBlocked, found.Contains(plate));
            plate.Object.DestroyNow();
        }
    }

    [Fact]
    public void Overlapping_colliders_are_listed_in_the_order_they_were_created()
    {
        var plates = Enumerable.Range(0, 5).Select(i => Plate(new(0.1f * (i * 3 % 5), 0, 0))).ToArray();
        plates[1].Enabled = false;
        plates[1].Enabled = true;
        plates[3].Object.Layer = Loose;
        for (int round = 0; round < 2; round++)
        {
            Physics.OverlapCapsule(Vector3.Zero, new(0.4f, 0, 0), 0.1f, found, 1 << Plates);
            Assert.Equal([plates[0], plates[1], plates[2], plates[4]], found);
        }
        Physics.OverlapCapsule(new(0, 5, 0), new(0.4f, 5, 0), 0.1f, found);
        Assert.Empty(found);
    }

    Collider Plate(Vector3 at)
    {
        var plate = new SceneObject("Plate") { Layer = Plates };
        plate.Transform.LocalPosition = at;
        var collider = plate.Add(Collider.Box(new(0.5f, 0.5f, 0.05f)));
        host.Runtime.Scenes.Active.Add(plate);
        return collider;
    }
}
