namespace Velkora.Game.App;

/// <summary>Adds what everything else depends on: texts, scene loading, events, coroutines, time and notifications.</summary>
static class AppSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Add(new LocalizationManager { availableLanguages = LocalizationManager.Translated(app.Runtime.Content) });
        var cover = LoadingCover.Build();
        cover.Transform.SetParent(app.Transform);
        app.Add(new SceneLoader { Cover = cover });
        app.Add<Project>();
        app.Add<CoroutineHandler>();
        app.Add<TimeFromToGoogle>();
        app.Add<AsynDateTime>();
        app.Add<TimeTicker>();
        app.Add<AttPermissionRequest>();
        DebugOptions.Register<TimeOptions>();
        app.Add<GameNotificationsManager>();
    }
}
