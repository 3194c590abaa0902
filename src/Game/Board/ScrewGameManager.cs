namespace Velkora.Game.Board;

/// <summary>Runs one level. Holds everything on the board, and the rules that need to see all of it.</summary>
public sealed partial class ScrewGameManager : ScrewPuzzleTemplate.Singleton<ScrewGameManager>, IBoard
{
    /// <summary>Raised once for each result, with true for a win.</summary>
    public Event<ScrewGameManager, bool> OnGameResult { get; } = new();

    /// <summary>Raised with the number of screws left on the model, and the number at the start.</summary>
    public Event<int, int> OnScrewNumberUpdate { get; } = new();

    public required ScrewColorHelper screwColorHelper { get; init; }

    /// <summary>The boxes, from left to right.</summary>
    public required List<Box> boxes { get; init; }

    public required FreeSpotsController freeSpotsController { get; init; }

    /// <summary>The free spots in play, from left to right.</summary>
    public required List<FreeSpot> freeSpots { get; init; }

    public required FreeSpotStorage freeSpotStorage { get; init; }

    /// <summary>The parent of the level.</summary>
    public required SceneObject TheWorld { get; init; }

    /// <summary>The parent of everything that has left the model.</summary>
    public required Transform removedObjectHolder { get; init; }

    /// <summary>The parent of objects that move on their own but still belong to the model.</summary>
    public required Transform decoreateTransform { get; init; }

    /// <summary>The body that the player rotates.</summary>
    public Body levelRigidBody { get; private set; } = null!;

    public LevelData? levelData { get; private set; }

    public Transform? transRoot => levelData?.TransRoot;

    /// <summary>Whether the level is built and can be played.</summary>
    public bool levelLoaded { get; private set; }

    /// <summary>The screws that are still on the model.</summary>
    public List<Screw> activeScrews { get; private set; } = [];

    /// <summary>The pieces that are still on the model.</summary>
    public List<LevelObject> activeLevelObjects { get; private set; } = [];

    public List<DecorateObject> decorateObjects { get; private set; } = [];

    /// <summary>How many screws of each colour are still on the model.</summary>
    public Dictionary<MyColor, int> screwStates { get; private set; } = [];

    public int screwLeftCnt { get; private set; }
    public int initialScrewCnt { get; private set; }

    /// <summary>Whether any screw has left the model yet.</summary>
    public bool HasStarted => screwLeftCnt < initialScrewCnt;

    /// <summary>Whether the level has ended. A continue resets this.</summary>
    public bool IsGameEnd { get; private set; }

    /// <summary>The number of continues that the player has bought in this attempt.</summary>
    public int buyMoveCount { get; private set; }

    public int useBoosterCount { get; private set; }

    /// <summary>True while no booster is running.</summary>
    public bool boosterUseComplete { get; set; } = true;

    /// <summary>The box that the player tapped last.</summary>
    public Box? selectedBox { get; private set; }

    IReadOnlyList<IBoardBox> IBoard.Boxes => boxes;
    IReadOnlyList<IBoardSpot> IBoard.Spots => freeSpots;
    IReadOnlyList<IBoardScrew> IBoard.Tray => freeSpotStorage.holdingScrew;
    IReadOnlyList<IBoardScrew> IBoard.Screws => activeScrews;
    IReadOnlyList<IBoardPiece> IBoard.Pieces => activeLevelObjects;

    /// <param name="lessFree">Whether a screw has just taken a free spot.</param>
    public void OnFreeSpotChange(bool lessFree) => UIManager.Instance?.OnFreeSpotChange(lessFree);

    protected override void OnStart()
    {
        BeginLevel();
        Listen(Project.OnScrewRemoved, screw => activeScrews.Remove(screw));
        Listen(Project.OnUIShowComplete, CheckRewardWinStreak);
        Listen(Project.OnBoxSelected, box => selectedBox = box);
        Listen(Project.OnLevelObjectRemove, OnLevelObjectRemoved);
        Listen(Project.OnBoosterUse, _ => useBoosterCount++);
        FollowAds();
        OnFreeSpotChange(lessFree: false);
    }

    void OnLevelObjectRemoved(LevelObject piece)
    {
        activeLevelObjects.Remove(piece);
        foreach (var left in activeLevelObjects) left.FadeUnsupportedShadow(piece);
        if (activeLevelObjects.Count > 0) WaitAndRecenter();
    }
}
