using System.Globalization;
using SkiaSharp;

namespace Velkora.Engine.Drawing;

/// <summary>An sRGB colour, with components from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>Reads "#RGB", "#RRGGBB" or "#RRGGBBAA". Throws a <see cref="FormatException"/> for anything else.</summary>
    public static Color Hex(string text)
    {
        if (text is ['#', var red, var green, var blue]) text = $"#{red}{red}{green}{green}{blue}{blue}";
        if (text is not ['#', ..] || text.Length is not (7 or 9)) throw new FormatException($"{text} isn't a colour such as #FFA033.");
        uint bits = uint.Parse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        if (text.Length == 7) bits = bits << 8 | 0xFF;
        return new((bits >> 24) / 255f, (bits >> 16 & 0xFF) / 255f, (bits >> 8 & 0xFF) / 255f, (bits & 0xFF) / 255f);
    }

    public SKColorF ToSkia() => new(R, G, B, A);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>Multiplies two colours component by component.</summary>
    public Color Times(Color other) => new(R * other.R, G * other.G, B * other.B, A * other.A);

    /// <summary>Blends this colour with another one. A share of 0 gives this colour, 1 the other.</summary>
    public Color Mix(Color other, float share) => new(
        R + (other.R - R) * share, G + (other.G - G) * share, B + (other.B - B) * share, A + (other.A - A) * share);
}
