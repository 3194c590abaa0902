namespace Velkora.Game.Events;

/// <summary>Sets up the timed events, which are listed in <see cref="EventRegistry"/>.</summary>
static class EventsSetup
{
    public static void AddTo(SceneObject app)
    {
        app.Add<SequenceManager>();
        app.Add<DailyTaskStarter>();
        DebugOptions.Register<DailyTaskOptions>();
        DebugOptions.Register<SurvivalOptions>();
        DebugOptions.Register<WeeklyOptions>();
    }
}
