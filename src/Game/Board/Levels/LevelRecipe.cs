namespace Velkora.Game.Board;

/// <summary>The description of a level's model, down to the last screw.</summary>
public sealed class LevelRecipe
{
    /// <summary>What the model represents, such as a cottage.</summary>
    public string thing = "";

    /// <summary>The index of the screw that the first lesson points at, or -1 for none.</summary>
    public int lessonScrew = -1;

    /// <summary>Whether screw heads are drawn wider, for toys so large that they would look like beads. Hit areas stay the same.</summary>
    public bool hasWideHeads;

    public PartRecipe[] parts = [];
    public DecorationRecipe[] decorations = [];

    /// <summary>Returns the colours of all screws, in the order of their indices.</summary>
    public IEnumerable<MyColor> Colors() => parts.SelectMany(part => part.plates).SelectMany(plate => plate.colors);

    public Toy Build()
    {
        var (cores, plates, screws) = (new List<ToyCore>(), new List<ToyPlate>(), new List<ToyScrew>());
        foreach (var part in parts)
        {
            var (solid, place) = (part.Shape(), part.Place());
            cores.Add(part.PrintedWood());
            foreach (var plate in part.plates)
            {
                var corners = plate.Outline();
                var face = plate.FaceOn(solid) ?? throw new InvalidDataException($"A part of the {thing} has no face {plate.face}");
                var shape = new PlateShape(corners, face, plate.shell, plate.rounding, (face as FlatFace)?.Area(plate.shell - 1));
                for (int i = 0; i < plate.screws.Length; i++)
                {
                    var screw = BuildScrew(shape.OnTop(plate.screws[i]) * place, plate.colors[i], screws.Count, plates.Count);
                    screws.Add(screw with { HasShadow = shape.IsLevelAt(plate.screws[i]) });
                }
                var seat = shape.Place * place;
                var rotation = Quaternion.CreateFromRotationMatrix(seat);
                plates.Add(new(shape, seat.Translation, rotation, plate.tint, plate.shell, plate.doesRotate)
                {
                    Prints = [.. shape.Print(part.PatchesOn(plate, solid))],
                });
            }
        }
        return new(cores, plates, screws, [.. decorations.Select(BuildDecoration)]);
    }

    static ToyDecoration BuildDecoration(DecorationRecipe decoration) =>
        new([.. decoration.parts.Select(part => part.PrintedWood())], decoration.tints, decoration.screws);

    /// <summary>
    /// Creates a screw. Plates face along z, but screws along y. Each screw is turned a little differently, as if by hand.
    /// </summary>
    static ToyScrew BuildScrew(Matrix4x4 seat, MyColor color, int number, int plate)
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, 0.4f * (number % 5));
        var stand = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);
        return new(seat.Translation, Quaternion.CreateFromRotationMatrix(seat) * stand * turn, color, plate);
    }
}
