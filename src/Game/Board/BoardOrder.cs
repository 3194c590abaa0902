namespace Velkora.Game.Board;

/// <summary>What covers what in the play view, from the model at 0 to the lessons over everything.</summary>
public static class BoardOrder
{
    /// <summary>Boxes, free spots and tray.</summary>
    public const int Strips = 10;

    public const int SeatedScrews = 20;

    /// <summary>The lids that close over them.</summary>
    public const int Lids = 30;

    public const int FlyingScrews = 40;

    /// <summary>The tools of the boosters are among them.</summary>
    public const int Tools = FlyingScrews;

    /// <summary>What darkens the board leaves the counter and the way to a pause above it.</summary>
    public const int Dimmer = 50, TopRow = 60;

    public const int Lessons = 70;
}
