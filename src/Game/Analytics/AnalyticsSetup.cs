namespace Velkora.Game.Analytics;

static class AnalyticsSetup
{
    /// <summary>Starts reporting errors. Must be called before all other setup, so that errors in that are reported too.</summary>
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
