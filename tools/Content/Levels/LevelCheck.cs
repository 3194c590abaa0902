using System.Text.Json;
using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Says what would spoil a level: what players can't see or reach, and what can't be won.</summary>
public static class LevelCheck
{
    /// <summary>As many screws of a colour as the events that the game sends have room for.</summary>
    const int MostOfColor = 63;

    public static IEnumerable<string> Faults(string text, bool isFirst)
    {
        LevelData level;
        try { level = (LevelData)StrictJson.Read(text, typeof(LevelData))!; }
        catch (JsonException error) { return [error.Message]; }

        var faults = InShape(level.model).ToList();
        if (faults.Count > 0) return faults;
        var knots = Knots.Of(level.model);
        using (var space = Space.Of(level.model)) faults.AddRange(InSpace(space, knots, Names.OfPlates(level.model)));
        faults.AddRange(ToyCheck.Faults(level.model));
        faults.AddRange(InColors(level));
        if (isFirst) faults.AddRange(InFirstLesson(level, knots));
        if (faults.Count > 0) return faults;
        int wins = Trials.Wins(Bots.Digger, knots, level.model.Colors(), level.boxColorQueue);
        return wins == Trials.Runs ? [] : [$"a careful player wins only {wins} of {Trials.Runs} times"];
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

    static IEnumerable<string> InSpace(Space space, Knots knots, string[] names)
    {
        for (int tile = 0; tile < space.Tiles.Count; tile++)
        {
            if (space.TouchedBy(tile).Count > 0) yield return $"{names[tile]} reaches into {names[space.TouchedBy(tile).First()]}";
            if (space.Tiles[tile].Plate.doesRotate && !space.HasRoomToSwing(tile, space.Tiles[tile].Plate.screws))
                yield return $"{names[tile]} has no room to swing";
        }
        var spots = space.Tiles.SelectMany(tile => tile.Plate.screws).ToArray();
        foreach (int screw in knots.Screws)
        {
            var (tile, before) = (knots.Held[screw], knots.Before(screw));
            if (before.Contains(tile)) yield return $"{names[tile]} waits for itself";
            else if (!space.IsPlain(tile, spots[screw]))
                yield return $"{names[tile]} has a screw that isn't as free or blocked as it looks";
        }
        foreach (int screw in knots.Screws)
            if (!space.IsInSight(knots.Held[screw], spots[screw], knots.Before(screw)))
                yield return $"{names[knots.Held[screw]]} has a screw that can't be seen from anywhere";
    }

    static IEnumerable<string> InColors(LevelData level)
    {
        var colors = level.model.Colors().ToList();
        foreach (string fault in InCounts(colors)) yield return fault;
        foreach (var (number, preset) in level.levelPresets.Index())
        {
            if (!preset.screwColors.Select(pair => pair.intValue).Order().SequenceEqual(Enumerable.Range(0, colors.Count)))
                yield return $"preset {number} doesn't name each screw once";
            foreach (string fault in InCounts([.. preset.screwColors.Select(pair => pair.colorValue)]))
                yield return $"preset {number}: {fault}";
        }
        if (level.boxColorQueue.Count > 0 && level.levelPresets.Count > 0 && !level.forcePreset)
            yield return "the boxes have fixed colours, but the screws don't";
        foreach (var (color, boxes) in level.boxColorQueue.CountBy(color => color))
            if (boxes * Box.Capacity > colors.Count(screw => screw == color)) yield return $"there are too many {color} boxes";
    }

    /// <summary>The first lesson points at a screw that the player can take without turning the model.</summary>
    static IEnumerable<string> InFirstLesson(LevelData level, Knots knots)
    {
        int screw = level.model.lessonScrew;
        if (!level.forcePreset || level.boxColorQueue.Count == 0)
            yield return "the first level needs fixed colours for its screws and boxes";
        else if (screw < 0 || screw >= knots.Held.Length || knots.Blockers[screw].Length > 0)
            yield return "the first lesson needs a free screw to point at";
        else if (level.model.Colors().ElementAt(screw) != level.boxColorQueue[0])
            yield return "the first lesson's screw doesn't fit into the first box";
        else if (level.model.Build().Screws[screw].Up.Z < 0.9f)
            yield return "the first lesson's screw doesn't look at the player";
    }

    static IEnumerable<string> InCounts(List<MyColor> colors)
    {
        if (colors.Count < 2 * Box.Capacity) yield return "there are too few screws for two boxes";
        foreach (var (color, count) in colors.CountBy(color => color))
            if (count % Box.Capacity != 0 || count > MostOfColor)
                yield return $"{count} {color} screws don't fill whole boxes, or are too many";
    }
}
