namespace Velkora.Game.Board;

/// <summary>
/// The white trail behind a flying screw: a chain of pieces between the places where it was, thinner and fainter to its end.
/// </summary>
public sealed class ScrewTrail : Component, ILateUpdate
{
    const int Pieces = 7;

    /// <summary>Seconds from one place to the next.</summary>
    const float Every = 0.03f;

    const float Width = 0.045f, Strength = 0.6f;

    static readonly Material light = new(Surface: Surface.Glow);
    static readonly Mesh[] meshes = [.. Enumerable.Range(0, Pieces).Select(MakePiece)];

    readonly MeshRenderer[] pieces = new MeshRenderer[Pieces];

    /// <summary>From where the screw is now back to where it was.</summary>
    readonly Vector3[] places = new Vector3[Pieces + 1];

    Transform? screw;
    float sinceLast;

    public static SceneObject Build()
    {
        var made = new SceneObject("Trail");
        var trail = made.Add(new ScrewTrail());
        for (int i = 0; i < Pieces; i++)
        {
            var piece = new SceneObject("Piece", made.Transform);
            trail.pieces[i] = piece.Add(new MeshRenderer { Mesh = meshes[i], Material = light, Order = BoardOrder.FlyingScrews - 1 });
        }
        return made;
    }

    public void Begin(Transform screw)
    {
        this.screw = screw;
        sinceLast = 0;
        Array.Fill(places, screw.Position);
    }

    /// <summary>The trail runs into the place where the screw is now, and is gone.</summary>
    public void End() => screw = null;

    public void LateUpdate()
    {
        if (screw is { Object.IsDestroyed: false }) places[0] = screw.Position;
        for (sinceLast += Runtime.Clock.Delta; sinceLast >= Every; sinceLast -= Every)
            Array.Copy(places, 0, places, 1, Pieces);
        Draw();
        if (screw == null && places[0] == places[^1]) Object.Despawn();
    }

    void Draw()
    {
        if (Runtime.Stage.Camera is not { } camera) return;
        float size = Width * (screw?.Scale.X ?? 1);
        for (int i = 0; i < Pieces; i++)
        {
            Vector3 from = places[i], way = places[i + 1] - from;
            float length = way.Length();
            pieces[i].Enabled = length > 1e-4f;
            if (length <= 1e-4f) continue;
            // Lies along the way and shows its broad side.
            Vector3 along = way / length, side = Vector3.Normalize(Vector3.Cross(camera.Transform.Position - from, along));
            var place = pieces[i].Transform;
            place.Position = from;
            place.Rotation = Quaternion.CreateFromRotationMatrix(new(
                along.X, along.Y, along.Z, 0,
                side.X, side.Y, side.Z, 0,
                along.Y * side.Z - along.Z * side.Y, along.Z * side.X - along.X * side.Z, along.X * side.Y - along.Y * side.X, 0,
                0, 0, 0, 1));
            place.LocalScale = new(length, size, 1);
        }
    }

    static Mesh MakePiece(int number)
    {
        float near = 1 - (float)number / Pieces, far = 1 - (number + 1f) / Pieces;
        var mesh = new MeshBuilder();
        mesh.Add(new(0, -near, 0), Vector3.UnitZ, near * Strength);
        mesh.Add(new(1, -far, 0), Vector3.UnitZ, far * Strength);
        mesh.Add(new(1, far, 0), Vector3.UnitZ, far * Strength);
        mesh.Add(new(0, near, 0), Vector3.UnitZ, near * Strength);
        mesh.Triangle(0, 1, 2);
        mesh.Triangle(0, 2, 3);
        return mesh.Build();
    }
}
