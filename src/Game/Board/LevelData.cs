using Velkora.Game.Director;

namespace Velkora.Game.Board;

/// <summary>
/// All that the file of a level says. It stands on the root of the level, together with the body that the player turns.
/// </summary>
public sealed class LevelData : Component
{
    public LevelMark levelHardMark;

    /// <summary>Its difficulty comes from the plans for hard levels, where there are some.</summary>
    public bool isRealHardLevel;

    /// <summary>No rule reads it, nor <see cref="screwCount"/>, nor <see cref="levelType"/>.</summary>
    public int presetIndex = -1;

    /// <summary>Keeps the colours that it was built with.</summary>
    public bool forcePreset;

    /// <summary>From 0 (far) to 1 (near); below 0 the camera decides.</summary>
    public float initialZoomValue = -1;

    public int screwCount;
    public LevelType levelType;
    public HardProgress hardProgress;

    /// <summary>The colours of the first boxes. Playing uses them up.</summary>
    public List<MyColor> boxColorQueue = [];

    /// <summary>Other ways to colour the screws; each attempt draws one.</summary>
    public List<LevelPreset> levelPresets = [];

    /// <summary>For trials: plays <see cref="testDifficulty"/> where the level runs without the rest of the game.</summary>
    public bool isTesting;
    public Difficulty testDifficulty;

    /// <summary>What kind of level it is for each segment of players.</summary>
    public LevelType easyLevelType, normalLevelType, hardLevelType;

    /// <summary>It brings its own plan for each of its types. A type without one goes by the director's table.</summary>
    public bool forcedDifficulty;
    public List<DifficultyAtLevelType> ForceDifficultyAtTarget = [];

    public LevelRecipe model = new();

    /// <summary>All of the model hangs on it, once that is set up. It moves the model; turning is the body's matter.</summary>
    public Transform? TransRoot { get; private set; }

    public LevelType TypeFor(SegmentType segment) => segment switch
    {
        SegmentType.Easy => easyLevelType,
        SegmentType.Hard => hardLevelType,
        _ => normalLevelType,
    };

    /// <summary>Gathers all that lies below this object under one new root.</summary>
    public void Init()
    {
        var children = Transform.Children.ToArray();
        TransRoot = new SceneObject("Root", Transform).Transform;
        foreach (var child in children) child.SetParent(TransRoot);
    }
}
