using System.Globalization;

namespace Velkora.Protocol;

/// <summary>What the game tells the server about itself when it signs in.</summary>
public readonly record struct ClientInfo(string? Version, string? DeviceName);

public abstract class SignInRequest(string command, ClientInfo client) : HttpRequestBase(command, typeof(SignInResponse))
{
    public int platformId = 1;
    public int appVer = Hundredths(client.Version);
    public string device = client.DeviceName ?? "UNKNOWN";

    public static int GetPlatfornId() =>
        OperatingSystem.IsAndroid() ? 1 : OperatingSystem.IsIOS() ? 2 : OperatingSystem.IsBrowser() ? 3 : -1;

    static int Hundredths(string? version) =>
        decimal.TryParse(version, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out decimal number)
        && number <= int.MaxValue / 100 ? (int)(number * 100) : -1;
}

public sealed class QuickPlayRequest(string id, ClientInfo client) : SignInRequest(HttpCommand.QuickPlay, client)
{
    public string id = id;
}

public sealed class TokenSignInRequest(string id, string token, ClientInfo client) : SignInRequest(HttpCommand.Login, client)
{
    public string id = id;
    public string token = token;
}

public sealed class GoogleRequest(string id, string token, ClientInfo client) : SignInRequest(HttpCommand.LoginGoogle, client)
{
    public string id = id;
    public string googleToken = token;
}

public sealed class SyncGoogleRequest(string id, string token, ClientInfo client) : SignInRequest(HttpCommand.SyncGoogle, client)
{
    public string id = id;
    public string googleToken = token;
}

public sealed class FacebookRequest(string id, string token, ClientInfo client) : SignInRequest(HttpCommand.LoginFacebook, client)
{
    public string id = id;
    public string fbToken = token;
}
