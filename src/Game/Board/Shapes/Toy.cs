namespace Velkora.Game.Board;

/// <summary>A model: a core of wood, the plates that cover it, and the screws that hold them. Places are those in the toy.</summary>
public sealed record Toy(
    IReadOnlyList<ToyCore> Cores,
    IReadOnlyList<ToyPlate> Plates,
    IReadOnlyList<ToyScrew> Screws,
    IReadOnlyList<ToyDecoration> Decorations)
{
    /// <summary>Those of all wood and plates.</summary>
    public IEnumerable<Vector3> Corners => Cores.SelectMany(core => core.Hulls).SelectMany(hull => hull).Concat(
        from plate in Plates
        from hull in plate.Shape.Hulls
        from corner in hull
        select plate.Position + Vector3.Transform(corner, plate.Rotation));

    /// <summary>The model turns about this point.</summary>
    public Vector3 Middle => Bounds.Of(Corners).Center;
}

/// <param name="Hulls">Convex pieces that together have its shape.</param>
public sealed record ToyCore(Mesh Mesh, Tint Tint, Vector3[][] Hulls)
{
    public IReadOnlyList<PrintShape> Prints { get; init; } = [];
}

public sealed record ToyPlate(PlateShape Shape, Vector3 Position, Quaternion Rotation, Tint Tint, int Shell, bool DoesRotate = false)
{
    public IReadOnlyList<PrintShape> Prints { get; init; } = [];
}

/// <param name="Position">The foot of its head, on the plate.</param>
/// <param name="Plate">The number of the plate that it holds.</param>
/// <param name="HasShadow">False where there is nothing around it for a shadow to lie on.</param>
public sealed record ToyScrew(Vector3 Position, Quaternion Rotation, MyColor Color, int Plate, bool HasShadow = true)
{
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
}

/// <param name="Tints">What is bare wood gets one of them.</param>
/// <param name="Screws">The numbers of those that hold it.</param>
public sealed record ToyDecoration(IReadOnlyList<ToyCore> Parts, IReadOnlyList<Tint> Tints, IReadOnlyList<int> Screws);
