namespace Velkora.Game.Board;

/// <summary>Counts and assigns the colours of all screws in the scene, including those that have left the model.</summary>
public sealed class ScrewColorHelper : Component
{
    /// <summary>The colours that <see cref="AutoRandomAssignColor"/> chooses from.</summary>
    public MyColor[] autoAssignColors = Enum.GetValues<MyColor>();

    /// <summary>Returns the number of screws of each colour, and in total.</summary>
    public (Dictionary<MyColor, int> Colors, int Total) GetScrewCntSummary()
    {
        var colors = Screws.CountBy(screw => screw.ScrewColor).ToDictionary();
        return (colors, colors.Values.Sum());
    }

    /// <summary>Returns the colours of the screws that nothing blocks.</summary>
    public HashSet<MyColor> GetScrewColorRealistic() =>
        [.. Screws.Where(screw => !screw.IsBlockedByObject()).Select(screw => screw.ScrewColor)];

    /// <summary>Logs the number of screws, and whether they fill whole boxes.</summary>
    public void DebugPrintScrewCount()
    {
        var (colors, total) = GetScrewCntSummary();
        Runtime.Log.Info($"Total screw count: {total}, isTripe: {FillsBoxes(total)}");
        foreach (var (color, count) in colors) Runtime.Log.Info($"{color}: {count}, isTriple: {FillsBoxes(count)}");

        static bool FillsBoxes(int count) => count % Box.Capacity == 0;
    }

    /// <summary>Assigns new random colours to the screws, in groups of three.</summary>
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
