namespace Velkora.Game.Board;

/// <summary>Checks a level before it is built. Beyond these limits, it might be impossible to finish, throw in play, or hang.</summary>
static class LevelLimits
{
    const int MaxParts = 500, MaxPlates = 1000, MaxScrews = 2000, MaxPoints = 500, MaxShells = 16;
    const float MaxDistance = 20;

    public static IEnumerable<string> Faults(LevelData level)
    {
        var model = level.model;
        PartRecipe[] parts = [.. model.parts, .. model.decorations.SelectMany(decoration => decoration.parts)];
        PlateRecipe[] plates = [.. model.parts.SelectMany(part => part.plates)];
        int screws = plates.Sum(plate => plate.screws.Length);

        if (screws == 0) yield return "It has no screws.";
        if (parts.Length > MaxParts || plates.Length > MaxPlates || screws > MaxScrews)
            yield return $"{parts.Length} parts, {plates.Length} plates and {screws} screws are too many.";
        if (plates.Any(plate => plate.colors.Length != plate.screws.Length))
            yield return "A plate needs exactly one colour for each screw.";
        if (model.decorations.Any(decoration => decoration.screws is [] || decoration.screws.Any(screw => screw < 0 || screw >= screws)))
            yield return "A decoration hangs on a screw that isn't there.";
        var presets = level.levelPresets.SelectMany(preset => preset.screwColors).Select(pair => pair.colorValue);
        foreach (var color in model.Colors().Concat(level.boxColorQueue).Concat(presets).Where(color => (uint)color >= Screw.NumberOfColor))
            yield return $"There is no colour {color}.";
        foreach (var tint in parts.SelectMany(TintsOf).Concat(model.decorations.SelectMany(decoration => decoration.tints)))
            if (!Enum.IsDefined(tint)) yield return $"There is no tint {tint}.";
        foreach (var (index, part) in parts.Index())
            if (!IsValid(part)) yield return $"Its part {index} has an absurd size.";
    }

    static IEnumerable<Tint> TintsOf(PartRecipe part) =>
        [part.tint, .. part.plates.Select(plate => plate.tint), .. part.prints.SelectMany(print => print.marks).Select(mark => mark.tint)];

    static bool IsValid(PartRecipe part) =>
        AreWithinLimits(part.outline) && AreWithinLimits([part.taper, part.girth, new(part.depth)])
            && AreWithinLimits([part.at, part.squash, .. part.path])
        && float.IsFinite(part.turn.Length()) && part.plates.All(IsValid) && part.prints.All(IsValid);

    static bool IsValid(PlateRecipe plate) =>
        AreWithinLimits(plate.corners) && AreWithinLimits(plate.screws) && float.IsFinite(plate.angle)
        && plate.rounding is >= 0 and <= MaxDistance && plate.shell is >= 0 and <= MaxShells;

    static bool IsValid(PrintRecipe print) =>
        AreWithinLimits([print.at, print.scale]) && float.IsFinite(print.angle)
            && print.marks.All(mark => AreWithinLimits([mark.size, .. mark.points]));

    static bool AreWithinLimits(Vector2[] points) => points.Length <= MaxPoints && points.All(point => point.Length() <= MaxDistance);

    static bool AreWithinLimits(Vector3[] points) => points.Length <= MaxPoints && points.All(point => point.Length() <= MaxDistance);
}
