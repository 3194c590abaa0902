using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Velkora.Engine.Physics;

/// <summary>Simulates bodies and joints, and answers raycasts and overlap tests. It advances only in steps of a fixed length.</summary>
public sealed partial class PhysicsWorld : IDisposable
{
    /// <summary>
    /// The number of simulation units in one of ours. The simulation's tolerances are made for things the size of a
    /// crate, while our plates are a twentieth of a unit thick.
    /// </summary>
    internal const float Scale = 10;

    /// <summary>How far joints give way: not at all, because a large plate would bend them by its weight alone.</summary>
    internal const float JointSoftness = 0;

    readonly List<Body> bodies = [];
    readonly List<Joint> joints = [];
    readonly ContactRules rules = new();
    World? world;
    bool bodiesChanged;

    /// <summary>The acceleration due to gravity, in units per second squared.</summary>
    public Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    internal World World => world ??= Make(rules);

    /// <summary>
    /// Runs the simulation's code once, because compiling it would cost a few frames when the first plate hangs from its
    /// screw. Best called on another thread while the game loads.
    /// </summary>
    public static void WarmUp()
    {
        using var world = Make(new ContactRules());
        RigidBody wall = world.CreateRigidBody(), plate = world.CreateRigidBody();
        wall.AddShape(new BoxShape(1));
        wall.MotionType = MotionType.Kinematic;
        wall.AngularVelocity = Vector3.UnitY;
        plate.AddShape(new BoxShape(1));
        plate.Position = Vector3.UnitY;
        _ = new Jitter2.Dynamics.Constraints.HingeJoint(world, wall, plate, Vector3.Zero, Vector3.UnitZ);
        for (int i = 0; i < 30; i++) world.Step(Clock.Step, multiThread: false);

        var hull = ColliderShape.HullOf(Collider.Box(Vector3.One).Points, Matrix4x4.Identity);
        ShapeHelper.CalculateMassInertia(hull, out _, out _, out _);
        NarrowPhase.RayCast(hull, Vector3.UnitZ * 2, -Vector3.UnitZ, out _, out _);
        NarrowPhase.Overlap(SupportPrimitives.CreateCapsule(1, 1), hull, Quaternion.Identity, Vector3.Zero);
    }

    /// <summary>Sets whether bodies on these two layers pass through each other. By default, all layers collide.</summary>
    public void Ignore(int layer, int other, bool ignore = true) => rules.Ignore(layer, other, ignore);

    internal void Add(Body body)
    {
        bodies.Add(body);
        bodiesChanged = true;
    }

    internal void Remove(Body body)
    {
        bodies.Remove(body);
        bodiesChanged = true;
        DetachJoints(body);
    }

    internal void Add(Joint joint) => joints.Add(joint);
    internal void Remove(Joint joint) => joints.Remove(joint);

    /// <summary>The number of the current physics step.</summary>
    internal int StepNumber => rules.Step;

    internal void DetachJoints(Body body)
    {
        foreach (var joint in joints) joint.DetachFrom(body);
    }

    internal void Step(float seconds)
    {
        if (bodies.Count == 0) return;
        World.Gravity = Gravity * Scale;
        rules.Step++;
        foreach (var collider in colliders) collider.Shape?.UpdateBody(World, bodiesChanged);
        bodiesChanged = false;
        foreach (var body in bodies) body.ApplyChanges();
        foreach (var joint in joints) joint.Attach(World);
        foreach (var body in bodies) body.Steer(seconds);
        World.Step(seconds, multiThread: false);
        foreach (var body in bodies) body.Follow();
    }

    /// <summary>
    /// Moves the object of every moving body to a position between the last two steps, to be drawn there. A share of 0 is
    /// the earlier step, 1 the later.
    /// </summary>
    internal void Interpolate(float share)
    {
        foreach (var body in bodies) body.Interpolate(share);
    }

    /// <summary>Moves the object of every body back to where it really is.</summary>
    public void EndInterpolation()
    {
        foreach (var body in bodies) body.EndInterpolation();
    }

    public void Dispose() => world?.Dispose();

    static World Make(ContactRules rules) => new()
    {
        SubstepCount = 2,
        SolveMode = SolveMode.Deterministic,
        BroadPhaseFilter = rules,
        NarrowPhaseFilter = rules,
    };
}
