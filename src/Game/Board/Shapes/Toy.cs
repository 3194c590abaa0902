namespace Velkora.Game.Board;

/// <summary>
/// A model: its wooden core, the plates that cover it, and the screws that hold them. All positions are relative to the toy.
/// </summary>
public sealed record Toy(
    IReadOnlyList<ToyCore> Cores,
    IReadOnlyList<ToyPlate> Plates,
    IReadOnlyList<ToyScrew> Screws,
    IReadOnlyList<ToyDecoration> Decorations)
{
    /// <summary>The corners of all wood and plates.</summary>
    public IEnumerable<Vector3> Corners => Cores.SelectMany(core => core.Hulls).SelectMany(hull => hull).Concat(
        from plate in Plates
        from hull in plate.Shape.Hulls
        from corner in hull
        select plate.Position + Vector3.Transform(corner, plate.Rotation));

    /// <summary>The point that the model rotates around.</summary>
    public Vector3 Middle => Bounds.Of(Corners).Center;
}

/// <param name="Hulls">The convex hulls that together have the core's shape.</param>
public sealed record ToyCore(Mesh Mesh, Tint Tint, Vector3[][] Hulls)
{
    public IReadOnlyList<PrintShape> Prints { get; init; } = [];
}

public sealed record ToyPlate(PlateShape Shape, Vector3 Position, Quaternion Rotation, Tint Tint, int Shell, bool DoesRotate = false)
{
    public IReadOnlyList<PrintShape> Prints { get; init; } = [];
}

/// <param name="Position">The centre of the head's underside, on the plate.</param>
/// <param name="Plate">The index of the plate that the screw holds.</param>
/// <param name="HasShadow">False where there is nothing around the screw for a shadow to fall on.</param>
public sealed record ToyScrew(Vector3 Position, Quaternion Rotation, MyColor Color, int Plate, bool HasShadow = true)
{
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
}

/// <param name="Tints">The colours for the bare wood, of which one is used.</param>
/// <param name="Screws">The indices of the screws that hold it.</param>
public sealed record ToyDecoration(IReadOnlyList<ToyCore> Parts, IReadOnlyList<Tint> Tints, IReadOnlyList<int> Screws);
