namespace Velkora.Engine.Physics;

/// <summary>A position and rotation in the world.</summary>
readonly record struct Pose(Vector3 Position, Quaternion Rotation)
{
    public static Pose Of(Transform transform) => new(transform.Position, transform.Rotation);

    public void ApplyTo(Transform transform) => (transform.Position, transform.Rotation) = (Position, Rotation);

    public Pose Lerp(Pose other, float share) =>
        new(Vector3.Lerp(Position, other.Position, share), Quaternion.Slerp(Rotation, other.Rotation, share));

    /// <summary>Whether the two differ by no more than rounding errors.</summary>
    public bool IsNear(Pose other) => Vector3.DistanceSquared(Position, other.Position) < 1e-9f &&
        MathF.Min((Rotation - other.Rotation).LengthSquared(), (Rotation + other.Rotation).LengthSquared()) < 1e-11f;
}
