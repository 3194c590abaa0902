namespace Velkora.Game.Director;

/// <summary>What chooses the levels.</summary>
static class DirectorSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Add<LevelAssistant>();
        DebugOptions.Register<DirectorOptions>();
    }
}
