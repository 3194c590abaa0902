namespace Velkora.Game.Board;

/// <summary>The object layers of the board, by which rays and overlap tests tell things apart.</summary>
public static class BoardLayer
{
    /// <summary>Screws that sit in a box or a free spot.</summary>
    public const int Seated = 5;

    /// <summary>Screws on their way.</summary>
    public const int Flying = 6;

    public const int Piece = 8;

    /// <summary>Screws on the model, as large as they look.</summary>
    public const int Screw = 9;

    /// <summary>The wider area around them that a finger may hit.</summary>
    public const int WideScrew = 10;

    /// <summary>Pieces that have dropped out of the model: nothing is blocked by them any more.</summary>
    public const int Unblocking = 11;

    public static int Mask(params ReadOnlySpan<int> layers)
    {
        int mask = 0;
        foreach (int layer in layers) mask |= 1 << layer;
        return mask;
    }
}
