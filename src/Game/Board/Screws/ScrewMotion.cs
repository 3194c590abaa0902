namespace Velkora.Game.Board;

/// <summary>How screws move: times in seconds, distances and sizes on the model or, from the hover on, as the hole sees them.</summary>
public sealed record ScrewMotion
{
    public static readonly ScrewMotion Usual = new();

    // Out of the model. The spin in and out, in degrees a second, is a whole turn each.
    public float pullOutDistance = 0.2f, pullOutTime = 0.4f, selfRotatePulloutSpeed = 900;
    public Ease pullOutEase = Ease.OutCubic;

    // Over to the hole, swinging out to the side by a share of the way
    public float hoverHeight = 70, arc = 0.14f, overShootHoleTime = 0.42f;
    public Vector3 targetOvershootScale = new(600);
    public Ease overShootHoleEase = Ease.InOutSine, rotateToHoleEase = Ease.Linear;

    /// <summary>A seated screw looks at the player, but for so many degrees: so one sees that its head is round.</summary>
    public float lean = 12;

    // Down into it
    public float seatDepth = 10, moveDownToHoleTime = 0.33f, selfRotateToHoleSpeed = 1091, screwInBoxSoundDelay = 0.15f;
    public Vector3 targetScale = new(500);
    public Ease moveBackToHoleEase = Ease.Linear, selfRotateToHoleEase = Ease.InOutCubic;

    // Into the tray and out of it
    public Vector3 targetStorageLocalPos = new(0, 8, 40);
    public Quaternion targetStorageRotation = Quaternion.CreateFromYawPitchRoll(0, 0.7f, 0.35f);
    public float moveToStorageTime = 0.33f, scaleDownTime = 0.33f, storageToBoxTime = 0.4f;
    public Ease moveToStorageEase = Ease.OutCubic;

    // Blocked
    public float shakeDuration = 0.5f, shakeStrength = 0.01f, shakeTurn = 22;
}
