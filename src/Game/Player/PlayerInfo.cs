namespace Velkora.Game.Player;

/// <summary>Another player, as shown in lists.</summary>
public sealed class PlayerInfo()
{
    public string name = "", id = "", cc = "";

    /// <summary>Frame and avatar in one number: frame × 1000 + avatar.</summary>
    public int avatarId;

    public int clanId;
    public string clanName = "";
    public int botLevel;

    public PlayerInfo(PlayerData data) : this() => (name, cc) = (data.name, data.cc);

    public PlayerInfo(string name, string id, string cc, int avatarId) : this() =>
        (this.name, this.id, this.cc, this.avatarId) = (name, id, cc, avatarId);
}
