namespace Velkora.Game.Board;

/// <summary>The scene in which levels are played.</summary>
static class BoardSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Runtime.Scenes.Register(nameof(SceneName.GameScene), PlayScene.Build);
        DebugOptions.Register<BoardOptions>();
    }
}
