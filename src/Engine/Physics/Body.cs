using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Velkora.Engine.Physics;

public enum BodyKind
{
    /// <summary>Stands still.</summary>
    Fixed,
    /// <summary>Goes where it is told and takes along what hangs on it.</summary>
    Kinematic,
    /// <summary>Falls, swings and bumps into others.</summary>
    Dynamic,
}

/// <summary>
/// Moves an object by physics, with all colliders on it and below it. Between two steps the object is drawn on its way
/// from the one to the other; physics updates see it where it truly is. Whoever sets the object's place puts the body
/// there at once. A dynamic body should lie below an object that stands still.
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

    /// <summary>Never passes through thin things, however fast it is. That costs as much again.</summary>
    public bool IsContinuous
    {
        get;
        set
        {
            field = value;
            if (rigid != null) rigid.EnableCcd = value;
        }
    }

    /// <summary>Units a second of a dynamic body's centre of mass.</summary>
    public Vector3 Velocity
    {
        get => rigid == null ? Vector3.Zero : (Vector3)rigid.Velocity / PhysicsWorld.Scale;
        set { if (kind == BodyKind.Dynamic) Rigid.Velocity = value * PhysicsWorld.Scale; }
    }

    /// <summary>Radians a second about each axis of the world.</summary>
    public Vector3 AngularVelocity
    {
        get => rigid == null ? Vector3.Zero : rigid.AngularVelocity;
        set { if (kind == BodyKind.Dynamic) Rigid.AngularVelocity = value; }
    }

    /// <summary>True when it lies still and costs nothing until something touches it.</summary>
    public bool IsAsleep => rigid is { IsActive: false };

    /// <summary>The centre of mass from the object's place, in the units of the simulation.</summary>
    internal Vector3 Center { get; private set; }

    /// <summary>The step since which it moves by itself.</summary>
    internal int FreedIn { get; private set; }

    internal int StepsAwake { get; private set; }

    internal RigidBody Rigid => rigid ??= CreateRigid();

    /// <summary>Brings a kinematic body there within the next step, and what hangs on it with it.</summary>
    public void MoveTo(Vector3 position, Quaternion rotation) => goal = new(position, Quaternion.Normalize(rotation));

    /// <summary>Turns a kinematic body so within the next step.</summary>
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

    /// <summary>Its shapes changed, and with them its weight.</summary>
    internal void InvalidateMass() => isMassOutdated = true;

    /// <summary>Takes over where the game has put the object, and what weight it has now.</summary>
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

    /// <summary>Gives a kinematic body the speed that brings it to its goal.</summary>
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
        body.AngularVelocity = Turn((Quaternion)body.Orientation, next.Rotation) / seconds;
    }

    /// <summary>Puts the object where the step has brought the body.</summary>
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
        if (pose != last) pose.PutOn(Transform);
    }

    /// <summary>Draws the object on its way between the last two steps.</summary>
    internal void Interpolate(float share)
    {
        if (pose == last) return;
        local = (Transform.LocalPosition, Transform.LocalRotation);
        last.Mix(pose, share).PutOn(Transform);
        drawn = (Transform.LocalPosition, Transform.LocalRotation);
        isInterpolated = true;
    }

    /// <summary>Puts the object back to where it truly is, unless the game has moved it since it was drawn.</summary>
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

    /// <summary>Finds the centre of mass and the inertia about it.</summary>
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

    /// <summary>The turn from one rotation to another, as an axis as long as the angle.</summary>
    static Vector3 Turn(Quaternion from, Quaternion to)
    {
        var turn = to * Quaternion.Conjugate(from);
        if (turn.W < 0) turn = -turn;
        var axis = new Vector3(turn.X, turn.Y, turn.Z);
        float sine = axis.Length();
        return sine < 1e-7f ? axis * 2 : axis * (2 * MathF.Atan2(sine, turn.W) / sine);
    }
}
