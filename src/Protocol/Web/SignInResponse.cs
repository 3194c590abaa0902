namespace Velkora.Protocol;

public enum SignInType { None, Facebook, Google, Apple, QuickPlay, GooglePlayGame }

public sealed class SignInResponse : HttpResponseBase
{
    public SignInData? data;
}

public sealed class SignInData : HttpResData
{
    public long lastSave;
    public string id = "";
    public string[] wsUrls = [];
    public string name = "";
    public int seqId;
    public int avatar;
    public string token = "";

    /// <summary>1 for a new account, which gets its name from the server.</summary>
    public int isNew;

    /// <summary>The type of the account, as a <see cref="SignInType"/>.</summary>
    public int aT;
}

public sealed class WSUrls
{
    public string listUrl { get; set; } = "";
}
