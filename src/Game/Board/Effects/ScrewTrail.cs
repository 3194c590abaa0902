namespace Velkora.Game.Board;

/// <summary>
/// The white trail behind a flying screw: a band through its latest positions that gets thinner and fainter towards its end.
/// </summary>
public sealed class ScrewTrail : Component, ILateUpdate
{
    const int Pieces = 11;

    /// <summary>Seconds from one recorded position to the next.</summary>
    const float SampleInterval = 0.02f;

    const float Width = 0.045f, Strength = 0.6f;

    static readonly Material light = new(Surface: Surface.Glow);

    /// <summary>The triangles between the pairs of vertices at each position.</summary>
    static readonly ushort[] triangles =
        [.. Enumerable.Range(0, Pieces).SelectMany(piece => new[] { 0, 2, 3, 0, 3, 1 }.Select(corner => (ushort)(2 * piece + corner)))];

    /// <summary>The recorded positions of the screw, starting with the current one.</summary>
    readonly Vector3[] places = new Vector3[Pieces + 1];

    Transform? screw;
    float sinceLast;

    /// <summary>The mesh of the trail. It stays at the world's origin, because its vertices are world positions.</summary>
    public required MeshRenderer Band { get; init; }

    public static SceneObject Build()
    {
        var made = new SceneObject("Trail");
        made.Add(new ScrewTrail
        {
            Band = made.Add(new MeshRenderer
            {
                Mesh = new(new Vertex[2 * (Pieces + 1)], triangles),
                Material = light,
                Order = BoardOrder.FlyingScrews - 1,
                Enabled = false,
            }),
        });
        return made;
    }

    public void Begin(Transform screw)
    {
        this.screw = screw;
        sinceLast = 0;
        Array.Fill(places, screw.Position);
    }

    /// <summary>Ends the trail, which catches up with the screw's current position and disappears.</summary>
    public void End() => screw = null;

    public void LateUpdate()
    {
        if (screw is { Object.IsDestroyed: false }) places[0] = screw.Position;
        for (sinceLast += Runtime.Clock.Delta; sinceLast >= SampleInterval; sinceLast -= SampleInterval)
            Array.Copy(places, 0, places, 1, Pieces);
        Band.Enabled = places[0] != places[^1];
        if (Band.Enabled) Draw();
        else if (screw == null) Object.Despawn();
    }

    /// <summary>Draws the band along the path, with its broad side to the camera. Neighbouring segments share their corners.</summary>
    void Draw()
    {
        if (Runtime.Stage.Camera is not { } camera) return;
        Span<Vertex> points = stackalloc Vertex[2 * places.Length];
        float size = Width * (screw?.Scale.X ?? 1);
        var side = Vector3.Zero;
        for (int i = 0; i < places.Length; i++)
        {
            var way = places[Math.Max(0, i - 1)] - places[Math.Min(Pieces, i + 1)];
            var across = Vector3.Cross(camera.Transform.Position - places[i], way);
            if (across.LengthSquared() > 1e-8f) side = Vector3.Normalize(across);
            float left = 1 - (i == 0 ? 0 : i - 1 + sinceLast / SampleInterval) / Pieces;
            points[2 * i] = new(places[i] + side * size * left, Vector3.UnitZ, left * Strength);
            points[2 * i + 1] = new(places[i] - side * size * left, Vector3.UnitZ, left * Strength);
        }
        Band.Mesh.Reshape(points);
    }
}
