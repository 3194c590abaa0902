namespace Velkora.Game.Home;

/// <summary>Registers the menu scene, which comes between the levels.</summary>
static class HomeSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Runtime.Scenes.Register(nameof(SceneName.MenuScene), MenuScene.Build);
        DebugOptions.Register<HomeOptions>();
    }
}
