namespace Velkora.Game.Board;

/// <summary>The z-order of the play view, from the model at 0 to the lessons on top of everything.</summary>
public static class BoardOrder
{
    /// <summary>Boxes, free spots and tray.</summary>
    public const int Strips = 10;

    public const int SeatedScrews = 20;

    /// <summary>The lids that close over the screws in the boxes.</summary>
    public const int Lids = 30;

    public const int FlyingScrews = 40;

    /// <summary>The boosters' tools, which share the order of the flying screws.</summary>
    public const int Tools = FlyingScrews;

    /// <summary>The top row is above the dimmer, so that the screw counter and the pause button stay bright.</summary>
    public const int Dimmer = 50, TopRow = 60;

    public const int Lessons = 70;
}
