namespace Velkora.Game.Board;

// Keeps what is left of the model centred on screen.
public sealed partial class ScrewGameManager
{
    /// <summary>How far the model may be off-centre before it is moved, in world units.</summary>
    const float centerThreshold = 0.3f;

    /// <summary>
    /// How far the model may move from its original place, as a share of its size. This is about the margin around it, so that its
    /// wood ends up neither under the free spots nor off-screen.
    /// </summary>
    const float MaxShift = 0.05f;

    /// <summary>The shortest move that is worth making the player wait for, as a share of the model's size.</summary>
    const float MinGlide = 0.03f;

    const float CenterTime = 0.5f;

    /// <summary>Seconds without input before the model may glide to the centre. Sooner, it would delay the player's next tap.</summary>
    const float IdleTimeBeforeRecentering = 1;

    Routine? recenterCoroutine;

    /// <summary>Whether the player is active, or a lesson or the hammer has locked the model's rotation.</summary>
    static bool IsPlayerBusy =>
        UserInteractions.Instance is { } interactions && (interactions.restTime < IdleTimeBeforeRecentering || interactions.lockRotation);

    /// <summary>True while the model glides to the centre. Until it arrives, it can't be rotated, and tapped screws wait.</summary>
    public bool IsRecentering { get; private set; }

    /// <summary>Recentres the model once the player is idle. Has no effect if that is already pending or under way.</summary>
    public void WaitAndRecenter()
    {
        if (recenterCoroutine is not { IsDone: false }) recenterCoroutine = StartRoutine(RecenterObjects());
    }

    /// <summary>Returns the eight corners of a bounding box, the lower four first.</summary>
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

    /// <summary>Returns the centre of all pieces in the world, based on a bounding box that is aligned with the rotated model.</summary>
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

    /// <summary>Returns the longest side of the bounding box around everything that is left, including the wood.</summary>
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
