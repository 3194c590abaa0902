namespace Velkora.Game.Board.Shapes;

/// <summary>An outline turned round an axis: towers, wheels, domes, balls. One face runs around it; each end has one more.</summary>
public sealed class Lathe : Solid
{
    public const int Side = 0;

    /// <summary>Ends slimmer than this close in a point.</summary>
    const float Point = 0.02f;

    readonly int rows;

    /// <param name="outline">From the foot up: x is the radius, y the height.</param>
    public Lathe(Vector2[] outline, Vector3 squash)
    {
        Profile = new(outline, squash);
        rows = Math.Min(2 * outline.Length - 2, 10);
    }

    public Profile Profile { get; }

    public bool IsPointed(int end) => (end == Cap ? Profile.Top : Profile.Foot).X < Point;

    public override ToyCore Core(Tint tint, Matrix4x4 place) => CoreShape.Turned(Profile, rows, tint, place);

    public override Face? Face(int number, float angle, float height) => number switch
    {
        Side => new BandFace(Profile, height, angle),
        Cap or Base when IsPointed(number) => new PoleFace(Profile, number == Cap),
        Cap or Base => Profile.End(number == Cap),
        _ => null,
    };
}
