using Velkora.Game.Board;

namespace Velkora.Content.Levels;

// Where on a plate its screws go.
public sealed partial class Fastening
{
    /// <summary>The distance from a plate's edge at which even a wide head just fits.</summary>
    const float Closest = 0.076f;

    /// <summary>The distances that screws should keep from a plate's edge and from each other.</summary>
    readonly float fromEdge = space.HeadRadius + 0.04f, apart = 2 * space.HeadRadius + 0.025f;

    readonly Dictionary<(int, Vector2), bool> known = [];
    readonly int[]?[] covers = new int[space.Tiles.Count][];
    readonly HashSet<int>?[] above = new HashSet<int>[space.Tiles.Count];

    /// <summary>
    /// Returns places for this many screws: one in the middle, two on a diagonal, more in the corners, each as close to there as
    /// possible.
    /// </summary>
    Vector2[] Spots(int number, int count)
    {
        var corners = tiles[number].Corners;
        var free = Places(corners).Where(place => IsClear(number, place)).ToList();
        foreach (var (_, bad) in avoidedPlaces.Where(each => each.Plate == tiles[number].Plate))
            free.RemoveAll(place => Vector2.Distance(bad, place) < apart / 2);
        var spots = new List<Vector2>();
        foreach (var wish in PreferredPlaces(corners, count))
        {
            var near = free.Where(place => spots.TrueForAll(spot => Vector2.Distance(spot, place) > apart)).ToList();
            if (near.Count > 0) spots.Add(near.MinBy(place => Vector2.DistanceSquared(place, wish)));
        }
        if (hidesScrews) Hide(number, spots, free);
        return [.. spots];
    }

    /// <summary>
    /// Moves a screw under each plate that lies over this one, so that this one can't fall while another still covers it.
    /// </summary>
    void Hide(int number, List<Vector2> spots, List<Vector2> free)
    {
        int hidden = 0;
        foreach (int cover in Covers(number))
        {
            var below = free
                .Where(place => space.BlockersAt(number, place).Contains(cover)
                    && spots.Take(hidden).All(spot => Vector2.Distance(spot, place) > apart))
                .ToList();
            if (hidden == spots.Count || below.Count == 0) continue;
            var place = random.Pick(below);
            int nearest = Enumerable.Range(hidden, spots.Count - hidden).MinBy(i => Vector2.Distance(spots[i], place));
            spots[nearest] = spots[hidden];
            spots[hidden++] = place;
        }
        for (int i = spots.Count - 1; i >= hidden; i--)
            if (spots.Take(i).Any(spot => Vector2.Distance(spot, spots[i]) < apart)) spots.RemoveAt(i);
    }

    /// <summary>The plates over this one, smallest first: a small plate without a screw under it would soon hover.</summary>
    int[] Covers(int number) => covers[number] ??=
    [
        .. Places(tiles[number].Corners).Where(place => IsClear(number, place)).SelectMany(place => space.BlockersAt(number, place))
            .Distinct().OrderBy(tile => Polygon.Area(tiles[tile].Corners)),
    ];

    Vector2[] PreferredPlaces(Vector2[] corners, int count)
    {
        var middle = Polygon.Middle(corners);
        if (count == 1) return [middle];
        float area = Polygon.Area(corners);
        var ends = corners.Length > 8
            ? Polygon.Round(MathF.Sqrt(area / MathF.PI) - fromEdge, 4, middle, MathF.PI / 4)
            : Polygon.Inset(corners, Math.Min(fromEdge, 0.42f * MathF.Sqrt(area)));
        var wishes = new List<Vector2> { ends[random.Range(0, ends.Length - 1)] };
        if (count > UsualMaxScrews) ends = [.. ends, .. ends.Select((end, i) => (end + ends[(i + 1) % ends.Length]) / 2)];
        while (wishes.Count < count) wishes.Add(ends.MaxBy(end => wishes.Min(wish => Vector2.DistanceSquared(wish, end))));
        return [.. wishes];
    }

    /// <summary>Returns the candidate places, as precise as the level file.</summary>
    IEnumerable<Vector2> Places(Vector2[] corners) =>
        Grid(corners).Select(place => new Vector2(MathF.Round(place.X, 3), MathF.Round(place.Y, 3)));

    IEnumerable<Vector2> Grid(Vector2[] corners)
    {
        float step = Math.Clamp(MathF.Sqrt(Polygon.Area(corners)) / 16, 0.025f, 0.05f);
        yield return Polygon.Middle(corners);
        foreach (var corner in Polygon.Inset(corners, fromEdge))
            if (IsInside(corner)) yield return corner;
        var (min, max) = Polygon.Extent(corners);
        for (float x = min.X + Closest; x <= max.X - Closest; x += step)
            for (float y = min.Y + Closest; y <= max.Y - Closest; y += step)
                if (IsInside(new(x, y))) yield return new(x, y);

        bool IsInside(Vector2 point) =>
            Polygon.Normals(corners).Select((side, i) => Vector2.Dot(corners[i] - point, side)).All(way => way > Closest - 0.001f);
    }

    bool IsClear(int number, Vector2 spot) => known.TryGetValue((number, spot), out bool isClear)
        ? isClear
        : known[(number, spot)] = !tiles[number].IsOnFace(spot)
            && space.IsUnambiguous(number, spot)
            && !Handling.IsHidden(space, number, spot, Above(number));

    /// <summary>The plates further out on the same part, which are gone by the time this plate's screws can come out.</summary>
    HashSet<int> Above(int number) => above[number] ??=
    [
        .. Enumerable.Range(0, tiles.Count).Where(other =>
            tiles[other].Part == tiles[number].Part && tiles[other].Plate.shell > tiles[number].Plate.shell),
    ];
}
