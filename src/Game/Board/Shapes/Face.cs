namespace Velkora.Game.Board;

/// <summary>
/// One side of a part, where plates can lie. They are drawn flat, with x to the right, y up and z outwards, and then bent onto
/// the side. That way, the same code makes plates for walls, towers, cones and balls.
/// </summary>
public abstract class Face
{
    /// <summary>How far a straight segment may deviate from a curve before the player notices.</summary>
    const float MaxDeviation = 0.004f;

    /// <summary>Returns where a point of the flat drawing lies on the part, and the directions of the drawing's axes there.</summary>
    public abstract Matrix4x4 At(Vector2 point);

    /// <summary>Returns the number of straight segments needed to follow the curve from one point to another.</summary>
    public int CountSegments(Vector2 from, Vector2 to, float maxDeviation = MaxDeviation)
    {
        var straight = (At(from).Translation + At(to).Translation) / 2;
        float away = Vector3.Distance(At((from + to) / 2).Translation, straight);
        return Math.Max(1, (int)MathF.Ceiling(MathF.Sqrt(away / maxDeviation) - 0.1f));
    }

    protected static Matrix4x4 Place(Vector3 position, Vector3 right, Vector3 up)
    {
        var front = Vector3.Cross(right, up);
        return new(right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, front.X, front.Y, front.Z, 0,
            position.X, position.Y, position.Z, 1);
    }
}

/// <summary>A flat face. Its corners are relative to its centre.</summary>
public sealed class FlatFace(Vector2[] corners, Vector3 middle, Vector3 right, Vector3 up) : Face
{
    public Vector2[] Corners => corners;
    public Vector3 Middle => middle;
    public Vector3 Outward => Vector3.Cross(right, up);

    /// <summary>How far outer shells extend beyond each side, relative to their height. With 1, they meet at a right-angled edge.</summary>
    public float[] Spreads { get; set; } = [.. corners.Select(_ => 1f)];

    /// <summary>
    /// Returns the area that a shell covers. Each shell reaches a little further, so that the shells of two faces meet at their edge.
    /// </summary>
    /// <param name="beyond">For each side, the number of shells on the neighbouring face. No shell reaches further than those do.</param>
    public Vector2[] Area(int shell, int[]? beyond = null)
    {
        const float Largest = 99;
        if (shell < 0) return corners;
        var (area, sides) = (Polygon.Rectangle(Largest, Largest), Polygon.Normals(corners));
        for (int i = 0; i < sides.Length; i++)
        {
            float growth = Math.Min(shell, beyond?[i] ?? shell) * PlateShape.Step + 0.016f;
            area = Polygon.Slice(area, sides[i], -Largest, Vector2.Dot(corners[i], sides[i]) + Spreads[i] * growth);
        }
        return Polygon.WithoutShortSides(area);
    }

    public override Matrix4x4 At(Vector2 point) => Place(middle + right * point.X + up * point.Y, right, up);
}

/// <summary>The side of a revolved part around an angle, with 0 at the front. The drawing's y is the distance along the outline.</summary>
public sealed class BandFace(Profile profile, float height, float angle) : Face
{
    readonly float radius = Math.Max(profile.Point(height).X, 0.05f);

    public override Matrix4x4 At(Vector2 point)
    {
        var (position, right, up) = profile.At(angle + point.X / radius, point.Y);
        return Place(position, right, up);
    }
}

/// <summary>The plane that touches another face at one point of its drawing.</summary>
public sealed class TangentFace(Face below, Vector2 touch) : Face
{
    readonly Matrix4x4 place = below.At(touch);

    public override Matrix4x4 At(Vector2 point) => Matrix4x4.CreateTranslation(new Vector3(point - touch, 0)) * place;
}

/// <summary>The cap over a pointed end of a revolved part.</summary>
public sealed class PoleFace(Profile profile, bool top) : Face
{
    public override Matrix4x4 At(Vector2 point)
    {
        float away = point.Length();
        var outward = away > 1e-5f ? point / away : Vector2.UnitX;
        int side = top ? -1 : 1;
        var (position, around, along) = profile.At(MathF.Atan2(outward.X, side * outward.Y), top ? profile.Length - away : away);
        return Place(position, side * (along * outward.X + around * outward.Y), side * (along * outward.Y - around * outward.X));
    }
}
