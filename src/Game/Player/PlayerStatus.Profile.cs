using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>Who the player is.</summary>
partial class PlayerStatus
{
    [Stored] string id = "", token = "", wsToken = "";

    /// <summary>The name by which the server knows the player. Until it gives one, a random one serves.</summary>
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

    /// <summary>The player has chosen the name.</summary>
    [field: Stored] public bool HasRename { get; set => Set(ref field, value); }

    /// <summary>The player's picture and its frame in one number: frame × 1000 + avatar.</summary>
    [field: Stored] public int FrameAvatar { get; set => Set(ref field, value); }

    public int Avatar { get => FrameAvatar % MenuSpriteManager.FrameStep; set => SetPicture(Frame, value); }
    public int Frame { get => FrameAvatar / MenuSpriteManager.FrameStep; set => SetPicture(value, Avatar); }

    /// <summary>Two small letters, once it is known.</summary>
    [field: Stored] public string Country { get; set => Set(ref field, value); } = "";

    [field: Stored] public string Address { get; set => Set(ref field, value); } = "";
    [field: Stored] public string AvatarUrl { get; set => Set(ref field, value); } = "";
    [field: Stored] public bool IsActive { get; set => Set(ref field, value); }
    [field: Stored] public SignInType AccountType { get; set => Set(ref field, value); }

    /// <summary>What the server wants to see at the next sign-in. It is kept sealed, as it opens the account.</summary>
    public string Token { get => Decrypt(token); set => Set(ref token, Encrypt(value)); }

    public string WsToken { get => Decrypt(wsToken); set => Set(ref wsToken, Encrypt(value)); }

    public void UpdateSignInData(SignInData data) => SetAccount(data.id, data.token, (SignInType)data.aT);

    public void SetAccount(string id, string token, SignInType type)
    {
        (this.id, this.token) = (id, Encrypt(token));
        AccountType = type;
    }

    /// <summary>Takes over a profile as a whole.</summary>
    public void SetProperties(string playerName, string id, int avatar, int level, int cp) =>
        (PlayerName, Id, FrameAvatar, this.level, Cp) = (playerName, id, avatar, level, cp);

    void SetPicture(int frame, int avatar)
    {
        FrameAvatar = frame * MenuSpriteManager.FrameStep + avatar;
        OnVariableChange.SafeInvoke();
    }

    static string Encrypt(string text) => text == "" ? "" : Runtime.Current.Secrets.Protect(text);
    static string Decrypt(string text) => text == "" ? "" : Runtime.Current.Secrets.Reveal(text) ?? "";
}
