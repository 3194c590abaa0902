namespace Velkora.Game.Events;

/// <summary>The timed events. Which there are stands in <see cref="EventRegistry"/>.</summary>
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
