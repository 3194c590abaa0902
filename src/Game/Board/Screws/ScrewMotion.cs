namespace Velkora.Game.Board;

/// <summary>
/// How screws move. Times are in seconds. Distances and sizes are in the model's space at first and, from the hover on, in the
/// hole's.
/// </summary>
public sealed record ScrewMotion
{
    public static readonly ScrewMotion Usual = new();

    // Out of the model. The spins out and in are in degrees per second, and make a full turn each.
    public float pullOutDistance = 0.2f, pullOutTime = 0.4f, selfRotatePulloutSpeed = 900;
    public Ease pullOutEase = Ease.OutCubic;

    // Over to the hole, swinging out to the side by this share of the distance
    public float hoverHeight = 70, arc = 0.14f, overShootHoleTime = 0.42f;
    public Vector3 targetOvershootScale = new(600);
    public Ease overShootHoleEase = Ease.InOutSine, rotateToHoleEase = Ease.Linear;

    /// <summary>How far a seated screw leans away from facing the player, in degrees. This shows that its head is round.</summary>
    public float lean = 12;

    // Down into the hole
    public float seatDepth = 10, moveDownToHoleTime = 0.33f, selfRotateToHoleSpeed = 1091, screwInBoxSoundDelay = 0.15f;
    public Vector3 targetScale = new(500);
    public Ease moveBackToHoleEase = Ease.Linear, selfRotateToHoleEase = Ease.InOutCubic;

    // Into the tray and out of it
    public Vector3 targetStorageLocalPos = new(0, 8, 40);
    public Quaternion targetStorageRotation = Quaternion.CreateFromYawPitchRoll(0, 0.7f, 0.35f);
    public float moveToStorageTime = 0.33f, scaleDownTime = 0.33f, storageToBoxTime = 0.4f;
    public Ease moveToStorageEase = Ease.OutCubic;

    // The shake of a blocked screw
    public float shakeDuration = 0.5f, shakeStrength = 0.01f, shakeTurn = 22;
}
