using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>A plate in its place, while the places of its screws are still being chosen.</summary>
public sealed class Tile
{
    readonly Matrix4x4 place;
    readonly Patch[][] faces;

    public Tile(PlateRecipe plate, PartRecipe part, Solid solid)
    {
        place = part.Place();
        faces = [.. part.prints.Where(print => print.isFace).Select(face => part.PatchesOn(plate, solid, face.Equals).ToArray())];
        (Plate, Part, Corners) = (plate, part, plate.Outline());
        Shape = new PlateShape(Corners, plate.FaceOn(solid)!, plate.shell, plate.rounding);
    }

    public PlateRecipe Plate { get; }
    public PartRecipe Part { get; }
    public Vector2[] Corners { get; }
    public PlateShape Shape { get; }
    public Matrix4x4 Seat => Shape.Place * place;

    /// <summary>Whether the point is on a face or right beside it, where a screw could be mistaken for a pupil or a nose.</summary>
    public bool IsOnFace(Vector2 point) => faces.Any(face => face.Length > 0 && (IsAmid(face, point) || face.Any(IsNear(point))));

    static bool IsAmid(Patch[] face, Vector2 point)
    {
        var (min, max) = Polygon.Extent([.. face.Select(patch => Polygon.Middle(patch.Corners))]);
        return Vector2.Clamp(point, min, max) == point;
    }

    static Func<Patch, bool> IsNear(Vector2 point) => patch =>
        Polygon.Normals(patch.Corners).Select((side, i) => Vector2.Dot(point - patch.Corners[i], side)).All(way => way < 0.095f);

    /// <summary>Returns a point on the plate's upper side, and which way is up there.</summary>
    public (Vector3 Position, Vector3 Up) OnTop(Vector2 point)
    {
        var seat = Shape.OnTop(point) * place;
        return (seat.Translation, Vector3.TransformNormal(Vector3.UnitZ, seat));
    }
}
