using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>The credentials of the player's account on one server. No other server gets to see them.</summary>
public sealed class BackendAccount
{
    [Stored] string token = "";

    /// <summary>The account for the server in use. A new account has a random, secret id and no token yet.</summary>
    public static BackendAccount Current
    {
        get
        {
            if (!All.TryGetValue(Server, out var account) || account == null) All[Server] = account = new BackendAccount();
            return account;
        }
    }

    [field: Stored] public string Id { get; private set; } = $"{Guid.NewGuid():N}";
    [field: Stored] public SignInType Type { get; private set; }

    /// <summary>The token. Empty if there is none, or if the key that it was encrypted with is lost.</summary>
    public string Token => token == "" ? "" : Runtime.Current.Secrets.Unprotect(token) ?? "";

    static Dictionary<string, BackendAccount> All => DataSave<BackendAccounts>.Instance.byServer;
    static string Server => Runtime.Current.Http.Server?.Name ?? "";

    public static void Store(string id, string token, SignInType type)
    {
        All[Server] = new BackendAccount { Id = id, token = Runtime.Current.Secrets.Protect(token), Type = type };
        BackendAccounts.Save();
    }

    /// <summary>Drops the account. Called when the server doesn't know it or rejects its token.</summary>
    public static void Drop()
    {
        All.Remove(Server);
        BackendAccounts.Save();
    }

    public void ApplyTo(PlayerStatus player)
    {
        if ((player.Id, player.Token, player.AccountType) != (Id, Token, Type)) player.SetAccount(Id, Token, Type);
    }
}
