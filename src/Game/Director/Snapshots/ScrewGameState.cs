using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>A piece on a copy of the board, with the screws that still hold it.</summary>
public sealed record SLevelObject(List<SScrew> screws);

/// <summary>A solution on a copy of the board. Always newly created, and never returned to the pool.</summary>
public sealed class SSolution : Solution;

/// <summary>A copy of a board for trying things out. Nothing that happens to it affects the board on screen.</summary>
public sealed partial class ScrewGameState() : BoardState(Runtime.Current.Random)
{
    public int initialScrewCount, initialObjectCount;
    public List<SBox> boxes = [];

    /// <summary>The colours of the screws in the free spots, and of those in the tray.</summary>
    public List<MyColor> freeColors = [], storageColors = [];

    public int freeSpotCount = 5;
    public List<SLevelObject> levelObjects = [];
    public HardProgress hardProgress;

    public int activeScrewCount => activeScrews.Count;

    public override IReadOnlyList<IBoxPlace> Boxes => boxes;
    public override int activeLevelObjectCount => levelObjects.Count;
    public override int freeSpotLeft => freeSpotCount - freeColors.Count;

    /// <summary>The current period. It is the same for every difficulty, unlike on a board in play.</summary>
    public override AlgorithmPeriod CurrentPeriod =>
        activeLevelObjectCount < finalPeriodThreshold ? AlgorithmPeriod.FinalPeriod : PeriodByPieces(initialObjectCount);

    static Log Log => Runtime.Current.Log;

    /// <param name="periodThreshold">The piece counts at which the periods end. If one of them is 0, all three are randomised.</param>
    public static ScrewGameState CloneFromGameState(
        IReadOnlyList<IBoardScrew> screwList, IReadOnlyList<IBoardPiece> levelObjectList, IReadOnlyList<IBoardBox>? boxList,
        IReadOnlyList<IBoardSpot>? freeSpotList, IReadOnlyList<IBoardScrew>? storage, int initialScrewCount, int initialLevelObjectCount,
        ColorMap<int>? activeColors = null, List<StepDiff>? stepDiffs = null, bool firstReachLoseCon = false,
        (int First, int Second, int Third) periodThreshold = default)
    {
        var copy = new ScrewGameState
        {
            initialScrewCount = initialScrewCount,
            initialObjectCount = initialLevelObjectCount,
            firstReachedLoseCon = firstReachLoseCon,
            boxes = [.. (boxList ?? []).Select(box => new SBox(box.Color, box.Screws.Count, box.State))],
            freeColors = [.. (freeSpotList ?? []).Select(spot => spot.Screw).OfType<IBoardScrew>().Select(screw => screw.Color)],
            storageColors = [.. (storage ?? []).Select(screw => screw.Color)],
        };
        if (freeSpotList is { Count: > 0 }) copy.freeSpotCount = freeSpotList.Count;
        if (periodThreshold is (0, _, _) or (_, 0, _) or (_, _, 0)) copy.InitializePeriod();
        else (copy.firstPeriodThreshold, copy.secondPeriodThreshold, copy.thirdPeriodThreshold) = periodThreshold;
        (copy.activeScrews, copy.levelObjects) = CloneScrews(screwList, levelObjectList);
        foreach (var (color, count) in activeColors ?? ColorCount(copy.activeScrews)) copy.activeColors[color] = count;
        copy.StepsDiff.AddRange(stepDiffs ?? []);
        return copy;
    }

    public static (List<SScrew> Screws, List<SLevelObject> Pieces) CloneScrews(
        IReadOnlyList<IBoardScrew> screwList, IReadOnlyList<IBoardPiece> levelObjectList)
    {
        var copies = new Dictionary<SScrew, SScrew>();
        foreach (var screw in screwList) CopyOf(screw.Node).preScrews = screw.Node.preScrews.ConvertAll(CopyOf);
        return (
            [.. screwList.Select(screw => copies[screw.Node])],
            [.. levelObjectList.Select(piece => new SLevelObject([.. piece.Screws.Where(IsKnown).Select(screw => copies[screw.Node])]))]);

        SScrew CopyOf(SScrew live) => copies.GetValueOrDefault(live)
            ?? (copies[live] = new() { screwId = live.screwId, screwColor = live.screwColor, layer = live.layer });

        bool IsKnown(IBoardScrew screw)
        {
            if (copies.ContainsKey(screw.Node)) return true;
            Log.Error($"Screw Screw {screw.Index} not found in cloneDict, this should not happen. "
                + "Please check the screw list and level object screws.");
            return false;
        }
    }

    public override ColorMap<int> GetFreeSpotsColor() => freeColors.Tally();
    public override ColorMap<int> GetStorageColor() => storageColors.Tally();

    /// <summary>Returns the colours of the screws that nothing covers.</summary>
    public HashSet<MyColor> GetScrewColorRealisticThreadSafe() =>
        [.. activeScrews.Where(screw => screw.layer == 0).Select(screw => screw.screwColor)];

    public override bool ReachLoseCon()
    {
        if (!firstReachedLoseCon && (CheckLoseCon() || CheckLoseEarly())) BeginLoss();
        return firstReachedLoseCon;
    }

    /// <summary>
    /// Whether the planned loss is due. The figures have to be below the threshold here, while on a board in play they only have to
    /// reach it.
    /// </summary>
    public bool CheckLoseCon() =>
        activeScrewCount < (int)hardProgress && (float)activeScrewCount / initialScrewCount < (int)hardProgress / 100f;

    protected override Solution NewSolution() => new SSolution();
}
