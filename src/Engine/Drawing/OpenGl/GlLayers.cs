using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Lays the pictures of all layers over the frame, and keeps them for the next.</summary>
sealed unsafe class GlLayers : IDisposable
{
    readonly GL gl;
    readonly Dictionary<ILayer, LayerTexture> kept = new(ReferenceEqualityComparer.Instance);
    readonly LayerPainter painter = new();
    readonly GlProgram program;
    readonly int corner, across, down, rows, opacity;
    readonly uint noVertices;

    public GlLayers(GL gl)
    {
        this.gl = gl;
        program = new GlProgram(gl, """
            uniform vec2 corner, across, down, rows;
            out vec2 at;
            void main() {
                at = vec2(gl_VertexID & 1, gl_VertexID < 2 ? rows.x : rows.y);
                gl_Position = vec4(corner + at.x * across + at.y * down, 0.0, 1.0);
            }
            """, """
            uniform sampler2D picture;
            uniform float opacity;
            in vec2 at;
            out vec4 colour;
            void main() { colour = texture(picture, at) * opacity; }
            """);
        (corner, across, down) = (program.Uniform("corner"), program.Uniform("across"), program.Uniform("down"));
        (rows, opacity) = (program.Uniform("rows"), program.Uniform("opacity"));
        noVertices = gl.GenVertexArray();
    }

    /// <summary>Lays a layer over what was drawn so far.</summary>
    public void Draw(ILayer layer, Screen screen, long frame)
    {
        var area = Pixels(layer.Bounds, screen.Density);
        if (layer.Opacity <= 0 || area.IsEmpty) return;
        if (!kept.TryGetValue(layer, out var own)) kept[layer] = own = new LayerTexture(gl, painter);
        own.LastShown = frame;
        own.Bind(layer, area, screen.Density);
        GlTextures.Blend(gl, !IsOnPixels(layer.Placement, screen.Density));

        var fromWindow = new Matrix3x2(2f / screen.Width, 0, 0, -2f / screen.Height, -1, 1);
        var place = Matrix3x2.CreateScale(1 / screen.Density) * layer.Placement * fromWindow;
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        if (layer is BackgroundLayer) gl.Disable(EnableCap.Blend);
        else gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        program.Use();
        Set(corner, Vector2.Transform(new(area.Left, area.Top), place));
        Set(across, Vector2.TransformNormal(new(area.Width, 0), place));
        Set(down, Vector2.TransformNormal(new(0, area.Height), place));
        gl.Uniform1(opacity, layer.Opacity);
        if (layer.Clip is { } clip) ShowOnly(Pixels(clip, screen.Density), screen);
        gl.BindVertexArray(noVertices);
        for (int first = 0; own.FindRows(ref first, out int end); first = end)
        {
            Set(rows, new Vector2(first, end) / area.Height);
            gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
        }
        gl.Disable(EnableCap.ScissorTest);
    }

    /// <summary>Keeps the picture of a layer that shows without being drawn.</summary>
    public void Skip(ILayer layer, long frame)
    {
        if (kept.TryGetValue(layer, out var own)) own.LastShown = frame;
    }

    /// <summary>Lets go of the pictures that weren't shown since that frame, or never will be again.</summary>
    public void Forget(long unshownSince)
    {
        foreach (var (layer, own) in kept)
        {
            if (own.LastShown >= unshownSince && !layer.IsDestroyed) continue;
            own.Dispose();
            kept.Remove(layer);
        }
    }

    public void Dispose()
    {
        Forget(long.MaxValue);
        gl.DeleteVertexArray(noVertices);
        program.Dispose();
        painter.Dispose();
    }

    void ShowOnly(SKRectI part, Screen screen)
    {
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(part.Left, screen.PixelHeight - part.Bottom, (uint)Math.Max(0, part.Width), (uint)Math.Max(0, part.Height));
    }

    static bool IsOnPixels(in Matrix3x2 place, float density) =>
        place with { M31 = 0, M32 = 0 } == Matrix3x2.Identity && IsWhole(place.M31 * density) && IsWhole(place.M32 * density);

    static bool IsWhole(float number) => MathF.Abs(number - MathF.Round(number)) < 0.01f;

    void Set(int uniform, Vector2 value) => gl.Uniform2(uniform, value.X, value.Y);

    /// <summary>All pixels that a part of the window touches.</summary>
    public static SKRectI Pixels(SKRect points, float density) => new(
        (int)MathF.Floor(points.Left * density), (int)MathF.Floor(points.Top * density),
        (int)MathF.Ceiling(points.Right * density), (int)MathF.Ceiling(points.Bottom * density));
}
