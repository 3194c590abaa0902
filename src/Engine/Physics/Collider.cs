using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Velkora.Engine.Physics;

/// <summary>
/// A convex shape that rays hit, overlap tests find and bodies bump into. It is a part of the nearest body on its object
/// or above it; without one it stands fixed in the world. Its layer is that of its object.
/// </summary>
public sealed class Collider : Component
{
    /// <summary>Keeps flat sides from getting lost between rounded numbers.</summary>
    static readonly JVector Margin = new(0.001f);

    Vector3 scale;
    int version = -1;

    /// <summary>The corners, in the space of its object; everything between them belongs to the shape.</summary>
    public required Vector3[] Points { get; init; }

    /// <summary>Bodies bump into it. One that isn't solid is only there to be hit and found.</summary>
    public bool IsSolid { get; init; } = true;

    /// <summary>A box along the axes of its object.</summary>
    public static Collider Box(Vector3 size, Vector3 center = default, bool isSolid = true)
    {
        var points = new Vector3[8];
        for (int i = 0; i < 8; i++)
            points[i] = center + size / 2 * new Vector3((i & 1) * 2 - 1, (i & 2) - 1, (i & 4) / 2 - 1);
        return new() { Points = points, IsSolid = isSolid };
    }

    /// <summary>The moment of its creation among all colliders.</summary>
    internal int Order { get; private set; }

    /// <summary>What the simulation knows of it, when it is solid.</summary>
    internal ColliderShape? Shape { get; private set; }

    // Where and what it was when it was last looked at, in the units of the simulation.
    internal VertexSupportMap Hull { get; private set; }
    internal Pose Pose { get; private set; }
    internal Bounds Bounds { get; private set; }

    internal void Locate()
    {
        if (Transform.Version == version) return;
        Pose = new(Transform.Position * PhysicsWorld.Scale, Transform.Rotation);
        version = Transform.Version;
        if (Transform.Scale != scale)
        {
            scale = Transform.Scale;
            Hull = ColliderShape.HullOf(Points, Matrix4x4.CreateScale(scale * PhysicsWorld.Scale));
        }
        ShapeHelper.CalculateBoundingBox(Hull, Pose.Rotation, Pose.Position, out var box);
        Bounds = new(box.Min - Margin, box.Max + Margin);
    }

    protected override void OnCreate()
    {
        Order = Runtime.Physics.NextOrder();
        if (IsSolid) Shape = new ColliderShape(this);
    }

    protected override void OnEnable() => Runtime.Physics.Add(this);
    protected override void OnDisable() => Runtime.Physics.Remove(this);
}
