namespace Velkora.Protocol;

/// <summary>The server functions that a POST request can call.</summary>
public static class HttpCommand
{
    public const string Ping = "p";

    public const string QuickPlay = "quickPlay";
    public const string Login = "login";
    public const string LoginGoogle = "loginGoogle";
    public const string LoginFacebook = "loginFb";
    public const string SyncGoogle = "syncGoogle";
    public const string LinkGoogle = "linkGoogle";
    public const string LinkFacebook = "linkFb";

    public const string PushEvent = "puEv";
    public const string ReadEvent = "rTEv";
    public const string ReadRandomProfiles = "rRU";
}
