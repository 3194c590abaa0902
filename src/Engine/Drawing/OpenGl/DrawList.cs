using System.Runtime.InteropServices;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>One call: copies of a mesh, all with the same look.</summary>
readonly record struct Batch(int Order, Surface Surface, uint Texture, GlMesh Mesh, int First, int Count)
{
    public bool Takes(in Batch next) =>
        Mesh == next.Mesh && Texture == next.Texture && Surface == next.Surface && Order == next.Order && Surface != Surface.Transparent;
}

/// <summary>
/// The meshes that the camera sees, in the order of drawing: by their own order, in each solid ones before shadows
/// before transparent ones. Equal solid ones and shadows stand side by side and take one call.
/// </summary>
sealed class DrawList(GlMeshes meshes, GlTextures textures)
{
    /// <summary>How far something may turn away from the camera and still peep over the edge of what carries it.</summary>
    const float TurnedAway = -0.35f;

    readonly List<ulong> keys = [];
    readonly List<Batch> found = [], batches = [];
    readonly List<GlInstance> places = [], instances = [];

    public List<Batch> Batches => batches;
    public Span<GlInstance> Instances => CollectionsMarshal.AsSpan(instances);

    public void Clear()
    {
        keys.Clear();
        found.Clear();
        places.Clear();
        batches.Clear();
        instances.Clear();
    }

    public void Fill(Runtime runtime, Camera camera, long frame)
    {
        var view = camera.View;
        var sight = new Sight(camera.Projection);
        foreach (var shown in runtime.Stage.Meshes)
        {
            if (shown.Tint.A <= 0) continue;
            var place = shown.Transform.World * view;
            if (!sight.Holds(shown.Mesh.Bounds, place) || shown.VisibleSide is { } side && IsTurnedAway(side, place)) continue;
            Add(shown, place, meshes.Find(shown.Mesh, frame), textures.Matcap(shown.Material.Matcap, runtime));
        }
        CollectionsMarshal.AsSpan(keys).Sort(CollectionsMarshal.AsSpan(found));
        Join();
    }

    void Add(MeshRenderer shown, in Matrix4x4 place, GlMesh mesh, uint texture)
    {
        var material = shown.Material;
        var tint = shown.Tint.WithAlpha(shown.Tint.A * material.Opacity);
        var surface = material.Surface == Surface.Solid && tint.A < 1 ? Surface.Transparent : material.Surface;
        if (surface == Surface.Shadow) tint = material.ShadowColor.WithAlpha(material.Strength * tint.A);
        uint within = surface == Surface.Transparent ? FarthestFirst(-place.M43) : texture << 24 | (uint)mesh.Number & 0xFFFFFF;
        keys.Add((ulong)(Math.Clamp(shown.Order, short.MinValue, short.MaxValue) - short.MinValue) << 48 | (ulong)surface << 32 | within);
        found.Add(new(shown.Order, surface, texture, mesh, places.Count, 1));
        places.Add(GlInstance.At(place, tint));
    }

    /// <summary>Lays the copies of a batch side by side and makes one batch of neighbours that can share a call.</summary>
    void Join()
    {
        foreach (var next in CollectionsMarshal.AsSpan(found))
        {
            if (batches.Count > 0 && batches[^1] is var last && last.Takes(next)) batches[^1] = last with { Count = last.Count + next.Count };
            else batches.Add(next with { First = instances.Count });
            instances.AddRange(CollectionsMarshal.AsSpan(places).Slice(next.First, next.Count));
        }
    }

    static bool IsTurnedAway(Vector3 side, in Matrix4x4 place)
    {
        var looks = Vector3.TransformNormal(side, place);
        var fromCamera = place.Translation;
        return -Vector3.Dot(looks, fromCamera) < TurnedAway * looks.Length() * fromCamera.Length();
    }

    /// <summary>The bits of a distance grow with it.</summary>
    static uint FarthestFirst(float distance) => ~BitConverter.SingleToUInt32Bits(Math.Max(0, distance));
}
