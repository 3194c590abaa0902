using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>
/// For requests that must get their own reply, and get it once. A reply names only its code, so one request of a code is on its
/// way at a time. A closed socket, a lost line, a silent server and a reply that is missing all answer ERROR, and nothing is kept to
/// be sent later.
/// </summary>
public sealed class RequestGate
{
    /// <summary>The seconds that the server has for a reply.</summary>
    public const float TimeoutSeconds = 10;

    const int Attempts = 5;
    const float RetryDelay = 3;

    readonly Connection connection;
    readonly Dictionary<string, RequestQueue> queues = [];

    /// <summary>All that waits for a reply on this line, also what was sent past the gate. The replies keep this order.</summary>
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

    /// <param name="sender">Once it is gone, the callback isn't called.</param>
    /// <param name="waitsPastTimeout">A silent server is waited for. Only when the reply is known to be missing is the answer ERROR.</param>
    public static void Send(IOwner? sender, RequestBase request, OnResponseCallback? callback = null, bool waitsPastTimeout = false) =>
        Connection.Instance!.Gate.Enqueue(new PendingRequest(sender, request, callback, waitsPastTimeout));

    /// <summary>Asks again, some seconds apart, while the line holds. The callback hears the first success, or the last refusal.</summary>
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
                Watch(queue);
                connection.SendRequest(null, pending.Request);
                queue.SentNumber = sentCount;
            }
        }
    }

    void Watch(RequestQueue queue) => queue.Timer = connection.Runtime.Tweens.After(TimeoutSeconds, () => OnTimeout(queue), connection).InRealTime();

    /// <summary>
    /// Replies keep their order, so the ping's shows whether this one is missing. Without a ping, the reply to the next request of this
    /// code would be taken for it.
    /// </summary>
    void OnTimeout(RequestQueue queue)
    {
        connection.SendRequest(null, new PingReq());
        if (queue.Sent is { WaitsPastTimeout: true }) Watch(queue);
        else Finish(queue, Error);
    }

    /// <summary>What was sent before the answered request will get no reply any more.</summary>
    void OnReply(ResponseBase reply)
    {
        int place = unanswered.FindIndex(sent => sent.Code == reply.c);
        if (place < 0) return; // the server speaks unasked
        var settled = unanswered.GetRange(0, place + 1);
        unanswered.RemoveRange(0, place + 1);
        foreach (var sent in settled)
            if (queues.GetValueOrDefault(sent.Code) is { } queue && queue.SentNumber == sent.Number)
                Finish(queue, sent == settled[^1] ? reply : Error);
    }

    /// <summary>With the socket closed, those who wait behind the sent ones fail as their turn comes.</summary>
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

    /// <summary>The requests of one code.</summary>
    sealed class RequestQueue
    {
        public Queue<PendingRequest> Waiting { get; } = new();
        public PendingRequest? Sent { get; set; }
        public long SentNumber { get; set; }
        public Tween? Timer { get; set; }
    }
}
