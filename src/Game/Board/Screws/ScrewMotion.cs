namespace Velkora.Game.Board.Screws;

/// <summary>How screws move: times in seconds, places and turns as the hole sees them that they fly to.</summary>
public sealed record ScrewMotion
{
    public static readonly ScrewMotion Usual = new();

    // Out of the model
    public float pullOutDistance = 0.2f, pullOutTime = 0.4f, selfRotatePulloutSpeed = 360;
    public Ease pullOutEase = Ease.OutCubic;

    // Over to the hole
    public Vector3 targetOvershootLocalPos = new(0, 0, 70), targetOvershootScale = new(600);
    public float overShootHoleTime = 0.42f;

    /// <summary>How far it swings out to the side, as a share of the way.</summary>
    public float arc = 0.14f;
    public Ease overShootHoleEase = Ease.InOutSine, rotateToHoleEase = Ease.Linear;

    /// <summary>Its head looks at the player, leaning back a little, so that one sees that it is round.</summary>
    public Quaternion targetLocalRotation = Turn(78, 0, 0);

    // Down into it
    public Vector3 targetLocalPos = new(0, 0, -27), targetScale = new(500);
    public float moveDownToHoleTime = 0.33f, selfRotateToHoleSpeed = 360, screwInBoxSoundDelay = 0.15f;
    public Ease moveBackToHoleEase = Ease.Linear, selfRotateToHoleEase = Ease.InOutCubic;

    // Into the tray and out of it
    public Vector3 targetStorageLocalPos = new(0, 8, 40);
    public Quaternion targetStorageRotation = Turn(40, 0, 20);
    public float moveToStorageTime = 0.33f, scaleDownTime = 0.33f, storageToBoxTime = 0.4f;
    public Ease moveToStorageEase = Ease.OutCubic;

    // Blocked
    public float shakeDuration = 0.5f, shakeStrength = 0.01f;

    static Quaternion Turn(float x, float y, float z) => Quaternion.CreateFromYawPitchRoll(
        float.DegreesToRadians(y), float.DegreesToRadians(x), float.DegreesToRadians(z));
}
