using Jitter2;
using Jitter2.Dynamics;
using JitterJoint = Jitter2.Dynamics.Constraints.Joint;

namespace Velkora.Engine.Physics;

/// <summary>
/// Attaches the body on its object to another one, or to the world, in their current relative position. Disabling
/// the joint detaches them. Enabling it again attaches them in the position that they have by then.
/// </summary>
public abstract class Joint : Component
{
    JitterJoint? constraint;

    /// <summary>The other body, or null for the world.</summary>
    public Body? Connected
    {
        get;
        set { field = value; Detach(); }
    }

    /// <summary>The point where the two are attached, in this object's local space.</summary>
    public Vector3 Anchor
    {
        get;
        set { field = value; Detach(); }
    }

    protected override void OnEnable() => Runtime.Physics.Add(this);

    protected override void OnDisable()
    {
        Runtime.Physics.Remove(this);
        Detach();
    }

    /// <summary>Detaches the bodies. The next physics step attaches them again, with the current settings.</summary>
    private protected void Detach()
    {
        constraint?.Remove();
        constraint = null;
    }

    internal void DetachFrom(Body body)
    {
        if (constraint != null && (body == Connected || body.Object == Object)) Detach();
    }

    internal void Attach(World world)
    {
        if (constraint != null || Get<Body>() is not { IsOn: true } body || Connected is { IsOn: false }) return;
        var anchor = Transform.ToWorld(Anchor) * PhysicsWorld.Scale;
        constraint = CreateConstraint(world, Connected?.Rigid ?? world.NullBody, body.Rigid, anchor);
    }

    private protected abstract JitterJoint CreateConstraint(World world, RigidBody other, RigidBody own, Vector3 anchor);
}
