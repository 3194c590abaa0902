using Velkora.Game.Director;

namespace Velkora.Game.Board;

// From the level's file to the first move.
public sealed partial class ScrewGameManager
{
    const int initialActiveBoxCount = 2;

    /// <summary>Seconds of failed loading before the player is told.</summary>
    const float maxLoadTime = 5;

    AssetReference<Template>? levelAsset;

    /// <summary>When the last level was ready to be played, in UTC. Before the first one, when this is first asked for.</summary>
    public static DateTime startLevelTime
    {
        get => Runtime.Current.Get<LevelStart>().Time;
        private set => Runtime.Current.Get<LevelStart>().Time = value;
    }

    static DateTime Now => Runtime.Current.Device.UtcNow;

    /// <summary>Starts the level anew.</summary>
    public void RestartLevel()
    {
        if (SceneLoader.Instance is { } loader) loader.LoadScene(SceneName.GameScene);
        else Runtime.Scenes.Load(Object.Scene!.Name);
    }

    /// <summary>This level won't be played again soon.</summary>
    public void ReleaseLevel() => AddressableUtil.ReleaseAddressableIfNoUses(levelAsset);

    /// <summary>A level that can't begin leads home, or it would hide behind the cover for good.</summary>
    void BeginLevel() => StartRoutine(InitLevel(), failed: () => StartRoutine(LeaveAfterFailedStart()));

    /// <summary>A level that was loaded ahead begins, and fails, while its scene still comes in, when no other load can begin.</summary>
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
        BuyBoxCount = 0; // also shows what the first one costs
    }

    static void ReportStart()
    {
        int battery = (int)Runtime.Current.Get<Machine>().Battery().Level;
        var record = gameplay_info.Instance;
        (record.init_color, record.max_dp) = (GetScrewData(), GetCurrScrewCount());
        AnalyticsManager.LevelStart(WQAnalytic.GetRetryCount() + 1, 0, 0, 0, 0, 0, battery);
        WQAnalytic.LogZEKLevelStart();
    }

    /// <summary>A level that somebody has placed already is played as it is.</summary>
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
        SceneLoader.Instance?.OnSceneLoadReadyEvent(); // the popup must not be hidden by what covers the load
        PopupManager.CreateNewInstance<InfoPopup>(PopupID.InfoPopup)?.Show("No Internet Connection",
            "Please enable your internet connection to continue to the next level.",
            "info_popup_text_title_nointernet", "info_popup_text_content_nointernet", hideToHome: true,
            continueAction: BeginLevel, quitAction: GoHome);
    }

    internal static void GoHome() => SceneLoader.Instance?.LoadScene(SceneName.MenuScene);

    /// <summary>Past the last level, any of them comes again.</summary>
    int ChooseLevel()
    {
        int level = PlayerStatus.Instance.Level, last = LevelFileManager.Instance.maxLevel;
        return level <= last || level == LevelFileManager.TestLevel ? level : LeagueLevel ?? Runtime.Random.Range(1, last);
    }

    sealed class LevelStart { public DateTime Time = Now; }
}
