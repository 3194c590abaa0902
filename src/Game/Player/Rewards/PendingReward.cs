namespace Velkora.Game.Player;

/// <summary>Prizes that the player has won, and may still see flying.</summary>
public sealed class PendingReward
{
    /// <summary>What they were won by.</summary>
    public string source = "";

    public PrizeData[] prizes = [];
}
