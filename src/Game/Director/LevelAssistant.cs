namespace Velkora.Game.Director;

/// <summary>For testing: takes all levels from one set.</summary>
public sealed class LevelAssistant : Singleton<LevelAssistant>
{
    /// <summary>The level that was last loaded by <see cref="LoadLevel"/>.</summary>
    public Template? design;

    public static LevelSource levelSource
    {
        get => (LevelSource)Runtime.Current.Preferences.GetInt("LevelAssistant_LevelSource");
        set => Runtime.Current.Preferences.Set("LevelAssistant_LevelSource", (int)value);
    }

    /// <summary>Whether all levels are taken from <see cref="levelSource"/>. Reset when the game quits.</summary>
    public static bool IsPlayEditorLevel
    {
        get => Runtime.Current.Preferences.GetInt("LevelAssistant_IsPlayEditorLevel") == 1;
        set => Runtime.Current.Preferences.Set("LevelAssistant_IsPlayEditorLevel", value ? 1 : 0);
    }

    public static Template? LoadLevelAsset(int levelIndex) =>
        AddressableUtil.LoadAsset(LevelFileManager.Instance[levelIndex, onlyLoaded: true]);

    public void LoadLevel(int levelIndex) => design = LoadLevelAsset(levelIndex);
    public Template? GetDesign(int levelIndex) => design;
    public void StartLevel(int levelIndex) => LevelDesign.selected = design;
    public void StartCurrentLevel() => StartLevel(PlayerStatus.Instance.Level);

    protected override void OnCreate()
    {
        base.OnCreate();
        Listen(Runtime.Application.Quitting, () => IsPlayEditorLevel = false);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        LevelDesign.selected = null;
    }
}
