namespace Velkora.Game.Board;

// The model turns like a thing with weight: it follows the finger a little late, and glides on when it is let go.
public sealed partial class UserInteractions
{
    const float SecondsToIdle = 5;

    /// <summary>What has been dragged since the last step of the model, and how long that took.</summary>
    Vector2 dragged;
    float dragTime;

    float mouseUpTimer = float.PositiveInfinity;

    /// <summary>Degrees a second about the axes of the world: what is wanted, and how fast the model turns.</summary>
    Vector3 targetRotationVelocity, currentRotationVelocity;

    /// <summary>The speed of the hand over the last moments: it often rests for an instant before it lets go.</summary>
    Vector3 throwVelocity;

    /// <summary>Seconds since the last press ended.</summary>
    float notHoldingTime;

    /// <summary>Seconds since the mouse was last moved or pressed. The model must not move away from who aims at a screw.</summary>
    public float restTime { get; private set; }

    /// <summary>Degrees a second for each point that is dragged in a sixtieth of a second, in a view of 540 points.</summary>
    public float rotationSpeed = 20.5f;

    public float maxVelocity = 1080;

    /// <summary>
    /// How far a finger turns the model, as a share of what the mouse does, and how quickly a hand that rests forgets its speed: at 20,
    /// two thirds of it in a twentieth of a second.
    /// </summary>
    public float mobileFactor = 1, mobileDampingFactor = 20;

    /// <summary>How quickly the model takes up the wanted speed, as a share in a second. Below the dead zone it stands still.</summary>
    public float rotationSmoothness = 32, rotationDeadZone = 0.01f;

    /// <summary>So far must a press move before the model turns.</summary>
    public float rotateStartupRequired = 5;

    /// <summary>How quickly it slows down when it is let go, and the share of its speed that is left after the delay.</summary>
    public float mouseUpSlowdownSpeed = 4, momentumFactor = 0.8f, mouseUpDelay = 0.2f;

    /// <summary>How it turns when nobody touches it.</summary>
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

    /// <summary>The model stands still.</summary>
    public void ResetRotation() => targetRotationVelocity = currentRotationVelocity = Vector3.Zero;

    /// <summary>The speed of the drag is the mean since the last step, so that the model turns as far at any frame rate.</summary>
    void Turn(Vector2 drag)
    {
        dragged += drag * (IsMouse ? 1 : mobileFactor) / (2 * Runtime.Screen.PointsPerUnit);
        dragTime += Runtime.Clock.Delta;
        if (targetRotationVelocity == Vector3.Zero && farthest < rotateStartupRequired || dragTime == 0) return;
        var speed = dragged / (60 * dragTime) * rotationSpeed;
        targetRotationVelocity = new(Math.Clamp(speed.Y, -maxVelocity, maxVelocity), Math.Clamp(speed.X, -maxVelocity, maxVelocity), 0);
        throwVelocity += (targetRotationVelocity - throwVelocity) * (1 - MathF.Exp(-mobileDampingFactor * Runtime.Clock.Delta));
    }

    /// <summary>A slow frame may hold the end of a drag, or all of it. The model then glides on as far as the hand meant.</summary>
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
