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

/// <summary>Triangles, seen counter-clockwise from outside. A mesh never changes; whoever draws it may keep what it made of it.</summary>
public sealed class Mesh
{
    public Mesh(Vertex[] vertices, ushort[] indices)
    {
        Vertices = vertices;
        Indices = indices;
        Bounds = Bounds.Of(vertices.Select(vertex => vertex.Position));
    }

    public Vertex[] Vertices { get; }
    public ushort[] Indices { get; }
    public Bounds Bounds { get; }
    public int Triangles => Indices.Length / 3;
}
