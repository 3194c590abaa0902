using System.Text.Json;
using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>What is posted to the server, and the question whether there is a network at all.</summary>
partial class Connection
{
    const float PostTimeout = 5, ProbeTimeout = 3;
    const int ProbeAttempts = 3;

    bool _isNetworkOpen;

    /// <summary>The device has a network, or the server needs none. Nobody is asked.</summary>
    public static bool IsReachable => Runtime.Current.Http.IsReachable;

    /// <summary>What the last check has found. Asking starts the next one.</summary>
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

    /// <summary>The callback hears ERROR when no whole answer comes within five seconds, and nothing of one that can't be read.</summary>
    /// <param name="sender">Once it is gone, the callback isn't called.</param>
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

    /// <summary>Asks the server, and then a plain page. While a check runs this does nothing, and calls nobody back.</summary>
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
