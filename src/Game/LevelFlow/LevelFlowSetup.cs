namespace Velkora.Game.LevelFlow;

/// <summary>Sets up ads, purchases and the warning on closing the window.</summary>
static class LevelFlowSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Add<AppsFlyerManager>();
        app.Add<InAppManager>();
        app.Add<ServiceScreens>();
        app.Add(new AdsManager { Overlay = AdsLoading.Build(app) });
        app.Add<AdsLoader>();
        app.Add<CloseWarning>();
        DebugOptions.Register<AdsOptions>();
    }
}
