using Velkora.Game.Board;

namespace Velkora.Game.Director;

/// <summary>
/// Debug options for testers: go to any level, see what the director plans for it and knows about the player, and run the bots.
/// </summary>
public sealed class DirectorOptions : IDebugOptions
{
    public int lvlIndex, lvlDataIndex, botWinTarget;

    public SegmentType BotSegment
    {
        get;
        set
        {
            field = value;
            Log.Error($"Set botSegment: {value}");
        }
    }

    public UserSkillLevel UserSkillLevel
    {
        get;
        set
        {
            field = value;
            Log.Error($"Set userskill: {value}");
            Pipeline.UserSkillLevel = value;
        }
    }

    static PipelineDataManager Pipeline => PipelineDataManager.Instance;
    static Log Log => Runtime.Current.Log;

    public void AddTo(DebugOptions options)
    {
        var sets = new DebugRange(Max: (int)LevelSource.OPTION_MAX - 1);
        options.Category("Level", "flag")
            .Field(nameof(lvlIndex), () => ref lvlIndex)
            .Field("levelSource", () => LevelAssistant.levelSource, value => LevelAssistant.levelSource = value, sets)
            .Field("isPlayEditorLevel", () => LevelAssistant.IsPlayEditorLevel, value => LevelAssistant.IsPlayEditorLevel = value)
            .Button(PlayLevel)
            .Button(ShowLevelFlag);
        options.Category("Level", "flag", BoardOptions.Level).Button(ShowLevelTarget);
        options.Category("Data", "safe").Field(nameof(lvlDataIndex), () => ref lvlDataIndex).Button(LogScore);
        options.Category("UserSkillLevel", "medal-1").Field(nameof(UserSkillLevel), () => UserSkillLevel, value => UserSkillLevel = value);
        options.Category("Bot", "drill")
            .Field(nameof(botWinTarget), () => ref botWinTarget)
            .Field(nameof(BotSegment), () => BotSegment, value => BotSegment = value);
        options.Category("Bot", "drill", BoardOptions.Play).Button(ActiveBot, isActive: () => ScrewBot.isActive);
        options.Category("Bot", "drill")
            .Button(DeActiveBot)
            .Button(ActiveGameBot, isActive: () => GameBot.Existing is { isActive: true })
            .Button(DeActiveGameBot);
    }

    /// <summary>Goes to the chosen level. The level on the server is changed, too, or it would bring a higher one back.</summary>
    public void PlayLevel()
    {
        var (player, loader) = (PlayerStatus.Instance, SceneLoader.Instance!);
        ServerDataSave.ServerLevel = Math.Clamp(lvlIndex, 1, PlayerStatus.HighestLevel);
        player.Level = lvlIndex;
        if (loader.curScene == SceneName.GameScene) loader.LoadScene(SceneName.GameScene);
    }

    public void ShowLevelTarget()
    {
        var generator = ScrewSmartBoxGenerator.Instance!;
        string progress = generator.Difficulty == Difficulty.Hard ? $"{generator.Director.HardProgress}" : "";
        int retries = Pipeline.GetRetryCount(PlayerStatus.Instance.Level);
        bool isRealHard = ScrewGameManager.Instance!.levelData!.isRealHardLevel;
        Log.Info($"Target: {generator.TargetRetry}, type: {generator.LevelType}, retry: {retries}, "
            + $"difficulty: {generator.Difficulty}{progress}, real hard: {isRealHard}");
    }

    public void ShowLevelFlag() => Log.Info($"Level: {lvlIndex}, Flag: {Pipeline[lvlIndex]?.redFlag}");
    public void LogScore() => Log.Info($"Score: {Pipeline[lvlDataIndex < 1 ? PlayerStatus.Instance.Level : lvlDataIndex]?.Score ?? 0}");
    public void ActiveBot() => ScrewBot.Instance!.ActiveBot(botWinTarget, BotSegment);
    public void DeActiveBot() => ScrewBot.EndRun();
    public void ActiveGameBot() => GameBot.Instance.ActiveBot();
    public void DeActiveGameBot() => GameBot.Instance.DeActiveBot();
}
