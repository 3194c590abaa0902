namespace Velkora.Game.Board;

/// <summary>One way to colour the screws of a level.</summary>
public sealed class LevelPreset
{
    public List<IntColorPair> screwColors = [];

    public int PaletteSize => Palette().Count;

    /// <summary>
    /// Returns the colours after rotating the palette. Each step replaces every colour with the next one of the palette, so that the
    /// pattern stays but looks new.
    /// </summary>
    public IEnumerable<IntColorPair> RotateColors(int steps)
    {
        var palette = Palette();
        return screwColors.Select(pair =>
            new IntColorPair(pair.intValue, palette[(palette.IndexOf(pair.colorValue) + steps) % palette.Count]));
    }

    public void Apply(IReadOnlyCollection<Screw> screws, RandomSource random, Log log)
    {
        var byIndex = screws.ToDictionary(screw => screw.screwIndex);
        foreach (var pair in RotateColors(random.Range(0, PaletteSize - 1)))
        {
            if (byIndex.TryGetValue(pair.intValue, out var screw)) screw.ScrewColor = pair.colorValue;
            else log.Error($"Screw index {pair.intValue} not found in the active screws. Please check the level preset.");
        }
    }

    List<MyColor> Palette() => [.. screwColors.Select(pair => pair.colorValue).Distinct()];
}

/// <summary>The index of a screw, and its colour.</summary>
public sealed class IntColorPair
{
    public int intValue;
    public MyColor colorValue;

    public IntColorPair() { }
    public IntColorPair(int intValue, MyColor colorValue) => (this.intValue, this.colorValue) = (intValue, colorValue);
}
