namespace Velkora.Engine.Physics;

/// <summary>Where a ray has hit a collider.</summary>
public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);
