using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>
/// The buffer that a frame is drawn into before it goes to the window. Graphics cards smooth its edges by multisampling. In
/// software rendering that would take longer than everything else together, so an <see cref="EdgeSmoother"/> does it there.
/// </summary>
sealed unsafe class GlFrame : IDisposable
{
    const uint Samples = 4;

    readonly GL gl;
    readonly bool isSoftware;
    readonly uint buffer, texture, depth, sampledBuffer, sampledColor, keptBuffer, keptColor, flatBuffer, emptyVertexArray;
    readonly GlProgram plain;
    readonly EdgeSmoother smoother = new();
    uint* pixels;

    public GlFrame(GL gl)
    {
        this.gl = gl;
        isSoftware = gl.GetStringS(StringName.Renderer) is { } name && (name.Contains("llvmpipe") || name.Contains("softpipe"));
        (buffer, texture, depth) = (gl.GenFramebuffer(), GlTextures.Make(gl), gl.GenRenderbuffer());
        emptyVertexArray = gl.GenVertexArray();
        plain = new GlProgram(gl,
            "out vec2 at; void main() { at = vec2(gl_VertexID & 1, gl_VertexID >> 1); gl_Position = vec4(at * 2.0 - 1.0, 0.0, 1.0); }",
            "uniform sampler2D picture; in vec2 at; out vec4 colour; void main() { colour = texture(picture, at); }");
        if (isSoftware) (keptBuffer, keptColor, flatBuffer) = (gl.GenFramebuffer(), GlTextures.Make(gl), gl.GenFramebuffer());
        else (sampledBuffer, sampledColor) = (gl.GenFramebuffer(), gl.GenRenderbuffer());
    }

    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>
    /// Makes this frame the target of everything drawn from now on. Returns true if its size has changed, so
    /// that its old content is lost.
    /// </summary>
    public bool Begin(int width, int height)
    {
        bool isNew = (width, height) != (Width, Height);
        if (isNew) Resize(width, height);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, isSoftware ? buffer : sampledBuffer);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        return isNew;
    }

    /// <summary>Turns the depth buffer on or off in software rendering, which draws flat things twice as fast without one.</summary>
    public void UseDepth(bool use)
    {
        if (isSoftware) gl.BindFramebuffer(FramebufferTarget.Framebuffer, use ? buffer : flatBuffer);
    }

    /// <summary>Smooths the edges in an area that has been drawn, unless multisampling has already done so.</summary>
    public void Smooth(ViewArea area)
    {
        var part = area.ToPixels(Width, Height);
        if (!isSoftware || part.IsEmpty) return;
        int size = part.Width * part.Height;
        uint* smoothed = pixels + size + EdgeSmoother.Padding;
        gl.ReadPixels(part.Left, part.Top, (uint)part.Width, (uint)part.Height, PixelFormat.Bgra, PixelType.UnsignedByte, pixels);
        smoother.Smooth(new(pixels, size + EdgeSmoother.Padding), new(smoothed, size), part.Width, part.Height);
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexSubImage2D(TextureTarget.Texture2D, 0, part.Left, part.Top, (uint)part.Width, (uint)part.Height,
            PixelFormat.Bgra, PixelType.UnsignedByte, smoothed);
    }

    /// <summary>Whether copying a frame is faster than drawing it.</summary>
    public bool IsCopyingFaster => isSoftware;

    /// <summary>Saves a copy of what has been drawn so far.</summary>
    public void Save()
    {
        Copy(buffer, keptBuffer);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, buffer);
    }

    /// <summary>Restores the copy that <see cref="Save"/> saved.</summary>
    public void Restore()
    {
        Copy(keptBuffer, buffer);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, buffer);
    }

    /// <summary>Copies the finished frame to the window.</summary>
    public void Show()
    {
        if (isSoftware) DrawToWindow();
        else
        {
            Copy(sampledBuffer, buffer);
            Copy(buffer, 0);
        }
    }

    /// <summary>Returns the frame that <see cref="Show"/> copied last.</summary>
    public SKBitmap Picture()
    {
        var picture = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, buffer);
        gl.ReadPixels(0, 0, (uint)Width, (uint)Height, PixelFormat.Bgra, PixelType.UnsignedByte, pixels);
        for (int row = 0; row < Height; row++) // OpenGL's first row is the bottom one
            new Span<uint>(pixels + (Height - 1 - row) * Width, Width).CopyTo(new((uint*)picture.GetPixels() + row * Width, Width));
        return picture;
    }

    public void Dispose()
    {
        foreach (uint each in (ReadOnlySpan<uint>)[texture, keptColor]) gl.DeleteTexture(each);
        foreach (uint each in (ReadOnlySpan<uint>)[depth, sampledColor]) gl.DeleteRenderbuffer(each);
        foreach (uint each in (ReadOnlySpan<uint>)[buffer, sampledBuffer, keptBuffer, flatBuffer]) gl.DeleteFramebuffer(each);
        gl.DeleteVertexArray(emptyVertexArray);
        plain.Dispose();
        NativeMemory.Free(pixels);
    }

    void Resize(int width, int height)
    {
        (Width, Height) = (width, height);
        pixels = (uint*)NativeMemory.Realloc(pixels, (nuint)(2 * (width * height + EdgeSmoother.Padding) * sizeof(uint)));
        if (isSoftware) Attach(keptBuffer, keptColor);
        if (isSoftware) Attach(flatBuffer, texture);
        Attach(buffer, texture);
        if (!isSoftware)
        {
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, sampledBuffer);
            Attach(sampledColor, InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0);
        }
        Attach(depth, InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment); // to the frame buffer that was bound last
    }

    /// <summary>Makes a texture the colour buffer of a frame buffer, and binds both.</summary>
    void Attach(uint to, uint colors)
    {
        gl.BindTexture(TextureTarget.Texture2D, colors);
        // With an unsized format, software rendering keeps this byte order, the only one for which it has a fast path for flat things.
        var format = isSoftware ? InternalFormat.Rgba : InternalFormat.Rgba8;
        gl.TexImage2D(TextureTarget.Texture2D, 0, format, (uint)Width, (uint)Height, 0, PixelFormat.Bgra, PixelType.UnsignedByte, null);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, to);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, colors, 0);
    }

    void Attach(uint renderbuffer, InternalFormat format, FramebufferAttachment to)
    {
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, renderbuffer);
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, isSoftware ? 0u : Samples, format, (uint)Width, (uint)Height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, to, RenderbufferTarget.Renderbuffer, renderbuffer);
    }

    /// <summary>Draws the frame to the window. In software rendering this takes half as long as copying it.</summary>
    void DrawToWindow()
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.BindTexture(TextureTarget.Texture2D, texture);
        GlTextures.Interpolate(gl, false);
        gl.Disable(EnableCap.Blend);
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        plain.Use();
        gl.BindVertexArray(emptyVertexArray);
        gl.DrawArrays(PrimitiveType.TriangleStrip, 0, 4);
    }

    void Copy(uint from, uint to)
    {
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
    }
}
