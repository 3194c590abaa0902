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
    public const float Patience = 10;

    const int Attempts = 5;
    const float BetweenAttempts = 3;

    readonly Connection connection;
    readonly Dictionary<string, Lane> lanes = [];

    /// <summary>All that waits for a reply on this line, also what was sent past the gate. The replies keep this order.</summary>
    readonly List<(long Number, string Code)> unanswered = [];

    long sentCount;
    int line;

    internal RequestGate(Connection connection)
    {
        this.connection = connection;
        connection.OnCallbackResponseEvent.Add((_, reply) => OnReply(reply));
        connection.OnLineLost.Add(FailAll);
    }

    static StandardRes Error => new(ResponeState.ERROR);

    /// <param name="sender">Once it is gone, the callback isn't called.</param>
    /// <param name="isPatient">A silent server is waited for. Only when the reply is known to be missing is the answer ERROR.</param>
    public static void Send(IOwner? sender, RequestBase request, OnResponseCallback? callback = null, bool isPatient = false) =>
        Connection.Instance!.Gate.Admit(new Errand(sender, request, callback, isPatient));

    /// <summary>Asks again, some seconds apart, while the line holds. The callback hears the first success, or the last refusal.</summary>
    public static void Insist(IOwner? sender, RequestBase request, OnResponseCallback callback) =>
        Connection.Instance!.Gate.Insist(sender, request, callback, Attempts);

    internal void NoteSent(RequestBase request) => unanswered.Add((++sentCount, request.c));

    void Insist(IOwner? sender, RequestBase request, OnResponseCallback callback, int attempts)
    {
        int sentOver = line;
        Admit(new Errand(sender, request, IsPatient: false, Callback: reply =>
        {
            if (reply.State == ResponeState.SUCCESS || attempts == 1 || sentOver != line) callback(reply);
            else connection.Runtime.Tweens.After(BetweenAttempts, AskAgain, connection).InRealTime();
        }));

        void AskAgain()
        {
            if (sentOver == line) Insist(sender, request, callback, attempts - 1);
        }
    }

    void Admit(Errand errand)
    {
        if (!lanes.TryGetValue(errand.Request.c, out var lane)) lanes[errand.Request.c] = lane = new();
        lane.Waiting.Enqueue(errand);
        SendNext(lane);
    }

    void SendNext(Lane lane)
    {
        while (lane.Sent == null && lane.Waiting.TryDequeue(out var errand))
        {
            if (!connection.IsSocketOpen) errand.Answer(Error);
            else
            {
                lane.Sent = errand;
                Watch(lane);
                connection.SendRequest(null, errand.Request);
                lane.SentAs = sentCount;
            }
        }
    }

    void Watch(Lane lane) => lane.Timer = connection.Runtime.Tweens.After(Patience, () => OnSilence(lane), connection).InRealTime();

    /// <summary>
    /// Replies keep their order, so the ping's shows whether this one is missing. Without a ping, the reply to the next request of this
    /// code would be taken for it.
    /// </summary>
    void OnSilence(Lane lane)
    {
        connection.SendRequest(null, new PingReq());
        if (lane.Sent is { IsPatient: true }) Watch(lane);
        else Finish(lane, Error);
    }

    /// <summary>What was sent before the answered request will get no reply any more.</summary>
    void OnReply(ResponseBase reply)
    {
        int place = unanswered.FindIndex(sent => sent.Code == reply.c);
        if (place < 0) return; // the server speaks unasked
        var settled = unanswered.GetRange(0, place + 1);
        unanswered.RemoveRange(0, place + 1);
        foreach (var sent in settled)
            if (lanes.GetValueOrDefault(sent.Code) is { } lane && lane.SentAs == sent.Number)
                Finish(lane, sent == settled[^1] ? reply : Error);
    }

    /// <summary>With the socket closed, those who wait behind the sent ones fail as their turn comes.</summary>
    void FailAll()
    {
        line++;
        unanswered.Clear();
        foreach (var lane in lanes.Values.ToArray()) Finish(lane, Error);
    }

    void Finish(Lane lane, ResponseBase reply)
    {
        lane.Timer?.Kill();
        lane.Sent?.Answer(reply);
        (lane.Sent, lane.SentAs) = (null, 0);
        SendNext(lane);
    }

    sealed record Errand(IOwner? Sender, RequestBase Request, OnResponseCallback? Callback, bool IsPatient)
    {
        public void Answer(ResponseBase reply)
        {
            if (Sender == null || WaitingCallbacks.IsListening(Sender)) SafeInvokeUtil.SafeInvoke(() => Callback?.Invoke(reply));
        }
    }

    /// <summary>The requests of one code.</summary>
    sealed class Lane
    {
        public Queue<Errand> Waiting { get; } = new();
        public Errand? Sent { get; set; }
        public long SentAs { get; set; }
        public Tween? Timer { get; set; }
    }
}
