using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>
/// Puts the planned number of screws on the plates. Whatever blocks a screw must lie over its centre, where the game checks for it: if
/// something covered only the edge of the head, players would see an obstacle that the game doesn't.
/// </summary>
/// <param name="avoidedPlaces">Places on plates where a screw would be hard to see when its turn comes.</param>
public sealed partial class Fastening(Space space, Plan plan, RandomSource random, List<(PlateRecipe Plate, Vector2 Spot)> avoidedPlaces)
{
    /// <summary>
    /// The most screws on one plate. Only the largest plates get more than usual, and only if the level would have too few otherwise.
    /// </summary>
    const int UsualMaxScrews = 4, MaxScrews = 6;

    /// <summary>
    /// Whether a screw goes under each plate that lies over others, wherever there is room. True from the second level on.
    /// </summary>
    readonly bool hidesScrews = plan.Number > 1;

    readonly List<Tile> tiles = space.Tiles;

    /// <summary>
    /// Puts screws on the model. Leaves out plates that have no room or that no screw can hold, and lets plates swing where there is
    /// room.
    /// </summary>
    public static void Fasten(LevelRecipe model, Plan plan, RandomSource random, Action<string> note)
    {
        var avoidedPlaces = new List<(PlateRecipe, Vector2)>();
        while (true)
        {
            using var space = Space.Of(model);
            var work = new Fastening(space, plan, random, avoidedPlaces);
            if (work.RemoveUnusablePlates(model, note) || !work.PlaceScrews()) continue;
            for (int i = 0; i < space.Tiles.Count; i++)
                space.Tiles[i].Plate.doesRotate = space.HasRoomToSwing(i, space.Tiles[i].Plate.screws);
            return;
        }
    }

    /// <summary>
    /// Leaves out plates that can't stay, and returns whether there were any. Plates that overlap go first, because that may make room
    /// for screws.
    /// </summary>
    bool RemoveUnusablePlates(LevelRecipe model, Action<string> note)
    {
        string[] names = Names.OfPlates(model);
        foreach (var (i, tile) in tiles.Index())
            if (!IsBar(tile) && !tile.Plate.screws.All(spot => IsClear(i, spot))) tile.Plate.screws = [];
        var touched = tiles.Select((_, i) => space.TouchedBy(i)).ToArray();
        var all = Enumerable.Range(0, tiles.Count);
        var loose = all.Where(i => all.Take(i).Any(other => touched[i].Contains(other) || touched[other].Contains(i))).ToList();
        string reason = loose.Count > 0 ? "it reaches into another plate" : "it has no place for a screw";
        if (loose.Count == 0) loose.AddRange(all.Where(i => tiles[i].Plate.screws.Length == 0 && Spots(i, 1).Length == 0));
        foreach (int i in loose) note($"{names[i]} was left out: {reason}");
        foreach (var part in model.parts) part.plates = [.. part.plates.Except(loose.Select(i => tiles[i].Plate))];
        return loose.Count > 0;
    }

    static bool IsBar(Tile tile) => tile.Part is Block block && block.Hangings.Exists(hanging => hanging.Bar == tile.Plate);

    /// <summary>The screws of a plate while their number can still change.</summary>
    sealed class PlateScrews(int tile, Vector2[] spots)
    {
        public int Tile => tile;
        public Vector2[] Spots { get; set; } = spots;
        public int Min { get; set; } = spots.Length;
        public int Max { get; set; } = spots.Length;
    }

    /// <summary>Places all screws, and starts over while some of them would be hard to see when their turn comes.</summary>
    /// <returns>False if that leaves a plate without any place for a screw.</returns>
    bool PlaceScrews()
    {
        const int Tries = 20;
        var plates = DistributeScrews();
        for (int i = 0; i < Tries && Hidden(plates) is { Count: > 0 } hidden; i++)
        {
            avoidedPlaces.AddRange(hidden);
            plates = DistributeScrews();
            if (plates.Exists(plate => plate.Spots.Length == 0)) return false;
        }
        foreach (var plate in plates) tiles[plate.Tile].Plate.screws = plate.Spots;
        return true;
    }

    List<(PlateRecipe, Vector2)> Hidden(List<PlateScrews> plates)
    {
        var screws = plates.SelectMany(plate => plate.Spots.Select(spot => (plate.Tile, Spot: spot))).ToArray();
        var graph = new ScrewGraph
        {
            HeldPlates = [.. screws.Select(screw => screw.Tile)],
            Blockers = [.. screws.Select(screw => space.BlockersAt(screw.Tile, screw.Spot).Except([Space.Wood]).ToArray())],
        };
        return
        [
            .. from screw in screws.Index()
               where Handling.IsHidden(space, screw.Item.Tile, screw.Item.Spot, graph.PlatesBefore(screw.Index))
               select (tiles[screw.Item.Tile].Plate, screw.Item.Spot),
        ];
    }

    /// <summary>Gets as close to the planned number of screws, and to the planned share of covered ones, as the plates allow.</summary>
    List<PlateScrews> DistributeScrews()
    {
        var plates = tiles
            .Select((tile, i) => tile.Plate.screws.Length > 0 ? new PlateScrews(i, tile.Plate.screws) : FirstScrews(i))
            .ToList();
        var inner = plates.FindAll(plate => 2 * CoveredOf(plate) > plate.Spots.Length);
        List<PlateScrews> outer = [.. plates.Except(inner)];
        AdjustTo(inner, (int)MathF.Round(plan.Covered * plan.Screws) - outer.Sum(CoveredOf));
        AdjustTo(outer, plan.Screws - Count(inner));
        AdjustTo(plates, plan.Screws);
        AdjustTo(plates, Count(plates) / Box.Capacity * Box.Capacity);
        AdjustTo(plates, (Count(plates) + Box.Capacity - 1) / Box.Capacity * Box.Capacity);
        return plates;
    }

    static int Count(List<PlateScrews> plates) => plates.Sum(plate => plate.Spots.Length);

    int CoveredOf(PlateScrews plate) => plate.Spots.Count(spot => space.BlockersAt(plate.Tile, spot).Count > 0);

    PlateScrews FirstScrews(int number)
    {
        const float RoomForOne = 0.035f, Large = 0.7f;
        float area = Polygon.Area(tiles[number].Corners);
        int most = Math.Clamp((int)(area / RoomForOne), 1, area > Large ? MaxScrews : UsualMaxScrews);
        int least = IsBelowOnlyDetails(number) ? Math.Min(2, most) : 1;
        var plate = new PlateScrews(number, Spots(number, UsualCount(number))) { Min = least, Max = most };
        if (tiles[number].Plate.corners.Length == 1 || !tiles[number].Shape.IsFlat) return plate;
        var pair = plate.Spots.Length == 1 ? Spots(number, 2) : plate.Spots;
        if (space.HasRoomToSwing(number, pair)) (plate.Spots, plate.Min) = (pair, 2);
        return plate;
    }

    /// <summary>
    /// Whether the plate is only covered by details, such as a door or a window. It has a screw under them, and should show another.
    /// </summary>
    bool IsBelowOnlyDetails(int number) => Covers(number).Length > 0
        && Covers(number).Sum(cover => Polygon.Area(tiles[cover].Corners)) < Polygon.Area(tiles[number].Corners) / 2;

    /// <summary>
    /// Adds or removes screws until the total is reached. Crowded plates lose screws first and roomy ones gain them first, unless too
    /// many plates would hang on a single screw.
    /// </summary>
    void AdjustTo(List<PlateScrews> plates, int total)
    {
        // Nothing makes a level harder than many plates that each cover just a screw or two.
        float mostSingle = plan.Mark == LevelMark.Normal ? 0.28f : 0.38f;
        while (Count(plates) != total)
        {
            bool needsPairs = plates.Count(plate => plate.Spots.Length == 1) >= mostSingle * plates.Count;
            int step = Math.Sign(total - Count(plates));
            var next = step > 0
                ? plates.Where(plate => plate.Spots.Length < plate.Max).MaxBy(plate => Rank(plate.Spots.Length, plate, needsPairs))
                : plates.Where(plate => plate.Spots.Length > plate.Min).MinBy(plate => Rank(plate.Spots.Length - 1, plate, needsPairs));
            if (next == null) return;
            var spots = Spots(next.Tile, next.Spots.Length + step);
            if (step < 0 || spots.Length > next.Spots.Length) next.Spots = spots;
            else next.Max = next.Spots.Length;
        }

        // Ranks how much a plate with this many screws deserves one more.
        (bool, bool, float) Rank(int screws, PlateScrews plate, bool needsPairs) =>
            (needsPairs && screws == 1, screws < UsualMaxScrews, Polygon.Area(tiles[plate.Tile].Corners) / (screws + 1));
    }

    int UsualCount(int number)
    {
        int bySize = Polygon.Area(tiles[number].Corners) switch { < 0.13f => 1, < 0.4f => 2, _ => UsualMaxScrews };
        return hidesScrews ? Math.Clamp(Covers(number).Length, bySize, UsualMaxScrews) : bySize;
    }
}
