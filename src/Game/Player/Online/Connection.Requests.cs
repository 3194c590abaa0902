using System.Text.Json;
using Velkora.Protocol;

namespace Velkora.Game.Player;

// Requests and replies over the socket.
partial class Connection
{
    /// <summary>The timeout of <see cref="CheckTimeoutRequest"/>, in seconds.</summary>
    public const int MaxRequestTime = 5;

    const float PingInterval = 10;
    const string MessageFault = "Connection Socket_OnMessage";

    readonly WaitingCallbacks callbacks = new();
    RequestBase? lastRequest;
    IOwner? lastSender;
    Routine? pingLoop;
    Tween? requestCheck;

    /// <summary>Raised for every message from the server, whether it is a reply or not, with its key.</summary>
    public Event<string, ResponseBase> OnCallbackResponseEvent { get; } = new();

    public Event OnPingSuccess { get; } = new();
    public Event<ResponeState> OnPingEvent { get; } = new();

    static StandardRes NotSent => new(ResponeState.ERROR);

    /// <summary>Tells the player why a request has failed.</summary>
    public static void ShowErrorText(ResponeState errorState) => TextPopup.Show(errorState switch
    {
        ResponeState.ERROR => "text_popup_internet_error",
        ResponeState.LOGIN_REQUIRE => "text_popup_internet_login",
        ResponeState.USER_NOT_ONLINE => "text_popup_internet_online",
        ResponeState.RESTRICT_ACTION => "text_popup_internet_restrict",
        ResponeState.INVALID_PARAM => "text_popup_internet_invalid",
        ResponeState.DUPLICATE_TRANS => "text_popup_internet_duplicate",
        ResponeState.AUTHEN_FAIL => "text_popup_internet_auth_fail",
        ResponeState.PERMISSION_DENIED => "text_popup_internet_denied",
        ResponeState.UNSUCCESS => "text_popup_internet_unsuccess",
        ResponeState.REACHED_LIMIT => "text_popup_internet_limit",
        _ => "text_popup_internet_unknown",
    });

    /// <summary>
    /// Sends a request. If the socket is closed, the callback gets ERROR at once, and the last such request is sent when the socket
    /// opens. The callback then also gets the next reply with its key, so if it grants something, it must make sure to do so only once.
    /// Profiles and cloud saves are different: if the socket is closed, they are dropped without an ERROR.
    /// </summary>
    /// <param name="sender">The owner of the callback. Once it is gone, the callback isn't called.</param>
    public void SendRequest(IOwner? sender, RequestBase? requestMsg, OnResponseCallback? OnSuccessCallback = null) =>
        ErrorReporting.Guard(() =>
        {
            if (requestMsg == null || requestMsg is PushProfileReq profile && profile.lv > PlayerStatus.HighestLevel)
                WQLogger.LogError($"Invalid Request {requestMsg?.GetType().Name}");
            else if (websocket == null)
            {
                WQLogger.LogError("Chưa khởi tạo WS!");
                SafeInvokeUtil.SafeInvoke(() => OnSuccessCallback?.Invoke(NotSent));
            }
            else Send(websocket, sender ?? this, requestMsg, OnSuccessCallback);
        }, "Connection _SendRequest");

    public void SendLastUnsuccessfulRequest()
    {
        if (lastRequest != null) SendRequest(lastSender, lastRequest);
    }

    /// <summary>
    /// After <see cref="MaxRequestTime"/>, sends ERROR to the callbacks that are still waiting for a reply with this key. They keep
    /// waiting.
    /// </summary>
    public void CheckTimeoutRequest(string cmd)
    {
        requestCheck?.Kill();
        requestCheck = Runtime.Tweens.After(MaxRequestTime, () => callbacks.Notify(cmd, NotSent), this).InRealTime();
    }

    public void StarPingLoop()
    {
        StopPing();
        pingLoop = StartRoutine(Ping());
    }

    public void StopPing() => pingLoop?.Stop();

    void Send(TextSocket socket, IOwner sender, RequestBase request, OnResponseCallback? callback)
    {
        if (IsDown) ReconnectSocket();
        if (callback != null) callbacks.Add(request, sender, callback);
        if (socket.State == SocketState.Open)
        {
            callbacks.MarkSent(request);
            Gate.MarkSent(request);
            ErrorReporting.Guard(() => socket.Send(request.ToJson()), "Connection Socket_Sending");
        }
        else if (request is not (PushProfileReq or SaveGameReq)) // not sent later, as another device may be ahead by then
        {
            SafeInvokeUtil.SafeInvoke(() => callback?.Invoke(NotSent));
            (lastRequest, lastSender) = (request, sender);
        }
    }

    void OnMessage(string frame)
    {
        isConnected = true;
        if (Read(frame) is not { } reply) return;
        OnCallbackResponseEvent.SafeInvoke(reply.Key, reply);
        callbacks.Answer(reply);
        if (reply.State == ResponeState.SUCCESS) lastRequest = null;
    }

    static ResponseBase? Read(string frame)
    {
        try { return ResponseBase.Read(frame); }
        catch (JsonException)
        {
            WQAnalytic.Error(MessageFault);
            return null;
        }
    }

    IEnumerator Ping()
    {
        while (true)
        {
            if (isConnected) SendRequest(this, new PingReq(), OnPingReply);
            yield return Wait.Seconds(PingInterval);
        }
    }

    void OnPingReply(ResponseBase reply)
    {
        if (reply.State == ResponeState.SUCCESS) OnPingSuccess.SafeInvoke();
        OnPingEvent.SafeInvoke(reply.State);
    }
}
