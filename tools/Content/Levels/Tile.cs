namespace Velkora.Content.Levels;

/// <summary>A plate where it lies, while its screws are still looked for.</summary>
public sealed class Tile
{
    readonly Matrix4x4 place;

    public Tile(PlateRecipe plate, Solid solid, Matrix4x4 place)
    {
        this.place = place;
        (Plate, Corners) = (plate, plate.Outline());
        var face = solid.Face(plate.face, plate.angle * MathF.PI / 180, Polygon.Middle(Corners).Y)!;
        Shape = new PlateShape(Corners, face, plate.shell, plate.rounding);
    }

    public PlateRecipe Plate { get; }
    public Vector2[] Corners { get; }
    public PlateShape Shape { get; }
    public Matrix4x4 Seat => Shape.Place * place;

    /// <summary>A point on its upper side, and the way up from there.</summary>
    public (Vector3 Position, Vector3 Up) OnTop(Vector2 point)
    {
        var seat = Shape.OnTop(point) * place;
        return (seat.Translation, Vector3.TransformNormal(Vector3.UnitZ, seat));
    }
}
