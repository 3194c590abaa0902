using System.Runtime.InteropServices;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>One instanced draw call: copies of a mesh that have the same texture and surface.</summary>
readonly record struct Batch(int Order, Surface Surface, uint Texture, GlMesh Mesh, int First, int Count)
{
    /// <summary>Makes a batch differ from an earlier one of the same mesh if the mesh has been reshaped since.</summary>
    public int Version { get; } = Mesh.Version;

    public bool CanMergeWith(in Batch next) =>
        Mesh == next.Mesh && Texture == next.Texture && Surface == next.Surface && Order == next.Order && Surface != Surface.Transparent;
}

/// <summary>
/// The meshes and particles in the camera's view, sorted by z-order and then by surface. Within a surface, copies of the
/// same mesh are next to each other and share a draw call, except for transparent ones, which are sorted from back to front.
/// </summary>
sealed class DrawList(GlMeshes meshes, GlTextures textures)
{
    /// <summary>
    /// The lowest cosine of the angle between the visible side and the direction to the camera at which a mesh is still
    /// drawn. Below 0, because a side that faces away can still stick out over the edge of what it is mounted on.
    /// </summary>
    const float TurnedAway = -0.35f;

    readonly List<ulong> keys = [];
    readonly List<Batch> foundBatches = [];
    readonly List<GlInstance> foundInstances = [];
    readonly Dictionary<int, List<ViewArea>> areas = [];
    List<Batch> batches = [], lastBatches = [];
    List<GlInstance> instances = [], lastInstances = [];
    Matrix4x4 view, projection, lastProjection;
    bool areShadersWarm;

    public Matrix4x4 Projection => projection;
    public List<Batch> Batches => batches;
    public Span<GlInstance> Instances => CollectionsMarshal.AsSpan(instances);

    /// <summary>The z-orders of everything in view, from the lowest.</summary>
    public List<int> Orders { get; } = [];

    /// <summary>Whether everything of this order or below looks the same as in the previous frame.</summary>
    public bool IsStill(int order)
    {
        int count = CountUpTo(order, batches);
        if (count != CountUpTo(order, lastBatches) || projection != lastProjection) return false;
        int instanceCount = count == 0 ? 0 : batches[count - 1].First + batches[count - 1].Count;
        return CollectionsMarshal.AsSpan(batches)[..count].SequenceEqual(CollectionsMarshal.AsSpan(lastBatches)[..count])
            && MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(instances)[..instanceCount])
                .SequenceEqual(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(lastInstances)[..instanceCount]));
    }

    /// <summary>Returns the areas that the meshes of an order may cover, not counting particles. The areas don't overlap.</summary>
    public List<ViewArea> AreasOf(int order)
    {
        if (!areas.TryGetValue(order, out var covered)) areas.Add(order, covered = []);
        return covered;
    }

    public void Clear()
    {
        lastProjection = projection;
        (batches, lastBatches) = (lastBatches, batches);
        (instances, lastInstances) = (lastInstances, instances);
        Orders.Clear();
        foreach (var covered in areas.Values) covered.Clear();
        keys.Clear();
        foundBatches.Clear();
        foundInstances.Clear();
        batches.Clear();
        instances.Clear();
    }

    public void Fill(Runtime runtime, Camera camera, long frame)
    {
        (view, projection) = (camera.View, camera.Projection);
        foreach (var shown in runtime.Stage.Meshes)
        {
            if (shown.Tint.A <= 0) continue;
            var modelView = shown.Transform.World * view;
            if (shown.VisibleSide is { } side && IsTurnedAway(side, modelView)) continue;
            var bounds = shown.Mesh.Bounds;
            float radius = bounds.Size.Length() / 2 * LargestScale(modelView);
            if (!TryAddArea(shown.Order, Vector3.Transform(bounds.Center, modelView), radius)) continue;
            Add(shown, modelView, meshes.Find(shown.Mesh, frame),
                shown.Material.Surface == Surface.Glow ? textures.White : textures.Matcap(shown.Material.Matcap, runtime));
        }
        foreach (var emitter in runtime.Stage.Emitters)
            if (emitter.Count > 0) Add(emitter, frame);
        if (!areShadersWarm && foundBatches.Count > 0) WarmUpShaders(foundBatches[0]);
        CollectionsMarshal.AsSpan(keys).Sort(CollectionsMarshal.AsSpan(foundBatches));
        MergeBatches();
    }

    /// <summary>
    /// Draws the first mesh once with every kind of surface, at zero size. A driver compiles each combination of shaders
    /// and state when it is first used, which would otherwise delay the player's first tap.
    /// </summary>
    void WarmUpShaders(Batch first)
    {
        areShadersWarm = true;
        foreach (var surface in Enum.GetValues<Surface>())
        {
            uint texture = surface == Surface.Glow ? textures.White : first.Texture;
            Add(first with { Surface = surface, Texture = texture, First = foundInstances.Count, Count = 1 }, 0);
            foundInstances.Add(default);
        }
    }

    void Add(MeshRenderer shown, in Matrix4x4 modelView, GlMesh mesh, uint texture)
    {
        var material = shown.Material;
        var tint = shown.Tint.WithAlpha(shown.Tint.A * material.Opacity);
        var surface = material.Surface == Surface.Solid && tint.A < 1 ? Surface.Transparent : material.Surface;
        if (surface == Surface.Shadow) tint = material.ShadowColor.WithAlpha(material.ShadowStrength * tint.A);
        Add(new Batch(shown.Order, surface, texture, mesh, foundInstances.Count, 1), -modelView.M43);
        foundInstances.Add(GlInstance.At(modelView, tint));
    }

    void Add(ParticleEmitter emitter, long frame)
    {
        var texture = emitter.Picture is { } picture ? textures.Of(picture) : textures.White;
        var shape = emitter.Picture == null ? emitter.Shape : ParticleShapes.Square;
        Add(new Batch(emitter.Order, Surface.Glow, texture, meshes.Find(shape, frame), foundInstances.Count, emitter.Count), 0);
        var modelView = emitter.MovesAlong ? emitter.Transform.World * view : view;
        float scale = emitter.MovesAlong ? emitter.Transform.Scale.X : 1;
        foreach (var particle in emitter.Particles)
        {
            var position = Vector3.Transform(particle.Position, modelView);
            var velocity = Vector3.TransformNormal(particle.Velocity, modelView);
            var (size, tint) = emitter.LookOf(particle);
            var (sin, cos) = MathF.SinCos(emitter.PointsAhead ? MathF.Atan2(-velocity.X, velocity.Y) : particle.Rotation);
            (sin, cos) = (sin * size * scale, cos * size * scale);
            foundInstances.Add(new(new(cos, -sin, 0, position.X), new(sin, cos, 0, position.Y), new(0, 0, 1, position.Z), tint));
        }
    }

    void Add(in Batch batch, float distance)
    {
        uint within = batch.Surface == Surface.Transparent
            ? FarthestFirst(distance)
            : batch.Texture << 24 | (uint)batch.Mesh.Number & 0xFFFFFF;
        ulong order = (ulong)(Math.Clamp(batch.Order, short.MinValue, short.MaxValue) - short.MinValue);
        // The paint on a plate is as far away as the plate, but has to be drawn after it. So equal distances keep their order.
        keys.Add(order << 48 | (ulong)batch.Surface << 44 | (ulong)within << 12 | (uint)foundBatches.Count & 0xFFF);
        foundBatches.Add(batch);
    }

    /// <summary>Puts the instances into drawing order, and merges neighbouring batches that can share a draw call.</summary>
    void MergeBatches()
    {
        foreach (var next in CollectionsMarshal.AsSpan(foundBatches))
        {
            if (batches.Count > 0 && batches[^1] is var last && last.CanMergeWith(next))
                batches[^1] = last with { Count = last.Count + next.Count };
            else batches.Add(next with { First = instances.Count });
            if (Orders.Count == 0 || Orders[^1] != next.Order) Orders.Add(next.Order);
            instances.AddRange(CollectionsMarshal.AsSpan(foundInstances).Slice(next.First, next.Count));
        }
    }

    static int CountUpTo(int order, List<Batch> batches)
    {
        int count = 0;
        while (count < batches.Count && batches[count].Order <= order) count++;
        return count;
    }

    /// <summary>Records the area that a bounding sphere covers. Returns false if it is outside the view.</summary>
    bool TryAddArea(int order, Vector3 center, float radius)
    {
        var area = ViewArea.Of(center, radius, projection);
        if (!area.IsSeen) return false;
        var covered = AreasOf(order);
        for (int i = covered.Count - 1; i >= 0; i--)
        {
            if (!covered[i].Overlaps(area)) continue;
            area = area.Union(covered[i]);
            covered.RemoveAt(i);
            i = covered.Count; // the merged area may overlap others now
        }
        covered.Add(area);
        return true;
    }

    static float LargestScale(in Matrix4x4 modelView)
    {
        float x = new Vector3(modelView.M11, modelView.M12, modelView.M13).LengthSquared();
        float y = new Vector3(modelView.M21, modelView.M22, modelView.M23).LengthSquared();
        float z = new Vector3(modelView.M31, modelView.M32, modelView.M33).LengthSquared();
        return MathF.Sqrt(Math.Max(x, Math.Max(y, z)));
    }

    static bool IsTurnedAway(Vector3 side, in Matrix4x4 modelView)
    {
        var looks = Vector3.TransformNormal(side, modelView);
        var fromCamera = modelView.Translation;
        return -Vector3.Dot(looks, fromCamera) < TurnedAway * looks.Length() * fromCamera.Length();
    }

    /// <summary>Returns a sort key that puts larger distances first. The bits of a positive float sort like its value.</summary>
    static uint FarthestFirst(float distance) => ~BitConverter.SingleToUInt32Bits(Math.Max(0, distance));
}
