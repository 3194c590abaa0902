namespace Velkora.Game.Director;

/// <summary>
/// A screw as the director sees it: how deep it sits, and which screws it has to wait for. Each screw of a board has one.
/// </summary>
public sealed class SScrew
{
    /// <summary>The layer of a screw that hasn't been worked out yet.</summary>
    public const int Unknown = -1;

    public int screwId;
    public MyColor screwColor;

    /// <summary>
    /// The depth of the screw: 0 if nothing covers it, otherwise one more than the depth of the deepest screw that must come out
    /// first.
    /// </summary>
    public int layer = Unknown;

    public int initialLayer;

    /// <summary>All screws that must come out first, directly or through others.</summary>
    public List<SScrew> preScrews = [];

    /// <summary>All screws that waited for this one at the start.</summary>
    public List<SScrew> postScrews = [];

    /// <summary>The value by which a bot sorts the screws.</summary>
    public float preScore;

    public void UpdateLayer()
    {
        if (layer != Unknown) return;
        int deepest = -1;
        foreach (var before in preScrews)
        {
            before.UpdateLayer();
            deepest = Math.Max(deepest, before.layer);
        }
        layer = deepest + 1;
    }
}

public static class SScrews
{
    /// <summary>Sorts the screws by layer, and then by how many others they wait for. Equal screws keep their order.</summary>
    public static List<SScrew> InRemovalOrder(this IEnumerable<SScrew> screws) =>
        [.. screws.OrderBy(screw => (screw.layer, screw.preScrews.Count))];

    /// <summary>Returns the other screws that must come out before these can.</summary>
    public static List<SScrew> Blockers(this List<SScrew> screws) => [.. screws.SelectMany(screw => screw.preScrews).Except(screws)];

    /// <summary>Returns the total weight of the screws' layers. Each layer weighs ten times as much as the one above it.</summary>
    public static int LayerScore(this List<SScrew> screws)
    {
        long sum = screws.Sum(screw => (long)Math.Pow(10, Math.Min(screw.layer, BoardState.maxLayerCalculation)));
        return (int)Math.Min(sum, int.MaxValue);
    }
}
