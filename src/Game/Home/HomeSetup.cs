namespace Velkora.Game.Home;

/// <summary>The scene between the levels.</summary>
static class HomeSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Runtime.Scenes.Register(nameof(SceneName.MenuScene), MenuScene.Build);
        DebugOptions.Register<HomeOptions>();
    }
}
