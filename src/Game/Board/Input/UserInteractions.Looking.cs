namespace Velkora.Game.Board;

// Holding a piece for a moment makes it transparent until it is released.
public sealed partial class UserInteractions
{
    /// <summary>Seconds after which a look through a piece is counted by analytics, unless the player was rotating the model.</summary>
    const float LongLook = 2;

    float transparentTime;
    Quaternion startRotation;

    /// <summary>Seconds until a held piece becomes transparent: if there is a screw under the finger, and if not.</summary>
    public float holdingThreshold = 0.3f, holdTillTransparent = 0.25f;

    void LookThrough()
    {
        if (!isDragging) StopLooking();
        else if (hoveringLevelObject is { } piece && holdingTime > (hoveringScrew == null ? holdTillTransparent : holdingThreshold))
        {
            if (transparentTime == 0) startRotation = Board.levelRigidBody.Transform.Rotation;
            transparentTime += Runtime.Clock.Delta;
            piece.TransparentLevelObject(true);
        }
    }

    void StopLooking()
    {
        if (transparentTime > LongLook && TurnedSince(startRotation) < MathF.PI / 2) gameplay_info.Instance.soiCount++;
        transparentTime = 0;
        hoveringLevelObject?.TransparentLevelObject(false);
        hoveringLevelObject = null;
    }

    static float TurnedSince(Quaternion start) =>
        2 * MathF.Acos(Math.Min(1, MathF.Abs(Quaternion.Dot(start, Board.levelRigidBody.Transform.Rotation))));
}
