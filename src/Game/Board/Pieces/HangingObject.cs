namespace Velkora.Game.Board;

/// <summary>An object that screws hold on the model. Once it can move on its own, a joint ties it to the model until it falls.</summary>
public abstract class HangingObject : Component
{
    protected Body? rb;

    Joint? joint;
    Screw? lastScrew;

    /// <summary>The rotation when the object began to swing, relative to its last screw.</summary>
    Quaternion restRotation;

    /// <summary>Whether the object swings when only one screw is left.</summary>
    public bool doesRotate;

    /// <summary>False while physics moves the object.</summary>
    public bool IsKinematic => rb is not { Kind: BodyKind.Dynamic };

    /// <summary>
    /// Suspends physics, so that the game can move the object together with the model. Has no effect on an object that is falling.
    /// </summary>
    public void PausePhysics()
    {
        if (joint == null) return;
        rb!.Kind = BodyKind.Kinematic;
        joint.Enabled = false;
    }

    public void ContinuePhysics()
    {
        if (joint == null) return;
        rb!.Kind = BodyKind.Dynamic;
        if (joint is HingeJoint hinge) Straighten(hinge, lastScrew!.Transform);
        joint.Enabled = true;
    }

    protected void SwingOn(Screw screw, Vector3 axis)
    {
        lastScrew = screw;
        restRotation = Quaternion.Conjugate(screw.Transform.Rotation) * Transform.Rotation;
        AttachWith(new HingeJoint { Axis = axis, Anchor = Transform.ToLocal(screw.Transform.Position) });
    }

    protected void AttachWith(Joint next)
    {
        var board = ScrewGameManager.Instance!;
        DetachJoint();
        joint = Object.Add(next);
        joint.Connected = board.levelRigidBody;
        if (board.IsRecentering) PausePhysics();
    }

    protected void DetachJoint()
    {
        joint?.DestroyNow();
        joint = null;
    }

    /// <summary>
    /// Removes any rotation except the one around the screw. A collision may have tilted the object, and the joint would preserve
    /// that.
    /// </summary>
    void Straighten(HingeJoint hinge, Transform screw)
    {
        var start = screw.Rotation * restRotation;
        var turn = Quaternion.Conjugate(start) * Transform.Rotation;
        float angle = 2 * MathF.Atan2(Vector3.Dot(new(turn.X, turn.Y, turn.Z), hinge.Axis), turn.W);
        Transform.Rotation = start * Quaternion.CreateFromAxisAngle(hinge.Axis, angle);
        Transform.Position += screw.Position - Transform.ToWorld(hinge.Anchor);
    }

    /// <summary>Starts the fall from rest, no matter how the object was swinging, and with a push to the side.</summary>
    protected IEnumerator StartFall(Vector3 outwards)
    {
        yield return Wait.PhysicsStep;
        rb!.Kind = BodyKind.Kinematic;
        yield return null;
        rb.Kind = BodyKind.Dynamic;
        var away = AwayFromModel(outwards);
        rb.Velocity = 1.6f * away + 0.6f * Vector3.UnitY;
        rb.AngularVelocity = 2 * Vector3.Cross(Vector3.UnitY, away) + new Vector3(0, 0.5f, 0.8f);
    }

    /// <summary>
    /// Returns a horizontal direction away from the model, so that the object doesn't come to rest on it. From the centre of the top,
    /// it points towards the player.
    /// </summary>
    Vector3 AwayFromModel(Vector3 outwards)
    {
        var aside = (Transform.Position - ScrewGameManager.Instance!.levelRigidBody.Transform.Position + outwards) with { Y = 0 };
        return aside.Length() > 0.1f ? Vector3.Normalize(aside) : Vector3.UnitZ;
    }
}
