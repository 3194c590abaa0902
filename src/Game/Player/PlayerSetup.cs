namespace Velkora.Game.Player;

static class PlayerSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Add<Connection>();
        app.Add<SignInManager>();
        app.Add<FlagManager>();
        app.Add<UserAssistant>();
        DebugOptions.Register<PlayerOptions>();
    }
}
