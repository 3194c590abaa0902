namespace Velkora.Game.Player;

/// <summary>Another player, as lists show one.</summary>
public sealed class PlayerInfo
{
    public string name = "", id = "", cc = "";

    /// <summary>Frame and avatar in one number: frame × 1000 + avatar.</summary>
    public int avatarId;

    public int clanId;
    public string clanName = "";
    public int botLevel;
}
