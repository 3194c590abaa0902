using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>The kept picture of a layer. What changed is painted anew; for another layer, all of it.</summary>
sealed unsafe class LayerTexture(GL gl, LayerPainter painter) : IDisposable
{
    /// <summary>So many rows of pixels are drawn together, or left out when there is nothing on them.</summary>
    const int Band = 32;

    readonly uint texture = GlTextures.Make(gl);
    ILayer? shown;
    bool[] inked = [];
    float density;
    int version;

    /// <summary>The pixels that it covers before it is placed.</summary>
    public SKRectI Area { get; private set; }

    public long LastShown { get; set; }

    /// <summary>Binds it, brought up to date.</summary>
    public void Bind(ILayer layer, SKRectI area, float density)
    {
        gl.BindTexture(TextureTarget.Texture2D, texture);
        bool isNew = (shown, Area, this.density) != (layer, area, density);
        if (!isNew && version == layer.Version) return;
        if (Area.Size != area.Size)
        {
            gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba, (uint)area.Width, (uint)area.Height, 0,
                PixelFormat.Bgra, PixelType.UnsignedByte, null);
            inked = new bool[(area.Height + Band - 1) / Band];
        }
        var changed = isNew ? area : SKRectI.Intersect(area, GlLayers.Pixels(layer.ChangedSince(version), density));
        (shown, Area, this.density, version) = (layer, area, density, layer.Version);
        if (!changed.IsEmpty) Paint(layer, changed);
    }

    /// <summary>Finds the next rows that have anything on them, from the first one given. They are counted from the upper border.</summary>
    public bool FindRows(ref int first, out int end)
    {
        int from = (first + Band - 1) / Band;
        while (from < inked.Length && !inked[from]) from++;
        int to = from;
        while (to < inked.Length && inked[to]) to++;
        (first, end) = (from * Band, Math.Min(to * Band, Area.Height));
        return to > from;
    }

    /// <summary>It shows nobody's picture any more, and waits for the next layer.</summary>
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
            bool hasInk = new Span<uint>(pixels + (first - top) * part.Width, (end - first) * part.Width).ContainsAnyExcept(0u);
            inked[band] = hasInk || inked[band] && !isWhole;
        }
    }
}
