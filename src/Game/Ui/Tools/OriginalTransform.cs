namespace Velkora.Game.Ui;

/// <summary>Remembers where something was, so that it can be put back there.</summary>
public sealed class OriginalTransform
{
    public Vector3 originalPosition, originalScale;
    public Quaternion originalRotation;

    public OriginalTransform() { }
    public OriginalTransform(Transform transform) => StoreTransform(transform);

    /// <summary>Stores the position and rotation in the world, and the local scale.</summary>
    public void StoreTransform(Transform transform) =>
        (originalPosition, originalRotation, originalScale) = (transform.Position, transform.Rotation, transform.LocalScale);

    /// <summary>Stores the position, rotation and scale relative to the parent.</summary>
    public void StoreLocalTransform(Transform transform) =>
        (originalPosition, originalRotation, originalScale) = (transform.LocalPosition, transform.LocalRotation, transform.LocalScale);

    public void RestoreTransform(Transform transform) =>
        (transform.Position, transform.Rotation, transform.LocalScale) = (originalPosition, originalRotation, originalScale);

    public void RestoreLocalTransform(Transform transform) =>
        (transform.LocalPosition, transform.LocalRotation, transform.LocalScale) = (originalPosition, originalRotation, originalScale);
}
