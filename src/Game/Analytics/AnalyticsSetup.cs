namespace Velkora.Game.Analytics;

/// <summary>What reports how the game is played.</summary>
static class AnalyticsSetup
{
    /// <summary>Comes before all others, to hear also of what fails in their creation.</summary>
    public static void ForwardErrorsOf(SceneObject app) => app.Add<ErrorForwarding>();

    public static void AddTo(SceneObject app)
    {
        app.Add<FirebaseManager>();
        app.Add<FirebaseMessage>();
        app.Add<WQAnalytic>();
        app.Add<LifetimeTrackManager>();
        app.Add<AnalyticsManager>();
    }
}
