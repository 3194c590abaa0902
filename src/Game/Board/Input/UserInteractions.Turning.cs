namespace Velkora.Game.Board;

// The model rotates as if it had weight: it lags a little behind the finger, and keeps gliding after it is released.
public sealed partial class UserInteractions
{
    const float SecondsToIdle = 5;

    /// <summary>The distance dragged since the last physics step, and how long that took.</summary>
    Vector2 dragged;
    float dragTime;

    float mouseUpTimer = float.PositiveInfinity;

    /// <summary>The target and the current rotation speed, in degrees per second around the world's axes.</summary>
    Vector3 targetRotationVelocity, currentRotationVelocity;

    /// <summary>The rotation speed averaged over the last moments, because a hand often pauses for an instant before letting go.</summary>
    Vector3 throwVelocity;

    /// <summary>Seconds since the last press ended.</summary>
    float notHoldingTime;

    /// <summary>
    /// Seconds since the pointer was last moved or pressed. While the player is aiming at a screw, the model must not start to move.
    /// </summary>
    public float restTime { get; private set; }

    /// <summary>Degrees per second for each point dragged in a sixtieth of a second, in a view that is 540 points wide.</summary>
    public float rotationSpeed = 20.5f;

    public float maxVelocity = 1080;

    /// <summary>
    /// How far a finger rotates the model, relative to the mouse, and how quickly a resting hand loses its speed: at 20, it loses two
    /// thirds in a twentieth of a second.
    /// </summary>
    public float mobileFactor = 1, mobileDampingFactor = 20;

    /// <summary>
    /// How quickly the model approaches the target speed, as a share of the difference per second. Below the dead zone, it stands
    /// still.
    /// </summary>
    public float rotationSmoothness = 32, rotationDeadZone = 0.01f;

    /// <summary>How far the pointer must move, in points, before a press starts to rotate the model.</summary>
    public float rotateStartupRequired = 5;

    /// <summary>
    /// How quickly the model slows down after release, the factor that reduces its speed once more after a delay, and that delay in
    /// seconds.
    /// </summary>
    public float mouseUpSlowdownSpeed = 4, momentumFactor = 0.8f, mouseUpDelay = 0.2f;

    /// <summary>The rotation speed while nobody touches the model, in degrees per second around the world's axes.</summary>
    public Vector3 hoveringRotationVelocity = new(0, 10, 0);

    public void PhysicsUpdate()
    {
        dragged = default;
        dragTime = 0;
        if (lockRotation || Board.IsRecentering || Board.levelRigidBody is not { } model)
        {
            ResetRotation();
            return;
        }
        if (restTime > SecondsToIdle)
        {
            if (!Board.IsUsingHammer) TurnBy(model, hoveringRotationVelocity);
            return;
        }
        currentRotationVelocity += (targetRotationVelocity - currentRotationVelocity) * Math.Min(1, Clock.Step * rotationSmoothness);
        if (currentRotationVelocity.Length() > rotationDeadZone) TurnBy(model, currentRotationVelocity);
        else if (!isDragging && !isZooming) ResetRotation();
    }

    /// <summary>Stops the model.</summary>
    public void ResetRotation() => targetRotationVelocity = currentRotationVelocity = Vector3.Zero;

    /// <summary>
    /// Rotates the model by a drag. The speed is averaged since the last physics step, so that the model turns equally far at any
    /// frame rate.
    /// </summary>
    void Turn(Vector2 drag)
    {
        dragged += drag * (IsMouse ? 1 : mobileFactor) / (2 * Runtime.Screen.PointsPerUnit);
        dragTime += Runtime.Clock.Delta;
        if (targetRotationVelocity == Vector3.Zero && farthest < rotateStartupRequired || dragTime == 0) return;
        var speed = dragged / (60 * dragTime) * rotationSpeed;
        targetRotationVelocity = new(Math.Clamp(speed.Y, -maxVelocity, maxVelocity), Math.Clamp(speed.X, -maxVelocity, maxVelocity), 0);
        throwVelocity += (targetRotationVelocity - throwVelocity) * (1 - MathF.Exp(-mobileDampingFactor * Runtime.Clock.Delta));
    }

    /// <summary>
    /// Applies the movement in the frame of the release. In a slow frame, that may be the whole drag. This never reduces the speed at
    /// which the model glides on.
    /// </summary>
    void ApplyLastDrag(Vector2 drag)
    {
        var before = throwVelocity;
        Turn(drag);
        if (throwVelocity.Length() < before.Length()) throwVelocity = before;
    }

    void SlowDown()
    {
        float seconds = Runtime.Clock.Delta;
        notHoldingTime += seconds;
        restTime += seconds;
        mouseUpTimer -= seconds;
        if (mouseUpTimer <= 0)
        {
            mouseUpTimer = float.PositiveInfinity;
            targetRotationVelocity *= momentumFactor;
        }
        targetRotationVelocity *= 1 - Math.Min(1, seconds * mouseUpSlowdownSpeed);
    }

    static void TurnBy(Body model, Vector3 speed)
    {
        var angles = speed * float.DegreesToRadians(Clock.Step);
        model.TurnTo(Quaternion.CreateFromYawPitchRoll(angles.Y, angles.X, angles.Z) * model.Transform.Rotation);
    }
}
