namespace Velkora.Game.Board;

/// <summary>An outline revolved around an axis: towers, wheels, domes, balls. One face runs around it, and each end has another.</summary>
public sealed class Lathe : Solid
{
    public const int Side = 0;

    /// <summary>The radius below which an end counts as pointed.</summary>
    const float PointedRadius = 0.02f;

    readonly float[] stops;

    /// <param name="outline">The points of the outline from the bottom up, where x is the radius and y the height.</param>
    public Lathe(Vector2[] outline, Vector3 squash)
    {
        Profile = new(outline, squash);
        stops = [.. Stops(outline)];
    }

    public Profile Profile { get; }

    public bool IsPointed(int end) => (end == Cap ? Profile.Top : Profile.Foot).X < PointedRadius;

    public override ToyCore Core(Tint tint, Matrix4x4 place) => CoreShape.Revolved(Profile, stops, tint, place);

    public override Face? Face(int number, float angle, float height) => number switch
    {
        Side => new BandFace(Profile, height, angle),
        Cap or Base when IsPointed(number) => new PoleFace(Profile, number == Cap),
        Cap or Base => Profile.End(number == Cap),
        _ => null,
    };

    /// <summary>
    /// Returns where the wood has a ring: at each point of the outline, and twice more on a long side, which would otherwise be lit
    /// like its corners.
    /// </summary>
    static IEnumerable<float> Stops(Vector2[] outline)
    {
        const float Long = 0.3f, Soft = 0.05f;
        float along = 0;
        yield return along;
        foreach (float length in outline.Zip(outline.Skip(1), Vector2.Distance))
        {
            if (length > Long && outline.Length > 2)
            {
                yield return along + Soft;
                yield return along + length - Soft;
            }
            yield return along += length;
        }
    }
}
