namespace Velkora.Game.App;

/// <summary>Changes scenes behind a cover, which stays until the new scene reports that it is ready.</summary>
public sealed partial class SceneLoader : Singleton<SceneLoader>
{
    int newestLoad;
    bool isFirstLoad = true, isLoading, forceClose;

    public required LoadingCover Cover { get; init; }

    /// <summary>Raised when a scene change begins, with the new scene. The old scene still exists at that point.</summary>
    public Event<SceneName> OnSceneStartChange { get; } = new();

    /// <summary>Raised when the new scene has replaced the old one.</summary>
    public Event<SceneName> OnSceneChange { get; } = new();

    /// <summary>True until the first scene of this run is shown.</summary>
    public static bool firstLoad => Instance?.isFirstLoad ?? true;

    public static bool isQuitting => Runtime.Current.Application.IsQuitting;

    public SceneName curScene { get; private set; } = SceneName.SplashScene;
    public SceneName prevScene { get; private set; }

    /// <summary>True while one scene is being replaced by another. No other load can start during that time.</summary>
    public bool realLoading { get; private set; }

    /// <summary>True while the cover hides the scene and blocks input.</summary>
    public bool IsLoading
    {
        get => isLoading;
        private set => Cover.Object.Active = isLoading = value;
    }

    public bool IsMenuScene => curScene == SceneName.MenuScene && !IsLoading;
    public bool IsGameScene => curScene == SceneName.GameScene && !IsLoading;

    /// <summary>
    /// Loads a scene. Does nothing while another load is in progress. OnLoadDone is called once the new scene is in place.
    /// </summary>
    public void LoadScene(SceneName sceneName, Action? OnLoadDone = null) =>
        StartRoutine(IE_LoadScene(sceneName, OnLoadDone), failed: () => GiveUp(sceneName));

    /// <summary>Called by the new scene when it is ready to be shown.</summary>
    public void OnSceneLoadReadyEvent() => forceClose = true;

    public IEnumerator IE_LoadScene(SceneName sceneName, Action? OnLoadDone = null)
    {
        WQAnalytic.DataBucketLoadingStart($"{sceneName}");
        var began = Runtime.Device.Uptime;
        if (realLoading) yield break;
        if (!Runtime.Scenes.Knows(sceneName.ToString()))
        {
            Runtime.Log.Error($"There is no scene named {sceneName}");
            yield break;
        }

        int load = ++newestLoad;
        ClickPreventer.Instance!.HideAll();
        realLoading = true;
        Cover.LiftBy(BannerShare);
        Cover.ShowsProgress = isFirstLoad;
        IsLoading = true;
        OnSceneStartChange.SafeInvoke(sceneName);
        forceClose = false;
        if (Runtime.Clock.Scale == 0) Runtime.Clock.Scale = 1; // a pause ends with the scene it was in
        if (FirebaseRemote.ForceInternet) yield return IE_CheckForceInternet();

        var change = Runtime.Scenes.Load(sceneName.ToString());
        yield return change;
        if (change.Error != null)
        {
            GiveUp(sceneName);
            yield break;
        }
        OnLoadDone.SafeInvoke();
        AddressableUtil.ReleasePendingTrackers();
        UnusedMemory.Release();
        realLoading = false;
        (prevScene, curScene) = (curScene, sceneName);
        OnSceneChange.SafeInvoke(sceneName);

        while (!forceClose && load == newestLoad) yield return null;
        if (load == newestLoad) Uncover(Runtime.Device.Uptime - began);
    }

    /// <summary>
    /// Called when the old scene is gone but the new one can't be built or shown. Loads the menu scene instead, unless that is
    /// the broken one.
    /// </summary>
    void GiveUp(SceneName broken)
    {
        realLoading = false;
        if (broken == SceneName.MenuScene) IsLoading = false;
        else LoadScene(SceneName.MenuScene);
    }

    /// <summary>
    /// Shows the new scene, and reports how long it took to load. For the first scene of a run, also starts everything that was
    /// waiting for it.
    /// </summary>
    void Uncover(TimeSpan time)
    {
        WQAnalytic.g_sceneLoaded(curScene, (int)time.TotalSeconds);
        WQAnalytic.DataBucketLoadingFinish($"{curScene}", is_load: true, (int)time.TotalMilliseconds);
        if (isFirstLoad)
        {
            WQAnalytic.g_startDay();
            AnalyticsManager.SessionEvent(0);
            StartAds();
        }
        isFirstLoad = false;
        IsLoading = false;
        if (IsMenuScene) MenuEvent.HomeAnimationIn.Add(ShowDamageNotice); // home closes all popups before that
        else Runtime.Log.Guard(ShowDamageNotice); // an error here mustn't affect the level
    }
}
