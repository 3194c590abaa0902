namespace Velkora.Engine.Tests.Physics;

public sealed class BodyTests : IDisposable
{
    const int Falling = 5;

    readonly HeadlessHost host = new();
    readonly SceneObject holder, toy;
    readonly Body toyBody;

    public BodyTests()
    {
        holder = host.Runtime.Scenes.Active.Add(new SceneObject("Holder"));
        toy = new SceneObject("Toy");
        toy.Add(Collider.Box(new(2, 2, 1)));
        toyBody = toy.Add(new Body { Kind = BodyKind.Kinematic });
        host.Runtime.Scenes.Active.Add(toy);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_plate_swings_about_its_last_screw_comes_to_rest_and_falls_without_it()
    {
        var plate = Plate(new(0, 0, 0.6f));
        Run(1);
        var (body, hinge) = Hang(plate, screw: new(0.2f, 0.2f, 0));
        float lowest = 0;
        for (int i = 0; i < 50; i++)
        {
            Run(0.02f);
            lowest = MathF.Min(lowest, plate.Transform.Position.X);
        }
        Assert.InRange(lowest, 0, 0.01f);
        Run(7);
        Assert.True(body.IsAsleep);
        AssertNear(new(0.2f, 0.2f - 0.2f * MathF.Sqrt(2), 0.6f), plate.Transform.Position, 0.02f);
        AssertNear(new(0.2f, 0.2f, 0.6f), plate.Transform.ToWorld(hinge.Anchor), 0.002f);

        hinge.Enabled = false;
        Run(1);
        Assert.InRange(plate.Transform.Position.Y, -6, -4);
    }

    [Fact]
    public void Anything_joined_to_the_toy_turns_with_it_until_the_joint_is_cut()
    {
        var (swinging, held) = (Plate(new(0, 0.5f, 0.6f)), Plate(new(0.5f, 0, 0.6f)));
        var (_, hinge) = Hang(swinging, default);
        held.Transform.SetParent(holder.Transform);
        held.Add(new Body { Kind = BodyKind.Dynamic });
        var joint = held.Add(new FixedJoint { Connected = toyBody });

        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 2);
        for (int i = 1; i <= 50; i++)
        {
            toyBody.TurnTo(Quaternion.Slerp(Quaternion.Identity, turn, i / 50f));
            Run(0.02f);
        }
        Run(0.04f);
        AssertNear(new(0.6f, 0.5f, 0), swinging.Transform.Position, 0.01f);
        AssertNear(new(0.6f, 0, -0.5f), held.Transform.Position, 0.01f);
        AssertNear(Vector3.UnitX, held.Transform.Front, 0.02f);

        // Paused, moved by hand and joined again at its new place.
        var body = held.Get<Body>()!;
        body.Kind = BodyKind.Kinematic;
        joint.Connected = null;
        held.Transform.Position = new(0.6f, 3, 0);
        Run(0.5f);
        AssertNear(new(0.6f, 3, 0), held.Transform.Position, 1e-4f);
        joint.Connected = toyBody;
        body.Kind = BodyKind.Dynamic;
        hinge.Destroy();
        Run(0.5f);
        AssertNear(new(0.6f, 3, 0), held.Transform.Position, 0.01f);
        Assert.InRange(swinging.Transform.Position.Y, -2, 0);
    }

    [Fact]
    public void A_heavy_plate_does_not_bend_its_hinge()
    {
        var plate = Plate(new(0, 3, 0), size: 2);
        plate.Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);
        Hang(plate, new(0.9f, 0.9f, 0));
        Run(3);
        AssertNear(-Vector3.UnitY, plate.Transform.Front, 0.01f);
    }

    [Fact]
    public void A_hinge_keeps_to_its_limits()
    {
        var plate = Plate(new(0, 3, 0));
        var (_, hinge) = Hang(plate, new(0.2f, 0.2f, 0));
        hinge.Limits = (-20, 20);
        Run(3);
        Assert.Equal(20, float.RadiansToDegrees(MathF.Atan2(plate.Transform.Right.Y, plate.Transform.Right.X)), 1f);
    }

    [Fact]
    public void Bodies_land_on_each_other_but_not_on_layers_that_they_ignore()
    {
        host.Runtime.Physics.Ignore(Falling, 0);
        var (landing, passing) = (Plate(new(-0.5f, 1.5f, 0)), Plate(new(0.5f, 1.5f, 0)));
        passing.Layer = Falling;
        foreach (var plate in new[] { landing, passing })
        {
            plate.Transform.SetParent(holder.Transform);
            plate.Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);
            plate.Add(new Body { Kind = BodyKind.Dynamic, IsContinuous = true });
        }
        Run(2);
        Assert.Equal(1.025f, landing.Transform.Position.Y, 0.01f);
        Assert.True(passing.Transform.Position.Y < -5);
        passing.Get<Body>()!.Kind = BodyKind.Kinematic;
        Run(0.02f);
        float stopped = passing.Transform.Position.Y;
        Run(0.5f);
        Assert.Equal(stopped, passing.Transform.Position.Y);
    }

    [Theory]
    [InlineData("switched off")]
    [InlineData("moved")]
    [InlineData("on an ignored layer")]
    public void A_sleeping_body_falls_when_the_piece_under_it_is(string way)
    {
        host.Runtime.Physics.Ignore(Falling, 0);
        var shelf = Plate(new(5, 0, 0));
        var plate = Plate(new(5, 0, 0.1f));
        toyBody.TurnTo(Quaternion.CreateFromAxisAngle(Vector3.UnitX, -MathF.PI / 2));
        Run(0.1f);
        plate.Transform.SetParent(holder.Transform);
        var body = plate.Add(new Body { Kind = BodyKind.Dynamic });
        Run(3);
        Assert.True(body.IsAsleep);
        Assert.Equal(0.05f, plate.Transform.Position.Y, 0.01f);

        if (way == "switched off") shelf.Get<Collider>()!.Enabled = false;
        else if (way == "moved") shelf.Transform.LocalPosition = new(8, 0, 0);
        else shelf.Layer = Falling;
        Run(0.5f);
        Assert.True(plate.Transform.Position.Y < -0.5f);
    }

    [Fact]
    public void A_plate_that_reaches_into_its_neighbours_is_let_go_gently_and_bumps_into_them_once_it_is_out()
    {
        var plate = Plate(new(0, 1, 0));
        plate.Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);
        var (body, hinge) = Hang(plate, new(0, 0, 0));
        Run(3);
        Assert.True(body.IsAsleep);
        for (int i = 0; i < 25; i++)
        {
            toyBody.TurnTo(Quaternion.CreateFromAxisAngle(Vector3.UnitY, i * 0.05f));
            Run(0.02f);
            Assert.True(body.Velocity.Length() < 0.1f);
        }
        AssertNear(new(0, 1, 0), plate.Transform.Position, 0.002f);

        hinge.DestroyNow();
        body.Velocity = Vector3.UnitY * 4;
        Run(0.4f);
        Assert.InRange(plate.Transform.Position.Y, 1.5f, 2);
        Run(2);
        Assert.Equal(1.025f, plate.Transform.Position.Y, 0.01f);
    }

    [Fact]
    public void A_plate_whose_corners_lie_far_from_its_origin_falls_without_turning()
    {
        var piece = new SceneObject("Piece", holder.Transform);
        piece.Add(Collider.Box(new(1, 1, 0.1f), center: new(4, 0, 0)));
        new SceneObject("Half", piece.Transform).Add(Collider.Box(new(1, 1, 0.1f), center: new(6, 0, 0)));
        piece.Add(new Body { Kind = BodyKind.Dynamic });
        Run(0.5f);
        AssertNear(Vector3.UnitX, piece.Transform.Right, 1e-3f);
        Assert.InRange(piece.Transform.Position.Y, -1.3f, -0.9f);

        piece.Get<Body>()!.AngularVelocity = Vector3.UnitZ * MathF.PI;
        Run(1);
        Assert.True(piece.Transform.Right.X < -0.5f);
        Assert.Equal(5, piece.Transform.ToWorld(new(5, 0, 0)).X, 0.01f);
    }

    [Fact]
    public void A_turning_toy_is_interpolated_between_physics_steps_and_exact_during_them()
    {
        var watcher = toy.Add(new Turner(toyBody));
        var drawn = new List<float>();
        for (int i = 0; i < 60; i++)
        {
            host.Step();
            if (i > 5) drawn.Add(watcher.Angle);
        }
        foreach (var (before, after) in drawn.Zip(drawn.Skip(1))) Assert.Equal(50f / 60, after - before, 0.02f);
        Assert.All(watcher.Seen.Index(), step => Assert.Equal(step.Index, step.Item, 0.01f));

        watcher.Enabled = false;
        toy.Transform.Position = new(3, 0, 0);
        host.Run(0.1f);
        Assert.Equal(new(3, 0, 0), toy.Transform.Position);
    }

    [Fact]
    public void The_same_steps_give_the_same_result()
    {
        Assert.Equal(Play(), Play());

        static Vector3 Play()
        {
            using var test = new BodyTests();
            var plates = Enumerable.Range(0, 6).Select(i => test.Plate(new(i * 0.3f - 0.8f, 0.4f * (i % 2), 0.55f))).ToArray();
            foreach (var plate in plates) test.Hang(plate, new(0.2f, 0.2f, 0));
            for (int i = 0; i < 100; i++)
            {
                test.toyBody.TurnTo(Quaternion.CreateFromAxisAngle(Vector3.UnitY, i * 0.05f));
                test.Run(0.02f);
            }
            return plates.Aggregate(Vector3.Zero, (sum, plate) => sum * 3 + plate.Transform.Position);
        }
    }

    [Fact]
    public void A_world_at_rest_allocates_nothing()
    {
        Hang(Plate(new(0, 0, 0.6f)), new(0, 0.2f, 0));
        Run(3);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) host.Runtime.RunFrame(HeadlessHost.Frame);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>Adds a plate to the toy.</summary>
    SceneObject Plate(Vector3 at, float size = 0.5f)
    {
        var plate = new SceneObject("Plate");
        plate.Transform.LocalPosition = at;
        plate.Add(Collider.Box(new(size, size, 0.05f)));
        plate.Transform.SetParent(toy.Transform, keepWorld: false);
        return plate;
    }

    /// <summary>Takes a plate off the toy, so that it hangs on a single screw.</summary>
    (Body, HingeJoint) Hang(SceneObject plate, Vector3 screw)
    {
        plate.Transform.SetParent(holder.Transform);
        return (plate.Add(new Body { Kind = BodyKind.Dynamic }), plate.Add(new HingeJoint { Connected = toyBody, Anchor = screw }));
    }

    void Run(float seconds)
    {
        for (int steps = (int)MathF.Round(seconds / Clock.Step); steps > 0; steps--) host.Step(Clock.Step);
    }

    static void AssertNear(Vector3 expected, Vector3 actual, float within) =>
        Assert.True(Vector3.Distance(expected, actual) < within, $"{actual} is not near {expected}");

    /// <summary>Turns the toy by a degree with each step.</summary>
    sealed class Turner(Body body) : Component, IPhysicsUpdate
    {
        public List<float> Seen { get; } = [];
        public float Angle => float.RadiansToDegrees(MathF.Atan2(-Transform.Right.Z, Transform.Right.X));

        public void PhysicsUpdate()
        {
            Seen.Add(Angle);
            body.TurnTo(Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(Seen.Count)));
        }
    }
}
