namespace Velkora.Engine.Objects;

/// <summary>
/// The position, rotation and scale of an object, in a single tree for both the models and the UI. Coordinates are
/// right-handed, with y up. Whatever faces the player looks along +z.
/// </summary>
public class Transform
{
    readonly List<Transform> children = [];
    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;
    Matrix4x4 world = Matrix4x4.Identity;
    Quaternion rotation = Quaternion.Identity;
    Vector3 scale = Vector3.One;
    bool isStale;
    int version;

    public SceneObject Object { get; internal set; } = null!;
    public Transform? Parent { get; private set; }
    public IReadOnlyList<Transform> Children => children;

    /// <summary>Increases whenever the position, rotation or scale in the world changes.</summary>
    public int Version
    {
        get { Refresh(); return version; }
    }

    public virtual Vector3 LocalPosition
    {
        get => localPosition;
        set { if (localPosition != value) { localPosition = value; Moved(); } }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set { if (localRotation != value) { localRotation = value; Moved(); } }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set { if (localScale != value) { localScale = value; Moved(); } }
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent?.ToLocal(value) ?? value;
    }

    public Quaternion Rotation
    {
        get { Refresh(); return rotation; }
        set => LocalRotation = Parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// <summary>
    /// The scale in the world. It's only approximate for an object that is rotated below a parent with a non-uniform scale.
    /// </summary>
    public Vector3 Scale
    {
        get { Refresh(); return scale; }
        set => LocalScale = Parent == null ? value : Divide(value, Parent.Scale);
    }

    /// <summary>The matrix from local space to the world.</summary>
    public ref readonly Matrix4x4 World
    {
        get { Refresh(); return ref world; }
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
    public Vector3 Front => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 ToWorld(Vector3 point) => Vector3.Transform(point, World);

    public Vector3 ToLocal(Vector3 point) =>
        Matrix4x4.Invert(World, out var back) ? Vector3.Transform(point, back) : Vector3.Zero;

    /// <summary>The index among the parent's children. Any number past the end makes this the last one.</summary>
    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null) return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Parent.ChildrenChanged();
        }
    }

    /// <summary>
    /// Moves this object, with everything below it, to another parent. It keeps either its position, rotation and scale
    /// in the world, or its local ones.
    /// </summary>
    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        if (parent == Parent) return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"{Object.Name} can't be its own child");

        var (oldPosition, oldRotation, oldScale) = (Position, Rotation, Scale);
        var before = Parent;
        Parent?.children.Remove(this);
        Parent = parent;
        parent?.children.Add(this);
        Changed();
        ParentChanged(keepWorld);
        if (keepWorld) (Scale, Rotation, Position) = (oldScale, oldRotation, oldPosition);
        before?.ChildrenChanged();
        parent?.ChildrenChanged();
        Object.ParentChanged();
    }

    public bool IsBelow(Transform other)
    {
        for (var above = Parent; above != null; above = above.Parent)
            if (above == other) return true;
        return false;
    }

    /// <summary>
    /// Compares the positions in the tree, where parents come before their children. Negative if this one comes before the other.
    /// </summary>
    public int CompareInTree(Transform other)
    {
        if (this == other) return 0;
        if (IsBelow(other)) return 1;
        if (other.IsBelow(this)) return -1;
        Transform one = this, two = other;
        while (one.Parent != null && !other.IsBelow(one.Parent)) one = one.Parent;
        while (two.Parent != null && two.Parent != one.Parent) two = two.Parent;
        return one.SiblingIndex.CompareTo(two.SiblingIndex);
    }

    /// <summary>Marks the world matrix as outdated, here and in everything below.</summary>
    protected void Changed()
    {
        if (isStale) return;
        isStale = true;
        version++;
        foreach (var child in children) child.Changed();
    }

    /// <summary>Called when the local position, rotation or scale has changed.</summary>
    protected virtual void Moved() => Changed();

    /// <summary>Called when the parent has changed. If the place in the world is to be kept, it is restored after this.</summary>
    protected virtual void ParentChanged(bool keepWorld) { }

    /// <summary>Called when a child has been added, removed, activated, deactivated or reordered.</summary>
    protected internal virtual void ChildrenChanged() { }

    /// <summary>Creates the transform of a new object below this one.</summary>
    protected internal virtual Transform MakeChild() => new();

    void Refresh()
    {
        if (!isStale) return;
        isStale = false;
        world = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
        world.Translation = localPosition;
        (rotation, scale) = (localRotation, localScale);
        if (Parent == null) return;
        world *= Parent.World;
        rotation = Parent.rotation * localRotation;
        scale = Parent.scale * localScale;
    }

    static Vector3 Divide(Vector3 value, Vector3 by) =>
        new(by.X == 0 ? 0 : value.X / by.X, by.Y == 0 ? 0 : value.Y / by.Y, by.Z == 0 ? 0 : value.Z / by.Z);
}
