using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>
/// Chooses the colours of a board's boxes, so that an attempt is as hard as planned. It needs no scene: the game passes in the
/// board on screen, and the level builder a simulated one.
/// </summary>
public sealed partial class BoxDirector(RandomSource random, Log log) : BoardState(random)
{
    IBoard board = null!;
    List<IBoardPiece> activeLevelObjects = [];

    /// <summary>The settings for the player's segment and level, or null if the table has none.</summary>
    public DifficultyConfigAtLevelNew? difficultyConfig;

    /// <summary>The number of screws and pieces at the start.</summary>
    public int allScrewsCount { get; private set; }
    public int allLevelObjectCount { get; private set; }

    /// <summary>Meant for a strategy that randomly opens with hard boxes. No current strategy does.</summary>
    public bool randomEarlyHard { get; set; }

    public override IReadOnlyList<IBoxPlace> Boxes => board.Boxes;
    public override int freeSpotLeft => board.Spots.Count(spot => spot.Screw == null);
    public override int activeLevelObjectCount => activeLevelObjects.Count;

    /// <summary>The colours on each layer of the model.</summary>
    public Dictionary<int, HashSet<MyColor>> colorPerLayer =>
        activeScrews.GroupBy(screw => screw.layer).ToDictionary(layer => layer.Key, layer => layer.Select(s => s.screwColor).ToHashSet());

    /// <summary>Begins an attempt on a board whose screws already have their final colours.</summary>
    public void SetUp(IBoard board)
    {
        this.board = board;
        recentMoves.Clear();
        totalMoves.Clear();
        (loseConInitialized, firstReachedLoseCon, GracePeriod) = (false, false, 0);
        AssignScrewsLayers();
        InitializePeriod();
        InitExtraParams();
    }

    public void InitExtraParams() => randomEarlyHard = false;

    /// <summary>
    /// Returns the colour of the next box, or null when the director has no preference and <see cref="ColorRule"/> has to decide.
    /// </summary>
    public MyColor? GetSmartNextBoxColor()
    {
        activeScrews = activeScrews.InRemovalOrder();
        var solutions = GetGameState(activeScrews);
        var color = Strategy.Of(difficulty) is { } strategy ? new BoxChoice(this, solutions, strategy).Make() : null;
        foreach (var solution in solutions.Values) solution.Despawn();
        return color;
    }

    /// <summary>Whether a screw that nothing covers fits into an open box. Also true when there is no such screw or no open box.</summary>
    public bool HasOuterScrewInBox()
    {
        int open = 0, outer = 0; // one bit per colour, because this runs every second, even while nobody plays
        for (int i = 0; i < board.Boxes.Count; i++)
            if (board.Boxes[i].State == BoxState.ACTIVE) open |= 1 << (int)board.Boxes[i].Color;
        foreach (var screw in activeScrews)
            if (screw.layer == 0) outer |= 1 << (int)screw.screwColor;
        return open == 0 || outer == 0 || (open & outer) != 0;
    }

    public override ColorMap<int> GetFreeSpotsColor() =>
        board.Spots.Select(spot => spot.Screw).OfType<IBoardScrew>().Select(screw => screw.Color).Tally();

    public override ColorMap<int> GetStorageColor() => board.Tray.Select(screw => screw.Color).Tally();

    protected override Solution NewSolution() => Solution.Spawn();

    void AssignScrewsLayers()
    {
        activeScrews = BlockingGraph.Build(board.Screws, log).InRemovalOrder();
        activeLevelObjects = [.. board.Pieces];
        activeColors = ColorCount(activeScrews);
        (allScrewsCount, allLevelObjectCount) = (activeScrews.Count, activeLevelObjects.Count);
    }
}
