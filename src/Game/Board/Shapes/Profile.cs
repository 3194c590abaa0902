namespace Velkora.Game.Board;

/// <summary>
/// The outline of a revolved part from the bottom up, where x is the radius and y the height. Positions on it are given as
/// distances along the outline.
/// </summary>
public sealed class Profile
{
    const int Samples = 200;

    readonly Vector2[] points = new Vector2[Samples];
    readonly float[] tilts = new float[Samples];
    readonly Vector3 squash;

    public Profile(Vector2[] outline, Vector3 squash)
    {
        this.squash = squash;
        for (int i = 1; i < outline.Length; i++) Length += Vector2.Distance(outline[i - 1], outline[i]);
        Sample(outline);
        Flatten();
        Tilt();
    }

    public float Length { get; }
    public Vector2 Foot => points[0];
    public Vector2 Top => points[^1];

    /// <summary>Returns the radius and height at a distance along the outline.</summary>
    public Vector2 Point(float along)
    {
        var (i, share) = Find(along);
        return Vector2.Lerp(points[i], points[i + 1], share);
    }

    /// <summary>Returns the position at an angle from the front, and the directions around the part and up along its outline.</summary>
    public (Vector3 Position, Vector3 Around, Vector3 Up) At(float angle, float along)
    {
        var (i, share) = Find(along);
        var point = Point(along);
        var (sin, cos) = MathF.SinCos(angle);
        var (rise, reach) = MathF.SinCos(float.Lerp(tilts[i], tilts[i + 1], share));
        var outward = Vector3.Normalize(new Vector3(reach * sin, rise, reach * cos) / squash);
        var around = Vector3.Normalize(new Vector3(cos, 0, -sin) * squash);
        var up = Vector3.Cross(outward, around);
        // Beyond its ends, the outline continues straight, because outer shells extend past them.
        return (new Vector3(point.X * sin, point.Y, point.X * cos) * squash + up * (along - Math.Clamp(along, 0, Length)), around, up);
    }

    /// <summary>Returns the flat face of an end that isn't pointed.</summary>
    public FlatFace End(bool top)
    {
        var end = top ? Top : Foot;
        return new(Polygon.Round(end.X, 24), new(0, end.Y, 0), Vector3.UnitX, top ? -Vector3.UnitZ : Vector3.UnitZ);
    }

    (int Sample, float Share) Find(float along)
    {
        float at = Math.Clamp(along / Length, 0, 1) * (Samples - 1);
        int i = Math.Min((int)at, Samples - 2);
        return (i, at - i);
    }

    void Sample(Vector2[] outline)
    {
        int piece = 1;
        float passed = 0;
        for (int i = 0; i < Samples; i++)
        {
            float along = Length * i / (Samples - 1);
            float length = Vector2.Distance(outline[piece - 1], outline[piece]);
            while (along > passed + length && piece < outline.Length - 1)
            {
                passed += length;
                piece++;
                length = Vector2.Distance(outline[piece - 1], outline[piece]);
            }
            points[i] = Vector2.Lerp(outline[piece - 1], outline[piece], Math.Min(1, (along - passed) / length));
        }
    }

    /// <summary>Flattens pointed ends, so that a screw can sit there.</summary>
    void Flatten()
    {
        const float Seat = 0.025f;
        if (Top.X < Seat)
            for (int i = Array.FindLastIndex(points, point => point.X >= Seat) + 1; i < Samples; i++)
                points[i].Y = points[Math.Max(i - 1, 0)].Y;
        if (Foot.X < Seat)
            for (int i = Array.FindIndex(points, point => point.X >= Seat) - 1; i >= 0; i--)
                points[i].Y = points[i + 1].Y;
    }

    /// <summary>Computes how far the side tilts upwards at each sample. Corners are smoothed, so that plates bend over them.</summary>
    void Tilt()
    {
        const int Reach = 4;
        var sharp = new float[Samples];
        for (int i = 0; i < Samples; i++)
        {
            var along = points[Math.Min(i + 1, Samples - 1)] - points[Math.Max(i - 1, 0)];
            sharp[i] = MathF.Atan2(-along.X, along.Y);
        }
        for (int i = 0; i < Samples; i++)
        {
            for (int near = i - Reach; near <= i + Reach; near++) tilts[i] += sharp[Math.Clamp(near, 0, Samples - 1)] / (2 * Reach + 1);
        }
    }
}
