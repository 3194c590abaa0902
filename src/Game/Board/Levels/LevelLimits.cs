namespace Velkora.Game.Board;

/// <summary>What a level must keep to before it is built at all. Beyond that it would never end, throw in play, or hang.</summary>
static class LevelLimits
{
    const int MostParts = 500, MostPlates = 1000, MostScrews = 2000, MostPoints = 500, MostShells = 16;
    const float LongestWay = 20;

    public static IEnumerable<string> Faults(LevelData level)
    {
        var model = level.model;
        PartRecipe[] parts = [.. model.parts, .. model.decorations.SelectMany(decoration => decoration.parts)];
        PlateRecipe[] plates = [.. model.parts.SelectMany(part => part.plates)];
        int screws = plates.Sum(plate => plate.screws.Length);

        if (screws == 0) yield return "It has no screws.";
        if (parts.Length > MostParts || plates.Length > MostPlates || screws > MostScrews)
            yield return $"{parts.Length} parts, {plates.Length} plates and {screws} screws are too many.";
        if (plates.Any(plate => plate.colors.Length != plate.screws.Length)) yield return "A plate has not one colour for each screw.";
        if (model.decorations.Any(decoration => decoration.screws is [] || decoration.screws.Any(screw => screw < 0 || screw >= screws)))
            yield return "A decoration hangs on a screw that isn't there.";
        var presets = level.levelPresets.SelectMany(preset => preset.screwColors).Select(pair => pair.colorValue);
        foreach (var color in model.Colors().Concat(level.boxColorQueue).Concat(presets).Where(color => (uint)color >= Screw.NumberOfColor))
            yield return $"There is no colour {color}.";
        foreach (var tint in parts.SelectMany(TintsOf).Concat(model.decorations.SelectMany(decoration => decoration.tints)))
            if (!Enum.IsDefined(tint)) yield return $"There is no tint {tint}.";
        foreach (var (index, part) in parts.Index())
            if (!IsSensible(part)) yield return $"Its part {index} has an absurd size.";
    }

    static IEnumerable<Tint> TintsOf(PartRecipe part) =>
        [part.tint, .. part.plates.Select(plate => plate.tint), .. part.prints.SelectMany(print => print.marks).Select(mark => mark.tint)];

    static bool IsSensible(PartRecipe part) =>
        AreNear(part.outline) && AreNear([part.taper, part.girth, new(part.depth)]) && AreNear([part.at, part.squash, .. part.path])
        && float.IsFinite(part.turn.Length()) && part.plates.All(IsSensible) && part.prints.All(IsSensible);

    static bool IsSensible(PlateRecipe plate) =>
        AreNear(plate.corners) && AreNear(plate.screws) && float.IsFinite(plate.angle)
        && plate.rounding is >= 0 and <= LongestWay && plate.shell is >= 0 and <= MostShells;

    static bool IsSensible(PrintRecipe print) =>
        AreNear([print.at, print.scale]) && float.IsFinite(print.angle) && print.marks.All(mark => AreNear([mark.size, .. mark.points]));

    static bool AreNear(Vector2[] points) => points.Length <= MostPoints && points.All(point => point.Length() <= LongestWay);

    static bool AreNear(Vector3[] points) => points.Length <= MostPoints && points.All(point => point.Length() <= LongestWay);
}
