namespace Velkora.Protocol;

public sealed class PingReq() : RequestBase(WSCommand.PING);

public sealed class PingRes : ResponseBase<PingData>;

/// <summary>The server's time, in seconds since 1970.</summary>
public sealed class PingData
{
    public int ti;

    public int Time => ti;
}

public sealed class LoginReq(string userId, string userName, int avatar, string token, string countryCode) : RequestBase(WSCommand.LOGIN)
{
    public string k = userId;
    public string n = userName;
    public int a = avatar;
    public string i = token;
    public string cc = countryCode;
}

public sealed class LoginRes : ResponseBase<LoginData>;

/// <summary>The player's name on the server.</summary>
public sealed class LoginData
{
    public string n = "";

    public string Name => n;
}

public sealed class LogoutReq() : RequestBase(WSCommand.LOGOUT);

public sealed class LogoutRes : ResponseBase;

public sealed class ReadConfigReq() : RequestBase(WSCommand.READ_CONFIG);

public sealed class ReadConfigRes : ResponseBase<ReadConfigDataRes>;

public sealed class ReadConfigDataRes;
