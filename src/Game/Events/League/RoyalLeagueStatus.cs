namespace Velkora.Game.Events;

/// <summary>What the royal league keeps of the player. It isn't open yet, so nobody has joined it.</summary>
public sealed class RoyalLeagueStatus() : EventStatus(LiveOpsID.Royal_League)
{
    /// <summary>Levels won in the league since the last lost one.</summary>
    public int winStreak;

    /// <summary>The round that the player is in, which stands in place of the level's number.</summary>
    public int round;

    public static RoyalLeagueStatus Instance => SecuredDataSave<RoyalLeagueStatus>.Instance;
}
