using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>A plate where it lies, while its screws are still looked for.</summary>
public sealed class Tile
{
    readonly Matrix4x4 place;
    readonly Patch[] patches;

    public Tile(PlateRecipe plate, PartRecipe part, Solid solid)
    {
        (place, patches) = (part.Place(), [.. part.PatchesOn(plate, solid, print => !print.takesScrews)]);
        (Plate, Corners) = (plate, plate.Outline());
        var face = solid.Face(plate.face, plate.angle * MathF.PI / 180, Polygon.Middle(Corners).Y)!;
        Shape = new PlateShape(Corners, face, plate.shell, plate.rounding);
    }

    public PlateRecipe Plate { get; }
    public Vector2[] Corners { get; }
    public PlateShape Shape { get; }
    public Matrix4x4 Seat => Shape.Place * place;

    /// <summary>True where the head of a screw would spoil a print.</summary>
    public bool IsPrinted(Vector2 point) => patches.Any(patch =>
        Polygon.Normals(patch.Corners).Select((side, i) => Vector2.Dot(point - patch.Corners[i], side)).All(way => way < 0.075f));

    /// <summary>A point on its upper side, and the way up from there.</summary>
    public (Vector3 Position, Vector3 Up) OnTop(Vector2 point)
    {
        var seat = Shape.OnTop(point) * place;
        return (seat.Translation, Vector3.TransformNormal(Vector3.UnitZ, seat));
    }
}
