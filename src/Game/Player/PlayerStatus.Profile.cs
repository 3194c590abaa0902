using Velkora.Protocol;

namespace Velkora.Game.Player;

// Who the player is.
partial class PlayerStatus
{
    [Stored] string id = "", token = "", wsToken = "";

    /// <summary>The player's id on the server. Until the server assigns one, it is random.</summary>
    public string Id
    {
        get
        {
            if (id == "") Id = $"{Guid.NewGuid():N}";
            return id;
        }
        set => Set(ref id, value);
    }

    [field: Stored] public string PlayerName { get; set => Set(ref field, value, raise: true); } = "Unnamed";

    /// <summary>Whether the player has chosen their name, or got it back from the server.</summary>
    [field: Stored] public bool HasRename { get; set => Set(ref field, value); }

    /// <summary>The player's picture and its frame in one number: frame × 1000 + avatar.</summary>
    [field: Stored] public int FrameAvatar { get; set => Set(ref field, value); }

    public int Avatar { get => FrameAvatar % MenuSpriteManager.FrameStep; set => SetPicture(Frame, value); }
    public int Frame { get => FrameAvatar / MenuSpriteManager.FrameStep; set => SetPicture(value, Avatar); }

    /// <summary>The player's country, as two lower-case letters. Empty until it is known.</summary>
    [field: Stored] public string Country { get; set => Set(ref field, value); } = "";

    [field: Stored] public string Address { get; set => Set(ref field, value); } = "";
    [field: Stored] public string AvatarUrl { get; set => Set(ref field, value); } = "";
    [field: Stored] public bool IsActive { get; set => Set(ref field, value); }
    [field: Stored] public SignInType AccountType { get; set => Set(ref field, value); }

    /// <summary>The token for the next sign-in. It is stored encrypted, because it gives access to the account.</summary>
    public string Token { get => Decrypt(token); set => Set(ref token, Encrypt(value)); }

    public string WsToken { get => Decrypt(wsToken); set => Set(ref wsToken, Encrypt(value)); }

    public void UpdateSignInData(SignInData data) => SetAccount(data.id, data.token, (SignInType)data.aT);

    public void SetAccount(string id, string token, SignInType type)
    {
        (this.id, this.token) = (id, Encrypt(token));
        AccountType = type;
    }

    /// <summary>Replaces the whole profile.</summary>
    public void SetProperties(string playerName, string id, int avatar, int level, int cp) =>
        (PlayerName, Id, FrameAvatar, this.level, Cp) = (playerName, id, avatar, level, cp);

    void SetPicture(int frame, int avatar)
    {
        FrameAvatar = frame * MenuSpriteManager.FrameStep + avatar;
        OnVariableChange.SafeInvoke();
    }

    static string Encrypt(string text) => text == "" ? "" : Runtime.Current.Secrets.Protect(text);
    static string Decrypt(string text) => text == "" ? "" : Runtime.Current.Secrets.Unprotect(text) ?? "";
}
