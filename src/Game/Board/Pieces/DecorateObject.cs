namespace Velkora.Game.Board;

/// <summary>
/// A decoration that hangs on screws like a piece, but blocks nothing. It is attached to the model by a joint, swings on its last
/// screw, and falls when none is left.
/// </summary>
public sealed class DecorateObject : HangingObject, IUpdate
{
    /// <summary>The height below which the decoration is removed.</summary>
    const float DestroyBelowHeight = -100;

    public DecorateObject() => doesRotate = true;

    public List<Screw> HingeScrews { get; init; } = [];

    /// <summary>The alternative looks. Each attempt shows one of them.</summary>
    public required SceneObject[] ColorVariants { get; init; }

    public void Init()
    {
        Listen(Project.OnScrewRemoved, OnScrewRemoved);
        int shown = Runtime.Random.Range(0, ColorVariants.Length - 1);
        for (int i = 0; i < ColorVariants.Length; i++) ColorVariants[i].Active = i == shown;
        rb = Get<Body>()!;
        rb.Kind = BodyKind.Dynamic;
        Transform.SetParent(ScrewGameManager.Instance!.decoreateTransform);
        AttachWith(new FixedJoint());
    }

    public void Update()
    {
        if (Transform.Position.Y < DestroyBelowHeight) Object.Destroy();
    }

    void OnScrewRemoved(Screw screw)
    {
        if (!HingeScrews.Remove(screw)) return;
        if (HingeScrews.Count == 1 && doesRotate) SwingOn(HingeScrews[0], Vector3.UnitZ);
        else if (HingeScrews.Count == 0)
        {
            DetachJoint();
            Transform.SetParent(ScrewGameManager.Instance!.removedObjectHolder);
            StartRoutine(StartFall(Transform.Front));
        }
    }
}
