using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>The tints that a model's screws have to stand out from.</summary>
public static class Backdrops
{
    /// <summary>Returns, for each screw, the tint that dominates around its head: that of its plate, or of a print on it.</summary>
    public static Tint[] Of(LevelRecipe model) =>
    [
        .. from part in model.parts
           let solid = part.Shape()
           from plate in part.plates
           let patches = part.PatchesOn(plate, solid).OrderByDescending(patch => patch.Layer).ToArray()
           from screw in plate.screws
           select Around(screw, patches, plate.tint),
    ];

    static Tint Around(Vector2 screw, Patch[] patches, Tint plate)
    {
        const float Reach = 0.075f;
        return Polygon.Round(Reach, 8, screw)
            .Select(point => Array.Find(patches, patch => Polygon.Clamp(patch.Corners, point) == point)?.Tint ?? plate)
            .CountBy(tint => tint)
            .MaxBy(tint => tint.Value)
            .Key;
    }
}
