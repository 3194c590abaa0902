using Velkora.Game.Board;

namespace Velkora.Game.LevelFlow;

/// <summary>A miniature of what is left of the level's toy. It is drawn on top of a popup, and moves and fades with it.</summary>
public sealed class ToyMiniature : Component, ILateUpdate
{
    /// <summary>The angle of view: from the front, slightly from above and from the side.</summary>
    static readonly Quaternion pose =
        Quaternion.CreateFromAxisAngle(Vector3.UnitX, 0.32f) * Quaternion.CreateFromAxisAngle(Vector3.UnitY, -0.4f);

    readonly List<(MeshRenderer Copy, Color Tint)> parts = [];
    SceneObject? model;
    Bounds bounds;

    RectTransform Room => (RectTransform)Transform;

    public static ToyMiniature Build(RectTransform parent, Place place)
    {
        var room = parent.Put(place, new Canvas { TakesTouches = false });
        return room.Object.Add(new ToyMiniature());
    }

    public void Show(ScrewGameManager? board)
    {
        Clear();
        if (board == null) return;
        model = new SceneObject("Toy");
        IEnumerable<Component> things = [board.levelRigidBody, .. board.activeLevelObjects, .. board.activeScrews];
        foreach (var part in things.SelectMany(thing => thing.Object.AllBelow<MeshRenderer>()).Where(part => part.IsOn).Distinct())
            Copy(part, board.levelRigidBody.Transform);
        bounds = Bounds.Of(parts.SelectMany(part => PointsOf(part.Copy)));
        model.Transform.SetParent(Transform, keepWorld: false);
    }

    public void LateUpdate()
    {
        if (parts.Count == 0) return;
        float scale = Math.Min(Room.Size.X / bounds.Size.X, Room.Size.Y / bounds.Size.Y);
        (model!.Transform.LocalScale, model.Transform.LocalPosition) = (new(scale), -bounds.Center * scale);
        var canvas = Get<Canvas>()!;
        int order = ((ILayer)canvas).Order + 1;
        foreach (var (copy, tint) in parts) (copy.Order, copy.Tint) = (order, tint.WithAlpha(tint.A * canvas.Opacity));
    }

    protected override void OnDisable() => Clear();

    static IEnumerable<Vector3> PointsOf(MeshRenderer part) => part.Mesh.Vertices.Select(vertex => part.Transform.ToWorld(vertex.Position));

    void Copy(MeshRenderer part, Transform toy)
    {
        var place = new SceneObject("Part", model!.Transform).Transform;
        place.LocalPosition = Vector3.Transform(toy.ToLocal(part.Transform.Position), pose);
        place.LocalRotation = pose * Quaternion.Inverse(toy.Rotation) * part.Transform.Rotation;
        place.LocalScale = part.Transform.Scale / toy.Scale;
        var copy = place.Object.Add(new MeshRenderer { Mesh = part.Mesh, Material = part.Material, VisibleSide = part.VisibleSide });
        parts.Add((copy, part.Tint));
    }

    void Clear()
    {
        model?.Destroy();
        model = null;
        parts.Clear();
    }
}
