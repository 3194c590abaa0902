using Velkora.Protocol;

namespace Velkora.Game.Player;

// Sign-in with an account from another service.
partial class SignInManager
{
    const string SocialBlocker = "SignService";

    public Event OnLinkFailed { get; } = new();

    /// <summary>
    /// Signs in with an account from another service, and links the player's current account to it. Nothing is pushed to the server until
    /// the account's save has been loaded.
    /// </summary>
    public void SendSignInRequest(SignInType type, string id, string token)
    {
        if (type is not (SignInType.Facebook or SignInType.Google)) return;
        ServerDataSave.BlockServerData(SocialBlocker);
        Listen(ServerDataSave.OnServerDataLoaded, Unblock);

        var (ownId, ownToken) = (PlayerStatus.Instance.Id, PlayerStatus.Instance.Token);
        SignInRequest signIn = type == SignInType.Google ? new GoogleRequest(id, token, Client) : new FacebookRequest(id, token, Client);
        LinkAccountRequest link = type == SignInType.Google
            ? new LinkGoogleRequest(id, token, ownId, ownToken)
            : new LinkFacebookRequest(id, token, ownId, ownToken);
        SendLoginRequest(signIn, whenFailed: _ => Unblock(), whenSignedIn: data =>
        {
            if (data.id == id) SendLoginRequest(link, linked => OnLinked(type, linked), _ => OnLinkFailed.SafeInvoke());
        });
    }

    void OnLinked(SignInType type, SignInData data)
    {
        BackendAccount.Store(data.id, data.token, type);
        PlayerStatus.Instance.AccountType = type;
        OnLoginSuccess.SafeInvoke();
    }

    static void Unblock()
    {
        ServerDataSave.OnServerDataLoaded.Remove(Unblock);
        ServerDataSave.UnblockServerData(SocialBlocker);
    }
}
