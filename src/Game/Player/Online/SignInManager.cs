using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>
/// Signs the player in, and keeps them signed in. An HTTP request returns a token and the address of the socket. The login over that
/// socket follows, and is repeated whenever the socket has been closed.
/// </summary>
public sealed partial class SignInManager : Singleton<SignInManager>, IUpdate
{
    const float checkLoginDuration = 5;
    const int MaxLoginTime = 10;

    /// <summary>For testing: the id to sign in with while the player has no account.</summary>
    public string quickIdTest = "";

    SignInData? signInData;
    LoginReq? newestLogin;
    Routine? checkReconnectRoutine;
    float checkLoginTimer;

    /// <summary>The seconds spent on login attempts since one last timed out.</summary>
    int loginTime;

    /// <summary>Raised after every login, including those after a lost connection, and after linking an account.</summary>
    public Event OnLoginSuccess { get; } = new();

    /// <summary>Never raised. The cloud save has its own event, <see cref="ServerDataSave.OnServerDataLoaded"/>.</summary>
    public Event OnServerDataLoaded { get; } = new();

    /// <summary>Whether the player has been logged in at least once since the game was started.</summary>
    public bool InitFinished { get; private set; }

    public bool IsLoggedIn { get; private set; }
    public bool isLoggingIn { get; private set; }

    static Connection ServerConnection => Connection.Instance!;
    static ClientInfo Client => new(AppSettings.Version, Environment.MachineName);

    public void UpdatePlayerStatus() => PlayerStatus.Instance.FirstSignInTime = DateTimeUtils.ToInt(AsynDateTime.GoogleNow);

    public void GetCountry() => StartRoutine(CountryLookup.LookUpQuietly());

    /// <summary>Starts a login attempt, with a timeout of ten seconds.</summary>
    public void LoginInGame()
    {
        isLoggingIn = true;
        SignInFromRecord();
        CheckReconnect(MaxLoginTime);
    }

    /// <summary>For testing: resets the player and signs in as another one.</summary>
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

    /// <summary>
    /// Ends a login attempt that takes too long. The seconds spent on attempts that didn't time out count towards the next one.
    /// </summary>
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

    /// <summary>Retries every five seconds. If the socket is closed, <see cref="Connection"/> reopens it, and the login follows.</summary>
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
        bool isTest = quickIdTest != "" && player.AccountType is not (SignInType.QuickPlay or SignInType.Facebook or SignInType.Google);
        if (!isTest) BackendAccount.Current.ApplyTo(player);
        if (player.AccountType is SignInType.Facebook or SignInType.Google) return;
        var request = new QuickPlayRequest(isTest ? quickIdTest : player.Id, Client);
        SendLoginRequest(request, whenFailed: status =>
        {
            if (status is HttpResStatus.USER_NOT_FOUND or HttpResStatus.TOKEN_INVALID) DropAccount(request.id);
        });
    }

    /// <summary>
    /// Drops an account that the server rejects, so that the player isn't locked out. They get a new account on this server and keep
    /// their progress.
    /// </summary>
    void DropAccount(string id)
    {
        bool wasKnown = BackendAccount.Current.Type != SignInType.None;
        if (id == quickIdTest) quickIdTest = "";
        if (id != BackendAccount.Current.Id) return;
        BackendAccount.Drop();
        if (wasKnown) LoginInGame(); // if the server also refuses new players, the next attempt comes at the usual interval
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

    /// <summary>
    /// Returns whether the data is complete. The token must be valid in an HTTP header, or no later request could be sent.
    /// </summary>
    static bool IsComplete(SignInData data) =>
        data.id != "" && data.wsUrls.Any(IsSafe) && data.token.All(letter => char.IsBetween(letter, ' ', '~'));

    /// <summary>Returns whether an address is safe for the token, which only leaves this machine encrypted.</summary>
    static bool IsSafe(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri is { Scheme: "wss" } or { Scheme: "ws", IsLoopback: true };

    /// <summary>Accepts a sign-in. The token is saved before the login, because the server requires it from then on.</summary>
    void Accept(SignInData data)
    {
        if (signInData != null && signInData.id != data.id) ServerDataSave.ServerLevel = 0;
        signInData = data;
        BackendAccount.Store(data.id, data.token, (SignInType)data.aT);
        if (ServerConnection.isConnected) LogInOverSocket();
        else ServerConnection.ConnectWebsoket(Runtime.Random.Pick(Array.FindAll(data.wsUrls, IsSafe)), OnSocketOpen, OnSocketClose);
    }

    /// <summary>
    /// Logs in over the new connection. The server's level counts as unknown again, because the player may have played on another device
    /// in the meantime.
    /// </summary>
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
            // Earlier logins that got no reply also receive this one.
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
