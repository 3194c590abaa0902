using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>How a toy meets eyes and hands. What lies beyond a limit can be played, but annoys.</summary>
/// <param name="Hidden">The plates of the screws that hardly show when their turn comes, one for each screw.</param>
/// <param name="Bare">The share of what one sees that is wood, and can't be taken apart.</param>
/// <param name="OneScrewPlates">The share of plates that hang on a single screw, and ask for no decision.</param>
public sealed record Handling(string[] Hidden, float Bare, float OneScrewPlates)
{
    public const string Head = "hidden bare oneScrewPlates";

    const float MostBare = 0.5f, MostOneScrewPlates = 0.4f;

    /// <summary>One for each limit that the toy breaks.</summary>
    public IEnumerable<string> Complaints
    {
        get
        {
            if (Hidden.Length > 0)
                yield return $"hidden: {Hidden.Length} screws hardly show when their turn comes: {string.Join("; ", Hidden.Distinct())}";
            if (Bare > MostBare) yield return $"bare: {Bare:0%} of what one sees can't be taken apart";
            if (OneScrewPlates > MostOneScrewPlates) yield return $"oneScrewPlates: {OneScrewPlates:0%} hang on a single screw";
        }
    }

    public static Handling Of(LevelRecipe model, ScrewGraph graph)
    {
        using var space = Space.Of(model);
        string[] names = Names.OfPlates(model);
        var spots = space.Tiles.SelectMany(tile => tile.Plate.screws).ToArray();
        var hidden = graph.Screws.Where(screw => IsHidden(space, graph.Held[screw], spots[screw], graph.Before(screw)));
        return new(
            [.. hidden.Select(screw => names[graph.Held[screw]])],
            space.BareShare(),
            (float)space.Tiles.Count(tile => tile.Plate.screws.Length == 1) / space.Tiles.Count);
    }

    /// <summary>True for a screw that hardly shows when its turn comes, and these other tiles are gone.</summary>
    public static bool IsHidden(Space space, int tile, Vector2 spot, IReadOnlySet<int> gone)
    {
        const int FewestDirections = 5;
        return !space.IsInSight(tile, spot, gone, FewestDirections);
    }

    public override string ToString() => $"{Hidden.Length,6} {100 * Bare,3:0}% {100 * OneScrewPlates,13:0}%";
}
