namespace Velkora.Game.Board;

// A piece that is held for a moment can be seen through until it is let go.
public sealed partial class UserInteractions
{
    /// <summary>A look that lasts longer is counted, unless it was a way to turn the model.</summary>
    const float LongLook = 2;

    float transparentTime;
    Quaternion startRotation;

    /// <summary>Seconds until a held piece can be seen through: where a screw is under the finger, and elsewhere.</summary>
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
