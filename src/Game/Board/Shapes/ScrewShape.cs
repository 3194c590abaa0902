namespace Velkora.Game.Board;

/// <summary>The meshes of a screw. The origin is the centre of the head's underside, and the head points up along y.</summary>
public static class ScrewShape
{
    public const float HeadRadius = 0.055f, HeadHeight = 0.04f, ThreadLength = 0.17f;

    /// <summary>The width of a wide head, relative to a normal one. It isn't any higher.</summary>
    public const float WideHeadScale = 1.3f;

    const int Coarse = 12;

    /// <summary>The head, with washer lip and cross recess, as it sits on the toy: a few dozen pixels wide.</summary>
    public static readonly Mesh Head = MakeHead(fineness: 1);

    /// <summary>The same head in more detail, for close-ups: in flight and in the holes of boxes.</summary>
    public static readonly Mesh LargeHead = MakeHead(fineness: 3);

    /// <summary>The part that is in the wood until the screw is removed, including the underside of the head.</summary>
    public static readonly Mesh Thread = MakeThread();

    /// <summary>The soft contact shadow on the plate.</summary>
    public static readonly Mesh ContactShadow = MakeContactShadow(1), WideContactShadow = MakeContactShadow(WideHeadScale);

    /// <summary>The hole that a screw leaves in a plate.</summary>
    public static readonly Mesh Hole = MakeHole();

    static Mesh MakeHead(int fineness)
    {
        const float Deep = 0.019f, InCorner = 0.8f, OnWall = 0.7f, OnFloor = 0.82f;
        var cross = Cross(fineness);
        int sides = cross.Length;
        var mesh = new MeshBuilder();
        mesh.Join(Ring(mesh, sides, HeadRadius, 0.001f, 0.1f), Ring(mesh, sides, 0.047f, 0.0105f, 1.2f, InCorner), sides);
        int wall = Ring(mesh, sides, 0.0475f, 0.01f, 0, InCorner), top = Ring(mesh, sides, 0.041f, 0.0355f, 0.85f);
        if (fineness > 1)
        {
            int shoulder = Ring(mesh, sides, 0.047f, 0.024f, 0.2f);
            mesh.Join(wall, shoulder, sides);
            wall = shoulder;
        }
        mesh.Join(wall, top, sides);
        mesh.Join(top, Recess(1, null, 1), sides);
        mesh.Join(Recess(1, null, OnWall), Recess(0.85f, Deep, OnWall), sides);
        int floor = Recess(0.85f, Deep, OnFloor), middle = mesh.Add(new(0, Deep, 0), Vector3.UnitY, OnFloor);
        for (int i = 0; i < sides; i++) mesh.Triangle(floor + i, floor + (i + 1) % sides, middle);
        return mesh.Build();

        // The recess is lit as if all of it faced up, because its steep walls would glint. Without a height, it follows the dome.
        int Recess(float size, float? height, float shade)
        {
            int first = mesh.Count;
            foreach (var corner in cross)
                mesh.Add(new(corner.X * size, height ?? 0.041f - 3.2f * corner.LengthSquared(), -corner.Y * size), Vector3.UnitY, shade);
            return first;
        }
    }

    /// <summary>Returns the border of the recess from above: three corners for each arm, and points between them for finer heads.</summary>
    static Vector2[] Cross(int fineness)
    {
        const float Reach = 0.031f, Half = 0.0115f;
        Vector2[] arm = [new(Reach, -Half), new(Reach, Half), new(Half, Half), new(Half, Reach)];
        var corners = new List<Vector2>();
        for (int turn = 0; turn < 4; turn++)
            for (int i = 0; i < 3 * fineness; i++)
            {
                var corner = Vector2.Lerp(arm[i / fineness], arm[i / fineness + 1], (float)(i % fineness) / fineness);
                corners.Add(turn switch { 0 => corner, 1 => new(-corner.Y, corner.X), 2 => -corner, _ => new(corner.Y, -corner.X) });
            }
        return [.. corners];
    }

    static Mesh MakeThread()
    {
        const int Steps = 16, Turns = 6, Sides = 36;
        const float Core = 0.0215f, Crest = 0.03f;
        var mesh = new MeshBuilder();
        int under = Ring(mesh, Sides, HeadRadius, 0.001f, -MathF.PI / 2);
        for (int i = 2; i < Sides; i++) mesh.Triangle(under, under + i, under + i - 1);

        // Two bands wind down side by side: from the core out to the crest, and back in.
        for (int i = -Steps; i <= Steps * Turns; i++)
        {
            int first = mesh.Count;
            Add(i, 0, Core, 0.7f, 0.75f);
            Add(i, Steps / 2, Crest, 0.7f, 1);
            Add(i, Steps / 2, Crest, -0.7f, 1);
            Add(i, Steps, Core, -0.7f, 0.75f);
            if (i == -Steps) continue;
            for (int band = 0; band < 4; band += 2)
            {
                mesh.Triangle(first + band - 4, first + band + 1, first + band - 3);
                mesh.Triangle(first + band - 4, first + band, first + band + 1);
            }
        }
        return mesh.Build();

        void Add(int step, int lower, float radius, float tilt, float shade)
        {
            float down = Math.Clamp((float)(step + lower) / (Steps * Turns), 0, 1);
            var (sin, cos) = MathF.SinCos(step * MathF.Tau / Steps);
            var (rise, reach) = MathF.SinCos(tilt);
            radius *= Math.Min(1, (1 - down) * 5);
            mesh.Add(new(radius * cos, -ThreadLength * down, radius * sin), new(reach * cos, rise, reach * sin), shade);
        }
    }

    static Mesh MakeContactShadow(float width)
    {
        const float Above = 0.009f, Border = 0.03f; // above the paint on the plate
        var mesh = new MeshBuilder();
        int outside = Ring(mesh, Coarse, (HeadRadius + Border) * width, Above, MathF.PI / 2, 0);
        mesh.Join(outside, Ring(mesh, Coarse, (HeadRadius - 0.004f) * width, Above, MathF.PI / 2, 0.62f), Coarse);
        return mesh.Build();
    }

    static Mesh MakeHole()
    {
        var mesh = new MeshBuilder();
        Ring(mesh, Coarse, 0.024f, 0.0012f, MathF.PI / 2);
        for (int i = 2; i < Coarse; i++) mesh.Triangle(0, i - 1, i);
        return mesh.Build();
    }

    /// <summary>Adds a ring of vertices around the axis. The first one is where the border of the recess begins.</summary>
    static int Ring(MeshBuilder mesh, int sides, float radius, float height, float tilt, float shade = 1)
    {
        int first = mesh.Count;
        var (rise, reach) = MathF.SinCos(tilt);
        for (int i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / sides - MathF.PI / 12);
            mesh.Add(new(radius * cos, height, -radius * sin), new(reach * cos, rise, -reach * sin), shade);
        }
        return first;
    }
}
