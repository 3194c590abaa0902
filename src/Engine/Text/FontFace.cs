using HarfBuzzSharp;
using SkiaSharp;

namespace Velkora.Engine.Text;

/// <summary>A font: its glyphs for painting, and its rules for positioning them.</summary>
sealed class FontFace
{
    static readonly uint[] ColorTables = [Tag.Parse("CBDT"), Tag.Parse("COLR"), Tag.Parse("sbix"), Tag.Parse("SVG ")];

    readonly Face tables;

    public FontFace(SKTypeface typeface)
    {
        Typeface = typeface;
        IsColored = ColorTables.Any(table => typeface.GetTableSize(table) > 0);
        tables = new Face((_, tag) => Table(typeface, tag));
        ShapingFont = new Font(tables);
        ShapingFont.SetScale(typeface.UnitsPerEm, typeface.UnitsPerEm);
        if (typeface.VariationDesignPositionCount > 0)
        {
            var variations = typeface.VariationDesignPosition.Select(axis => new Variation { Tag = axis.Axis, Value = axis.Value });
            ShapingFont.SetVariations([.. variations]);
        }
    }

    public SKTypeface Typeface { get; }
    public Font ShapingFont { get; }

    /// <summary>Whether its glyphs are small pictures, such as emoji, which take neither fill nor outline.</summary>
    public bool IsColored { get; }

    /// <summary>
    /// Returns whether the font has this character. The narrow space always counts, because it can be made from the plain one.
    /// </summary>
    public bool Has(int codepoint) => codepoint == '\u202F' || ShapingFont.TryGetNominalGlyph(codepoint, out _);

    public SKFont At(float size) => new(Typeface, size)
    {
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.None,
        Subpixel = true,
        LinearMetrics = true,
        Embolden = !IsColored && Typeface.FontWeight < 600,
    };

    // Copies only the tables that are asked for: some system fonts have 20 MB of glyph shapes, which needn't be in memory twice.
    static unsafe Blob Table(SKTypeface typeface, Tag tag)
    {
        if (!typeface.TryGetTableData(tag, out var bytes) || bytes.Length == 0) return Blob.Empty;
        fixed (byte* start = bytes) return new Blob((nint)start, bytes.Length, MemoryMode.Duplicate);
    }
}
