namespace Velkora.Game.Events;

/// <summary>The timed events. None has a manager yet.</summary>
static class EventsSetup
{
    public static void AddTo(SceneObject app) { }
}
