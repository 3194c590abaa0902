namespace Velkora.Engine.Drawing;

/// <summary>A vertex of a mesh. Shade is its baked light or, in a soft shadow, the strength of the shadow.</summary>
public readonly record struct Vertex(Vector3 Position, Vector3 Normal, float Shade = 1);

/// <summary>An axis-aligned bounding box.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public Vector3 Center => (Min + Max) / 2;
    public Vector3 Size => Max - Min;

    public static Bounds Of(IEnumerable<Vector3> points)
    {
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var point in points) (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
        return new(min, max);
    }
}

/// <summary>
/// A triangle mesh, with counter-clockwise faces as seen from outside. Renderers may cache what they derive from it
/// until its version changes.
/// </summary>
public sealed class Mesh
{
    public Mesh(Vertex[] vertices, ushort[] indices)
    {
        Vertices = vertices;
        Indices = indices;
        Bounds = FindBounds();
    }

    public Vertex[] Vertices { get; }
    public ushort[] Indices { get; }
    public Bounds Bounds { get; private set; }

    /// <summary>Increases whenever the mesh is reshaped.</summary>
    public int Version { get; private set; }

    /// <summary>
    /// Replaces the vertices with the same number of new ones, so that a shape that changes in every frame can remain one mesh.
    /// </summary>
    public void Reshape(ReadOnlySpan<Vertex> vertices)
    {
        vertices.CopyTo(Vertices);
        Bounds = FindBounds();
        Version++;
    }

    Bounds FindBounds() => Bounds.Of(Vertices.Select(vertex => vertex.Position));
}
