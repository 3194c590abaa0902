namespace Velkora.Engine.Drawing;

/// <summary>Flat shapes for particles, each of which just fits into a square of one unit.</summary>
public static class ParticleShapes
{
    /// <summary>A star with four points.</summary>
    public static readonly Mesh Star = Make(8, corner => Round(corner, 8) * (corner % 2 == 0 ? 1 : 0.3f), (0, 1), (1, 1));

    /// <summary>A vertical streak, tapered at both ends.</summary>
    public static readonly Mesh Spark = Make(4, corner => Round(corner, 4) * new Vector2(0.16f, 1), (0, 1), (1, 1));

    /// <summary>Opaque in the middle, and fading out to the rim.</summary>
    public static readonly Mesh SoftDot = Make(16, corner => Round(corner, 16), (0, 1), (0.35f, 0.75f), (0.7f, 0.2f), (1, 0));

    public static readonly Mesh Disc = Make(16, corner => Round(corner, 16), (0, 1), (1, 1));

    public static readonly Mesh Ring = Make(24, corner => Round(corner, 24), (0.7f, 0), (0.85f, 1), (1, 0));

    public static readonly Mesh Square = Make(4, corner => Round(corner + 0.5f, 4) * MathF.Sqrt(2), (0, 1), (1, 1));

    /// <summary>
    /// Builds a mesh from concentric rings of the same outline, from the innermost to the outermost, each with its size and opacity.
    /// </summary>
    static Mesh Make(int corners, Func<int, Vector2> outline, params (float Size, float Shade)[] rings)
    {
        var vertices = new List<Vertex>();
        var indices = new List<ushort>();
        foreach (var (size, shade) in rings)
            for (int corner = 0; corner < corners; corner++)
                vertices.Add(new(new(outline(corner) * size / 2, 0), Vector3.UnitZ, shade));
        for (int i = 0; i < vertices.Count - corners; i++)
        {
            int next = i % corners == corners - 1 ? i + 1 - corners : i + 1;
            indices.AddRange([(ushort)i, (ushort)(i + corners), (ushort)(next + corners)]);
            indices.AddRange([(ushort)i, (ushort)(next + corners), (ushort)next]);
        }
        return new([.. vertices], [.. indices]);
    }

    static Vector2 Round(float corner, int corners)
    {
        var (sin, cos) = MathF.SinCos(corner * MathF.Tau / corners);
        return new(cos, sin);
    }
}
