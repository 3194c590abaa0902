using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Velkora.Engine.Physics;

/// <summary>Bodies, joints and questions about space. It moves on in steps of the same length, and only with them.</summary>
public sealed partial class PhysicsWorld : IDisposable
{
    /// <summary>
    /// The simulation's units in one of ours. Its tolerances are made for things as large as a crate, and our plates are
    /// a twentieth of a unit thick.
    /// </summary>
    internal const float Scale = 10;

    /// <summary>How much a joint gives way: not at all, or a large plate would bend it by its mere weight.</summary>
    internal const float JointSoftness = 0;

    readonly List<Body> bodies = [];
    readonly List<Joint> joints = [];
    readonly ContactRules rules = new();
    World? world;
    bool bodiesChanged;

    /// <summary>Units a second, each second.</summary>
    public Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    internal World World => world ??= Make(rules);

    /// <summary>
    /// Readies the simulation's code, which would cost the first plate that hangs on its screw some frames. Best done on
    /// another thread while the game loads.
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

    /// <summary>Says whether bodies on these two layers pass through each other. All others bump.</summary>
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

    /// <summary>The number of the running step.</summary>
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

    /// <summary>Draws every moving body so far on its way from the last step but one to the last.</summary>
    internal void Interpolate(float share)
    {
        foreach (var body in bodies) body.Interpolate(share);
    }

    /// <summary>Puts every body back to where it truly is.</summary>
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
