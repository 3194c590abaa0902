namespace Velkora.Game.Ui;

/// <summary>Sets up the sound and the layers shared by all scenes, such as popups and effects.</summary>
static class UiSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Add<TextPopupManager>();
        app.Add<MenuSpriteManager>();
        PopupManager.Build().Transform.SetParent(app.Transform);
        SpawnerManager.Build().Transform.SetParent(app.Transform);
        EffectManager.Build().Transform.SetParent(app.Transform);
        ClickPreventer.Build().Transform.SetParent(app.Transform);
        WQTutorialManager.Build().Transform.SetParent(app.Transform);
        AudioAssistant.Build().Transform.SetParent(app.Transform);
        DebugOptions.Register<HapticOptions>();
        if (DebugOptions.IsOn) DebugPanel.Build().Transform.SetParent(app.Transform);
    }
}
