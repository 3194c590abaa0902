using Velkora.Protocol;

namespace Velkora.Game.Player;

/// <summary>
/// For requests that must get their own reply, and get it once. A reply names only its code, so one request of a code is on its
/// way at a time. A closed socket, a lost line and a silent server all answer ERROR, and nothing is kept to be sent later.
/// </summary>
public sealed class RequestGate
{
    /// <summary>The seconds that the server has for a reply.</summary>
    public const float Patience = 10;

    readonly Connection connection;
    readonly Dictionary<string, Lane> lanes = [];

    internal RequestGate(Connection connection)
    {
        this.connection = connection;
        connection.OnCallbackResponseEvent.Add((_, reply) => OnReply(reply));
        connection.OnLineLost.Add(FailAll);
    }

    static StandardRes Error => new(ResponeState.ERROR);

    /// <param name="sender">Once it is gone, the callback isn't called.</param>
    public static void Send(IOwner? sender, RequestBase request, OnResponseCallback? callback = null) =>
        Connection.Instance!.Gate.Admit(new Errand(sender, request, callback));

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
                lane.Timer = connection.Runtime.Tweens.After(Patience, () => GiveUp(lane), connection).InRealTime();
                connection.SendRequest(null, errand.Request);
            }
        }
    }

    void OnReply(ResponseBase reply)
    {
        if (!lanes.TryGetValue(reply.c, out var lane)) return;
        if (lane.Overdue > 0) lane.Overdue--;
        else Finish(lane, reply);
    }

    void GiveUp(Lane lane)
    {
        lane.Overdue++;
        Finish(lane, Error);
    }

    /// <summary>With the socket closed, those who wait behind the sent ones fail as their turn comes.</summary>
    void FailAll()
    {
        foreach (var lane in lanes.Values.ToArray())
        {
            lane.Overdue = 0;
            Finish(lane, Error);
        }
    }

    void Finish(Lane lane, ResponseBase reply)
    {
        lane.Timer?.Kill();
        lane.Sent?.Answer(reply);
        lane.Sent = null;
        SendNext(lane);
    }

    sealed record Errand(IOwner? Sender, RequestBase Request, OnResponseCallback? Callback)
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
        public Tween? Timer { get; set; }

        /// <summary>So many replies will still come for requests that were given up.</summary>
        public int Overdue { get; set; }
    }
}
