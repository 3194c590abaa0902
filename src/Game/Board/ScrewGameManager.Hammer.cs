namespace Velkora.Game.Board;

public sealed partial class ScrewGameManager
{
    /// <summary>The hammer waits for a piece.</summary>
    public bool IsUsingHammer { get; set; }

    /// <summary>Smashes the piece: its screws go into boxes of their colours, or into the tray.</summary>
    public void UseHammer(LevelObject piece)
    {
        IsUsingHammer = false;
        piece.RemoveAllScrew(freeSpotStorage);
    }
}
