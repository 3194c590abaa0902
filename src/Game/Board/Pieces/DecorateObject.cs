namespace Velkora.Game.Board;

/// <summary>
/// A decoration that hangs on screws like a piece, but blocks nothing: it is joined to the model, swings about its last
/// screw and falls without any.
/// </summary>
public sealed class DecorateObject : HangingObject, IUpdate
{
    /// <summary>Below this height it is gone.</summary>
    const float DestroyBelowHeight = -100;

    public DecorateObject() => doesRotate = true;

    public List<Screw> HingeScrews { get; init; } = [];

    /// <summary>Looks of which each attempt shows one.</summary>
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
