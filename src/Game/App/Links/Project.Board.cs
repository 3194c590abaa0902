using Velkora.Game.Board;

namespace Velkora.Game.App;

partial class Project
{
    /// <summary>A screw leaves the model.</summary>
    public static Event<Screw> OnScrewRemoved => Events.Get<Event<Screw>>();

    /// <summary>A piece has dropped out of the model.</summary>
    public static Event<LevelObject> OnLevelObjectRemove => Events.Get<Event<LevelObject>>();

    /// <summary>An open box was tapped.</summary>
    public static Event<Box> OnBoxSelected => Events.Get<Event<Box>>();
}
