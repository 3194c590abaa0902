using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>
/// Puts screws on all plates, so many in all. Whatever blocks a screw lies over its middle, where the game looks for it:
/// nothing may cover only the edge of its head, as the player would see something that the game doesn't.
/// </summary>
public sealed class Fastening(Space space, Plan plan, RandomSource random)
{
    const float FromEdge = 0.095f, Closest = 0.076f, Apart = 0.14f;
    const int Most = 4;

    /// <summary>From the second level on, a screw lies under each plate that lies over others, wherever there is room.</summary>
    readonly bool hidesScrews = plan.Number > 1;

    readonly List<Tile> tiles = space.Tiles;
    readonly Dictionary<(int, Vector2), bool> known = [];
    readonly int[]?[] covers = new int[space.Tiles.Count][];

    /// <summary>Leaves out plates that have no room or that no screw can hold, and lets those swing that have room for it.</summary>
    public static void Fasten(LevelRecipe model, Plan plan, RandomSource random, Action<string> note)
    {
        while (true)
        {
            using var space = Space.Of(model);
            var work = new Fastening(space, plan, random);
            if (work.LeaveOut(model, note)) continue;
            work.Spread();
            for (int i = 0; i < space.Tiles.Count; i++)
                space.Tiles[i].Plate.doesRotate = space.HasRoomToSwing(i, space.Tiles[i].Plate.screws);
            return;
        }
    }

    /// <summary>Returns true when plates had to go. Those that are in each other's way go first: that may make room for screws.</summary>
    bool LeaveOut(LevelRecipe model, Action<string> note)
    {
        string[] names = Names.OfPlates(model);
        var touched = tiles.Select((_, i) => space.TouchedBy(i)).ToArray();
        var all = Enumerable.Range(0, tiles.Count);
        var loose = all.Where(i => all.Take(i).Any(other => touched[i].Contains(other) || touched[other].Contains(i))).ToList();
        string reason = loose.Count > 0 ? "it reaches into another plate" : "it has no place for a screw";
        if (loose.Count == 0) loose.AddRange(all.Where(i => tiles[i].Plate.screws.Length == 0 && Spots(i, 1).Length == 0));
        foreach (int i in loose) note($"{names[i]} is left out: {reason}");
        foreach (var part in model.parts) part.plates = [.. part.plates.Except(loose.Select(i => tiles[i].Plate))];
        return loose.Count > 0;
    }

    /// <summary>The screws of a plate while their number is still open.</summary>
    sealed class Share(int tile, Vector2[] spots)
    {
        public int Tile => tile;
        public Vector2[] Spots { get; set; } = spots;
        public int Least { get; set; } = spots.Length;
        public int Most { get; set; } = spots.Length;
    }

    /// <summary>Comes as near to the plan's number of screws and to its share of covered ones as the plates allow.</summary>
    void Spread()
    {
        var shares = tiles.Select((tile, i) => tile.Plate.screws.Length > 0 ? new Share(i, tile.Plate.screws) : FirstShare(i)).ToList();
        var inner = shares.FindAll(share => 2 * CoveredOf(share) > share.Spots.Length);
        List<Share> outer = [.. shares.Except(inner)];
        Reach(inner, (int)MathF.Round(plan.Covered * plan.Screws) - outer.Sum(CoveredOf));
        Reach(outer, plan.Screws - Count(inner));
        Reach(shares, plan.Screws);
        Reach(shares, Count(shares) / Box.Capacity * Box.Capacity);
        Reach(shares, (Count(shares) + Box.Capacity - 1) / Box.Capacity * Box.Capacity);
        foreach (var share in shares)
            tiles[share.Tile].Plate.screws = [.. share.Spots.Select(spot => new Vector2(MathF.Round(spot.X, 3), MathF.Round(spot.Y, 3)))];
    }

    static int Count(List<Share> shares) => shares.Sum(share => share.Spots.Length);

    int CoveredOf(Share share) => share.Spots.Count(spot => space.Over(share.Tile, spot).Count > 0);

    Share FirstShare(int number)
    {
        const float RoomForOne = 0.035f;
        int most = Math.Clamp((int)(Polygon.Area(tiles[number].Corners) / RoomForOne), 1, Most);
        int least = IsBelowOnlyDetails(number) ? Math.Min(2, most) : 1;
        var share = new Share(number, Spots(number, Usual(number))) { Least = least, Most = most };
        if (tiles[number].Plate.corners.Length == 1 || !tiles[number].Shape.IsFlat) return share;
        var pair = share.Spots.Length == 1 ? Spots(number, 2) : share.Spots;
        if (space.HasRoomToSwing(number, pair)) (share.Spots, share.Least) = (pair, 2);
        return share;
    }

    /// <summary>Such a plate has a screw under its door or window, and should show another.</summary>
    bool IsBelowOnlyDetails(int number) => Covers(number).Length > 0
        && Covers(number).Sum(cover => Polygon.Area(tiles[cover].Corners)) < Polygon.Area(tiles[number].Corners) / 2;

    /// <summary>Crowded plates give first, and roomy ones take first.</summary>
    void Reach(List<Share> shares, int total)
    {
        while (Count(shares) != total)
        {
            int step = Math.Sign(total - Count(shares));
            var next = step > 0
                ? shares.Where(share => share.Spots.Length < share.Most).MaxBy(share => RoomOn(share, share.Spots.Length + 1))
                : shares.Where(share => share.Spots.Length > share.Least).MinBy(share => RoomOn(share, share.Spots.Length));
            if (next == null) return;
            var spots = Spots(next.Tile, next.Spots.Length + step);
            if (step < 0 || spots.Length > next.Spots.Length) next.Spots = spots;
            else next.Most = next.Spots.Length;
        }

        float RoomOn(Share share, int screws) => Polygon.Area(tiles[share.Tile].Corners) / screws;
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

    /// <summary>The plates over this one, the smallest first: without a screw below it, a small one would soon hover.</summary>
    int[] Covers(int number) => covers[number] ??=
    [
        .. Places(tiles[number].Corners).Where(place => IsClear(number, place)).SelectMany(place => space.Over(number, place))
            .Distinct().OrderBy(tile => Polygon.Area(tiles[tile].Corners)),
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
        : known[(number, spot)] = !tiles[number].IsOnFace(spot) && space.IsPlain(number, spot);
}
