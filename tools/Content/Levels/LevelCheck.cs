using System.Text.Json;
using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Finds what would spoil a level: whatever players can't see or reach, and whatever keeps them from winning.</summary>
public static class LevelCheck
{
    public static IEnumerable<string> Faults(string text, bool isFirst)
    {
        LevelData level;
        try { level = (LevelData)StrictJson.Read(text, typeof(LevelData))!; }
        catch (JsonException error) { return [error.Message]; }

        var faults = InShape(level.model).ToList();
        if (faults.Count > 0) return faults;
        var graph = ScrewGraph.Of(level.model);
        using (var space = Space.Of(level.model)) faults.AddRange(InSpace(space, graph, Names.OfPlates(level.model)));
        faults.AddRange(ToyCheck.Faults(level.model));
        faults.AddRange(PlayCheck.Faults(level, graph, isFirst));
        return faults.Count > 0 ? faults : PlayCheck.FaultsInTrials(level, graph);
    }

    /// <summary>Whether plates are in each other's way, or a screw is hidden when its turn comes or isn't as free as it looks.</summary>
    public static bool HasFaultsInSpace(LevelRecipe model, ScrewGraph graph)
    {
        using var space = Space.Of(model);
        return InSpace(space, graph, Names.OfPlates(model)).Any();
    }

    static IEnumerable<string> InShape(LevelRecipe model)
    {
        string[] names = Names.OfPlates(model);
        int next = 0;
        foreach (var part in model.parts)
            foreach (var plate in part.plates)
            {
                string name = names[next++];
                if (plate.screws.Length == 0) yield return $"{name} has no screw";
                if (plate.screws.Length != plate.colors.Length)
                    yield return $"{name} has {plate.screws.Length} screws and {plate.colors.Length} colours";
                if (part.Shape().Face(plate.face) == null) yield return $"{name} lies on face {plate.face}, which its part doesn't have";
            }
    }

    static IEnumerable<string> InSpace(Space space, ScrewGraph graph, string[] names)
    {
        for (int tile = 0; tile < space.Tiles.Count; tile++)
        {
            if (space.TouchedBy(tile).Count > 0) yield return $"{names[tile]} reaches into {names[space.TouchedBy(tile).First()]}";
            if (space.Tiles[tile].Plate.doesRotate && !space.HasRoomToSwing(tile, space.Tiles[tile].Plate.screws))
                yield return $"{names[tile]} has no room to swing";
        }
        var spots = space.Tiles.SelectMany(tile => tile.Plate.screws).ToArray();
        foreach (int screw in graph.Screws)
        {
            var (tile, before) = (graph.HeldPlates[screw], graph.PlatesBefore(screw));
            if (before.Contains(tile)) yield return $"{names[tile]} waits for itself";
            else if (!space.IsUnambiguous(tile, spots[screw]))
                yield return $"{names[tile]} has a screw that isn't as free or blocked as it looks";
        }
        foreach (int screw in graph.Screws)
            if (!space.IsInSight(graph.HeldPlates[screw], spots[screw], graph.PlatesBefore(screw), directions: 1))
                yield return $"{names[graph.HeldPlates[screw]]} has a screw that can't be seen from anywhere";
    }
}
