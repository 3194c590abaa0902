using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>How well a toy can be seen and handled. Beyond these limits it can still be played, but is annoying.</summary>
/// <param name="Hidden">The plates of the screws that are hard to see when their turn comes, one entry for each screw.</param>
/// <param name="Bare">The share of the visible surface that is wood, which can't be taken apart.</param>
/// <param name="OneScrewPlates">The share of plates that hang on a single screw, and so require no decision.</param>
public sealed record Handling(string[] Hidden, float Bare, float OneScrewPlates)
{
    public const string Head = "hidden bare oneScrewPlates";

    const float MaxBareShare = 0.5f, MaxOneScrewPlates = 0.4f;

    /// <summary>One message for each limit that the toy exceeds.</summary>
    public IEnumerable<string> Complaints
    {
        get
        {
            if (Hidden.Length > 0)
                yield return $"hidden: {Hidden.Length} screws hardly show when their turn comes: {string.Join("; ", Hidden.Distinct())}";
            if (Bare > MaxBareShare) yield return $"bare: {Bare:0%} of what players see is bare wood";
            if (OneScrewPlates > MaxOneScrewPlates) yield return $"oneScrewPlates: {OneScrewPlates:0%} of plates have a single screw";
        }
    }

    public static Handling Of(LevelRecipe model, ScrewGraph graph)
    {
        using var space = Space.Of(model);
        string[] names = Names.OfPlates(model);
        var spots = space.Tiles.SelectMany(tile => tile.Plate.screws).ToArray();
        var hidden = graph.Screws.Where(screw => IsHidden(space, graph.HeldPlates[screw], spots[screw], graph.PlatesBefore(screw)));
        return new(
            [.. hidden.Select(screw => names[graph.HeldPlates[screw]])],
            space.BareShare(),
            (float)space.Tiles.Count(tile => tile.Plate.screws.Length == 1) / space.Tiles.Count);
    }

    /// <summary>Whether a screw is hard to see when its turn comes and these other tiles are gone.</summary>
    public static bool IsHidden(Space space, int tile, Vector2 spot, IReadOnlySet<int> gone)
    {
        const int MinDirections = 5;
        return !space.IsInSight(tile, spot, gone, MinDirections);
    }

    public override string ToString() => $"{Hidden.Length,6} {100 * Bare,3:0}% {100 * OneScrewPlates,13:0}%";
}
