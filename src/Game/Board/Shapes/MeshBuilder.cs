namespace Velkora.Game.Board;

/// <summary>Collects vertices and the triangles between them. A ring is a closed run of vertices.</summary>
public sealed class MeshBuilder
{
    readonly List<Vertex> vertices = [];
    readonly List<ushort> indices = [];

    public int Count => vertices.Count;

    public int Add(Vector3 position, Vector3 normal, float shade = 1)
    {
        vertices.Add(new(position, normal, shade));
        return vertices.Count - 1;
    }

    /// <summary>Adds a triangle, whose vertices run counter-clockwise as seen from outside.</summary>
    public void Triangle(int a, int b, int c)
    {
        indices.Add((ushort)a);
        indices.Add((ushort)b);
        indices.Add((ushort)c);
    }

    /// <summary>Adds the surface between two rings of the same size that run counter-clockwise, the outer or lower one first.</summary>
    public void Join(int ring, int next, int count)
    {
        for (int i = 0; i < count; i++)
        {
            int after = (i + 1) % count;
            Triangle(ring + i, ring + after, next + after);
            Triangle(ring + i, next + after, next + i);
        }
    }

    /// <summary>
    /// Fills a convex ring without adding vertices. The triangles run from left to right, so they follow a surface that curves only
    /// in that direction.
    /// </summary>
    public void Fill(int ring, Vector2[] drawn, bool fromBehind = false)
    {
        int count = drawn.Length, left = 0;
        for (int i = 1; i < count; i++) if (drawn[i].X < drawn[left].X) left = i;
        int lower = (left + 1) % count, upper = left;
        for (int k = 0; k < count - 2; k++)
        {
            int right = (lower + 1) % count, above = (upper + count - 1) % count;
            bool goLow = drawn[right].X < drawn[above].X;
            int corner = goLow ? right : above;
            if (fromBehind) Triangle(ring + corner, ring + lower, ring + upper);
            else Triangle(ring + lower, ring + corner, ring + upper);
            if (goLow) lower = right;
            else upper = above;
        }
    }

    public Mesh Build() => new([.. vertices], [.. indices]);
}
