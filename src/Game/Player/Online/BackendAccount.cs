using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>What opens the player's account on one server. No other server gets to see it.</summary>
public sealed class BackendAccount
{
    [Stored] string token = "";

    /// <summary>The one for the server in use. A new one has a random id, which nobody else knows, and no token yet.</summary>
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

    /// <summary>Empty, too, when the key that has sealed it is lost.</summary>
    public string Token => token == "" ? "" : Runtime.Current.Secrets.Reveal(token) ?? "";

    static Dictionary<string, BackendAccount> All => DataSave<BackendAccounts>.Instance.byServer;
    static string Server => Runtime.Current.Http.Server?.Name ?? "";

    public static void Store(string id, string token, SignInType type)
    {
        All[Server] = new BackendAccount { Id = id, token = Runtime.Current.Secrets.Protect(token), Type = type };
        BackendAccounts.Save();
    }

    /// <summary>The server doesn't know it, or doesn't believe it.</summary>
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
