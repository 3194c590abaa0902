namespace Velkora.Game.LevelFlow;

/// <summary>What goes on around the levels.</summary>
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
