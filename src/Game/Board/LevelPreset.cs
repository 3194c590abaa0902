namespace Velkora.Game.Board;

/// <summary>One way to colour the screws of a level.</summary>
public sealed class LevelPreset
{
    public List<IntColorPair> screwColors = [];

    /// <summary>
    /// Colours the screws. All colours change places by the same shift, so that the pattern stays and looks new.
    /// </summary>
    public void Apply(IReadOnlyCollection<Screw> screws, RandomSource random, Log log)
    {
        var byIndex = screws.ToDictionary(screw => screw.screwIndex);
        var palette = screwColors.Select(pair => pair.colorValue).Distinct().ToList();
        int shift = random.Range(0, palette.Count - 1);
        foreach (var pair in screwColors)
        {
            if (byIndex.TryGetValue(pair.intValue, out var screw))
                screw.ScrewColor = palette[(palette.IndexOf(pair.colorValue) + shift) % palette.Count];
            else
                log.Error($"Screw index {pair.intValue} not found in the active screws. Please check the level preset.");
        }
    }
}

/// <summary>The colour of the screw that has this number.</summary>
public sealed class IntColorPair
{
    public int intValue;
    public MyColor colorValue;

    public IntColorPair() { }
    public IntColorPair(int intValue, MyColor colorValue) => (this.intValue, this.colorValue) = (intValue, colorValue);
}
