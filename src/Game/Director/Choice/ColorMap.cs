using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>A dictionary by colour that keeps the order in which colours were added. Every tie goes to the one that came first.</summary>
public sealed class ColorMap<T>() : OrderedDictionary<MyColor, T>(Screw.NumberOfColor);

public static class ColorMap
{
    public static ColorMap<int> Tally(this IEnumerable<MyColor> colors)
    {
        var tally = new ColorMap<int>();
        foreach (var color in colors) tally.Raise(color);
        return tally;
    }

    public static int Of(this ColorMap<int> tally, MyColor color) => tally.GetValueOrDefault(color);

    public static void Raise(this ColorMap<int> tally, MyColor color, int by = 1) => tally[color] = tally.Of(color) + by;
}
