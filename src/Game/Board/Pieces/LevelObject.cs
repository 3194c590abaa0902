namespace Velkora.Game.Board;

/// <summary>
/// A piece of the model. It stays fixed while screws hold it, though some pieces swing on their last one. Without any screws it
/// drops, no longer blocks anything, and fades out.
/// </summary>
public sealed class LevelObject : HangingObject, IBoardPiece
{
    /// <summary>The height below which a falling piece is removed.</summary>
    const float DestroyBelowHeight = -10;

    const float fadeDelay = 3, fadeTime = 2, ShadowFadeTime = 0.2f;

    static readonly Vector3[] localAxes = [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];

    readonly List<Screw> activeScrews = [];
    Material? defaultMaterial;
    bool isBeingTransparent;

    /// <summary>The screws that held it at the start.</summary>
    public List<Screw> RelevantScrews { get; init; } = [];

    public required MeshRenderer MeshRenderer { get; init; }

    /// <summary>The soft shadow of the piece on what lies below it.</summary>
    public MeshRenderer? Shadow { get; init; }

    /// <summary>
    /// The prints on the piece, and the holes that its screws have left. They fade with the piece, and are hidden while the player
    /// looks through it.
    /// </summary>
    public List<MeshRenderer> Marks { get; init; } = [];

    /// <summary>False once the piece has dropped.</summary>
    public bool IsActive { get; private set; } = true;

    /// <summary>The centre of the piece in the world.</summary>
    public Vector3 Middle => Transform.ToWorld(MeshRenderer.Mesh.Bounds.Center);

    public static int UnBlockingLayer => BoardLayer.Unblocking;

    IReadOnlyCollection<IBoardScrew> IBoardPiece.Screws => activeScrews;

    /// <summary>Whether this screw is the only one that still holds the piece, which then can't be in the screw's way.</summary>
    public bool IsHeldOnlyBy(Screw screw) => activeScrews is [var last] && last == screw;

    public void Init()
    {
        defaultMaterial = MeshRenderer.Material;
        activeScrews.AddRange(RelevantScrews.Distinct());
        foreach (var screw in activeScrews) Listen(screw.OnScrewRemoved, HandleScrewRemoval);
    }

    /// <summary>Makes the piece transparent and highlights its screws, or undoes both.</summary>
    public void TransparentLevelObject(bool isTransparent)
    {
        if (isBeingTransparent == isTransparent) return;
        isBeingTransparent = isTransparent;
        MeshRenderer.Material = isTransparent ? MaterialManager.transparentMaterial : defaultMaterial!;
        Shadow?.Enabled = !isTransparent; // it would darken what the player wants to see
        foreach (var mark in Marks) mark.Enabled = !isTransparent;
        foreach (var screw in activeScrews) screw.HighLightScrew(isTransparent);
    }

    /// <summary>Removes all screws of a smashed piece, the last one first, which makes the piece drop.</summary>
    public void RemoveAllScrew(FreeSpotStorage freeSpotStorage)
    {
        for (int i = activeScrews.Count - 1; i >= 0; i--) activeScrews[i].RemoveToStorage(freeSpotStorage);
    }

    /// <summary>Called when another piece has dropped. Fades the shadow out if nothing is left below for it to fall on.</summary>
    public void FadeUnsupportedShadow(LevelObject dropped)
    {
        if (Shadow is { Tint.A: > 0 } && IsNear(dropped) && !HasSurfaceBelow()) Shadow.FadeTo(0, ShadowFadeTime);
    }

    public int GetRelatedScrewCount() => RelevantScrews.Distinct().Count();
    public int GetActiveScrewCount() => activeScrews.Count;

    bool IsNear(LevelObject other) =>
        2 * Vector3.Distance(Middle, other.Middle) < (MeshRenderer.Mesh.Bounds.Size + other.MeshRenderer.Mesh.Bounds.Size).Length();

    /// <summary>Whether wood or another piece is right below any dark point of the shadow.</summary>
    bool HasSurfaceBelow()
    {
        const float Dark = 0.5f, Above = 0.01f, Below = 0.045f, Radius = 0.004f;
        var found = new List<Collider>();
        foreach (var point in Shadow!.Mesh.Vertices)
        {
            if (point.Shade < Dark) continue;
            var (at, up) = (Transform.ToWorld(point.Position), Vector3.Transform(point.Normal, Transform.Rotation));
            Runtime.Physics.OverlapCapsule(at + up * Above, at - up * Below, Radius, found, BoardLayer.Mask(BoardLayer.Piece));
            if (found.Exists(collider => collider.Object != Object)) return true;
        }
        return false;
    }

    void HandleScrewRemoval(Screw screw)
    {
        if (!activeScrews.Remove(screw)) return;
        LeaveHole(screw.Transform);
        CheckValidity();
    }

    void LeaveHole(Transform screw)
    {
        var hole = new SceneObject("Hole", Transform) { Transform = { Position = screw.Position, Rotation = screw.Rotation } };
        Marks.Add(hole.Add(new MeshRenderer
        {
            Mesh = ScrewShape.Hole,
            Material = ToyMaterials.Hole,
            Tint = ToyMaterials.HoleTint,
            VisibleSide = Vector3.UnitY,
            Enabled = !isBeingTransparent,
        }));
    }

    void CheckValidity()
    {
        if (activeScrews.Count == 1 && doesRotate) Swing(activeScrews[0]);
        else if (activeScrews.Count == 0) Drop();
    }

    void Swing(Screw last)
    {
        Runtime.Physics.EndInterpolation(); // a rotating model is drawn up to a step late, and the joint would keep that gap
        Transform.SetParent(ScrewGameManager.Instance!.decoreateTransform);
        AddBody();
        SwingOn(last, FindAxis(last.Transform));
    }

    void Drop()
    {
        DetachJoint();
        IsActive = false;
        Object.Layer = UnBlockingLayer;
        Transform.SetParent(ScrewGameManager.Instance!.removedObjectHolder);
        if (rb == null) AddBody();
        Project.OnLevelObjectRemove.SafeInvoke(this);
        StartRoutine(Fall(Transform.Front));
    }

    /// <summary>Adds a body, because the piece now moves on its own. From now on, it can be seen from all sides.</summary>
    void AddBody()
    {
        rb = Object.Add(new Body { Kind = BodyKind.Dynamic, IsContinuous = true });
        MeshRenderer.VisibleSide = null;
    }

    /// <summary>Returns the local axis of the piece that is closest to the axis of the screw.</summary>
    Vector3 FindAxis(Transform screw) =>
        localAxes.MaxBy(axis => MathF.Abs(Vector3.Dot(screw.Up, Vector3.Transform(axis, Transform.Rotation))));

    IEnumerator Fall(Vector3 outwards)
    {
        double fadeStart = Runtime.Clock.Time + fadeDelay;
        Shadow?.FadeTo(0, ShadowFadeTime);
        yield return StartFall(outwards);
        while (Runtime.Clock.Time < fadeStart && Transform.Position.Y > DestroyBelowHeight) yield return null;
        if (Transform.Position.Y > DestroyBelowHeight)
        {
            foreach (var mark in Marks) mark.FadeTo(0, fadeTime).Ease(Ease.Linear);
            MeshRenderer.Material = MaterialManager.GetTransparentMaterial(MeshRenderer.Material)!;
            yield return MeshRenderer.FadeTo(0, fadeTime).Ease(Ease.Linear);
        }
        Object.Destroy();
    }
}
