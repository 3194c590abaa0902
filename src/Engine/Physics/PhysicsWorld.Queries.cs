using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Velkora.Engine.Physics;

// Raycasts and overlap tests never use the simulation, but the colliders themselves, at their current positions.
public sealed partial class PhysicsWorld
{
    /// <summary>The mask that includes every layer. To include only some layers, set their bits.</summary>
    public const int AllLayers = -1;

    readonly List<Collider> colliders = [];
    int created;

    /// <summary>Finds the first collider that a ray hits. Those that the ray starts in don't count.</summary>
    public bool Raycast(Vector3 from, Vector3 direction, out RayHit hit, float length = float.MaxValue, int mask = AllLayers)
    {
        hit = default;
        direction = Vector3.Normalize(direction);
        from *= Scale;
        float nearest = length * Scale;
        foreach (var collider in colliders)
        {
            if (!IsInMask(collider, mask) || !Crosses(collider.Bounds, from, direction, nearest)) continue;
            bool isHit = NarrowPhase.RayCast(
                collider.Hull, collider.Pose.Rotation, collider.Pose.Position, from, direction, out float distance, out JVector normal);
            if (!isHit || distance > nearest || normal == JVector.Zero) continue;
            nearest = distance;
            hit = new(collider, (from + direction * distance) / Scale, normal, distance / Scale);
        }
        return hit.Collider != null;
    }

    /// <summary>Fills the list with all colliders that touch the capsule, in the order in which they were created.</summary>
    public void OverlapCapsule(Vector3 from, Vector3 to, float radius, List<Collider> found, int mask = AllLayers)
    {
        var way = (to - from) * Scale;
        float length = way.Length();
        var capsule = SupportPrimitives.CreateCapsule(radius * Scale, length / 2);
        Overlap(capsule, new((from + to) / 2 * Scale, length > 0 ? FromUp(way / length) : Quaternion.Identity), found, mask);
    }

    /// <summary>Fills the list with all colliders that overlap this one, including itself.</summary>
    public void OverlapCollider(Collider collider, List<Collider> found, int mask = AllLayers)
    {
        collider.Locate();
        Overlap(collider.Hull, collider.Pose, found, mask);
    }

    internal int NextOrder() => created++;

    internal void Add(Collider collider)
    {
        int at = colliders.Count;
        while (at > 0 && colliders[at - 1].Order > collider.Order) at--;
        colliders.Insert(at, collider);
    }

    internal void Remove(Collider collider)
    {
        colliders.Remove(collider);
        collider.Shape?.RemoveFromBody();
    }

    void Overlap<T>(in T shape, Pose pose, List<Collider> found, int mask) where T : ISupportMappable
    {
        found.Clear();
        Jitter2.Collision.Shapes.ShapeHelper.CalculateBoundingBox(shape, pose.Rotation, pose.Position, out var box);
        Vector3 min = box.Min, max = box.Max;
        foreach (var collider in colliders)
        {
            if (!IsInMask(collider, mask) || !Overlaps(collider.Bounds, min, max)) continue;
            if (NarrowPhase.Overlap(shape, collider.Hull, pose.Rotation, collider.Pose.Rotation, pose.Position, collider.Pose.Position))
                found.Add(collider);
        }
    }

    static bool IsInMask(Collider collider, int mask)
    {
        if ((mask >> collider.Object.Layer & 1) == 0) return false;
        collider.Locate();
        return true;
    }

    static bool Overlaps(in Bounds bounds, Vector3 min, Vector3 max) =>
        Vector3.Min(bounds.Max, max) - Vector3.Max(bounds.Min, min) is { X: >= 0, Y: >= 0, Z: >= 0 };

    static bool Crosses(in Bounds bounds, Vector3 from, Vector3 direction, float length)
    {
        Vector3 one = (bounds.Min - from) / direction, other = (bounds.Max - from) / direction;
        Vector3 enter = Vector3.Min(one, other), leave = Vector3.Max(one, other);
        float first = MathF.Max(MathF.Max(enter.X, enter.Y), MathF.Max(enter.Z, 0));
        float last = MathF.Min(MathF.Min(leave.X, leave.Y), MathF.Min(leave.Z, length));
        return first <= last;
    }

    /// <summary>Returns the rotation that turns the y axis to this direction.</summary>
    static Quaternion FromUp(Vector3 direction)
    {
        if (direction.Y < -0.9999f) return Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI);
        return Quaternion.Normalize(new(Vector3.Cross(Vector3.UnitY, direction), 1 + direction.Y));
    }
}
