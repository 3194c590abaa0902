using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>
/// Sends requests that must get exactly one reply, and the right one. Replies only name the request's code, so only one request per code
/// is sent at a time. The reply is ERROR if the socket is closed, the connection is lost, the server doesn't respond or a reply is
/// missing. Nothing is kept to be sent later.
/// </summary>
public sealed class RequestGate
{
    /// <summary>The timeout for a reply, in seconds.</summary>
    public const float TimeoutSeconds = 10;

    const int Attempts = 5;
    const float RetryDelay = 3;

    readonly Connection connection;
    readonly Dictionary<string, RequestQueue> queues = [];

    /// <summary>
    /// All requests on this connection that are waiting for a reply, including those that bypassed this class. Replies arrive in this
    /// order.
    /// </summary>
    readonly List<(long Number, string Code)> unanswered = [];

    long sentCount;
    int connectionNumber;

    internal RequestGate(Connection connection)
    {
        this.connection = connection;
        connection.OnCallbackResponseEvent.Add((_, reply) => OnReply(reply));
        connection.OnConnectionLost.Add(FailAll);
    }

    static StandardRes Error => new(ResponeState.ERROR);

    /// <param name="sender">The owner of the callback. Once it is gone, the callback isn't called.</param>
    /// <param name="waitsPastTimeout">
    /// Whether to keep waiting after the timeout. The reply is then only ERROR once it is known to be missing.
    /// </param>
    public static void Send(IOwner? sender, RequestBase request, OnResponseCallback? callback = null, bool waitsPastTimeout = false) =>
        Connection.Instance!.Gate.Enqueue(new PendingRequest(sender, request, callback, waitsPastTimeout));

    /// <summary>
    /// Sends a request. If it fails, retries it a few times, some seconds apart, while the connection lasts. The callback gets the first
    /// success or the last failure, but isn't called if the connection is lost between two attempts.
    /// </summary>
    public static void SendWithRetries(IOwner? sender, RequestBase request, OnResponseCallback callback) =>
        Connection.Instance!.Gate.SendWithRetries(sender, request, callback, Attempts);

    internal void MarkSent(RequestBase request) => unanswered.Add((++sentCount, request.c));

    void SendWithRetries(IOwner? sender, RequestBase request, OnResponseCallback callback, int attempts)
    {
        int sentOnConnection = connectionNumber;
        Enqueue(new PendingRequest(sender, request, WaitsPastTimeout: false, Callback: reply =>
        {
            if (reply.State == ResponeState.SUCCESS || attempts == 1 || sentOnConnection != connectionNumber) callback(reply);
            else connection.Runtime.Tweens.After(RetryDelay, Retry, connection).InRealTime();
        }));

        void Retry()
        {
            if (sentOnConnection == connectionNumber) SendWithRetries(sender, request, callback, attempts - 1);
        }
    }

    void Enqueue(PendingRequest pending)
    {
        if (!queues.TryGetValue(pending.Request.c, out var queue)) queues[pending.Request.c] = queue = new();
        queue.Waiting.Enqueue(pending);
        SendNext(queue);
    }

    void SendNext(RequestQueue queue)
    {
        while (queue.Sent == null && queue.Waiting.TryDequeue(out var pending))
        {
            if (!connection.IsSocketOpen) pending.Answer(Error);
            else
            {
                queue.Sent = pending;
                StartTimer(queue);
                connection.SendRequest(null, pending.Request);
                queue.SentNumber = sentCount;
            }
        }
    }

    void StartTimer(RequestQueue queue) =>
        queue.Timer = connection.Runtime.Tweens.After(TimeoutSeconds, () => OnTimeout(queue), connection).InRealTime();

    /// <summary>
    /// Called when a reply is overdue. It sends a ping, because replies arrive in order and the ping's reply shows whether this one is
    /// missing. Otherwise, the reply to the next request with this code would be mistaken for it.
    /// </summary>
    void OnTimeout(RequestQueue queue)
    {
        connection.SendRequest(null, new PingReq());
        if (queue.Sent is { WaitsPastTimeout: true }) StartTimer(queue);
        else Finish(queue, Error);
    }

    /// <summary>Passes on a reply. Requests that were sent before the one it belongs to won't be answered any more.</summary>
    void OnReply(ResponseBase reply)
    {
        int index = unanswered.FindIndex(sent => sent.Code == reply.c);
        if (index < 0) return; // a message that isn't a reply
        var settled = unanswered.GetRange(0, index + 1);
        unanswered.RemoveRange(0, index + 1);
        foreach (var sent in settled)
            if (queues.GetValueOrDefault(sent.Code) is { } queue && queue.SentNumber == sent.Number)
                Finish(queue, sent == settled[^1] ? reply : Error);
    }

    /// <summary>Fails all requests that have been sent. As the socket is closed, those queued behind them then fail in turn.</summary>
    void FailAll()
    {
        connectionNumber++;
        unanswered.Clear();
        foreach (var queue in queues.Values.ToArray()) Finish(queue, Error);
    }

    void Finish(RequestQueue queue, ResponseBase reply)
    {
        queue.Timer?.Kill();
        queue.Sent?.Answer(reply);
        (queue.Sent, queue.SentNumber) = (null, 0);
        SendNext(queue);
    }

    sealed record PendingRequest(IOwner? Sender, RequestBase Request, OnResponseCallback? Callback, bool WaitsPastTimeout)
    {
        public void Answer(ResponseBase reply)
        {
            if (Sender == null || WaitingCallbacks.IsListening(Sender)) SafeInvokeUtil.SafeInvoke(() => Callback?.Invoke(reply));
        }
    }

    /// <summary>The queue of requests with the same code.</summary>
    sealed class RequestQueue
    {
        public Queue<PendingRequest> Waiting { get; } = new();
        public PendingRequest? Sent { get; set; }
        public long SentNumber { get; set; }
        public Tween? Timer { get; set; }
    }
}
