using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Describes the parts and plates of a model, so that people can find them in its thing.</summary>
public static class Names
{
    public static string Of(PartRecipe part, int number)
    {
        var place = part.at + part.path.FirstOrDefault();
        return $"part {number} ({part.tint} at {place.X:0.##}, {place.Y:0.##}, {place.Z:0.##})";
    }

    public static string Of(PartRecipe part, int number, PlateRecipe plate) =>
        $"{Of(part, number)}: {plate.tint} plate on face {plate.face}, shell {plate.shell}, at {plate.angle:0}°";

    /// <summary>Returns the descriptions of all plates, in the order of their numbers.</summary>
    public static string[] OfPlates(LevelRecipe model) =>
        [.. model.parts.SelectMany((part, number) => part.plates.Select(plate => Of(part, number, plate)))];
}
