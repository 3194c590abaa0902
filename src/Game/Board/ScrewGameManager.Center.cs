namespace Velkora.Game.Board;

// Keeps what is left of the model in the middle of the picture.
public sealed partial class ScrewGameManager
{
    /// <summary>So far from the middle the model may be.</summary>
    const float centerThreshold = 0.3f;

    /// <summary>
    /// By this share of its size it may leave its first place: about the room that is left around it, so that its wood gets
    /// neither under the spots nor out of the window.
    /// </summary>
    const float MaxShift = 0.05f;

    /// <summary>A glide by less than this share of its size isn't worth keeping the player waiting.</summary>
    const float MinGlide = 0.03f;

    const float CenterTime = 0.5f;

    /// <summary>So long the hand must rest: a glide would hold the next quick tap up.</summary>
    const float IdleTimeBeforeRecentering = 1;

    Routine? recenterCoroutine;

    /// <summary>The player is at it, or a lesson or the hammer holds the model still.</summary>
    static bool IsPlayerBusy => UserInteractions.Instance is { } interactions && (interactions.restTime < IdleTimeBeforeRecentering || interactions.lockRotation);

    /// <summary>While the model glides to the middle, nobody can turn it, and a tapped screw waits until it has arrived.</summary>
    public bool IsRecentering { get; private set; }

    /// <summary>Does nothing while it is already at it.</summary>
    public void WaitAndRecenter()
    {
        if (recenterCoroutine is not { IsDone: false }) recenterCoroutine = StartRoutine(RecenterObjects());
    }

    /// <summary>The eight corners of a box, first the four of its lower side.</summary>
    public static Vector3[] GetAllCorners(Bounds bounds)
    {
        var (min, max) = bounds;
        return
        [
            min, new(max.X, min.Y, min.Z), new(min.X, min.Y, max.Z), new(max.X, min.Y, max.Z),
            new(min.X, max.Y, min.Z), new(max.X, max.Y, min.Z), new(min.X, max.Y, max.Z), max,
        ];
    }

    IEnumerator RecenterObjects()
    {
        while (IsPlayerBusy) yield return null;
        if (transRoot is not { } root) yield break;
        if (FindCenter(root) is not { } center)
        {
            Runtime.Log.Warning("No bounds found for OBB recentering!");
            yield break;
        }
        var (home, shift) = (TheWorld.Transform.Position, root.Position - center);
        if (Vector3.Distance(center, home) < centerThreshold) yield break;
        float size = SizeOf(root);
        var offset = home + shift * Math.Min(1, MaxShift * size / shift.Length()) - root.Position;
        if (offset.Length() < MinGlide * size) yield break;

        IsRecentering = true;
        yield return Wait.PhysicsStep;
        PausePhysics();
        decoreateTransform.MoveTo(decoreateTransform.Position + offset, CenterTime).Ease(Ease.InOutSine);
        yield return root.MoveTo(root.Position + offset, CenterTime).Ease(Ease.InOutSine);
        yield return Wait.PhysicsStep;
        ContinuePhysics();
        IsRecentering = false;
    }

    /// <summary>The middle of the box around all pieces, as the model is turned.</summary>
    Vector3? FindCenter(Transform root)
    {
        if (activeLevelObjects.Count == 0) return null;
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var piece in activeLevelObjects)
        {
            var bounds = piece.MeshRenderer.Mesh.Bounds;
            Vector3 one = root.ToLocal(piece.Transform.ToWorld(bounds.Min)), other = root.ToLocal(piece.Transform.ToWorld(bounds.Max));
            (min, max) = (Vector3.Min(min, Vector3.Min(one, other)), Vector3.Max(max, Vector3.Max(one, other)));
        }
        return root.ToWorld((min + max) / 2);
    }

    /// <summary>The longest side of the box around all that is left, the wood included.</summary>
    static float SizeOf(Transform root)
    {
        var corners =
            from shown in root.Object.AllBelow<MeshRenderer>()
            from corner in GetAllCorners(shown.Mesh.Bounds)
            select root.ToLocal(shown.Transform.ToWorld(corner));
        var size = Bounds.Of(corners).Size;
        return Math.Max(size.X, Math.Max(size.Y, size.Z));
    }

    void PausePhysics()
    {
        foreach (var decoration in decorateObjects)
            if (!decoration.IsDestroyed) decoration.PausePhysics();
        foreach (var piece in activeLevelObjects) piece.PausePhysics();
    }

    void ContinuePhysics()
    {
        foreach (var decoration in decorateObjects)
            if (!decoration.IsDestroyed) decoration.ContinuePhysics();
        foreach (var piece in activeLevelObjects) piece.ContinuePhysics();
    }
}
