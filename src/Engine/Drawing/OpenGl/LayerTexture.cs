using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>Caches the picture of a layer. Only what has changed is repainted, or everything if the layer is a different one.</summary>
sealed unsafe class LayerTexture(GL gl, LayerPainter painter) : IDisposable
{
    /// <summary>The height, in pixels, of the bands that are drawn, or skipped if there is nothing on them.</summary>
    const int Band = 32;

    readonly uint texture = GlTextures.Make(gl);
    ILayer? shown;
    bool[] paintedBands = [];
    float density;
    int version;

    /// <summary>The pixels that the layer covers before its placement is applied.</summary>
    public SKRectI Area { get; private set; }

    public long LastShown { get; set; }

    /// <summary>Binds the texture, after repainting what has changed.</summary>
    public void Bind(ILayer layer, SKRectI area, float density)
    {
        gl.BindTexture(TextureTarget.Texture2D, texture);
        bool isNew = (shown, Area, this.density) != (layer, area, density);
        if (!isNew && version == layer.Version) return;
        if (Area.Size != area.Size)
        {
            gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba, (uint)area.Width, (uint)area.Height, 0,
                PixelFormat.Bgra, PixelType.UnsignedByte, null);
            paintedBands = new bool[(area.Height + Band - 1) / Band];
        }
        var changed = isNew ? area : SKRectI.Intersect(area, GlLayers.Pixels(layer.ChangedSince(version), density));
        (shown, Area, this.density, version) = (layer, area, density, layer.Version);
        if (!changed.IsEmpty) Paint(layer, changed);
    }

    /// <summary>
    /// Finds the next rows that have anything on them, starting at <paramref name="first"/>. Rows are counted from the top.
    /// </summary>
    public bool FindRows(ref int first, out int end)
    {
        int from = (first + Band - 1) / Band;
        while (from < paintedBands.Length && !paintedBands[from]) from++;
        int to = from;
        while (to < paintedBands.Length && paintedBands[to]) to++;
        (first, end) = (from * Band, Math.Min(to * Band, Area.Height));
        return to > from;
    }

    /// <summary>Releases the texture from its layer, so that another layer can use it.</summary>
    public void Release() => shown = null;

    public void Dispose() => gl.DeleteTexture(texture);

    void Paint(ILayer layer, SKRectI part)
    {
        uint* pixels = painter.Paint(layer, part, density);
        int left = part.Left - Area.Left, top = part.Top - Area.Top;
        gl.TexSubImage2D(TextureTarget.Texture2D, 0, left, top, (uint)part.Width, (uint)part.Height,
            PixelFormat.Bgra, PixelType.UnsignedByte, pixels);
        for (int band = top / Band; band * Band < top + part.Height; band++)
        {
            int first = Math.Max(band * Band, top), end = Math.Min((band + 1) * Band, top + part.Height);
            bool isWhole = part.Width == Area.Width && end - first == Math.Min(Band, Area.Height - band * Band);
            bool isPainted = new Span<uint>(pixels + (first - top) * part.Width, (end - first) * part.Width).ContainsAnyExcept(0u);
            paintedBands[band] = isPainted || paintedBands[band] && !isWhole;
        }
    }
}
