namespace Velkora.Engine.Motion;

/// <summary>Tweens for transforms. They belong to the transform's object.</summary>
public static class TransformMotions
{
    public static Tween MoveTo(this Transform transform, Vector3 place, float seconds) => transform.Start(seconds, () =>
    {
        var from = transform.Position;
        return share => transform.Position = Vector3.Lerp(from, place, share);
    });

    public static Tween MoveLocalTo(this Transform transform, Vector3 place, float seconds) => transform.Start(seconds, () =>
    {
        var from = transform.LocalPosition;
        return share => transform.LocalPosition = Vector3.Lerp(from, place, share);
    });

    /// <summary>Moves along a curve in the world.</summary>
    public static Tween Follow(this Transform transform, Curve curve, float seconds) =>
        transform.Start(seconds, () => share => transform.Position = curve.At(share));

    /// <summary>Jumps to a position in the world, in one or more arcs that are each this much higher than the straight line.</summary>
    public static Tween JumpTo(this Transform transform, Vector3 place, float height, float seconds, int jumps = 1) =>
        transform.Start(seconds, () =>
        {
            var from = transform.Position;
            return share =>
            {
                float hop = share * jumps - MathF.Floor(share * jumps);
                transform.Position = Vector3.Lerp(from, place, share) + Vector3.UnitY * (height * 4 * hop * (1 - hop));
            };
        });

    /// <summary>Rotates to a local rotation, the shortest way round.</summary>
    public static Tween TurnLocalTo(this Transform transform, Quaternion rotation, float seconds) => transform.Start(seconds, () =>
    {
        var from = transform.LocalRotation;
        return share => transform.LocalRotation = Quaternion.Slerp(from, rotation, share);
    });

    /// <summary>Rotates about one of its own axes, by any number of degrees.</summary>
    public static Tween TurnBy(this Transform transform, Vector3 axis, float degrees, float seconds) => transform.Start(seconds, () =>
    {
        var from = transform.LocalRotation;
        return share => transform.LocalRotation = from * Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees * share));
    });

    public static Tween ScaleTo(this Transform transform, float scale, float seconds) => transform.ScaleTo(new Vector3(scale), seconds);

    public static Tween ScaleTo(this Transform transform, Vector3 scale, float seconds) => transform.Start(seconds, () =>
    {
        var from = transform.LocalScale;
        return share => transform.LocalScale = Vector3.Lerp(from, scale, share);
    });

    internal static Tween Start(this Transform transform, float seconds, Func<Action<float>> begin) =>
        transform.Object.Runtime.Tweens.Start(transform.Object, seconds, begin);
}
