namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>
/// One of the copies of a mesh that a single call draws: the first three columns of its model-view matrix, and its colour.
/// </summary>
readonly record struct GlInstance(Vector4 X, Vector4 Y, Vector4 Z, Color Tint)
{
    /// <summary>The location of the first of its four attributes in the shaders.</summary>
    public const uint Attribute = 3;

    public static GlInstance At(in Matrix4x4 modelView, Color tint) => new(
        new(modelView.M11, modelView.M21, modelView.M31, modelView.M41),
        new(modelView.M12, modelView.M22, modelView.M32, modelView.M42),
        new(modelView.M13, modelView.M23, modelView.M33, modelView.M43), tint);
}
