using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>How a model comes apart. Neighbouring levels should differ in this.</summary>
/// <param name="PlatedParts">How many of its parts carry plates.</param>
/// <param name="LargestLid">The most screws that lie directly under one plate.</param>
/// <param name="LongestChain">
/// The most plates that have to come off one after another. Shells with a door on top don't count as a stack yet.
/// </param>
public sealed record Disassembly(int PlatedParts, int LargestLid, int LongestChain, int Shells)
{
    const int ManyPlatedParts = 7, ManyScrews = 10;

    public static Disassembly Of(LevelRecipe model, ScrewGraph graph)
    {
        var plates = graph.HeldPlates.Distinct().ToArray();
        return new(
            model.parts.Count(part => part.plates.Length > 0),
            plates.Max(plate => graph.Blockers.Count(blockers => blockers.Contains(plate))),
            plates.Max(ChainTo),
            1 + model.parts.OfType<Block>().Max(block => block.InnerShells));

        int ChainTo(int plate) => 1 + graph.Screws
            .Where(screw => graph.HeldPlates[screw] == plate)
            .SelectMany(screw => graph.Blockers[screw])
            .Distinct()
            .Select(ChainTo)
            .DefaultIfEmpty()
            .Max();
    }

    public override string ToString()
    {
        List<string> kinds = [];
        if (PlatedParts >= ManyPlatedParts) kinds.Add($"tour of {PlatedParts}");
        if (LargestLid >= ManyScrews) kinds.Add($"lid on {LargestLid}");
        if (LongestChain > Shells + 1) kinds.Add($"stack of {LongestChain}");
        return string.Join(", ", kinds.DefaultIfEmpty("peel"));
    }
}
