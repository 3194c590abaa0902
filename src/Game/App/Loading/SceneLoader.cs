namespace Velkora.Game.App;

/// <summary>Changes the scene behind a cover that stays until the new one says that it is ready.</summary>
public sealed partial class SceneLoader : Singleton<SceneLoader>
{
    int newestLoad;
    bool isFirstLoad = true, isLoading, forceClose;

    public required LoadingCover Cover { get; init; }

    /// <summary>Raised with the target when a change begins, while the old scene still stands.</summary>
    public Event<SceneName> OnSceneStartChange { get; } = new();

    /// <summary>Raised with the new scene when it has taken the old one's place.</summary>
    public Event<SceneName> OnSceneChange { get; } = new();

    /// <summary>True until the first scene of this run is shown.</summary>
    public static bool firstLoad => Instance?.isFirstLoad ?? true;

    public static bool isQuitting => Runtime.Current.Application.IsQuitting;

    public SceneName curScene { get; private set; } = SceneName.SplashScene;
    public SceneName prevScene { get; private set; }

    /// <summary>One scene is on its way out and the next on its way in. No other load can begin.</summary>
    public bool realLoading { get; private set; }

    /// <summary>The cover hides the scene, and the player can touch nothing.</summary>
    public bool IsLoading
    {
        get => isLoading;
        private set => Cover.Object.Active = isLoading = value;
    }

    public bool IsMenuScene => curScene == SceneName.MenuScene && !IsLoading;
    public bool IsGameScene => curScene == SceneName.GameScene && !IsLoading;

    /// <summary>Does nothing while another change runs. OnLoadDone is called once the new scene is in place.</summary>
    public void LoadScene(SceneName sceneName, Action? OnLoadDone = null) =>
        StartRoutine(IE_LoadScene(sceneName, OnLoadDone), failed: () => GiveUp(sceneName));

    /// <summary>The new scene can be shown.</summary>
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
        if (Runtime.Clock.Scale == 0) Runtime.Clock.Scale = 1; // a pause ends with its scene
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

    /// <summary>The old scene is gone, and the new one can't be built or shown. The way leads home, unless home is broken.</summary>
    void GiveUp(SceneName broken)
    {
        realLoading = false;
        if (broken == SceneName.MenuScene) IsLoading = false;
        else LoadScene(SceneName.MenuScene);
    }

    /// <summary>Shows the new scene, which took so long to come. When it is the first of this run, all that waited for it begins.</summary>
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
        if (IsMenuScene) MenuEvent.HomeAnimationIn.Add(ShowDamageNotice); // home clears the screen before that
        else Runtime.Log.Guard(ShowDamageNotice); // the level can be played without it
    }
}
