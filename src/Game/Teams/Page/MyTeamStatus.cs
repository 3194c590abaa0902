namespace Velkora.Game.Teams;

/// <summary>Lets a screen store facts about the player's team.</summary>
public sealed class MyTeamStatus : Component
{
    public string clanName = "";
    public int receivedLiveNum;
}
