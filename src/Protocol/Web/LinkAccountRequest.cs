namespace Velkora.Protocol;

/// <summary>Links another sign-in method to the player's existing account.</summary>
public abstract class LinkAccountRequest(string command, string linkedId, string linkedToken)
    : HttpRequestBase(command, typeof(SignInResponse))
{
    public string linkedId = linkedId;
    public string linkedToken = linkedToken;
}

public sealed class LinkGoogleRequest(string googleId, string googleToken, string linkedId, string linkedToken)
    : LinkAccountRequest(HttpCommand.LinkGoogle, linkedId, linkedToken)
{
    public string googleId = googleId;
    public string googleToken = googleToken;
}

public sealed class LinkFacebookRequest(string fbId, string fbToken, string linkedId, string linkedToken)
    : LinkAccountRequest(HttpCommand.LinkFacebook, linkedId, linkedToken)
{
    public string fbId = fbId;
    public string fbToken = fbToken;
}

public sealed class LinkDeviceRequest() : LinkAccountRequest("", "", "")
{
    public string id = "";
}
