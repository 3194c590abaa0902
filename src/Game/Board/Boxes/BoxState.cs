namespace Velkora.Game.Board;

public enum BoxState
{
    /// <summary>No colour is left for this box. It takes no screws for the rest of the level.</summary>
    EMPTY,
    /// <summary>Closed until the player opens it.</summary>
    LOCKED,
    /// <summary>Takes screws of its colour.</summary>
    ACTIVE,
    /// <summary>Full, and about to leave the row.</summary>
    DISABLED,
}
