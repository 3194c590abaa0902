using Jitter2;
using Jitter2.Dynamics;
using JitterJoint = Jitter2.Dynamics.Constraints.Joint;

namespace Velkora.Engine.Physics;

/// <summary>
/// Ties the body on its object to another one, or to the world, the way they stand to each other now. Switched off it is
/// cut; switched on again it ties them as they stand by then.
/// </summary>
public abstract class Joint : Component
{
    JitterJoint? made;

    /// <summary>The other body; none means the world.</summary>
    public Body? Connected
    {
        get;
        set { field = value; Detach(); }
    }

    /// <summary>The point that both share, in the space of this object.</summary>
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

    /// <summary>Lets go; the next step ties anew.</summary>
    private protected void Detach()
    {
        made?.Remove();
        made = null;
    }

    internal void DetachFrom(Body body)
    {
        if (made != null && (body == Connected || body.Object == Object)) Detach();
    }

    internal void Attach(World world)
    {
        if (made != null || Get<Body>() is not { IsOn: true } body || Connected is { IsOn: false }) return;
        made = CreateConstraint(world, Connected?.Rigid ?? world.NullBody, body.Rigid, Transform.ToWorld(Anchor) * PhysicsWorld.Scale);
    }

    private protected abstract JitterJoint CreateConstraint(World world, RigidBody other, RigidBody own, Vector3 anchor);
}
