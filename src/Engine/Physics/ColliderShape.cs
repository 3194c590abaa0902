using Jitter2;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Velkora.Engine.Physics;

/// <summary>A solid collider in the simulation: a convex hull in the local space of its body.</summary>
sealed class ColliderShape(Collider collider) : RigidBodyShape
{
    VertexSupportMap hull;
    JVector center;
    Matrix4x4 placement;
    int version = -1;
    int layer;

    /// <summary>
    /// The shapes that this one has been stuck in since one of the two bodies was freed. Age is the sum of the two shapes'
    /// ages when they were last found stuck.
    /// </summary>
    List<(ColliderShape Other, int Age)>? stuckIn;

    public int Layer => collider.Object.Layer;

    public static VertexSupportMap HullOf(Vector3[] points, in Matrix4x4 placement)
    {
        Span<JVector> placed = points.Length <= 256 ? stackalloc JVector[points.Length] : new JVector[points.Length];
        for (int i = 0; i < points.Length; i++) placed[i] = Vector3.Transform(points[i], placement);
        return new(placed);
    }

    /// <summary>Adds the shape to the body that it now belongs to, at its current position there.</summary>
    public void UpdateBody(World world, bool bodiesChanged)
    {
        if (RigidBody != null && collider.Transform.Version == version && Layer == layer && !bodiesChanged) return;
        var now = GetPlacement(out var body);
        version = collider.Transform.Version;
        var rigid = body?.Rigid ?? world.NullBody;
        if (rigid == RigidBody && now == placement && Layer == layer) return;

        RemoveFromBody();
        (placement, layer) = (now, Layer);
        center = body?.Center ?? default;
        hull = HullOf(collider.Points, now);
        rigid.AddShape(this, MassInertiaUpdateMode.Preserve);
        body?.InvalidateMass();
    }

    public void RemoveFromBody()
    {
        if (RigidBody == null) return;
        var body = RigidBody.Tag as Body;
        RigidBody.RemoveShape(this, MassInertiaUpdateMode.Preserve);
        body?.InvalidateMass();
    }

    /// <summary>Calculates the mass and inertia about the body's origin. All shapes have the same density.</summary>
    public void Weigh(out JSymmetricMatrix inertia, out JVector center, out float mass) =>
        ShapeHelper.CalculateMassInertia(hull, out inertia, out center, out mass);

    /// <summary>Makes the shape relative to the body's centre of mass, because that's what the simulation rotates bodies about.</summary>
    public void CenterOn(JVector center)
    {
        this.center = center;
        RigidBody.World.DynamicTree.Update(this);
    }

    /// <summary>
    /// Whether the two are stuck in each other. That begins when one of them is freed deep inside the other, and ends
    /// when they have come apart.
    /// </summary>
    public bool IsStuckIn(ColliderShape other, bool isDeep, int step)
    {
        int age = Age + other.Age; // grows by 1 or 2 in each step in which the two are compared, but not while they sleep
        for (int i = stuckIn?.Count - 1 ?? -1; i >= 0; i--)
        {
            if (stuckIn![i].Other != other) continue;
            bool stillIs = stuckIn[i].Age >= age - 2;
            if (stillIs) stuckIn[i] = (other, age);
            else stuckIn.RemoveAt(i);
            return stillIs;
        }
        if (!isDeep || !WasJustFreed(step) && !other.WasJustFreed(step)) return false;
        (stuckIn ??= []).Add((other, age));
        return true;
    }

    int Age => RigidBody.Tag is Body body ? body.StepsAwake : 0;

    bool WasJustFreed(int step) => RigidBody.Tag is Body body && body.FreedIn >= step - 1;

    public override void SupportMap(in JVector direction, out JVector result)
    {
        hull.SupportMap(direction, out result);
        result -= center;
    }

    public override void GetCenter(out JVector point)
    {
        hull.GetCenter(out point);
        point -= center;
    }

    /// <summary>
    /// Returns the matrix to the space of the nearest body, or to the world if there is none. The same local positions
    /// always give exactly the same result.
    /// </summary>
    Matrix4x4 GetPlacement(out Body? body)
    {
        var place = Matrix4x4.Identity;
        for (var above = collider.Transform; above != null; above = above.Parent)
        {
            body = above.Object.Get<Body>();
            if (body is { IsOn: true }) return place * Matrix4x4.CreateScale(above.Scale * PhysicsWorld.Scale);
            var local = Matrix4x4.CreateScale(above.LocalScale) * Matrix4x4.CreateFromQuaternion(above.LocalRotation);
            local.Translation = above.LocalPosition;
            place *= local;
        }
        body = null;
        return place * Matrix4x4.CreateScale(PhysicsWorld.Scale);
    }
}
