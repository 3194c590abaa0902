using HarfBuzzSharp;
using SkiaSharp;

namespace Velkora.Engine.Text;

/// <summary>One font: its shapes for painting, and its rules for setting letters beside and above each other.</summary>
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

    /// <summary>Its letters are small pictures, which take neither fill nor outline.</summary>
    public bool IsColored { get; }

    /// <summary>A narrow space that it lacks is made of the plain one.</summary>
    public bool Has(int codepoint) => codepoint == '\u202F' || ShapingFont.TryGetNominalGlyph(codepoint, out _);

    public SKFont At(float size) => new(Typeface, size)
    {
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.None,
        Subpixel = true,
        LinearMetrics = true,
        Embolden = !IsColored && Typeface.FontWeight < 600,
    };

    // Only the tables that are asked for: some system fonts hold 20 MB of shapes that nobody needs twice.
    static unsafe Blob Table(SKTypeface typeface, Tag tag)
    {
        if (!typeface.TryGetTableData(tag, out var bytes) || bytes.Length == 0) return Blob.Empty;
        fixed (byte* start = bytes) return new Blob((nint)start, bytes.Length, MemoryMode.Duplicate);
    }
}
