using Velkora.Game.Director;

namespace Velkora.Game.Board;

// Loads a level and prepares it for the first move.
public sealed partial class ScrewGameManager
{
    const int initialActiveBoxCount = 2;

    /// <summary>Seconds of failed attempts to load the level before the player is told.</summary>
    const float maxLoadTime = 5;

    AssetReference<Template>? levelAsset;

    /// <summary>
    /// The UTC time at which the latest level became playable. Before the first level, the time at which this was first read.
    /// </summary>
    public static DateTime startLevelTime
    {
        get => Runtime.Current.Get<LevelStart>().Time;
        private set => Runtime.Current.Get<LevelStart>().Time = value;
    }

    static DateTime Now => Runtime.Current.Device.UtcNow;

    public void RestartLevel()
    {
        if (SceneLoader.Instance is { } loader) loader.LoadScene(SceneName.GameScene);
        else Runtime.Scenes.Load(Object.Scene!.Name);
    }

    /// <summary>Releases the assets of the level, for when it won't be played again soon.</summary>
    public void ReleaseLevel() => AddressableUtil.ReleaseAddressableIfNoUses(levelAsset);

    /// <summary>Starts the level. If that fails, the player is taken home, or the loading screen would stay forever.</summary>
    void BeginLevel() => StartRoutine(InitLevel(), failed: () => StartRoutine(LeaveAfterFailedStart()));

    /// <summary>
    /// Goes home after a failed start. A preloaded level can fail while its scene is still loading, and no other scene can be loaded
    /// until that is done.
    /// </summary>
    static IEnumerator LeaveAfterFailedStart()
    {
        while (SceneLoader.Instance is { realLoading: true }) yield return null;
        GoHome();
    }

    IEnumerator InitLevel()
    {
        yield return LoadLevel();
        if (levelData == null) yield break;
        PrepareModel();
        ScrewSmartBoxGenerator.Instance!.InitSmartGenerator();
        PrepareBoxes();
        OnScrewNumberUpdate.Invoke(screwLeftCnt, initialScrewCnt);
        levelLoaded = true;
        Project.OnLevelLoaded.SafeInvoke();
        ReportStart();
        SceneLoader.Instance?.OnSceneLoadReadyEvent();
        startLevelTime = Now;
        gameplay_info.Instance.StartLevel();
    }

    void PrepareModel()
    {
        activeScrews = [.. TheWorld.AllBelow<Screw>()];
        levelRigidBody = levelData!.Get<Body>()!;
        decorateObjects = [.. TheWorld.AllBelow<DecorateObject>()];
        activeLevelObjects = [.. levelData.Object.AllBelow<LevelObject>()];
        Screw.InitScrews();
        foreach (var decoration in decorateObjects) decoration.Init();
        foreach (var piece in activeLevelObjects) piece.Init();
        levelData.Init();
        if (levelData is { forcePreset: false, levelPresets.Count: > 0 })
            Runtime.Random.Pick(levelData.levelPresets).Apply(activeScrews, Runtime.Random, Runtime.Log);
    }

    void PrepareBoxes()
    {
        (screwStates, initialScrewCnt) = screwColorHelper.GetScrewCntSummary();
        screwLeftCnt = initialScrewCnt;
        for (int i = 0; i < boxes.Count; i++)
        {
            bool isOpen = i < initialActiveBoxCount;
            boxes[i].InitBox(isOpen ? BoxState.ACTIVE : BoxState.LOCKED, isOpen ? GetNextBoxColor() : null);
        }
        BuyBoxCount = 0; // also shows the price of the first one
    }

    static void ReportStart()
    {
        int battery = (int)Runtime.Current.Get<Machine>().Battery().Level;
        var record = gameplay_info.Instance;
        (record.init_color, record.max_dp) = (GetScrewData(), GetCurrScrewCount());
        AnalyticsManager.LevelStart(WQAnalytic.GetRetryCount() + 1, 0, 0, 0, 0, 0, battery);
        WQAnalytic.LogZEKLevelStart();
    }

    /// <summary>Loads the level, unless there is one in the world already.</summary>
    IEnumerator LoadLevel()
    {
        double start = Runtime.Clock.Time;
        int level = ChooseLevel();
        while ((levelData = TheWorld.GetBelow<LevelData>()) == null)
        {
            levelAsset = LevelFileManager.Instance[level, onlyLoaded: true];
            yield return AddressableUtil.LoadAssetAsync(levelAsset, Place);
            if (TheWorld.GetBelow<LevelData>() != null) continue;
            if (Runtime.Clock.Time - start > maxLoadTime)
            {
                AskToRetry();
                yield break;
            }
            yield return Wait.Seconds(0.5f);
        }
    }

    void Place(Template level) => SafeInvokeUtil.SafeInvoke(() => level.Build().Transform.SetParent(TheWorld.Transform, keepWorld: false));

    void AskToRetry()
    {
        SceneLoader.Instance?.OnSceneLoadReadyEvent(); // otherwise the loading screen would hide the popup
        PopupManager.CreateNewInstance<InfoPopup>(PopupID.InfoPopup)?.Show("No Internet Connection",
            "Please enable your internet connection to continue to the next level.",
            "info_popup_text_title_nointernet", "info_popup_text_content_nointernet", hideToHome: true,
            continueAction: BeginLevel, quitAction: GoHome);
    }

    internal static void GoHome() => SceneLoader.Instance?.LoadScene(SceneName.MenuScene);

    /// <summary>
    /// Returns the number of the level to play. Past the last level, that is the level of the league round or a random one.
    /// </summary>
    int ChooseLevel()
    {
        int level = PlayerStatus.Instance.Level, last = LevelFileManager.Instance.maxLevel;
        return level <= last || level == LevelFileManager.TestLevel ? level : LeagueLevel ?? Runtime.Random.Range(1, last);
    }

    sealed class LevelStart { public DateTime Time = Now; }
}
