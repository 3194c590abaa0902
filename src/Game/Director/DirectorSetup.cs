namespace Velkora.Game.Director;

/// <summary>Sets up the choice of levels and its debug options.</summary>
static class DirectorSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Add<LevelAssistant>();
        DebugOptions.Register<DirectorOptions>();
    }
}
