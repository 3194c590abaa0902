namespace Velkora.Game.Teams;

/// <summary>Facts about the player's team that a screen can store. The game doesn't use it.</summary>
public sealed class MyTeamStatus : Component
{
    public string clanName = "";
    public int receivedLiveNum;
}
