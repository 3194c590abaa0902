namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>
/// One of the copies of a mesh that a single call draws: the first three columns of its model-view matrix, and its colour.
/// </summary>
readonly record struct GlInstance(Vector4 X, Vector4 Y, Vector4 Z, Color Tint)
{
    /// <summary>The location of the first of its four attributes in the shaders.</summary>
    public const uint Attribute = 3;

    public static GlInstance At(in Matrix4x4 place, Color tint) => new(
        new(place.M11, place.M21, place.M31, place.M41),
        new(place.M12, place.M22, place.M32, place.M42),
        new(place.M13, place.M23, place.M33, place.M43), tint);
}
