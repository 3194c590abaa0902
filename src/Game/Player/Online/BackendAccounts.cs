namespace Velkora.Game.Player;

/// <summary>The player's account on each server that the game has played against. It outlasts a reset of all other records.</summary>
public sealed class BackendAccounts
{
    public Dictionary<string, BackendAccount> byServer = [];
}
