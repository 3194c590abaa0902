namespace Velkora.Game.Teams;

/// <summary>What a screen may note of the player's team.</summary>
public sealed class MyTeamStatus : Component
{
    public string clanName = "";
    public int receivedLiveNum;
}
