namespace Velkora.Game.Board.Pieces;

/// <summary>
/// A decoration that hangs on screws like a piece, but blocks nothing: it is joined to the model, swings about its last
/// screw and falls without any.
/// </summary>
public sealed class DecorateObject : Component, IUpdate
{
    /// <summary>Below this height it is gone.</summary>
    const float Abyss = -100;

    FixedJoint? fixedJoint;
    HingeJoint? hJ;

    public List<Screw> HingeScrews { get; init; } = [];

    public bool doesRotate = true;

    /// <summary>Looks of which each attempt shows one.</summary>
    public required SceneObject[] ColorVariants { get; init; }

    public required Body Body { get; init; }

    public void Init()
    {
        Listen(Project.OnScrewRemoved, OnScrewRemoved);
        int shown = Runtime.Random.Range(0, ColorVariants.Length - 1);
        for (int i = 0; i < ColorVariants.Length; i++) ColorVariants[i].Active = i == shown;
        Body.Kind = BodyKind.Dynamic;
        var board = ScrewGameManager.Instance!;
        Transform.SetParent(board.decoreateTransform);
        fixedJoint = Object.Add(new FixedJoint { Connected = board.levelRigidBody });
    }

    public void PausePhysics()
    {
        Body.Kind = BodyKind.Kinematic;
        fixedJoint?.Enabled = false;
        hJ?.Enabled = false;
    }

    public void ContinuePhysics()
    {
        Body.Kind = BodyKind.Dynamic;
        fixedJoint?.Enabled = true;
        if (hJ == null) return;
        hJ.Anchor = Transform.ToLocal(HingeScrews[0].Transform.Position);
        hJ.Enabled = true;
    }

    public void Update()
    {
        if (Transform.Position.Y < Abyss) Object.Destroy();
    }

    void OnScrewRemoved(Screw screw)
    {
        if (!HingeScrews.Remove(screw)) return;
        if (HingeScrews.Count == 1 && doesRotate)
        {
            var board = ScrewGameManager.Instance!;
            Untie();
            hJ = Object.Add(new HingeJoint { Anchor = Transform.ToLocal(HingeScrews[0].Transform.Position), Connected = board.levelRigidBody });
            if (board.IsRecentering) PausePhysics();
        }
        else if (HingeScrews.Count == 0)
        {
            Untie();
            Transform.SetParent(ScrewGameManager.Instance!.removedObjectHolder);
            StartRoutine(Fall());
        }
    }

    void Untie()
    {
        fixedJoint?.DestroyNow();
        hJ?.DestroyNow();
        (fixedJoint, hJ) = (null, null);
    }

    /// <summary>It starts from rest, whatever its swing was.</summary>
    IEnumerator Fall()
    {
        yield return Wait.PhysicsStep;
        Body.Kind = BodyKind.Kinematic;
        yield return null;
        Body.Kind = BodyKind.Dynamic;
    }
}
