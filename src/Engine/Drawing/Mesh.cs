namespace Velkora.Engine.Drawing;

/// <summary>A point of a mesh. Shade is its baked light; in a soft shadow it is the shadow's strength.</summary>
public readonly record struct Vertex(Vector3 Position, Vector3 Normal, float Shade = 1);

/// <summary>The smallest box along the axes that holds a shape.</summary>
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
/// Triangles, seen counter-clockwise from outside. Whoever draws a mesh may keep what it made of it until its version changes.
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

    /// <summary>Grows whenever it takes another shape.</summary>
    public int Version { get; private set; }

    /// <summary>Moves its points, as many as it has. So what changes in every frame stays one mesh.</summary>
    public void Reshape(ReadOnlySpan<Vertex> vertices)
    {
        vertices.CopyTo(Vertices);
        Bounds = FindBounds();
        Version++;
    }

    Bounds FindBounds() => Bounds.Of(Vertices.Select(vertex => vertex.Position));
}
