using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>
/// Signs the player in, and keeps them so. A posted request gives a token and the socket's address; the login over that socket
/// follows, and follows again whenever it has been closed.
/// </summary>
public sealed partial class SignInManager : Singleton<SignInManager>, IUpdate
{
    const float checkLoginDuration = 5;
    const int MaxLoginTime = 10;

    /// <summary>For trials: the id to sign in with while the player has no account.</summary>
    public string quickIdTest = "";

    SignInData? signInData;
    LoginReq? newestLogin;
    Routine? checkReconnectRoutine;
    float checkLoginTimer;
    int loginTime;

    /// <summary>Raised after each login, the first of a run and every one after the connection was lost.</summary>
    public Event OnLoginSuccess { get; } = new();

    /// <summary>Nothing raises it: the cloud save has its own.</summary>
    public Event OnServerDataLoaded { get; } = new();

    /// <summary>The player has been logged in, at some time of this run.</summary>
    public bool InitFinished { get; private set; }

    public bool IsLoggedIn { get; private set; }
    public bool isLoggingIn { get; private set; }

    static Connection ServerConnection => Connection.Instance!;
    static ClientInfo Client => new(AppSettings.Version, Environment.MachineName);

    public void UpdatePlayerStatus() => PlayerStatus.Instance.FirstSignInTime = DateTimeUtils.ToInt(AsynDateTime.GoogleNow);

    public void GetCountry() => StartRoutine(CountryLookup.LookUpQuietly());

    /// <summary>Begins an attempt, which has ten seconds.</summary>
    public void LoginInGame()
    {
        isLoggingIn = true;
        SignInFromRecord();
        CheckReconnect(MaxLoginTime);
    }

    /// <summary>For trials: forgets the player, and becomes another one.</summary>
    public void LoginWithId(string id)
    {
        quickIdTest = id;
        ServerDataSave.ServerLevel = 0;
        UserAssistant.ClearAll();
        PlayerStatus.Instance.AccountType = SignInType.None;
        UpdatePlayerStatus();
        LoginInGame();
        SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
    }

    /// <summary>Ends an attempt that takes too long. The seconds of those that didn't count towards the next.</summary>
    public void CheckReconnect(int maxLoginTime)
    {
        checkReconnectRoutine?.Stop();
        checkReconnectRoutine = StartRoutine(Watch());

        IEnumerator Watch()
        {
            for (; isLoggingIn && loginTime < maxLoginTime; loginTime++) yield return WaitForSecondsCache.Get(1);
            if (isLoggingIn) (loginTime, isLoggingIn) = (0, false);
        }
    }

    /// <summary>Tries again every five seconds. A closed socket is the connection's to open, and the login follows that.</summary>
    public void Update()
    {
        if (!Connection.IsReachable) return;
        checkLoginTimer += Runtime.Clock.Delta;
        if (checkLoginTimer < checkLoginDuration) return;
        checkLoginTimer = 0;
        if (IsLoggedIn || isLoggingIn) return;
        if (signInData == null) LoginInGame();
        else if (ServerConnection.isConnected) LogInOverSocket(whenRefused: LoginInGame);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Listen(OnLoginSuccess, () => (isLoggingIn, InitFinished, IsLoggedIn) = (false, true, true));
    }

    protected override void OnStart()
    {
        UpdatePlayerStatus();
        GetCountry();
        LoginInGame();
    }

    void SignInFromRecord()
    {
        var player = PlayerStatus.Instance;
        bool isTrial = quickIdTest != "" && player.AccountType is not (SignInType.QuickPlay or SignInType.Facebook or SignInType.Google);
        if (!isTrial) BackendAccount.Current.ApplyTo(player);
        if (player.AccountType is SignInType.Facebook or SignInType.Google) return;
        var request = new QuickPlayRequest(isTrial ? quickIdTest : player.Id, Client);
        SendLoginRequest(request, whenFailed: status =>
        {
            if (status is HttpResStatus.USER_NOT_FOUND or HttpResStatus.TOKEN_INVALID) GiveUpAccount(request.id);
        });
    }

    /// <summary>Nobody stays locked out: the player becomes a new one for this server, and brings their progress along.</summary>
    void GiveUpAccount(string id)
    {
        bool wasKnown = BackendAccount.Current.Type != SignInType.None;
        if (id == quickIdTest) quickIdTest = "";
        if (id != BackendAccount.Current.Id) return;
        BackendAccount.Drop();
        if (wasKnown) LoginInGame(); // a server that refuses new players, too, is asked no faster than any other
    }

    void SendLoginRequest(HttpRequestBase request, Action<SignInData>? whenSignedIn = null, Action<HttpResStatus>? whenFailed = null) =>
        ServerConnection.SendHttpRequest(this, request, reply => ErrorReporting.Guard(() =>
        {
            if (reply is SignInResponse { Status: HttpResStatus.SUCCESS, data: { } data } && IsComplete(data))
            {
                Accept(data);
                whenSignedIn?.Invoke(data);
                return;
            }
            var status = reply.Status == HttpResStatus.SUCCESS ? HttpResStatus.ERROR : reply.Status;
            WQAnalytic.g_LostConnection($"Login: {status}");
            EndAttemptSoon();
            whenFailed?.Invoke(status);
        }, "SignInManager SendLoginRequest"));

    /// <summary>The token must fit into a header, or no later request could be sent.</summary>
    static bool IsComplete(SignInData data) =>
        data.id != "" && data.wsUrls.Any(IsSafe) && data.token.All(letter => char.IsBetween(letter, ' ', '~'));

    /// <summary>The token leaves this machine only encrypted.</summary>
    static bool IsSafe(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri is { Scheme: "wss" } or { Scheme: "ws", IsLoopback: true };

    /// <summary>The token is on disk before the login, from which on the server insists on it.</summary>
    void Accept(SignInData data)
    {
        if (signInData != null && signInData.id != data.id) ServerDataSave.ServerLevel = 0;
        signInData = data;
        BackendAccount.Store(data.id, data.token, (SignInType)data.aT);
        if (ServerConnection.isConnected) LogInOverSocket();
        else ServerConnection.ConnectWebsoket(Runtime.Random.Pick(Array.FindAll(data.wsUrls, IsSafe)), OnSocketOpen, OnSocketClose);
    }

    /// <summary>While the line was closed, the player may have played on another device. So the server's level is unknown again.</summary>
    void OnSocketOpen()
    {
        ServerDataSave.ServerLevel = 0;
        LogInOverSocket();
    }

    void OnSocketClose()
    {
        IsLoggedIn = false;
        EndAttemptSoon();
    }

    void LogInOverSocket(Action? whenRefused = null)
    {
        if (!ServerConnection.isConnected || signInData is not { } data)
        {
            if (ServerConnection.isConnected) Runtime.Log.Error("SignInData is null");
            EndAttemptSoon();
            return;
        }
        var player = PlayerStatus.Instance;
        player.UpdateSignInData(data);
        isLoggingIn = true;
        if (checkReconnectRoutine is not { IsDone: false }) CheckReconnect(MaxLoginTime);
        string name = player.HasRename ? player.PlayerName : "";
        var login = newestLogin = new LoginReq(data.id, name, player.FrameAvatar, data.token, player.Country);
        ServerConnection.SendRequest(this, login, reply =>
        {
            // Earlier logins that got no reply hear this one, too.
            if (login == newestLogin) ErrorReporting.Guard(() => OnLoginReply(reply, data, whenRefused));
        });
    }

    void OnLoginReply(ResponseBase reply, SignInData data, Action? whenRefused)
    {
        if (reply is LoginRes login)
        {
            if (data.isNew == 1 && login.d.Name != "") PlayerStatus.Instance.PlayerName = login.d.Name;
            OnLoginSuccess.SafeInvoke();
            return;
        }
        Runtime.Log.Error("Lỗi trong quá trình login");
        whenRefused?.Invoke();
        EndAttemptSoon();
    }

    void EndAttemptSoon() => Runtime.Tweens.After(1, () => isLoggingIn = false, this).InRealTime();
}
