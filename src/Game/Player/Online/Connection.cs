namespace Velkora.Game.Player;

/// <summary>The connection to the game's server: a single socket, which the sign-in opens and this class keeps open.</summary>
public sealed partial class Connection : Singleton<Connection>
{
    const float ReconnectInterval = 5;

    TextSocket? websocket;
    Routine? updateRoutine;
    float timeReconnect;

    /// <summary>Raised whenever the connection is established, for the first time or again.</summary>
    public Event OnInternetReconnect { get; } = new();

    public Event OnServerConnectionOpen { get; } = new();
    public Event OnServerConnectionClose { get; } = new();

    /// <summary>Whether the socket is open. That doesn't mean that the player is logged in.</summary>
    public bool isConnected
    {
        get;
        private set
        {
            bool isBack = value && !field;
            if (value != field && value != _isNetworkOpen) CheckNetworkOpen(); // the last check may be out of date
            field = value;
            if (isBack) OnInternetReconnect.SafeInvoke();
        }
    }

    public bool Connecting { get; private set; }

    internal bool IsSocketOpen => isConnected && websocket is { State: SocketState.Open };

    /// <summary>Raised when the connection is lost. Requests that have been sent won't be answered any more.</summary>
    internal Event OnConnectionLost { get; } = new();

    internal RequestGate Gate => field ??= new(this);

    bool IsDown => websocket != null && !isConnected && !Connecting;

    public bool IsNetworkClosed() => websocket is null or { State: SocketState.Closed };

    /// <summary>Replaces the socket with a new one. From now on, the callbacks are called whenever a socket opens or closes.</summary>
    public void ConnectWebsoket(string webSocketUrl, Action connectionOpenCallback, Action connectionClosedCallback) =>
        ErrorReporting.Guard(() =>
        {
            websocket?.Dispose();
            HandleConnectionLost();
            websocket = Runtime.Http.Socket(webSocketUrl);
            Listen(OnServerConnectionOpen, connectionOpenCallback);
            Listen(OnServerConnectionClose, connectionClosedCallback);
            websocket.Opened.Add(() => ErrorReporting.Guard(OnOpen, "Connection Socket_OnOpen"));
            websocket.Received.Add(text => ErrorReporting.Guard(() => OnMessage(text), MessageFault));
            websocket.Closed.Add((code, reason) => ErrorReporting.Guard(() => OnClose(code, reason), "Connection Socket_OnClose"));
            websocket.Failed.Add(reason => ErrorReporting.Guard(() => OnError(reason), "Connection Socket_OnError"));
            Connect("Connection ConnectAsync");
        }, "Connection ConnectWebsoket");

    /// <summary>Starts or stops the attempts to reopen a closed socket, one every five seconds.</summary>
    public void RunUpdate(bool isRun)
    {
        if (!isRun) updateRoutine?.Stop();
        else if (updateRoutine is not { IsDone: false }) updateRoutine = StartRoutine(KeepConnected());
    }

    public IEnumerator ReconnectSocketRoutine()
    {
        while (!isConnected) yield return null;
        Connecting = false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        RunUpdate(true);
        if (SceneLoader.Instance is { } loader) Listen(loader.OnSceneChange, OnSceneChange);
    }

    protected override void OnStart() => CheckNetworkOpen();

    /// <summary>Leaves the player in peace during a level, where only a request reopens the socket.</summary>
    void OnSceneChange(SceneName scene)
    {
        RunUpdate(scene != SceneName.GameScene);
        if (scene == SceneName.GameScene) StopPing();
        else StarPingLoop();
    }

    IEnumerator KeepConnected()
    {
        while (true)
        {
            yield return null;
            timeReconnect = IsDown ? timeReconnect + Runtime.Clock.Delta : 0;
            if (timeReconnect < ReconnectInterval) continue;
            timeReconnect = 0;
            ReconnectSocket();
        }
    }

    void ReconnectSocket() => Connect("Connection ReconnectSocket");

    void Connect(string fault)
    {
        Connecting = true;
        ErrorReporting.Guard(websocket!.Connect, fault);
    }

    void OnOpen()
    {
        isConnected = true;
        Connecting = false;
        OnServerConnectionOpen.SafeInvoke();
        StarPingLoop();
        SendLastUnsuccessfulRequest();
    }

    void OnClose(CloseCode code, string reason)
    {
        WQAnalytic.g_LostConnection($"WS Closed: StatusCode: {code}, Reason: {reason}");
        HandleConnectionLost();
        OnServerConnectionClose.SafeInvoke();
    }

    void OnError(string reason)
    {
        WQAnalytic.g_LostConnection($"WS Error: {reason}");
        HandleConnectionLost();
    }

    void HandleConnectionLost()
    {
        isConnected = Connecting = false;
        callbacks.OnConnectionLost();
        OnConnectionLost.SafeInvoke();
    }
}
