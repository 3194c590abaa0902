namespace Velkora.Game.Config;

/// <summary>The values that can be tuned from afar.</summary>
static class ConfigSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Add<FirebaseRemote>();
        DebugOptions.Register<GroupOptions>();
    }
}
