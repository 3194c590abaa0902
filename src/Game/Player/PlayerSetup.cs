namespace Velkora.Game.Player;

/// <summary>The player's account and data.</summary>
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
