namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>The four sides of what a camera sees, as planes that look inwards.</summary>
readonly struct Sight(in Matrix4x4 projection)
{
    readonly Vector4 left = Side(projection, 1, 0), right = Side(projection, -1, 0), lower = Side(projection, 0, 1), upper = Side(projection, 0, -1);

    /// <summary>False when nothing of a shape at this place before the camera can be seen.</summary>
    public bool Holds(Bounds bounds, in Matrix4x4 place)
    {
        var center = new Vector4(Vector3.Transform(bounds.Center, place), 1);
        float scale = MathF.Sqrt(Math.Max(LengthSquared(place.M11, place.M12, place.M13),
            Math.Max(LengthSquared(place.M21, place.M22, place.M23), LengthSquared(place.M31, place.M32, place.M33))));
        float outside = -scale * bounds.Size.Length() / 2;
        return Vector4.Dot(left, center) > outside && Vector4.Dot(right, center) > outside
            && Vector4.Dot(lower, center) > outside && Vector4.Dot(upper, center) > outside;
    }

    static Vector4 Side(in Matrix4x4 m, float x, float y)
    {
        var plane = new Vector4(m.M14, m.M24, m.M34, m.M44) + x * new Vector4(m.M11, m.M21, m.M31, m.M41) + y * new Vector4(m.M12, m.M22, m.M32, m.M42);
        return plane / plane.AsVector3().Length();
    }

    static float LengthSquared(float x, float y, float z) => x * x + y * y + z * z;
}
