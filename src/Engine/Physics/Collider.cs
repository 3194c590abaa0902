using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Velkora.Engine.Physics;

/// <summary>
/// A convex shape that rays, overlap tests and bodies can hit. It belongs to the nearest body on its object or above it;
/// without one, it is fixed in the world. Its layer is its object's.
/// </summary>
public sealed class Collider : Component
{
    /// <summary>
    /// The amount by which bounding boxes are enlarged, in the units of the simulation, so that rounding errors can't hide flat sides.
    /// </summary>
    static readonly JVector Margin = new(0.001f);

    Vector3 scale;
    int version = -1;

    /// <summary>The corners, in the object's local space. The shape is their convex hull.</summary>
    public required Vector3[] Points { get; init; }

    /// <summary>Whether bodies collide with it. Otherwise only rays and overlap tests find it.</summary>
    public bool IsSolid { get; init; } = true;

    /// <summary>Creates a box along the axes of its object.</summary>
    public static Collider Box(Vector3 size, Vector3 center = default, bool isSolid = true)
    {
        var points = new Vector3[8];
        for (int i = 0; i < 8; i++)
            points[i] = center + size / 2 * new Vector3((i & 1) * 2 - 1, (i & 2) - 1, (i & 4) / 2 - 1);
        return new() { Points = points, IsSolid = isSolid };
    }

    /// <summary>A serial number: colliders that were created later have higher ones.</summary>
    internal int Order { get; private set; }

    /// <summary>The collider's shape in the simulation, or null if it isn't solid.</summary>
    internal ColliderShape? Shape { get; private set; }

    // As of the last call of Locate, in the units of the simulation.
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
