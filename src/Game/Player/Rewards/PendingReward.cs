namespace Velkora.Game.Player;

/// <summary>Prizes that the player has won but not been credited with yet. Their animation may still be running.</summary>
public sealed class PendingReward
{
    /// <summary>What the prizes were won with.</summary>
    public string source = "";

    public PrizeData[] prizes = [];
}
