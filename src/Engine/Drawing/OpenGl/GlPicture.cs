using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Something to draw into in place of a window, with edges as smooth.</summary>
sealed unsafe class GlPicture : IDisposable
{
    readonly GL gl;
    readonly uint frame, color, depth, smoothFrame, smoothColor;

    public GlPicture(GL gl, int width, int height)
    {
        this.gl = gl;
        (Width, Height) = (width, height);
        (frame, color, depth) = (gl.GenFramebuffer(), gl.GenRenderbuffer(), gl.GenRenderbuffer());
        (smoothFrame, smoothColor) = (gl.GenFramebuffer(), gl.GenRenderbuffer());
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, smoothFrame);
        Attach(smoothColor, InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0, 0);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        uint samples = (uint)Math.Min(4, gl.GetInteger(GLEnum.MaxSamples));
        Attach(color, InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0, samples);
        Attach(depth, InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment, samples);
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>From now on everything is drawn into this picture.</summary>
    public void Bind() => gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);

    /// <summary>A copy of what was drawn.</summary>
    public SKBitmap Read()
    {
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, frame);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, smoothFrame);
        gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, smoothFrame);
        return Read(gl, Width, Height);
    }

    /// <summary>A copy of the frame buffer that is bound. OpenGL's first row is the lowest one.</summary>
    public static SKBitmap Read(GL gl, int width, int height)
    {
        var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using var upsideDown = new SKBitmap(picture.Info);
        gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, (void*)upsideDown.GetPixels());
        for (int row = 0; row < height; row++)
            upsideDown.GetPixelSpan().Slice((height - 1 - row) * picture.RowBytes, picture.RowBytes)
                .CopyTo(new Span<byte>((void*)picture.GetPixels(), picture.ByteCount)[(row * picture.RowBytes)..]);
        return picture;
    }

    public void Dispose()
    {
        gl.DeleteFramebuffer(frame);
        gl.DeleteFramebuffer(smoothFrame);
        foreach (uint buffer in (ReadOnlySpan<uint>)[color, depth, smoothColor]) gl.DeleteRenderbuffer(buffer);
    }

    void Attach(uint buffer, InternalFormat format, FramebufferAttachment to, uint samples)
    {
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, samples, format, (uint)Width, (uint)Height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, to, RenderbufferTarget.Renderbuffer, buffer);
    }
}
