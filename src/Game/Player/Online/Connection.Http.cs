using System.Text.Json;
using Velkora.Protocol;

namespace Velkora.Game.Player;

// HTTP requests to the server, and the check for a network connection.
partial class Connection
{
    const float PostTimeout = 5, ProbeTimeout = 3;
    const int ProbeAttempts = 3;

    bool _isNetworkOpen;

    /// <summary>Whether the device has a network, or the server needs none. This doesn't send a request.</summary>
    public static bool IsReachable => Runtime.Current.Http.IsReachable;

    /// <summary>The result of the last network check. Reading it starts the next one.</summary>
    public static bool IsNetworkOpen
    {
        get
        {
            if (!IsReachable) return false;
            Instance!.CheckNetworkOpen();
            return Instance._isNetworkOpen;
        }
    }

    public bool CheckingNetwork { get; private set; }

    /// <summary>
    /// Posts a request to the server. The callback gets ERROR if there is no complete reply within five seconds. It isn't called at all
    /// if the reply can't be parsed.
    /// </summary>
    /// <param name="sender">The owner of the callback. Once it is gone, the callback isn't called.</param>
    public void SendHttpRequest(IOwner? sender, HttpRequestBase request, OnHttpResponseCallback? onResponseCallback = null)
    {
        StartRoutine(Exchange());

        IEnumerator Exchange()
        {
            var call = Post(request);
            yield return call;
            if (WaitingCallbacks.IsListening(sender ?? this) && ReplyTo(request, call) is { } reply) onResponseCallback?.Invoke(reply);
        }
    }

    /// <summary>
    /// Checks the network connection: first by a ping to the server and, if that fails, by loading a plain web page. If a check is
    /// already running, this does nothing, and the callback isn't called.
    /// </summary>
    public void CheckNetworkOpen(Action<bool>? networkOpen = null)
    {
        if (CheckingNetwork) return;
        CheckingNetwork = true;
        StartRoutine(Check(networkOpen), failed: () =>
        {
            WQAnalytic.Error("Connection CheckReachable");
            CheckingNetwork = false;
        });
    }

    IEnumerator Check(Action<bool>? networkOpen)
    {
        var ping = new PingHttpRequest();
        var call = Post(ping);
        yield return call;
        bool isOpen = ReplyTo(ping, call) is { Status: HttpResStatus.SUCCESS };
        for (int attempt = 0; attempt < ProbeAttempts && !isOpen; attempt++)
        {
            var probe = Runtime.Http.Get(AppSettings.Instance.probeUrl, ProbeTimeout);
            yield return probe;
            isOpen = probe.IsSuccess;
        }
        _isNetworkOpen = isOpen;
        SafeInvokeUtil.SafeInvoke(() => networkOpen?.Invoke(isOpen));
        CheckingNetwork = false;
    }

    HttpCall Post(HttpRequestBase request) =>
        Runtime.Http.Post(AppSettings.Instance.ServerUrl, request.ToJson(), PostTimeout, Credentials(request));

    static (string, string)[] Credentials(HttpRequestBase request)
    {
        if (request is PingHttpRequest) return [];
        var account = BackendAccount.Current;
        bool isForAnother = request is QuickPlayRequest quickPlay && quickPlay.id != account.Id;
        return isForAnother || account.Token == "" ? [] : [Bearer.Header(account.Token)];
    }

    static HttpResponseBase? ReplyTo(HttpRequestBase request, HttpCall call)
    {
        if (call.Error != null) return HttpResponseBase.CreateErrorResponse();
        try { return request.ReadReply(call.Text); }
        catch (JsonException) { return null; }
    }
}
