namespace Velkora.Game.LevelFlow;

/// <summary>The win streak that a loss ends, and the reward that it had reached.</summary>
public readonly record struct LostStreak(int Wins, int Claim)
{
    /// <summary>The streak that the player would lose now.</summary>
    public static LostStreak AtStake => new(PlayerStatus.Instance.WinStreak, PlayerStatus.Instance.RewardWinStreakClaim);
}
