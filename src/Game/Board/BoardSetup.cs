namespace Velkora.Game.Board;

/// <summary>Registers the scene in which levels are played, and its debug options.</summary>
static class BoardSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Runtime.Scenes.Register(nameof(SceneName.GameScene), PlayScene.Build);
        DebugOptions.Register<BoardOptions>();
    }
}
