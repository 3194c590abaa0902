namespace Velkora.Backend;

/// <summary>The open sockets, and the queue of frames to be sent to them.</summary>
sealed class Sessions
{
    readonly List<Session> all = [];
    readonly List<(Session To, string Frame)> outbox = [];

    public IReadOnlyList<Session> All => all;
    public int Waiting => outbox.Count;
    public bool IsHeld { get; set; }

    public Session Open(Action<string> send, Action drop)
    {
        all.Add(new(send, drop));
        return all[^1];
    }

    public void Close(Session session)
    {
        session.IsOpen = false;
        all.Remove(session);
    }

    public void Drop(Session session)
    {
        Close(session);
        session.Drop();
    }

    /// <summary>
    /// Queues a frame. Commands can use this safely, because the frame isn't sent until the command's changes have been saved.
    /// </summary>
    public void Send(Session to, ResponseBase frame) => outbox.Add((to, Json.Write(frame)));

    /// <summary>Queues a frame for every socket on which one of these players is logged in.</summary>
    public void Send(IReadOnlySet<string> players, ResponseBase frame)
    {
        string text = Json.Write(frame);
        outbox.AddRange(all.Where(session => players.Contains(session.PlayerId)).Select(session => (session, text)));
    }

    public void DiscardQueued(int keep) => outbox.RemoveRange(keep, outbox.Count - keep);

    public void Deliver()
    {
        if (IsHeld) return;
        var leaving = outbox.ToArray();
        outbox.Clear();
        foreach (var (to, frame) in leaving)
            if (to.IsOpen) to.Send(frame);
    }
}
