namespace Velkora.Game.Config;

/// <summary>Adds the values that can be changed remotely.</summary>
static class ConfigSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Add<FirebaseRemote>();
        DebugOptions.Register<GroupOptions>();
    }
}
