using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Draws the layers over the frame, and caches their pictures.</summary>
sealed unsafe class GlLayers : IDisposable
{
    /// <summary>A cached layer that hasn't been shown for this many drawn frames is repainted when it returns.</summary>
    const int KeptFrames = 30;

    const int MaxSpareTextures = 2;

    readonly GL gl;
    readonly Dictionary<ILayer, LayerTexture> cached = new(ReferenceEqualityComparer.Instance);
    readonly List<LayerTexture> spare = [];
    readonly LayerPainter painter = new();
    readonly GlProgram program, plain;
    readonly int corner, across, down, rows, opacity, color;
    readonly uint emptyVertexArray;
    SKSizeI window;
    bool areShadersWarm;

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
        plain = new GlProgram(gl,
            "void main() { gl_Position = vec4(vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0, 0.0, 1.0); }",
            "uniform vec4 color; out vec4 pixel; void main() { pixel = color; }");
        color = plain.Uniform("color");
        emptyVertexArray = gl.GenVertexArray();
    }

    /// <summary>Draws a layer over everything drawn so far.</summary>
    public void Draw(ILayer layer, Screen screen, long frame)
    {
        if (layer.Opacity <= 0) return;
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        if (layer is BackgroundLayer) gl.Disable(EnableCap.Blend);
        else gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        gl.BindVertexArray(emptyVertexArray);
        if (layer.Plain is { } tint) Cover(tint.WithAlpha(tint.A * layer.Opacity));
        else DrawPicture(layer, screen, frame);
    }

    /// <summary>Keeps the cached picture of a layer that is visible without being drawn, as part of a copied frame.</summary>
    public void Skip(ILayer layer, long frame)
    {
        if (cached.TryGetValue(layer, out var texture)) texture.LastShown = frame;
    }

    /// <summary>Drops the cached pictures of layers that haven't been shown for a while, or have been destroyed.</summary>
    public void Forget(long frame)
    {
        foreach (var (layer, texture) in cached)
        {
            if (texture.LastShown >= frame - KeptFrames && !layer.IsDestroyed) continue;
            cached.Remove(layer);
            if (FillsWindow(texture.Area.Size)) Spare(texture);
            else texture.Dispose();
        }
    }

    public void Dispose()
    {
        Forget(long.MaxValue);
        foreach (var texture in spare) texture.Dispose();
        gl.DeleteVertexArray(emptyVertexArray);
        program.Dispose();
        plain.Dispose();
        painter.Dispose();
    }

    void Cover(Color tint)
    {
        plain.Use();
        gl.Uniform4(color, Quantize(tint.R * tint.A), Quantize(tint.G * tint.A), Quantize(tint.B * tint.A), Quantize(tint.A));
        gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
    }

    /// <summary>
    /// Rounds a colour component to a value that fits a byte, and adds a little. Software rendering truncates the rest in
    /// some parts of the window and rounds it in others, which would show as squares.
    /// </summary>
    static float Quantize(float part) => (MathF.Round(part * 255) + 0.25f) / 255;

    void DrawPicture(ILayer layer, Screen screen, long frame)
    {
        var area = Pixels(layer.Bounds, screen.Density);
        if (area.IsEmpty) return;
        window = new(screen.PixelWidth, screen.PixelHeight);
        // If a side were a power of two, software rendering would compile the shader once more.
        if (int.IsPow2(area.Width)) area.Right++;
        if (int.IsPow2(area.Height)) area.Bottom++;
        if (!cached.TryGetValue(layer, out var texture)) cached[layer] = texture = TakeSpare(area.Size) ?? new LayerTexture(gl, painter);
        texture.LastShown = frame;
        texture.Bind(layer, area, screen.Density);

        if (!areShadersWarm && layer is not BackgroundLayer) WarmUpShaders(texture);
        program.Use();
        var fromWindow = new Matrix3x2(2f / screen.Width, 0, 0, -2f / screen.Height, -1, 1);
        var matrix = Matrix3x2.CreateScale(1 / screen.Density) * layer.Placement * fromWindow;
        Set(corner, Vector2.Transform(new(area.Left, area.Top), matrix));
        Set(across, Vector2.TransformNormal(new(area.Width, 0), matrix));
        Set(down, Vector2.TransformNormal(new(0, area.Height), matrix));
        if (layer.Clip is { } clip) ShowOnly(Pixels(clip, screen.Density), screen);
        GlTextures.Interpolate(gl, !IsOnPixels(layer.Placement, screen.Density));
        gl.Uniform1(opacity, layer.Opacity);
        DrawRows(texture);
        gl.Disable(EnableCap.ScissorTest);
    }

    /// <summary>
    /// Returns an unused texture of this size, if there is one. A few that fill the window are kept for the next layer,
    /// because allocating the memory for a large picture takes longer than painting it.
    /// </summary>
    LayerTexture? TakeSpare(SKSizeI size)
    {
        var texture = spare.Find(each => each.Area.Size == size);
        if (texture != null) spare.Remove(texture);
        return texture;
    }

    void Spare(LayerTexture texture)
    {
        texture.Release();
        spare.Add(texture);
        if (spare.Count <= MaxSpareTextures) return;
        spare[0].Dispose();
        spare.RemoveAt(0);
    }

    /// <summary>
    /// Draws the first layer invisibly in every way that layers are drawn. The driver compiles each combination of
    /// shaders and state when it is first used, which would otherwise delay the first popup.
    /// </summary>
    void WarmUpShaders(LayerTexture texture)
    {
        areShadersWarm = true;
        Cover(Color.Clear);
        program.Use();
        gl.Uniform1(opacity, 0f);
        foreach (bool interpolate in (ReadOnlySpan<bool>)[false, true])
        {
            GlTextures.Interpolate(gl, interpolate);
            DrawRows(texture);
        }
    }

    bool FillsWindow(SKSizeI size) => size.Width >= window.Width && size.Height >= window.Height;

    void DrawRows(LayerTexture texture)
    {
        for (int first = 0; texture.FindRows(ref first, out int end); first = end)
        {
            Set(rows, new Vector2(first, end) / texture.Area.Height);
            gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
        }
    }

    void ShowOnly(SKRectI part, Screen screen)
    {
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(part.Left, screen.PixelHeight - part.Bottom, (uint)Math.Max(0, part.Width), (uint)Math.Max(0, part.Height));
    }

    static bool IsOnPixels(in Matrix3x2 placement, float density) =>
        placement with { M31 = 0, M32 = 0 } == Matrix3x2.Identity && IsWhole(placement.M31 * density) && IsWhole(placement.M32 * density);

    static bool IsWhole(float number) => MathF.Abs(number - MathF.Round(number)) < 0.01f;

    void Set(int uniform, Vector2 value) => gl.Uniform2(uniform, value.X, value.Y);

    /// <summary>Returns all pixels that an area of the window touches. Overlaps that may be rounding errors don't count.</summary>
    public static SKRectI Pixels(SKRect points, float density)
    {
        const float Error = 0.01f;
        return new(
            (int)MathF.Floor(points.Left * density + Error), (int)MathF.Floor(points.Top * density + Error),
            (int)MathF.Ceiling(points.Right * density - Error), (int)MathF.Ceiling(points.Bottom * density - Error));
    }
}
