using Jitter2;
using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;

namespace Velkora.Engine.Physics;

/// <summary>Holds a body in place as if it were part of the other one.</summary>
public sealed class FixedJoint : Joint
{
    private protected override Jitter2.Dynamics.Constraints.Joint CreateConstraint(World world, RigidBody other, RigidBody own,
        Vector3 anchor)
    {
        var made = new WeldJoint(world, other, own, anchor);
        made.FixedAngle.Softness = PhysicsWorld.JointSoftness;
        return made;
    }
}
