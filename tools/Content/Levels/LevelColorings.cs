using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>
/// The colourings that a level can be played in: its own, or every rotation of its presets' palettes.
/// </summary>
public static class LevelColorings
{
    /// <returns>The colours of all screws, for each colouring.</returns>
    public static IEnumerable<MyColor[]> Of(LevelData level)
    {
        MyColor[] own = [.. level.model.Colors()];
        if (level.forcePreset) return [own];
        return level.levelPresets
            .SelectMany(preset => Enumerable.Range(0, preset.PaletteSize).Select(preset.RotateColors))
            .Select(Paint)
            .DefaultIfEmpty(own);

        MyColor[] Paint(IEnumerable<IntColorPair> pairs)
        {
            MyColor[] colors = [.. own];
            foreach (var pair in pairs.Where(pair => (uint)pair.intValue < own.Length)) colors[pair.intValue] = pair.colorValue;
            return colors;
        }
    }
}
