namespace Velkora.Game.Board;

/// <summary>Looks at the colours of all screws in the scene, wherever they are by now.</summary>
public sealed class ScrewColorHelper : Component
{
    /// <summary>The colours that a level without its own gets.</summary>
    public MyColor[] autoAssignColors = Enum.GetValues<MyColor>();

    /// <summary>How many there are of each colour, and in all.</summary>
    public (Dictionary<MyColor, int> Colors, int Total) GetScrewCntSummary()
    {
        var colors = Screws.CountBy(screw => screw.ScrewColor).ToDictionary();
        return (colors, colors.Values.Sum());
    }

    /// <summary>The colours of those that nothing blocks.</summary>
    public HashSet<MyColor> GetScrewColorRealistic() =>
        [.. Screws.Where(screw => !screw.IsBlockedByObject()).Select(screw => screw.ScrewColor)];

    /// <summary>Writes into the log whether they fill whole boxes.</summary>
    public void DebugPrintScrewCount()
    {
        var (colors, total) = GetScrewCntSummary();
        Runtime.Log.Info($"Total screw count: {total}, isTripe: {FillsBoxes(total)}");
        foreach (var (color, count) in colors) Runtime.Log.Info($"{color}: {count}, isTriple: {FillsBoxes(count)}");

        static bool FillsBoxes(int count) => count % Box.Capacity == 0;
    }

    /// <summary>Colours them anew by chance, each three alike.</summary>
    public void AutoRandomAssignColor()
    {
        var screws = Screws.ToArray();
        Runtime.Random.Shuffle(screws);
        foreach (var group in screws.Chunk(Box.Capacity))
        {
            var color = Runtime.Random.Pick(autoAssignColors);
            foreach (var screw in group) screw.ScrewColor = color;
        }
    }

    IEnumerable<Screw> Screws =>
        Object.Scene!.Roots.SelectMany(root => root.AllBelow<Screw>()).Where(screw => screw.Object.Tag == Screw.Tag);
}
