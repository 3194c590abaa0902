namespace Velkora.Engine.Motion;

/// <summary>A curve through space, along which things move at a constant speed.</summary>
public sealed class Curve
{
    /// <summary>The number of pieces into which each segment is divided to measure its length.</summary>
    const int Cuts = 24;

    /// <summary>Cubic Bézier segments that share their ends. Each has two control points in between.</summary>
    readonly Vector3[] points;

    /// <summary>The length of the curve up to the start of each piece, followed by its full length.</summary>
    readonly float[] lengths;

    Curve(Vector3[] points)
    {
        this.points = points;
        lengths = new float[points.Length / 3 * Cuts + 1];
        for (int i = 1; i < lengths.Length; i++)
            lengths[i] = lengths[i - 1] + Vector3.Distance(PointAt(i - 1), PointAt(i));
    }

    public float Length => lengths[^1];

    /// <summary>Creates a cubic Bézier curve with two control points.</summary>
    public static Curve Bezier(Vector3 from, Vector3 handle, Vector3 otherHandle, Vector3 to) => new([from, handle, otherHandle, to]);

    /// <summary>Creates a smooth curve through all the points.</summary>
    public static Curve Through(params ReadOnlySpan<Vector3> stops)
    {
        if (stops.Length < 2) throw new ArgumentException("A curve needs at least two points");
        var points = new Vector3[stops.Length * 3 - 2];
        for (int i = 0; i < stops.Length; i++)
        {
            var pull = (stops[Math.Min(i + 1, stops.Length - 1)] - stops[Math.Max(i - 1, 0)]) / 6;
            if (i > 0) points[i * 3 - 1] = stops[i] - pull;
            points[i * 3] = stops[i];
            if (i < stops.Length - 1) points[i * 3 + 1] = stops[i] + pull;
        }
        return new(points);
    }

    /// <summary>
    /// Returns the point after this share of the length. Below 0 and above 1, the curve continues as it began and ended.
    /// </summary>
    public Vector3 At(float share)
    {
        float way = share * Length;
        int cut = 0;
        while (cut < lengths.Length - 2 && lengths[cut + 1] < way) cut++;
        float piece = lengths[cut + 1] - lengths[cut];
        return PointAt(piece > 0 ? cut + (way - lengths[cut]) / piece : cut);
    }

    Vector3 PointAt(float cut)
    {
        int first = Math.Clamp((int)(cut / Cuts), 0, points.Length / 3 - 1) * 3;
        float t = cut / Cuts - first / 3, rest = 1 - t;
        return points[first] * (rest * rest * rest) + points[first + 1] * (3 * rest * rest * t)
            + points[first + 2] * (3 * rest * t * t) + points[first + 3] * (t * t * t);
    }
}
