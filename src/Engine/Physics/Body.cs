using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Velkora.Engine.Physics;

public enum BodyKind
{
    /// <summary>Never moves.</summary>
    Fixed,
    /// <summary>Moves only where the game tells it to, and takes along whatever is attached to it.</summary>
    Kinematic,
    /// <summary>Falls, swings and bumps into others.</summary>
    Dynamic,
}

/// <summary>
/// Moves an object by physics, with all colliders on it and below it. Between two physics steps, the object is drawn at an
/// interpolated position, but physics updates see where it really is. Setting the object's position moves the body there
/// at once. A dynamic body should be below an object that doesn't move.
/// </summary>
public sealed class Body : Component
{
    RigidBody? rigid;
    BodyKind kind;
    Pose pose, last;
    Pose? goal;
    bool isMassOutdated;
    (Vector3 Position, Quaternion Rotation) local, drawn;
    bool isInterpolated;

    public BodyKind Kind
    {
        get => kind;
        set
        {
            if (kind == value) return;
            kind = value;
            if (rigid != null) ApplyKind(rigid);
        }
    }

    /// <summary>
    /// Whether collisions are detected continuously, so that the body never passes through thin things, however fast it
    /// is. This doubles its cost.
    /// </summary>
    public bool IsContinuous
    {
        get;
        set
        {
            field = value;
            if (rigid != null) rigid.EnableCcd = value;
        }
    }

    /// <summary>The velocity of the centre of mass, in units per second. Can only be set on a dynamic body.</summary>
    public Vector3 Velocity
    {
        get => rigid == null ? Vector3.Zero : (Vector3)rigid.Velocity / PhysicsWorld.Scale;
        set { if (kind == BodyKind.Dynamic) Rigid.Velocity = value * PhysicsWorld.Scale; }
    }

    /// <summary>The rotation about each axis of the world, in radians per second. Can only be set on a dynamic body.</summary>
    public Vector3 AngularVelocity
    {
        get => rigid == null ? Vector3.Zero : rigid.AngularVelocity;
        set { if (kind == BodyKind.Dynamic) Rigid.AngularVelocity = value; }
    }

    /// <summary>True while the body lies still, and costs nothing until something touches it.</summary>
    public bool IsAsleep => rigid is { IsActive: false };

    /// <summary>The centre of mass relative to the object's position, in the units of the simulation.</summary>
    internal Vector3 Center { get; private set; }

    /// <summary>The number of the physics step in which the body became dynamic.</summary>
    internal int FreedIn { get; private set; }

    internal int StepsAwake { get; private set; }

    internal RigidBody Rigid => rigid ??= CreateRigid();

    /// <summary>Moves a kinematic body, with everything attached to it, to this position and rotation within the next step.</summary>
    public void MoveTo(Vector3 position, Quaternion rotation) => goal = new(position, Quaternion.Normalize(rotation));

    /// <summary>Rotates a kinematic body to this rotation within the next step.</summary>
    public void TurnTo(Quaternion rotation) => MoveTo(goal?.Position ?? pose.Position, rotation);

    protected override void OnEnable()
    {
        pose = last = Pose.Of(Transform);
        Runtime.Physics.Add(this);
    }

    protected override void OnDisable()
    {
        Runtime.Physics.Remove(this);
        if (rigid != null) Runtime.Physics.World.Remove(rigid);
        rigid = null;
        goal = null;
        isInterpolated = false;
    }

    /// <summary>Called when the body's shapes have changed: its mass has to be calculated again.</summary>
    internal void InvalidateMass() => isMassOutdated = true;

    /// <summary>
    /// Applies what has changed since the last step: the position that the game gave the object, and the mass of its shapes.
    /// </summary>
    internal void ApplyChanges()
    {
        var here = Pose.Of(Transform);
        if (!here.IsNear(pose))
        {
            pose = last = here;
            Place(Rigid);
        }
        if (isMassOutdated && kind == BodyKind.Dynamic) UpdateMass(Rigid);
    }

    /// <summary>Gives a kinematic body the velocity that takes it to its goal within this step.</summary>
    internal void Steer(float seconds)
    {
        if (kind != BodyKind.Kinematic) return;
        var body = Rigid;
        if (goal is not { } next || next.IsNear(pose))
        {
            if (body.Velocity != JVector.Zero) body.Velocity = JVector.Zero;
            if (body.AngularVelocity != JVector.Zero) body.AngularVelocity = JVector.Zero;
            return;
        }
        body.Velocity = (CenterAt(next) - (Vector3)body.Position) / seconds;
        body.AngularVelocity = RotationVector((Quaternion)body.Orientation, next.Rotation) / seconds;
    }

    /// <summary>Moves the object to where the step has taken the body.</summary>
    internal void Follow()
    {
        last = pose;
        if (rigid is { IsActive: true }) StepsAwake++;
        if (kind == BodyKind.Kinematic) pose = goal ?? pose;
        else if (kind == BodyKind.Dynamic && Rigid.IsActive)
        {
            Quaternion rotation = Rigid.Orientation;
            pose = new(((Vector3)Rigid.Position - Vector3.Transform(Center, rotation)) / PhysicsWorld.Scale, rotation);
        }
        goal = null;
        if (pose != last) pose.ApplyTo(Transform);
    }

    /// <summary>Moves the object to a position between the last two steps, to be drawn there.</summary>
    internal void Interpolate(float share)
    {
        if (pose == last) return;
        local = (Transform.LocalPosition, Transform.LocalRotation);
        last.Lerp(pose, share).ApplyTo(Transform);
        drawn = (Transform.LocalPosition, Transform.LocalRotation);
        isInterpolated = true;
    }

    /// <summary>Moves the object back to where it really is, unless the game has moved it since it was drawn.</summary>
    internal void EndInterpolation()
    {
        if (!isInterpolated) return;
        isInterpolated = false;
        if (drawn == (Transform.LocalPosition, Transform.LocalRotation)) (Transform.LocalPosition, Transform.LocalRotation) = local;
    }

    RigidBody CreateRigid()
    {
        var made = Runtime.Physics.World.CreateRigidBody();
        made.Tag = this;
        made.EnableCcd = IsContinuous;
        Center = default;
        ApplyKind(made);
        Place(made);
        return made;
    }

    void ApplyKind(RigidBody body)
    {
        if (kind == BodyKind.Dynamic) FreedIn = Runtime.Physics.StepNumber;
        if (kind != BodyKind.Dynamic && body.MotionType == MotionType.Dynamic) body.Velocity = body.AngularVelocity = JVector.Zero;
        body.MotionType = kind switch
        {
            BodyKind.Fixed => MotionType.Static,
            BodyKind.Kinematic => MotionType.Kinematic,
            _ => MotionType.Dynamic,
        };
    }

    void Place(RigidBody body)
    {
        body.Orientation = pose.Rotation;
        body.Position = CenterAt(pose);
    }

    Vector3 CenterAt(Pose at) => at.Position * PhysicsWorld.Scale + Vector3.Transform(Center, at.Rotation);

    /// <summary>Calculates the mass, its centre, and the inertia about that.</summary>
    void UpdateMass(RigidBody body)
    {
        isMassOutdated = false;
        var (inertia, moment, mass) = (JSymmetricMatrix.Zero, JVector.Zero, 0f);
        foreach (var shape in body.Shapes)
        {
            ((ColliderShape)shape).Weigh(out var ownInertia, out var ownCenter, out float ownMass);
            inertia += ownInertia;
            moment += ownCenter * ownMass;
            mass += ownMass;
        }
        if (mass < 1e-6f) return;
        var c = moment * (1 / mass);
        inertia -= mass * new JSymmetricMatrix(
            c.Y * c.Y + c.Z * c.Z, -c.X * c.Y, -c.X * c.Z,
            c.X * c.X + c.Z * c.Z, -c.Y * c.Z,
            c.X * c.X + c.Y * c.Y);
        Center = c;
        body.SetMassInertia(inertia, mass);
        foreach (var shape in body.Shapes) ((ColliderShape)shape).CenterOn(c);
        Place(body);
        Runtime.Physics.DetachJoints(this);
    }

    /// <summary>Returns the rotation from one orientation to another, as an axis whose length is the angle in radians.</summary>
    static Vector3 RotationVector(Quaternion from, Quaternion to)
    {
        var turn = to * Quaternion.Conjugate(from);
        if (turn.W < 0) turn = -turn;
        var axis = new Vector3(turn.X, turn.Y, turn.Z);
        float sine = axis.Length();
        return sine < 1e-7f ? axis * 2 : axis * (2 * MathF.Atan2(sine, turn.W) / sine);
    }
}
