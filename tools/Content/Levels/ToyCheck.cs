using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>Finds what would spoil the look of a toy, or make it too expensive to draw.</summary>
public static class ToyCheck
{
    const int MaxPlates = 130, MaxScrews = 270, MaxTriangles = 60_000, TrianglesOfScrew = 100;

    public static IEnumerable<string> Faults(LevelRecipe model) =>
        [.. InFaces(model), .. InJoints(model), .. InSize(model.Build()), .. InDecorations(model)];

    public static int Triangles(Toy toy)
    {
        IEnumerable<Mesh> meshes =
        [
            .. toy.Cores.Concat(toy.Decorations.SelectMany(decoration => decoration.Parts))
                .SelectMany(core => core.Prints.Select(print => print.Mesh).Append(core.Mesh)),
            .. toy.Plates.SelectMany(plate =>
                plate.Prints.Select(print => print.Mesh).Concat([plate.Shape.Body, plate.Shape.ContactShadow])),
        ];
        return meshes.Sum(mesh => mesh.Indices.Length / 3) + TrianglesOfScrew * toy.Screws.Count;
    }

    static IEnumerable<string> InSize(Toy toy)
    {
        if (toy.Plates.Count > MaxPlates) yield return $"{toy.Plates.Count} plates are more than the {MaxPlates} allowed";
        if (toy.Screws.Count > MaxScrews) yield return $"{toy.Screws.Count} screws are more than the {MaxScrews} allowed";
        if (Triangles(toy) > MaxTriangles) yield return $"{Triangles(toy)} triangles are more than the {MaxTriangles} allowed";
    }

    static IEnumerable<string> InJoints(LevelRecipe model)
    {
        var joints = Space.Joints(model.parts);
        var most = joints.Select((_, part) => Space.JoinedTo(part, joints)).MaxBy(joined => joined.Count) ?? [];
        return model.parts.Index().Where(part => !most.Contains(part.Index)).Select(part => $"{Names.Of(part.Item, part.Index)} floats");
    }

    static IEnumerable<string> InDecorations(LevelRecipe model) => model.decorations
        .Where(decoration => decoration.screws.Distinct().Count() < 2)
        .Select(_ => "a decoration would fall with its first screw, and never swing");

    static IEnumerable<string> InFaces(LevelRecipe model) =>
        from part in model.parts.Index()
        from face in part.Item.prints
        where face.isFace && face.shell >= 0 && !part.Item.plates.Any(plate => CarriesWhole(plate, face, part.Item))
        select $"{Names.Of(part.Item, part.Index)} has a face that no single plate carries whole";

    static bool CarriesWhole(PlateRecipe plate, PrintRecipe face, PartRecipe part)
    {
        var outline = plate.Outline();
        return (plate.face, plate.shell) == (face.face, face.shell) && part.PatchesOn(plate, part.Shape(), face.Equals)
            .SelectMany(patch => patch.Corners)
            .All(corner => Polygon.Clamp(outline, corner) == corner);
    }
}
