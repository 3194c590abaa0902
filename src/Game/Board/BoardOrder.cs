namespace Velkora.Game.Board;

/// <summary>What covers what in the play view, from the model at 0 to the screws on their way over all strips.</summary>
public static class BoardOrder
{
    /// <summary>Boxes, free spots and tray.</summary>
    public const int Strips = 10;

    public const int SeatedScrews = 20;

    /// <summary>The lids that close over them, and whatever else lies over the screws.</summary>
    public const int Lids = 30;

    public const int FlyingScrews = 40;
}
