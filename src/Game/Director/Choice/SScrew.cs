namespace Velkora.Game.Director;

/// <summary>A screw as the director sees it: how deep it sits, and who waits for whom. Each screw of a board has one.</summary>
public sealed class SScrew
{
    /// <summary>The layer of a screw that is yet to be worked out.</summary>
    public const int Unknown = -1;

    public int screwId;
    public MyColor screwColor;

    /// <summary>0 when nothing covers it, else one more than that of the deepest screw that must come out first.</summary>
    public int layer = Unknown;

    public int initialLayer;

    /// <summary>All screws that must come out first, directly or through others.</summary>
    public List<SScrew> preScrews = [];

    /// <summary>All that waited for this one at the start.</summary>
    public List<SScrew> postScrews = [];

    /// <summary>By this a bot puts the screws in an order of its own.</summary>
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
    /// <summary>The shallowest first, and among those the ones that wait for the fewest. Equals keep their order.</summary>
    public static List<SScrew> InRemovalOrder(this IEnumerable<SScrew> screws) =>
        [.. screws.OrderBy(screw => (screw.layer, screw.preScrews.Count))];

    /// <summary>The other screws that must come out before these can.</summary>
    public static List<SScrew> Blockers(this List<SScrew> screws) => [.. screws.SelectMany(screw => screw.preScrews).Except(screws)];

    /// <summary>Each layer weighs ten times as much as the one above it.</summary>
    public static int LayerScore(this List<SScrew> screws)
    {
        long sum = screws.Sum(screw => (long)Math.Pow(10, Math.Min(screw.layer, BoardState.maxLayerCalculation)));
        return (int)Math.Min(sum, int.MaxValue);
    }
}
