namespace Velkora.Game.Board;

/// <summary>
/// Something that screws hold to the model. What moves by itself is tied to the model by a joint, until it falls.
/// </summary>
public abstract class HangingObject : Component
{
    protected Body? rb;

    Joint? joint;
    Screw? lastScrew;

    /// <summary>How it was turned when it began to swing, as its last screw sees it.</summary>
    Quaternion restRotation;

    /// <summary>With one screw left it swings.</summary>
    public bool doesRotate;

    /// <summary>False while physics moves it.</summary>
    public bool IsKinematic => rb is not { Kind: BodyKind.Dynamic };

    /// <summary>Lets the game move it together with the model. What falls goes on falling.</summary>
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
    /// Leaves it no turn but the one about its screw. It may have been bent aside by a bump, and the joint would keep that.
    /// </summary>
    void Straighten(HingeJoint hinge, Transform screw)
    {
        var start = screw.Rotation * restRotation;
        var turn = Quaternion.Conjugate(start) * Transform.Rotation;
        float angle = 2 * MathF.Atan2(Vector3.Dot(new(turn.X, turn.Y, turn.Z), hinge.Axis), turn.W);
        Transform.Rotation = start * Quaternion.CreateFromAxisAngle(hinge.Axis, angle);
        Transform.Position += screw.Position - Transform.ToWorld(hinge.Anchor);
    }

    /// <summary>It starts from rest, whatever its swing was, and with a push to the side.</summary>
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

    /// <summary>To the side, so that it doesn't stay lying on the model; from the middle of its top, towards the player.</summary>
    Vector3 AwayFromModel(Vector3 outwards)
    {
        var aside = (Transform.Position - ScrewGameManager.Instance!.levelRigidBody.Transform.Position + outwards) with { Y = 0 };
        return aside.Length() > 0.1f ? Vector3.Normalize(aside) : Vector3.UnitZ;
    }
}
