using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>The textures that meshes and particles are drawn with.</summary>
sealed unsafe class GlTextures : IDisposable
{
    /// <summary>The brightness in a matcap that leaves the tint unchanged.</summary>
    const byte PlainLight = 204;

    const int PictureSize = 128;

    readonly GL gl;
    readonly Dictionary<string, uint> matcaps = [];
    readonly Dictionary<Picture, uint> pictures = [];
    readonly uint plain;

    public GlTextures(GL gl)
    {
        this.gl = gl;
        uint light = PlainLight | PlainLight << 8 | PlainLight << 16 | 0xFF000000, white = uint.MaxValue;
        plain = Make(1, 1, &light);
        White = Make(1, 1, &white);
    }

    public uint White { get; }

    public uint Matcap(string? name, Runtime runtime)
    {
        if (name == null) return plain;
        if (!matcaps.TryGetValue(name, out uint texture)) matcaps[name] = texture = Load(name, runtime);
        return texture;
    }

    /// <summary>Returns a square texture with a picture in its middle.</summary>
    public uint Of(Picture picture)
    {
        if (pictures.TryGetValue(picture, out uint texture)) return texture;
        using var surface = SKSurface.Create(new SKImageInfo(PictureSize, PictureSize, SKColorType.Rgba8888));
        picture.Paint(surface.Canvas, SKRect.Create(PictureSize, PictureSize).AspectFit(new(picture.Size.X, picture.Size.Y)));
        using var pixels = surface.PeekPixels();
        return pictures[picture] = Make(PictureSize, PictureSize, (void*)pixels.GetPixels());
    }

    /// <summary>Creates an empty texture and binds it.</summary>
    public static uint Make(GL gl)
    {
        uint texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        Interpolate(gl, true);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        return texture;
    }

    /// <summary>
    /// Turns linear filtering of the bound texture on or off. It takes software rendering twice as long, and only makes a
    /// difference where a picture is rotated, scaled, or not aligned with the pixels.
    /// </summary>
    public static void Interpolate(GL gl, bool interpolate)
    {
        int filter = (int)(interpolate ? TextureMinFilter.Linear : TextureMinFilter.Nearest);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, filter);
    }

    public void Dispose()
    {
        gl.DeleteTexture(plain);
        gl.DeleteTexture(White);
        foreach (uint texture in pictures.Values) gl.DeleteTexture(texture);
        foreach (uint texture in matcaps.Values) gl.DeleteTexture(texture);
    }

    uint Load(string name, Runtime runtime)
    {
        try
        {
            using var file = runtime.Content.Open($"art/{name}.png");
            using var read = SKBitmap.Decode(file) ?? throw new InvalidDataException("no picture can be read from it");
            using var picture = read.Copy(SKColorType.Rgba8888);
            uint texture = Make(picture.Width, picture.Height, (void*)picture.GetPixels());
            Interpolate(gl, false);
            return texture;
        }
        catch (Exception error)
        {
            runtime.Log.Error($"Meshes are shown without the picture {name}: {error.Message}");
            return plain;
        }
    }

    uint Make(int width, int height, void* pixels)
    {
        uint texture = Make(gl);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        return texture;
    }
}
