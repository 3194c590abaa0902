namespace Velkora.Game.LevelFlow;

/// <summary>The wins in a row that a loss ends, and the reward that they had reached.</summary>
public readonly record struct LostStreak(int Wins, int Claim)
{
    /// <summary>What the player would lose now.</summary>
    public static LostStreak AtStake => new(PlayerStatus.Instance.WinStreak, PlayerStatus.Instance.RewardWinStreakClaim);
}
