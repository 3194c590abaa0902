using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>
/// Which plates and screws of a model have to wait for others, as the game sees it: screws hold plates, and plates block screws.
/// </summary>
public sealed class ScrewGraph
{
    /// <summary>For each screw, the number of the plate that it holds.</summary>
    public required int[] HeldPlates { get; init; }

    /// <summary>For each screw, the numbers of the plates that block it.</summary>
    public required int[][] Blockers { get; init; }

    public IEnumerable<int> Screws => Enumerable.Range(0, HeldPlates.Length);

    /// <summary>The plates that indirectly block their own screws, so that the model can never be taken apart.</summary>
    public IEnumerable<int> StuckPlates =>
        Screws.Where(screw => PlatesBefore(screw).Contains(HeldPlates[screw])).Select(screw => HeldPlates[screw]).Distinct();

    /// <summary>
    /// Returns all plates that must be gone before this screw can come out. If its own plate is one of them, it never can.
    /// </summary>
    public HashSet<int> PlatesBefore(int screw)
    {
        var before = new HashSet<int>();
        Collect(screw);
        return before;

        void Collect(int from)
        {
            foreach (int plate in Blockers[from])
                if (before.Add(plate))
                    foreach (int holder in Screws.Where(other => HeldPlates[other] == plate)) Collect(holder);
        }
    }

    public static ScrewGraph Of(LevelRecipe model)
    {
        using var host = new HeadlessHost(content: Sources.Content.Folder);
        var level = LevelModel.Build(model.Build(), new LevelData());
        host.Runtime.Scenes.Persistent.Add(level);
        var pieces = level.AllBelow<LevelObject>().ToList();
        var screws = level.AllBelow<Screw>().OrderBy(screw => screw.screwIndex).ToArray();
        return new()
        {
            HeldPlates = [.. screws.Select(screw => pieces.FindIndex(piece => piece.RelevantScrews.Contains(screw)))],
            Blockers = [.. screws.Select(screw => screw.GetAllBlockedObject().Distinct().Select(piece => pieces.IndexOf(piece)).ToArray())],
        };
    }
}
