namespace Velkora.Game.Board;

/// <summary>The object layers of the board, which raycasts and overlap tests use as filters.</summary>
public static class BoardLayer
{
    /// <summary>Screws that sit in a box or a free spot.</summary>
    public const int Seated = 5;

    /// <summary>Screws in flight.</summary>
    public const int Flying = 6;

    public const int Piece = 8;

    /// <summary>Screws on the model, with colliders of their visible size.</summary>
    public const int Screw = 9;

    /// <summary>The enlarged hit areas of the screws on the model, which make them easier to tap.</summary>
    public const int WideScrew = 10;

    /// <summary>Pieces that have dropped off the model and no longer block any screw.</summary>
    public const int Unblocking = 11;

    public static int Mask(params ReadOnlySpan<int> layers)
    {
        int mask = 0;
        foreach (int layer in layers) mask |= 1 << layer;
        return mask;
    }
}
