using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>
/// Puts screws on all plates, so many in all. Whatever blocks a screw lies over its middle, where the game looks for it:
/// nothing may cover only the edge of its head, as the player would see something that the game doesn't.
/// </summary>
public sealed class Fastening(Space space, bool hidesScrews, RandomSource random)
{
    const float FromEdge = 0.095f, Closest = 0.076f, Apart = 0.14f;
    const int Most = 4;

    readonly List<Tile> tiles = space.Tiles;
    readonly Dictionary<(int, Vector2), bool> known = [];
    readonly int[]?[] covers = new int[space.Tiles.Count][];

    /// <summary>Leaves out plates that have no room or that no screw can hold, and lets those swing that have room for it.</summary>
    /// <param name="hidesScrews">Puts a screw under each plate that lies over others, wherever there is room.</param>
    public static void Fasten(LevelRecipe model, int total, bool hidesScrews, RandomSource random)
    {
        bool isDone;
        do
        {
            using var space = Space.Of(model);
            var work = new Fastening(space, hidesScrews, random);
            isDone = !work.LeaveOut(model);
            if (!isDone) continue;
            work.Spread(total);
            for (int i = 0; i < space.Tiles.Count; i++)
                space.Tiles[i].Plate.doesRotate = space.HasRoomToSwing(i, space.Tiles[i].Plate.screws);
        }
        while (!isDone);
    }

    /// <summary>Returns true when plates had to go.</summary>
    bool LeaveOut(LevelRecipe model)
    {
        var touched = tiles.Select((_, i) => space.TouchedBy(i)).ToArray();
        var loose = tiles
            .Where((tile, i) => tile.Plate.screws.Length == 0 && Spots(i, 1).Length == 0
                || Enumerable.Range(0, i).Any(other => touched[i].Contains(other) || touched[other].Contains(i)))
            .Select(tile => tile.Plate)
            .ToHashSet();
        foreach (var part in model.parts) part.plates = [.. part.plates.Where(plate => !loose.Contains(plate))];
        return loose.Count > 0;
    }

    void Spread(int total)
    {
        var counts = tiles.Select((tile, i) => tile.Plate.screws.Length > 0 ? 0 : Usual(i)).ToArray();
        var spots = tiles.Select((tile, i) => counts[i] > 0 ? Spots(i, counts[i]) : tile.Plate.screws).ToArray();
        var least = new int[tiles.Count];
        for (int i = 0; i < tiles.Count; i++)
        {
            least[i] = 1;
            if (counts[i] == 0 || tiles[i].Plate.corners.Length == 1) continue;
            var pair = counts[i] == 1 ? Spots(i, 2) : spots[i];
            if (!space.HasRoomToSwing(i, pair)) continue;
            (counts[i], spots[i], least[i]) = (pair.Length, pair, 2);
        }
        if (total == 0) total = spots.Sum(each => each.Length) / Box.Capacity * Box.Capacity;
        while (spots.Sum(each => each.Length) is var now && now != total)
        {
            // Crowded plates give first, and roomy ones take first.
            bool isMore = now < total;
            var able = Enumerable.Range(0, tiles.Count)
                .Where(i => counts[i] > 0 && (isMore ? spots[i].Length < Most && counts[i] < Most : spots[i].Length > least[i]))
                .ToList();
            if (able.Count == 0) throw new InvalidOperationException($"{tiles.Count} plates don't take {total} screws, but {now}");
            int next = able.MaxBy(i => Polygon.Area(tiles[i].Corners) / (spots[i].Length + (isMore ? 1 : 0)) * (isMore ? 1 : -1));
            counts[next] = isMore ? counts[next] + 1 : spots[next].Length - 1;
            spots[next] = Spots(next, counts[next]);
        }
        for (int i = 0; i < tiles.Count; i++)
            tiles[i].Plate.screws = [.. spots[i].Select(spot => new Vector2(MathF.Round(spot.X, 3), MathF.Round(spot.Y, 3)))];
    }

    int Usual(int number)
    {
        int bySize = Polygon.Area(tiles[number].Corners) switch { < 0.13f => 1, < 0.4f => 2, _ => Most };
        return hidesScrews ? Math.Clamp(Covers(number).Length, bySize, Most) : bySize;
    }

    /// <summary>One in the middle, two on a diagonal, more in the corners; each as near to there as it may be.</summary>
    Vector2[] Spots(int number, int count)
    {
        var corners = tiles[number].Corners;
        var free = Places(corners).Where(place => IsClear(number, place)).ToList();
        var spots = new List<Vector2>();
        foreach (var wish in Wishes(corners, count))
        {
            var near = free.Where(place => spots.TrueForAll(spot => Vector2.Distance(spot, place) > Apart)).ToList();
            if (near.Count > 0) spots.Add(near.MinBy(place => Vector2.DistanceSquared(place, wish)));
        }
        if (hidesScrews) Hide(number, spots, free);
        return [.. spots];
    }

    /// <summary>Moves a screw below each plate that lies over this one, so that none falls from under another.</summary>
    void Hide(int number, List<Vector2> spots, List<Vector2> free)
    {
        int hidden = 0;
        foreach (int cover in Covers(number))
        {
            var below = free
                .Where(place => space.Over(number, place).Contains(cover)
                    && spots.Take(hidden).All(spot => Vector2.Distance(spot, place) > Apart))
                .ToList();
            if (hidden == spots.Count || below.Count == 0) continue;
            var place = random.Pick(below);
            int nearest = Enumerable.Range(hidden, spots.Count - hidden).MinBy(i => Vector2.Distance(spots[i], place));
            spots[nearest] = spots[hidden];
            spots[hidden++] = place;
        }
        for (int i = spots.Count - 1; i >= hidden; i--)
            if (spots.Take(i).Any(spot => Vector2.Distance(spot, spots[i]) < Apart)) spots.RemoveAt(i);
    }

    /// <summary>The plates over this one. Those that hang on two screws are made to swing, so nothing shall be below them.</summary>
    int[] Covers(int number) => covers[number] ??=
    [
        .. Places(tiles[number].Corners).Where(place => IsClear(number, place)).SelectMany(place => space.Over(number, place))
            .Distinct().Where(tile => tiles[tile].Plate.screws.Length != 2),
    ];

    Vector2[] Wishes(Vector2[] corners, int count)
    {
        var middle = Polygon.Middle(corners);
        if (count == 1) return [middle];
        float area = Polygon.Area(corners);
        var ends = corners.Length > 8
            ? Polygon.Round(MathF.Sqrt(area / MathF.PI) - FromEdge, 4, middle, MathF.PI / 4)
            : Polygon.Inset(corners, Math.Min(FromEdge, 0.42f * MathF.Sqrt(area)));
        var wishes = new List<Vector2> { ends[random.Range(0, ends.Length - 1)] };
        while (wishes.Count < count) wishes.Add(ends.MaxBy(end => wishes.Min(wish => Vector2.DistanceSquared(wish, end))));
        return [.. wishes];
    }

    static IEnumerable<Vector2> Places(Vector2[] corners)
    {
        const float Step = 0.025f;
        yield return Polygon.Middle(corners);
        foreach (var corner in Polygon.Inset(corners, FromEdge))
            if (IsInside(corner)) yield return corner;
        var (min, max) = Polygon.Extent(corners);
        for (float x = min.X + Closest; x <= max.X - Closest; x += Step)
            for (float y = min.Y + Closest; y <= max.Y - Closest; y += Step)
                if (IsInside(new(x, y))) yield return new(x, y);

        bool IsInside(Vector2 point) =>
            Polygon.Normals(corners).Select((side, i) => Vector2.Dot(corners[i] - point, side)).All(way => way > Closest - 0.001f);
    }

    bool IsClear(int number, Vector2 spot) => known.TryGetValue((number, spot), out bool isClear)
        ? isClear
        : known[(number, spot)] = !tiles[number].IsPrinted(spot) && space.IsPlain(number, spot);
}
