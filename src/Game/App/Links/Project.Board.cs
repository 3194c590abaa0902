using Velkora.Game.Board;

namespace Velkora.Game.App;

partial class Project
{
    /// <summary>Raised when a screw leaves the model.</summary>
    public static Event<Screw> OnScrewRemoved => Events.Get<Event<Screw>>();

    /// <summary>Raised when a piece has dropped out of the model.</summary>
    public static Event<LevelObject> OnLevelObjectRemove => Events.Get<Event<LevelObject>>();

    /// <summary>Raised when the player taps an open box.</summary>
    public static Event<Box> OnBoxSelected => Events.Get<Event<Box>>();
}
