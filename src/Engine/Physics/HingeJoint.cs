using Jitter2;
using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;
using JitterHinge = Jitter2.Dynamics.Constraints.HingeJoint;

namespace Velkora.Engine.Physics;

/// <summary>Lets a body rotate about a single axis, like a plate about its screw.</summary>
public sealed class HingeJoint : Joint
{
    /// <summary>The friction, as a fraction of the torque that gravity can cause. It brings a plate to rest after a few swings.</summary>
    const float Friction = 0.05f;

    /// <summary>The axis, in this object's local space.</summary>
    public Vector3 Axis
    {
        get;
        set { field = value; Detach(); }
    } = Vector3.UnitZ;

    /// <summary>How far the body may rotate either way from where it was attached, in degrees, or null if there is no limit.</summary>
    public (float From, float To)? Limits
    {
        get;
        set { field = value; Detach(); }
    }

    private protected override Jitter2.Dynamics.Constraints.Joint CreateConstraint(World world, RigidBody other, RigidBody own,
        Vector3 anchor)
    {
        var limits = Limits is var (from, to) ? new AngularLimit(JAngle.FromDegree(from), JAngle.FromDegree(to)) : AngularLimit.Full;
        var made = new JitterHinge(world, other, own, anchor, Vector3.Transform(Axis, Transform.Rotation), limits, JointDrive.Motor);
        made.HingeAngle.Softness = made.HingeAngle.LimitSoftness = PhysicsWorld.JointSoftness;
        made.Motor!.MaximumTorque = Friction * own.Mass * world.Gravity.Length() * Vector3.Distance(anchor, own.Position);
        return made;
    }
}
