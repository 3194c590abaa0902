namespace Velkora.Game.App;

/// <summary>All that lives from the start of the game to its end.</summary>
public static class AppScene
{
    /// <summary>Builds it in the scene that no change of scenes ends. Program and tests begin with this.</summary>
    public static void Build()
    {
        Runtime.Current.Scenes.Register(nameof(SceneName.GameScene), PlayScene.Build);
        var app = new SceneObject("App");
        app.Add<ErrorForwarding>();
        app.Add(new LocalizationManager { availableLanguages = LocalizationManager.Translated(Runtime.Current.Content) });
        var cover = LoadingCover.Build();
        foreach (var layer in (Component[])[PopupManager.Build(), SpawnerManager.Build(), EffectManager.Build(), ClickPreventer.Build(), cover]) layer.Transform.SetParent(app.Transform);
        app.Add(new SceneLoader { Cover = cover });
        app.Add<AdsManager>();
        app.Add<Project>();
        app.Add<TextPopupManager>();
        app.Add<CoroutineHandler>();
        app.Add<TimeFromToGoogle>();
        app.Add<AsynDateTime>();
        app.Add<TimeTicker>();
        app.Add<FirebaseRemote>();
        app.Add<MenuEvent>();
        app.Add<SignInManager>();
        app.Add<UserAssistant>();
        app.Add<LevelAssistant>();
        app.Add<FirebaseManager>();
        app.Add<WQAnalytic>();
        AudioAssistant.Build().Transform.SetParent(app.Transform);
        Runtime.Current.Scenes.Persistent.Add(app);
    }
}
