using Velkora.Game.Director;

namespace Velkora.Game.Board;

/// <summary>The contents of a level file, on the root object of the level together with the body that the player rotates.</summary>
public sealed class LevelData : Component
{
    public LevelMark levelHardMark;

    /// <summary>Whether the level takes its difficulty from the plans for hard levels, if there are any.</summary>
    public bool isRealHardLevel;

    /// <summary>Not used by any rule, and neither are <see cref="screwCount"/> and <see cref="levelType"/>.</summary>
    public int presetIndex = -1;

    /// <summary>Whether the screws keep the colours they were built with, instead of those of a preset.</summary>
    public bool forcePreset;

    /// <summary>The initial zoom, from 0 (far) to 1 (near). Below 0, the camera uses its default.</summary>
    public float initialZoomValue = -1;

    public int screwCount;
    public LevelType levelType;
    public HardProgress hardProgress;

    /// <summary>The colours of the first boxes. Each is removed from the list when its box opens.</summary>
    public List<MyColor> boxColorQueue = [];

    /// <summary>Alternative colourings of the screws. Each attempt picks one at random.</summary>
    public List<LevelPreset> levelPresets = [];

    /// <summary>For testing: plays <see cref="testDifficulty"/> if the level runs without the rest of the game.</summary>
    public bool isTesting;
    public Difficulty testDifficulty;

    /// <summary>The type of the level for each segment of players.</summary>
    public LevelType easyLevelType, normalLevelType, hardLevelType;

    /// <summary>Whether the level brings its own difficulty plans, by level type. A type without one uses the director's table.</summary>
    public bool forcedDifficulty;
    public List<DifficultyAtLevelType> ForceDifficultyAtTarget = [];

    public LevelRecipe model = new();

    /// <summary>The parent of the whole model, or null before <see cref="Init"/>. Moves the model; rotating it is up to the body.</summary>
    public Transform? TransRoot { get; private set; }

    public LevelType TypeFor(SegmentType segment) => segment switch
    {
        SegmentType.Easy => easyLevelType,
        SegmentType.Hard => hardLevelType,
        _ => normalLevelType,
    };

    /// <summary>Moves all children of this object under a new root, <see cref="TransRoot"/>.</summary>
    public void Init()
    {
        var children = Transform.Children.ToArray();
        TransRoot = new SceneObject("Root", Transform).Transform;
        foreach (var child in children) child.SetParent(TransRoot);
    }
}
